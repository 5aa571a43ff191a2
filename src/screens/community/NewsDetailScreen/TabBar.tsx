import { StyleSheet, View } from 'react-native';

import { SegmentedControlWithLine } from '@/components/SegmentedControl/SegmentedControlWithLine';
import { styleConfig } from '@/components/theme/styleConfig';
import { SORT_TABS, type SORT_TABS_INDEX } from '@/core/enums/content';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { counterOf } from '@/data/timeline/format';

export enum ListType {
  REPOSTS = 0,
  COMMENTS = 1,
}

interface TabBarProps {
  detail: TimelineItem | null;
  listType: ListType;
  onChangeListType: (listType: ListType) => void;
  sortType: SORT_TABS_INDEX;
  onChangeSortType: (sortType: SORT_TABS_INDEX) => void;
}

/** Switches between a post's reposts and comments, and the order of the comments. */
export function TabBar({
  detail,
  listType,
  onChangeListType,
  sortType,
  onChangeSortType,
}: TabBarProps) {
  const isSorted = listType === ListType.COMMENTS;
  return (
    <View style={styles.row}>
      <SegmentedControlWithLine
        segments={[
          `转发 ${counterOf(detail, 'reply_count')}`,
          `评论 ${counterOf(detail, 'comment_count')}`,
        ]}
        currentIndex={listType}
        onChange={onChangeListType}
      />
      <View
        aria-hidden={!isSorted}
        style={{ opacity: isSorted ? 1 : 0, pointerEvents: isSorted ? 'auto' : 'none' }}
      >
        <SegmentedControlWithLine
          segments={SORT_TABS}
          currentIndex={sortType}
          onChange={onChangeSortType}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: ws(12),
    paddingHorizontal: styleConfig.$appPaddingX - ws(9),
    // Separates the row from the comments that pass under it.
    borderBottomWidth: ws(0.33),
    borderBottomColor: styleConfig.border.$thinColor,
    backgroundColor: styleConfig.background.$defaultColor,
  },
});
