import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { equipmentImages } from '@/assets/equipmentImages';
import { DFastImage } from '@/components/DFastImage';
import { activeUntilMarker } from '@/components/EquipmentDetail/attrLines';
import { MarkedLines } from '@/components/EquipmentDetail/cards/blocks';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { getSkillDescList } from '@/core/colorMarkup/getSkillDescList';
import type { SuitInfo } from '@/core/records/equipment';
import { ws } from '@/core/scale';

const GREEN = '#0BB850';
const LIGHTER = '#363028';

interface SuitsProps {
  suits?: SuitInfo[] | null;
}

/** A set takes effect from two worn pieces on. */
const getActiveSuits = (suits: SuitsProps['suits']) =>
  (suits ?? []).flatMap((suit) => {
    const num = suit?.inventoryIds?.length ?? 0;
    if (num < 2) return [];
    return { name: getSkillDescList(suit.name)[0]?.desc, num, attrs: suit.attrs };
  });

/** Where room is short, the name gives way and the count stays. */
const SuitName = ({ name, num }: { name?: string; num: number }) => (
  <View style={styles.label}>
    <Text size={10} numberOfLines={1} color={GREEN} style={styles.name}>
      {name}
    </Text>
    <Text size={10} color={GREEN} style={styles.count}>{`(${num})`}</Text>
  </View>
);

/** A tab for each active set, over the bonuses that it gives. */
export function Suits({ suits }: SuitsProps) {
  const [chosen, setChosen] = useState(0);
  const active = getActiveSuits(suits);
  const bonuses = activeUntilMarker(active[chosen]?.attrs).filter(({ isActive }) => isActive);
  return (
    <View style={styles.suits}>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {active.map((suit, index) => (
          <Touchable
            key={index}
            accessibilityRole="tab"
            aria-selected={index === chosen}
            hitSlop={{ top: ws(8), bottom: ws(10) }}
            onPress={() => setChosen(index)}
            style={[styles.tab, index === chosen && styles.chosenTab]}
          >
            <SuitName {...suit} />
          </Touchable>
        ))}
      </View>
      <View style={styles.bonuses}>
        <MarkedLines type="green" lines={bonuses} />
      </View>
    </View>
  );
}

/** The active sets in one line. */
export function SuitList({ suits }: SuitsProps) {
  return (
    <View style={styles.line}>
      {getActiveSuits(suits).map((suit, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={styles.divider} />}
          <View style={styles.tag}>
            <DFastImage
              source={equipmentImages['bd/lvguang'].source}
              resizeMode="stretch"
              style={StyleSheet.absoluteFill}
            />
            <SuitName {...suit} />
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  suits: { marginTop: ws(10) },
  tabs: { flexDirection: 'row' },
  tab: {
    flex: 1,
    height: ws(26),
    paddingHorizontal: ws(3),
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: ws(0.7),
    borderTopColor: 'transparent',
    backgroundColor: '#13100D',
  },
  chosenTab: { borderTopColor: '#927C55', backgroundColor: LIGHTER },
  bonuses: { gap: ws(4), minHeight: ws(38), padding: ws(10), backgroundColor: LIGHTER },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ws(3),
    marginTop: ws(10),
  },
  divider: { width: ws(0.5), height: ws(10), backgroundColor: GREEN },
  tag: { flexShrink: 1, paddingHorizontal: ws(4) },
  label: { flexDirection: 'row', maxWidth: '100%' },
  name: { flexShrink: 1, lineHeight: ws(14) },
  count: { lineHeight: ws(14) },
});
