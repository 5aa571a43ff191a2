import { StyleSheet, View } from 'react-native';

import { welfareImages } from '@/assets/welfareImages';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { CheckInShopItem, WithReward } from '@/core/records/welfare';
import { ws } from '@/core/scale';
import { groupPicture } from '@/data/welfare/rewards';

import { SmallButton } from '../../shared/SmallButton';
import { Holding } from './Holding';

export type JoinedGoods = WithReward<CheckInShopItem>;

export const GOODS_WIDTH = ws(153);

export const isBuyable = ({ price, hadBuy, limit }: JoinedGoods, balance: number) =>
  balance > 0 && balance >= (price ?? 0) && (hadBuy ?? 0) < (limit ?? 0);

interface GoodsProps {
  item: JoinedGoods;
  balance: number;
  isBuying: boolean;
  onPress: () => void;
  onShowDetail: () => void;
}

export function Goods({ item, balance, isBuying, onPress, onShowDetail }: GoodsProps) {
  const limit = item.limit ?? 0;
  const name = item.items?.[0]?.itemname || '-';
  const picture = groupPicture(item);
  return (
    <View testID="goods" style={styles.card}>
      <Touchable onPress={onShowDetail} style={styles.body}>
        <View style={styles.stage}>
          <DFastImage
            source={welfareImages['act/goods-light'].source}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
          <Text.Secondary size={10} style={styles.band}>
            {`限购(${Math.min(item.hadBuy ?? 0, limit)}/${limit})`}
          </Text.Secondary>
          {!!picture && <DFastImage source={{ uri: picture }} resizeMode="contain" size={ws(72)} />}
        </View>
        <Text textSize="s" numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Holding kind="points" amount={item.price || '-'} />
      </Touchable>
      <SmallButton
        disabled={!isBuyable(item, balance)}
        isLoading={isBuying}
        onPress={onPress}
        wrapperStyle={styles.buy}
      >
        兑换
      </SmallButton>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: GOODS_WIDTH,
    height: ws(206),
    backgroundColor: styleConfig.background.$dark,
    borderWidth: ws(0.5),
    borderColor: styleConfig.border.$thinColor,
  },
  body: { flex: 1, alignItems: 'center', gap: ws(8) },
  stage: { alignSelf: 'stretch', height: ws(100), alignItems: 'center', gap: ws(7) },
  band: {
    alignSelf: 'stretch',
    lineHeight: ws(17),
    textAlign: 'center',
    backgroundColor: 'rgba(19,16,14,0.8)',
  },
  name: { paddingHorizontal: ws(8) },
  buy: { position: 'absolute', bottom: ws(13), alignSelf: 'center', width: ws(70), height: ws(24) },
});
