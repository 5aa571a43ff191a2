import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { getPetFeatureBgSource } from '@/components/build/getPetFeatureBgSource';
import { ImageWithBg } from '@/components/build/ImageWithBg';
import type { ImageSource } from '@/components/DFastImage';
import { URLS } from '@/components/EquipmentDetail/quality';
import { RankPlace } from '@/components/rank/RankPlace';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { BDRankColumn, enumPetType } from '@/core/enums/buildRank';
import { InventoryColor } from '@/core/enums/equipment';
import { thousandsCounter } from '@/core/format/number';
import type { RankExtra, RankRow } from '@/core/records/builds';
import { ws } from '@/core/scale';
import { readExtra } from '@/data/builds/content';
import { scoreOf, trendOf } from '@/data/builds/rankList';
import { transformToPercent } from '@/data/builds/rankTexts';

import { RankTrend } from '../../rank/RankHeader';
import { SIDE_COLUMN } from '../../rank/RankListHead';
import { ChaosMark } from './PetDetail';

const { $default, $black } = styleConfig.text.color;
const PAGE = styleConfig.background.$defaultColor;

const PODIUM = [
  { background: '#B5A17B', text: $black },
  { background: '#918162', text: $black },
  { background: '#4E4031', text: $default },
];
const LATER = { background: PAGE, text: $default };

/** In design points. The icon is `inset` smaller than its box. */
interface IconBox {
  frame?: ImageSource;
  width: number;
  height: number;
  inset: number;
  /** A round frame crops its icon and has no backdrop. */
  isRound?: boolean;
}

function iconBoxOf(column: BDRankColumn, id: string | number = ''): IconBox {
  const socket = images['achievement/role/equipment/bg/img_bd_tuijian_jineng_kong'].source;
  const orange = URLS[InventoryColor.ORANGE].tips;
  switch (column) {
    case BDRankColumn.PET:
      return { frame: socket, width: 38, height: 38, inset: 8, isRound: true };
    case BDRankColumn.PET_SKILL:
      return { frame: getPetFeatureBgSource(id), width: 34, height: 34, inset: 6, isRound: true };
    case BDRankColumn.Skill:
      return { frame: socket, width: 36, height: 36, inset: 8, isRound: true };
    case BDRankColumn.LInv:
      return { frame: orange.borderBg, width: 34, height: 58, inset: 2 };
    case BDRankColumn.GInv:
      return { frame: URLS[InventoryColor.GREEN].tips.borderBg, width: 32, height: 46, inset: 0 };
    case BDRankColumn.LGem:
      return { frame: orange.borderBgS, width: 36, height: 36, inset: 2 };
    default:
      return { frame: images['act/jiangli-bg'].source, width: 36, height: 36, inset: 2 };
  }
}

interface RankBdItemSmallProps {
  item: RankRow;
  index: number;
  column: BDRankColumn;
  onIconPress: () => void;
}

/** A ranked pet, feature, item, skill or gem in one line. */
export function RankBdItemSmall({ item, index, column, onIconPress }: RankBdItemSmallProps) {
  const { id, petTag } = readExtra<RankExtra>(item);
  const { background, text } = PODIUM[index] ?? LATER;
  const { frame, width, height, inset, isRound } = iconBoxOf(column, id);
  const icon = item.media_url?.[0]?.url;
  const isPet = column === BDRankColumn.PET;
  const score = scoreOf(item);

  return (
    <View
      testID="rank-row"
      style={[
        styles.row,
        { height: ws(column === BDRankColumn.LInv ? 70 : 54), backgroundColor: background },
        index >= PODIUM.length && styles.lined,
      ]}
    >
      <View style={styles.place}>
        <RankPlace place={index + 1} />
        {!isPet && <RankTrend trend={trendOf(item)} color={text === $black ? text : undefined} />}
      </View>
      <View style={styles.thing}>
        <Touchable accessibilityLabel={item.content} hitSlop={6} onPress={onIconPress}>
          <ImageWithBg
            bgSource={frame}
            source={icon ? { uri: icon } : undefined}
            resizeMode="contain"
            wrapperStyle={[{ width: ws(width), height: ws(height) }, !isRound && styles.backdrop]}
            imgStyle={[
              { width: ws(width - inset), height: ws(height - inset) },
              isRound && styles.round,
            ]}
          />
        </Touchable>
        <Text size={13} color={text} numberOfLines={2} style={styles.name}>
          {item.content}
        </Text>
        {isPet && Number(petTag) === enumPetType.HUNDUN && <ChaosMark size={ws(15)} />}
      </View>
      <Text color={text} style={styles.amount}>
        {isPet ? transformToPercent(String(score)) : thousandsCounter(score)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: styleConfig.$appPaddingX },
  lined: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: styleConfig.border.$thinColor,
  },
  place: { width: SIDE_COLUMN, flexDirection: 'row', alignItems: 'center', gap: ws(14) },
  thing: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  round: { borderRadius: ws(19) },
  backdrop: { backgroundColor: PAGE },
  name: { flexShrink: 1, marginLeft: ws(6), marginRight: ws(2) },
  amount: { width: SIDE_COLUMN, textAlign: 'center' },
});
