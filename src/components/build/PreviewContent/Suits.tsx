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
    return { label: `${getSkillDescList(suit.name)[0]?.desc ?? ''}(${num})`, attrs: suit.attrs };
  });

/** A tab for each active set, over the bonuses that it gives. */
export function Suits({ suits }: SuitsProps) {
  const [chosen, setChosen] = useState(0);
  const active = getActiveSuits(suits);
  const bonuses = activeUntilMarker(active[chosen]?.attrs).filter(({ isActive }) => isActive);
  return (
    <View style={styles.suits}>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {active.map(({ label }, index) => (
          <Touchable
            key={index}
            accessibilityRole="tab"
            aria-selected={index === chosen}
            hitSlop={{ top: ws(8), bottom: ws(10) }}
            onPress={() => setChosen(index)}
            style={[styles.tab, index === chosen && styles.chosenTab]}
          >
            <Text size={10} numberOfLines={1} color={GREEN}>
              {label}
            </Text>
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
      {getActiveSuits(suits).map(({ label }, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={styles.divider} />}
          <View style={styles.tag}>
            <DFastImage
              source={equipmentImages['bd/lvguang'].source}
              resizeMode="stretch"
              style={StyleSheet.absoluteFill}
            />
            <Text size={10} numberOfLines={1} color={GREEN} style={styles.tagText}>
              {label}
            </Text>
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
    gap: ws(5),
    marginTop: ws(10),
  },
  divider: { width: ws(0.5), height: ws(10), backgroundColor: GREEN },
  tag: { flexShrink: 1, height: ws(14) },
  tagText: { paddingHorizontal: ws(6), lineHeight: ws(14) },
});
