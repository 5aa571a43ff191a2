import { StyleSheet, View } from 'react-native';

import { SegmentedControlWithLine } from '@/components/SegmentedControl/SegmentedControlWithLine';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { SORT_TABS, type SORT_TABS_INDEX } from '@/core/enums/content';
import { ws } from '@/core/scale';

interface TabBarProps {
  count?: number;
  sortType: SORT_TABS_INDEX;
  onSort: (sortType: SORT_TABS_INDEX) => void;
}

/** Heads the comments with their number and their order. */
export function TabBar({ count, sortType, onSort }: TabBarProps) {
  return (
    <View style={styles.row}>
      <Text.Primary textSize="xl" accessibilityRole="header">
        评论 {count ?? 0}
      </Text.Primary>
      <SegmentedControlWithLine segments={SORT_TABS} currentIndex={sortType} onChange={onSort} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: ws(16),
    paddingLeft: styleConfig.$appPaddingX,
    paddingRight: styleConfig.$appPaddingX - ws(9),
    // Separates the row from the comments that pass under it.
    borderBottomWidth: ws(0.33),
    borderBottomColor: styleConfig.border.$thinColor,
    backgroundColor: styleConfig.background.$defaultColor,
  },
});
