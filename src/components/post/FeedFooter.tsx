import { type StyleProp, type ViewStyle } from 'react-native';

import { ListFooterComponent } from '@/components/list/ListFooterComponent';
import { NextPageFailed } from '@/components/list/NextPageFailed';
import { Empty } from '@/components/status/Empty';
import { RetryButton } from '@/components/status/RetryButton';
import { Status } from '@/components/status/Status';
import type { useTimelinePages } from '@/data/timeline/queries';

export type Feed = ReturnType<typeof useTimelinePages>;

type FeedState =
  'isPending' | 'isFetching' | 'isError' | 'isFetchingNextPage' | 'isFetchNextPageError';

interface FeedFooterProps {
  /** Of posts, or of anything else that comes in pages. */
  feed: Pick<Feed, FeedState | 'hasNextPage'> & {
    posts: readonly unknown[];
    refetch: () => unknown;
    fetchNextPage: () => unknown;
  };
  emptyText?: string;
  style?: StyleProp<ViewStyle>;
}

/** The footer of a list of posts: loading, retry or end of list. */
export function FeedFooter({ feed, emptyText, style }: FeedFooterProps) {
  const { posts, isPending, isFetching, isError, isFetchingNextPage, hasNextPage } = feed;
  if (!posts.length && isFetching && (isPending || isError)) {
    return <Status type="loading" description="数据加载中" />;
  }
  if (!posts.length && isError) {
    return (
      <Status
        type="error"
        description="加载失败"
        operate={<RetryButton onPress={feed.refetch} />}
      />
    );
  }
  if (!posts.length && emptyText) return isFetching ? null : <Empty description={emptyText} />;
  if (feed.isFetchNextPageError && !isFetchingNextPage) {
    return <NextPageFailed onRetry={feed.fetchNextPage} />;
  }
  return <ListFooterComponent isLoading={isFetchingNextPage} noMore={!hasNextPage} style={style} />;
}
