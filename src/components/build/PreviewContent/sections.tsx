import { StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { URLS } from '@/components/EquipmentDetail/quality';
import type { EquipmentSlot } from '@/components/EquipmentDetail/slots';
import { typeText } from '@/components/EquipmentDetail/tables';
import { EquipmentItem } from '@/components/EquipmentDetail/tiles/EquipmentItem';
import { TILE_GROUND } from '@/components/EquipmentDetail/tiles/Tile';
import { Title } from '@/components/EquipmentDetail/Title';
import { Touchable } from '@/components/Touchable';
import { InventoryColor } from '@/core/enums/equipment';
import type { Amulet, SuitInfo } from '@/core/records/equipment';
import { ws } from '@/core/scale';

import type { PageType } from './buildLists';
import { Suits } from './Suits';

/** A row holds this many tiles at their full size. */
const ROW_LENGTH = 6;

interface SectionProps {
  list: EquipmentSlot[];
  /** Without it no tile reacts. */
  onPress?: (type: PageType, index: number) => void;
}

export function LegendaryEquipment({ list, onPress }: SectionProps) {
  return (
    <View>
      <Title title="传奇装备" />
      <View style={styles.row}>
        {list.map((slot) => (
          <EquipmentItem
            key={slot.index}
            item={slot}
            showType={list.length > ROW_LENGTH ? 'simpleDouble' : 'simple'}
            onPress={
              onPress && slot.inventoryIcon ? () => onPress('main', slot.detailIndex) : undefined
            }
          />
        ))}
      </View>
    </View>
  );
}

export function Equipments({ list, suits, onPress }: SectionProps & { suits?: SuitInfo[] | null }) {
  const tiles = list.map((slot) => (
    <EquipmentItem
      key={slot.index}
      item={slot}
      showType="simple"
      onPress={onPress && slot.inventoryIcon ? () => onPress('sub', slot.detailIndex) : undefined}
    />
  ));
  return (
    <View>
      <Title title="套装装备" />
      <View style={styles.row}>{tiles.slice(0, ROW_LENGTH)}</View>
      {tiles.length > ROW_LENGTH && <View style={styles.bracelets}>{tiles.slice(ROW_LENGTH)}</View>}
      <Suits suits={suits} />
    </View>
  );
}

export function Gems({ list, onPress }: SectionProps) {
  const size = list.length > ROW_LENGTH ? styles.smallGem : styles.largeGem;
  return (
    <View>
      <Title title="传奇宝石" />
      <View style={styles.gems}>
        {list.map(({ index, detailIndex, inventoryPosition, legendGem }) => {
          const icon = legendGem?.legendGemIcon;
          return (
            <Touchable
              key={index}
              accessibilityLabel={`${typeText[inventoryPosition]}的宝石${icon ? '' : '，未镶嵌'}`}
              disabled={!icon || !onPress}
              onPress={() => onPress?.('gem', detailIndex)}
              style={[styles.gem, size]}
            >
              {!!icon && <DFastImage source={{ uri: icon }} style={StyleSheet.absoluteFill} />}
              <DFastImage
                source={URLS[InventoryColor.ORANGE].tips.borderBgS}
                style={[StyleSheet.absoluteFill, styles.gemFrame]}
              />
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

export function AmuletSection({
  amulet,
  onPress,
}: Pick<SectionProps, 'onPress'> & { amulet?: Amulet | null }) {
  return (
    <View style={styles.centred}>
      <Title title="护身符" />
      <EquipmentItem
        item={{ ...amulet, type: 'amulet' }}
        onPress={onPress && amulet?.icon ? () => onPress('amulet', 0) : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  bracelets: { flexDirection: 'row', justifyContent: 'center', gap: ws(3), marginTop: ws(2) },
  gems: { flexDirection: 'row', justifyContent: 'space-around' },
  gem: { borderWidth: ws(0.5), borderColor: '#55452F', backgroundColor: TILE_GROUND },
  largeGem: { width: ws(48), height: ws(48) },
  smallGem: { width: ws(36.33), height: ws(36.22) },
  gemFrame: { opacity: 0.4 },
  centred: { alignItems: 'center' },
});
