import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useImperativeHandle, useRef, type ReactElement, type Ref } from 'react';
import type { ScrollViewProps } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { RefreshControl } from '@/components/list/RefreshControl';
import { ScrollerContext } from '@/components/list/scrollerContext';
import { useKeptPlace } from '@/components/list/useKeptPlace';
import { BadPost } from '@/components/post/BadPost';
import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { PageScroller } from '@/components/TabView/PageScroller';
import { markFirstContent } from '@/core/firstContent';

export interface ListHandle {
  scrollToTop: (animated?: boolean) => void;
  scrollToOffset: (offset: number, animated?: boolean) => void;
  /** With `viewOffset` below 0 the row ends up that far below the top. */
  scrollToIndex: (index: number, animated?: boolean, viewOffset?: number) => void;
}

type LibraryProps<Item> = Omit<
  FlashListProps<Item>,
  'data' | 'renderItem' | 'keyExtractor' | 'renderScrollComponent' | 'refreshing' | 'onRefresh'
>;

export interface ListProps<Item> extends LibraryProps<Item> {
  ref?: Ref<ListHandle>;
  data: readonly Item[] | undefined;
  /** Return an element, `({ item }) => <Row item={item} />`; never pass the component itself. */
  renderItem: (row: { item: Item; index: number }) => ReactElement | null;
  /** The row's own id. A row that keeps its key keeps its place on the screen. */
  keyExtractor: (item: Item, index: number) => string;
  refreshing?: boolean;
  /** Shows pull to refresh. */
  onRefresh?: () => void;
  /** For rows that render from their item alone: recycles their views. Distinguish row layouts with `getItemType`. */
  reuseRows?: boolean;
  /** Follows how far the list is scrolled, on the animation thread. */
  scrollY?: SharedValue<number>;
  /** Two elements before the rows, of which the second stays at the top; in a tab page, below the tab bar. */
  lead?: readonly [header: ReactElement, stickyHeader: ReactElement];
}

/**
 * Prepended rows don't shift the content, unless the first row is visible: then they should appear (see
 * patches/@shopify+flash-list). Never toggled: iOS would anchor to a recycled view and make the list jump.
 */
const KEEP_PLACE = { autoscrollToTopThreshold: 8 };

const renderScroller = (props: ScrollViewProps) => <PageScroller {...props} />;

/** Every long list of the app. Only the rows near the screen are mounted, and one that can't be rendered costs itself. */
export function List<Item>({
  ref,
  data,
  renderItem,
  keyExtractor,
  refreshing = false,
  onRefresh,
  refreshControl,
  reuseRows = false,
  scrollY,
  lead,
  ...props
}: ListProps<Item>) {
  const list = useRef<FlashListRef<Item>>(null);
  const stayHere = useKeptPlace(list, data?.map(keyExtractor) ?? [], props.onEndReached);
  useImperativeHandle(ref, () => ({
    scrollToTop: (animated = true) => {
      stayHere();
      const viewOffset = -(list.current?.getFirstItemOffset() ?? 0);
      // Via the first row, so that the library measures the rows above before it scrolls.
      if (data?.length) void list.current?.scrollToIndex({ index: 0, animated, viewOffset });
      else list.current?.scrollToOffset({ offset: 0, animated });
    },
    scrollToOffset: (offset, animated = true) => list.current?.scrollToOffset({ offset, animated }),
    scrollToIndex: (index, animated = true, viewOffset = 0) => {
      stayHere();
      void list.current?.scrollToIndex({ index, animated, viewOffset });
    },
  }));
  return (
    <ScrollerContext value={{ scrollY, lead }}>
      <FlashList
        showsVerticalScrollIndicator={false}
        maintainVisibleContentPosition={KEEP_PLACE}
        onCommitLayoutEffect={data?.length ? markFirstContent : undefined}
        onScrollBeginDrag={stayHere}
        // Browsers don't report the beginning.
        onTouchMove={stayHere}
        {...props}
        ref={list}
        data={data}
        keyExtractor={keyExtractor}
        // The library recycles a row's cell for the next one; the key resets its state.
        renderItem={({ item, index }) => (
          <ErrorBoundary
            key={reuseRows ? undefined : keyExtractor(item, index)}
            fallback={<BadPost />}
            resetKey={item}
          >
            {renderItem({ item, index })}
          </ErrorBoundary>
        )}
        renderScrollComponent={renderScroller}
        refreshControl={
          onRefresh ? (
            <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />
          ) : (
            refreshControl
          )
        }
      />
    </ScrollerContext>
  );
}
