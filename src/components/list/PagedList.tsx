import { useEffect, useState, type ReactElement } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { List, type ListProps } from '@/components/list/List';
import { ListFailed } from '@/components/list/ListFailed';
import { ListFooterComponent } from '@/components/list/ListFooterComponent';
import { NextPageFailed } from '@/components/list/NextPageFailed';
import { Empty } from '@/components/status/Empty';
import { Status } from '@/components/status/Status';
import { loadNextPage } from '@/core/queries';
import { showToast } from '@/core/toast';

/** What a query of the cache reports, whether it has pages or not. */
export interface ListQuery {
  isPending: boolean;
  isFetching: boolean;
  isError: boolean;
  refetch: () => Promise<{ isError: boolean }>;
  /** Preferred to `refetch` for a pull. */
  refresh?: () => Promise<{ isError: boolean }>;
  hasNextPage?: boolean;
  isFetchingNextPage?: boolean;
  isFetchNextPageError?: boolean;
  fetchNextPage?: () => unknown;
}

interface ListStates {
  query: ListQuery;
  emptyText?: string;
  /** Rendered in place of the icon with `emptyText`. */
  empty?: ReactElement;
  loadingText?: string;
  /** False leaves "没有更多数据了" out. */
  showsEnd?: boolean;
  /** Replaces that text. */
  endText?: string;
  footerStyle?: StyleProp<ViewStyle>;
}

export interface PagedListProps<Item>
  extends
    ListStates,
    Omit<
      ListProps<Item>,
      'refreshing' | 'ListFooterComponent' | 'ListEmptyComponent' | 'onEndReached'
    > {
  canPull?: boolean;
  /** A pull that fails keeps the rows without a toast. */
  pullsQuietly?: boolean;
  /** Called besides at a pull and at a retry, to reload what the header shows. */
  onRefresh?: () => void;
}

/** The rows of a query with all its states: loading, failed, empty, further pages and pull to refresh. */
export function PagedList<Item>({
  query,
  emptyText,
  empty,
  loadingText,
  showsEnd,
  endText,
  footerStyle,
  canPull = true,
  pullsQuietly,
  onRefresh,
  ...list
}: PagedListProps<Item>) {
  // Not the query's own flag: a refetch in the background must not pull the list down.
  const [isPulled, setIsPulled] = useState(false);
  const hasRows = !!list.data?.length;

  // The player may have hidden all that was loaded, and an empty list doesn't report its end.
  useEffect(() => {
    if (!hasRows) loadNextPage(query);
  }, [hasRows, query]);

  const pull = async () => {
    if (isPulled) return;
    setIsPulled(true);
    onRefresh?.();
    const { isError } = await (query.refresh ?? query.refetch)();
    setIsPulled(false);
    if (isError && hasRows && !pullsQuietly) showToast('刷新失败，请重试');
  };

  const retry = () => {
    onRefresh?.();
    void query.refetch();
  };

  const states = {
    query,
    emptyText,
    empty,
    loadingText,
    showsEnd,
    endText,
    footerStyle,
  };
  return (
    <List
      onEndReachedThreshold={0.5}
      {...list}
      ListFooterComponent={
        hasRows ? <AfterRows {...states} /> : <NoRows {...states} onRetry={retry} />
      }
      onEndReached={() => loadNextPage(query)}
      refreshing={isPulled}
      onRefresh={canPull ? () => void pull() : undefined}
    />
  );
}

function NoRows({
  query,
  empty,
  emptyText = '这里什么都没有',
  loadingText = '数据加载中',
  onRetry,
}: ListStates & { onRetry: () => void }) {
  if (query.isFetching && (query.isPending || query.isError || query.isFetchingNextPage)) {
    return <Status type="loading" description={loadingText} style={styles.loading} />;
  }
  if (query.isError) return <ListFailed onRetry={onRetry} />;
  return empty ?? <Empty description={emptyText} />;
}

function AfterRows({ query, showsEnd = true, endText, footerStyle }: ListStates) {
  if (query.isFetchNextPageError && !query.isFetchingNextPage) {
    return <NextPageFailed onRetry={() => query.fetchNextPage?.()} />;
  }
  if (!showsEnd && !query.hasNextPage) return null;
  return (
    <ListFooterComponent
      isLoading={query.isFetchingNextPage}
      noMore={!query.hasNextPage}
      endText={endText}
      style={footerStyle}
    />
  );
}

const styles = StyleSheet.create({
  loading: { backgroundColor: 'transparent' },
});
