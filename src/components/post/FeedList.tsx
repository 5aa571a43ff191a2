import {
  useDeferredValue,
  useImperativeHandle,
  useRef,
  useState,
  type ReactElement,
  type Ref,
} from 'react';
import { useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { Divider } from '@/components/decor/Divider';
import { List, type ListHandle } from '@/components/list/List';
import { FeedFooter, type Feed } from '@/components/post/FeedFooter';
import { NewsItem, type NewsItemProps } from '@/components/post/NewsItem';
import { loadNextPage } from '@/core/queries';
import { showToast } from '@/core/toast';

export interface FeedListHandle {
  /** Back to the first post, for a list that is scrolled beyond it. */
  scrollToFirst: (animated?: boolean) => void;
}

interface FeedListProps extends Pick<NewsItemProps, 'from'> {
  ref?: Ref<FeedListHandle>;
  feed: Feed;
  header: ReactElement;
  /** Stays at the top while the posts are scrolled. */
  sectionHeader: ReactElement;
  /** Replaces the posts when there are none. */
  emptyText?: string;
  footerStyle?: StyleProp<ViewStyle>;
  /** Called on pull to refresh, to reload the header's content. */
  onRefresh?: () => void;
  scrollY?: SharedValue<number>;
}

const renderSeparator = () => <Divider type="solid" />;

/** Posts, page by page, under the head of their section. */
export function FeedList({
  ref,
  feed,
  from,
  header,
  sectionHeader,
  emptyText,
  footerStyle,
  onRefresh,
  scrollY,
}: FeedListProps) {
  const list = useRef<ListHandle>(null);
  // Until the first posts arrive, the list stays tall enough to keep the section header at the top.
  const { height } = useWindowDimensions();
  const wasPending = useDeferredValue(feed.isPending);
  const [headerHeight, setHeaderHeight] = useState(0);
  const sectionHeight = useRef(0);
  const offset = useRef(0);
  const isGliding = useRef(false);
  const setGliding = (gliding: boolean) => () => {
    isGliding.current = gliding;
  };

  const refresh = async () => {
    if (feed.isRefetching) return;
    onRefresh?.();
    const { isRefetchError } = await feed.refresh();
    if (isRefetchError) showToast('刷新失败，请重试');
  };

  useImperativeHandle(ref, () => ({
    scrollToFirst: (animated) => {
      if (offset.current <= headerHeight) return;
      // The list renders the rows near the first one before scrolling there; a plain scroll would pass blank space.
      if (animated !== false && feed.posts.length)
        list.current?.scrollToIndex(0, true, -sectionHeight.current);
      else list.current?.scrollToOffset(headerHeight, false);
    },
  }));

  return (
    <List
      ref={list}
      data={feed.posts}
      // The other feed's copy of a post is another row: the list would follow it to its place there.
      keyExtractor={({ message_id }) => `${feed.listId} ${message_id}`}
      reuseRows
      renderItem={({ item }) => (
        <NewsItem item={item} from={from} dividerShow={false} isSetTop={item.isSetTopByAdmin} />
      )}
      lead={[
        <View
          key="header"
          onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
        >
          {header}
        </View>,
        <View
          key="section"
          onLayout={({ nativeEvent }) => {
            sectionHeight.current = nativeEvent.layout.height;
          }}
        >
          {sectionHeader}
        </View>,
      ]}
      // Makes the list re-measure where its rows begin: a banner may arrive after them.
      extraData={headerHeight}
      ItemSeparatorComponent={renderSeparator}
      ListFooterComponent={
        <View style={(feed.isPending || wasPending) && { minHeight: height }}>
          <FeedFooter feed={feed} emptyText={emptyText} style={footerStyle} />
        </View>
      }
      onEndReachedThreshold={0.5}
      onEndReached={() => loadNextPage(feed)}
      refreshing={feed.isRefetching && !feed.isFetchingNextPage}
      onRefresh={() => void refresh()}
      scrollY={scrollY}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
      }}
      // A touch during momentum scrolling stops the list and presses nothing.
      onMomentumScrollBegin={setGliding(true)}
      onMomentumScrollEnd={setGliding(false)}
      // Momentum scrolling that a finger stops may never report its end.
      onScrollEndDrag={setGliding(false)}
      onMoveShouldSetResponderCapture={() => isGliding.current}
    />
  );
}
