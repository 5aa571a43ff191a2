import { StyleSheet } from 'react-native';

import { DButton } from '@/components/DButton';
import { ListFooterComponent } from '@/components/ListFooterComponent';
import { Status } from '@/components/Status';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';
import type { useTimelinePages } from '@/data/timeline/queries';

type Feed = Pick<
  ReturnType<typeof useTimelinePages>,
  | 'posts'
  | 'isPending'
  | 'isError'
  | 'isFetching'
  | 'isFetchingNextPage'
  | 'isFetchNextPageError'
  | 'hasNextPage'
  | 'fetchNextPage'
  | 'refetch'
>;

/** Ends a list of posts: with what is loading, with the way to try again, or with the list's end. */
export function FeedFooter({ feed }: { feed: Feed }) {
  if (feed.isPending && feed.isFetching) return <Status type="loading" description="数据加载中" />;
  if (feed.isError && !feed.posts.length) {
    return (
      <Status
        type="error"
        description="加载失败"
        operate={
          <DButton wrapperStyle={styles.retry} onPress={() => void feed.refetch()}>
            重试
          </DButton>
        }
      />
    );
  }
  if (feed.isFetchNextPageError && !feed.isFetchingNextPage) {
    return (
      <Text
        accessibilityRole="button"
        style={styles.next}
        onPress={() => void feed.fetchNextPage()}
      >
        加载失败，点击重试
      </Text>
    );
  }
  return <ListFooterComponent isLoading={feed.isFetchingNextPage} noMore={!feed.hasNextPage} />;
}

const styles = StyleSheet.create({
  retry: { width: ws(156), marginTop: ws(18) },
  next: { height: ws(80), lineHeight: ws(80), textAlign: 'center' },
});
