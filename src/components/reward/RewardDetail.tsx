import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { welfareImages } from '@/assets/welfareImages';
import { DHeading } from '@/components/decor/DHeading';
import { Divider } from '@/components/decor/Divider';
import { PatternBox } from '@/components/decor/PatternBox';
import { DFastImage } from '@/components/DFastImage';
import { DarkModal } from '@/components/overlay/DarkModal';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { ActRewardGroup, ActRewardItem } from '@/core/records/welfare';
import { ws } from '@/core/scale';

const DAY_SECONDS = 86400;

interface RewardDetailProps {
  isOpen: boolean;
  onClose: () => void;
  reward?: ActRewardItem;
  /** A day, tier, goods or group, whose first item is shown when there is no `reward`. */
  curGoods?: Partial<ActRewardGroup>;
}

function validity(during?: number) {
  if (typeof during !== 'number') return undefined;
  return during === -1 ? '永久道具' : `兑换后${during / DAY_SECONDS}天有效`;
}

/** Describes one reward item. It keeps the last item while it fades out, so a caller can clear it on closing. */
export function RewardDetail({ isOpen, onClose, reward, curGoods }: RewardDetailProps) {
  const given = reward ?? curGoods?.items?.[0];
  const [item, setItem] = useState(given);
  if ((reward || curGoods) && given !== item) setItem(given);
  const validityText = validity(item?.during);

  return (
    <DarkModal isOpen={isOpen} onClose={onClose} backdropOpacity={0.6}>
      <PatternBox boxStyle={styles.box}>
        <DHeading>道具信息</DHeading>
        <View style={styles.stage}>
          <DFastImage
            source={welfareImages['act/goods-light'].source}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
          {!!item?.itempic && (
            <DFastImage source={{ uri: item.itempic }} resizeMode="contain" size={ws(96)} />
          )}
        </View>
        <Text textSize="l" numberOfLines={1}>
          {item?.itemname || '-'}
        </Text>
        {!!validityText && <Text.Main size={12}>{validityText}</Text.Main>}
        <Divider type="diamondShort" style={styles.divider} />
        <Text.Secondary size={12} numberOfLines={5} style={styles.desc}>
          {item?.itemdesc || '-'}
        </Text.Secondary>
      </PatternBox>
    </DarkModal>
  );
}

const styles = StyleSheet.create({
  box: { width: ws(217), minHeight: ws(345), alignItems: 'center', gap: ws(6), padding: ws(16) },
  stage: {
    alignSelf: 'stretch',
    height: ws(120),
    marginVertical: ws(6),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: styleConfig.background.$dark,
  },
  divider: { width: ws(152.67), marginVertical: ws(4) },
  desc: { lineHeight: ws(18), textAlign: 'center' },
});
