import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { DailyNumericReport } from '@/core/records/reports';
import { ws } from '@/core/scale';

/** Today's levels, with the paragon levels in purple, and battle level. */
export function Gains({ lvUpgrade, godLvUpgrade, offenseRatingUpgrade }: DailyNumericReport) {
  const godLevels = (
    <Text size={18} color={styleConfig.color.$purple}>
      {godLvUpgrade || '-'}
    </Text>
  );
  return (
    <View style={styles.row}>
      <View testID="level-gain" style={[styles.cell, styles.first]}>
        <Text size={18}>
          {lvUpgrade || godLevels}
          {!!lvUpgrade && !!godLvUpgrade && <>({godLevels})</>}
        </Text>
        <Text.Secondary size={12}>等级提升</Text.Secondary>
      </View>
      <View style={styles.cell}>
        <Text size={18}>{offenseRatingUpgrade || '-'}</Text>
        <Text.Secondary size={12}>战等提升</Text.Secondary>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ws(70),
    borderWidth: ws(0.5),
    borderColor: styleConfig.border.$darkColor,
    backgroundColor: '#221D18',
  },
  cell: { flex: 1, alignItems: 'center', gap: ws(2) },
  first: { borderRightWidth: ws(0.5), borderRightColor: styleConfig.border.$darkColor },
});
