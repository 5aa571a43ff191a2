import { StyleSheet, View } from 'react-native';

import { RankPlace } from '@/components/rank/RankPlace';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { thousandsCounter } from '@/core/format/number';
import type { PetFeatureGroup } from '@/core/records/builds';
import { ws } from '@/core/scale';

import { FeatureIcon } from '../rank/FeatureIcon';
import { SIDE_COLUMN } from '../rank/RankListHead';

const LATER_PLACE = { fill: styleConfig.background.$defaultColor };

interface PetSkillRankItemProps {
  item: PetFeatureGroup;
  index: number;
  onPress: () => void;
}

/** A combination of pet features in its ranking. */
export function PetSkillRankItem({ item, index, onPress }: PetSkillRankItemProps) {
  return (
    <Touchable testID="feature-group" onPress={onPress} style={styles.row}>
      <View style={styles.head}>
        <RankPlace shape="rhombus" place={index + 1} laterColors={LATER_PLACE} />
        <Text numberOfLines={1} style={styles.name}>
          {item.name}
        </Text>
        <Text.Primary style={styles.count}>{thousandsCounter(item.useCount ?? 0)}</Text.Primary>
      </View>
      <View style={styles.features}>
        {item.features.map(({ featureId, icon, name }, place) => (
          <View key={`${featureId} ${place}`} style={styles.feature}>
            <FeatureIcon id={featureId} icon={icon} size={40} />
            <Text.Secondary textSize="xs" numberOfLines={1}>
              {name}
            </Text.Secondary>
          </View>
        ))}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: ws(10), paddingVertical: ws(14) },
  head: { flexDirection: 'row', alignItems: 'center', paddingLeft: ws(20) },
  name: { flex: 1, marginLeft: ws(12) },
  count: { width: SIDE_COLUMN, textAlign: 'center' },
  features: {
    flexDirection: 'row',
    marginHorizontal: styleConfig.$appPaddingX,
    paddingVertical: ws(12),
    borderWidth: ws(0.33),
    borderColor: styleConfig.border.$thinColor,
    backgroundColor: styleConfig.background.$dark,
  },
  feature: { width: '25%', alignItems: 'center', gap: ws(6), paddingHorizontal: ws(2) },
});
