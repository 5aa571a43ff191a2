import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { roleSheetImages } from '@/assets/roleSheetImages';
import { Divider } from '@/components/decor/Divider';
import { PatternBox } from '@/components/decor/PatternBox';
import { DFastImage } from '@/components/DFastImage';
import { FormatText } from '@/components/EquipmentDetail/FormatText';
import { qualityOf } from '@/components/EquipmentDetail/quality';
import type { EquipmentSlot } from '@/components/EquipmentDetail/slots';
import { Stars } from '@/components/EquipmentDetail/Stars';
import { equipmentPicture, typeEmptyList, typeText } from '@/components/EquipmentDetail/tables';
import { TILE_GROUND } from '@/components/EquipmentDetail/tiles/Tile';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { getSkillDescList } from '@/core/colorMarkup/getSkillDescList';
import { ws } from '@/core/scale';

import { Gem } from './Gem';
import { hasGem, type BlockProps } from './sheet';

interface ResonanceBodyProps extends Pick<BlockProps, 'info'> {
  /** The legendary places. */
  list: EquipmentSlot[];
  /** Called for a place that holds a gem. */
  onPressItem?: (slot: EquipmentSlot) => void;
  style?: StyleProp<ViewStyle>;
}

export function ResonanceBody({ info, list, onPressItem, style }: ResonanceBodyProps) {
  return (
    <PatternBox boxStyle={[styles.body, style]}>
      <View style={styles.head}>
        <View style={styles.texts}>
          <FormatText content={info?.totalResonance} />
          <FormatText content={info?.inventoryResonance} />
        </View>
        <Gem num={getSkillDescList(info?.totalResonance)[1]?.desc} side={34} textSize={8} />
      </View>
      <Divider type="gradientDark" style={styles.divider} />
      <View style={styles.items}>
        {list.map((slot) => (
          <Item
            key={slot.index}
            slot={slot}
            size={list.length > 6 ? SMALL : LARGE}
            onPress={onPressItem && hasGem(slot) ? () => onPressItem(slot) : undefined}
          />
        ))}
      </View>
    </PatternBox>
  );
}

// Design points: `middle` is the socket's centre from the top, `level` and `value` are from the bottom.
const LARGE = { width: 48, height: 94, star: 8, gem: 40, middle: 44, level: 22, value: 6 };
const SMALL = { width: 38, height: 70, star: 7, gem: 32, middle: 32, level: 14, value: 2 };

interface ItemProps {
  slot: EquipmentSlot;
  size: typeof LARGE;
  onPress?: () => void;
}

function Item({ slot, size, onPress }: ItemProps) {
  const { inventoryIcon, inventoryPosition, legendGem: gem } = slot;
  const gemIcon = gem?.legendGemIcon;
  const onSocket = (side: number) => [
    styles.layer,
    { top: ws(size.middle - side / 2), width: ws(side), height: ws(side) },
  ];
  return (
    <Touchable
      aria-label={`${typeText[inventoryPosition]}宝石${gemIcon ? '' : '，未镶嵌'}`}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.item, { width: ws(size.width), height: ws(size.height) }]}
    >
      <DFastImage
        source={qualityOf(slot.inventoryColor).tips.borderBg}
        resizeMode="stretch"
        style={[StyleSheet.absoluteFill, styles.quality]}
      />
      <DFastImage
        source={inventoryIcon ? { uri: inventoryIcon } : typeEmptyList[inventoryPosition]}
        resizeMode="contain"
        style={[StyleSheet.absoluteFill, { opacity: inventoryIcon ? 0.1 : 0.6 }]}
      />
      <Stars
        total={gem?.legendGemStarLimit}
        activeNum={gem?.legendGemStarLv}
        size={size.star}
        mt={8}
      />
      {!!slot.hasLegendGemHole && (
        <DFastImage
          source={equipmentPicture('icon/weixiangqian')}
          style={[onSocket(32), { opacity: gemIcon ? 0.1 : 0.5 }]}
        />
      )}
      {!!gemIcon && (
        <>
          <DFastImage
            source={equipmentPicture('icon/vx_baoguo_xiangqian_glow01_03')}
            style={onSocket(60)}
          />
          <DFastImage source={{ uri: gemIcon }} style={onSocket(size.gem)} />
          <View style={[styles.level, { bottom: ws(size.level) }]}>
            <DFastImage
              source={roleSheetImages['achievement/role/level-bg'].source}
              resizeMode="stretch"
              style={StyleSheet.absoluteFill}
            />
            <Text size={9} color="#ccc" style={styles.figure}>
              {gem.legendGemLevel || 0}
            </Text>
          </View>
        </>
      )}
      {!!inventoryIcon && (
        <View style={[styles.value, { bottom: ws(size.value) }]}>
          <DFastImage
            source={roleSheetImages['achievement/role/gongmingdu'].source}
            size={ws(10)}
          />
          <Text size={9} color="#e8cc5a" style={styles.figure}>
            {gem?.legendGemResonance || 0}
          </Text>
        </View>
      )}
      {!!slot.hasHeritage && (
        <DFastImage
          source={equipmentPicture('icon/gui_icon_chuancheng_jinghua')}
          size={ws(12)}
          style={styles.heritage}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  body: { minHeight: ws(138), justifyContent: 'center', padding: ws(10) },
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: ws(6) },
  texts: { flex: 1 },
  divider: { marginTop: ws(4), marginBottom: ws(6) },
  items: { flexDirection: 'row', justifyContent: 'space-evenly', gap: ws(4) },
  // Eight of them are a little wider than the row.
  item: { flexShrink: 1, alignItems: 'center', overflow: 'hidden', backgroundColor: TILE_GROUND },
  quality: { opacity: 0.15 },
  layer: { position: 'absolute' },
  level: { position: 'absolute', width: ws(34), alignItems: 'center' },
  value: { position: 'absolute', flexDirection: 'row', alignItems: 'center' },
  figure: { lineHeight: ws(11) },
  heritage: { position: 'absolute', top: 0, right: 0 },
});
