import { useImperativeHandle, useRef, useState, type ReactElement, type Ref } from 'react';
import { View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import type { ListRowProps, Row, Section } from '@/components/comments/sections';
import { useShowNewest } from '@/components/comments/useShowNewest';
import { Divider } from '@/components/decor/Divider';
import { List, type ListHandle } from '@/components/list/List';
import { flex1 } from '@/components/theme/atoms';
import { dismissOnDrag } from '@/platform/dismissOnDrag';

export interface CommentsSectionListHandle {
  /** Brings the section's header to the top. */
  scrollToComments: () => void;
  /** Goes back to the first entry if it is scrolled past: other entries, or another order, are read from their start. */
  rewind: () => void;
}

interface CommentsSectionListProps<Entry> {
  ref?: Ref<CommentsSectionListHandle>;
  /** What the entries belong to. */
  header: ReactElement | null;
  /** Stays at the top while the entries scroll under it. */
  sectionHeader: ReactElement;
  sections: Section<Entry>[];
  listProps: ListRowProps<Entry>;
  renderFooter: () => ReactElement | null;
  onEndReached: () => void;
  /** Of the entries written here, the last; it comes into view when it is added. */
  newestId?: string;
  onLayout?: () => void;
  /** Follows how far the list is scrolled. */
  scrollY?: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
}

/** A detail with its comments or reposts: one scrolling page with a sticky tab row. */
export function CommentsSectionList<Entry>({
  ref,
  header,
  sectionHeader,
  sections,
  listProps: { keyExtractor, renderItem },
  renderFooter,
  onEndReached,
  newestId,
  onLayout,
  scrollY,
  style,
}: CommentsSectionListProps<Entry>) {
  const list = useRef<ListHandle>(null);
  const headerView = useRef<View>(null);
  const [headerHeight, setHeaderHeight] = useState(0);
  // Measured now: a header that has just been filled may not have reported its height yet.
  const scrollToComments = () =>
    headerView.current?.measure((_x, _y, _width, height) => list.current?.scrollToOffset(height));
  const rewind = () => {
    if (scrollY && scrollY.get() > headerHeight) list.current?.scrollToOffset(headerHeight, false);
  };
  useImperativeHandle(ref, () => ({ scrollToComments, rewind }));
  useShowNewest(newestId, scrollToComments);

  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    setHeaderHeight(nativeEvent.layout.height);

  return (
    <View style={[flex1, style]} onLayout={onLayout}>
      <List<Row<Entry>>
        ref={list}
        data={sections.flatMap(({ data }) => data)}
        keyExtractor={keyExtractor}
        getItemType={(row) => typeof row}
        renderItem={({ item, index }) => (
          <>
            {index > 0 && <Divider />}
            {renderItem({ item, index })}
          </>
        )}
        lead={[
          <View key="header" ref={headerView} onLayout={measure}>
            {header}
          </View>,
          <View key="sectionHeader">{sectionHeader}</View>,
        ]}
        // Makes the list re-measure where its rows begin.
        extraData={headerHeight}
        // It would follow the visible row to its position in the new sort order.
        maintainVisibleContentPosition={{ disabled: true }}
        ListFooterComponent={renderFooter()}
        onEndReached={onEndReached}
        {...dismissOnDrag}
        keyboardShouldPersistTaps="handled"
        scrollY={scrollY}
      />
    </View>
  );
}
