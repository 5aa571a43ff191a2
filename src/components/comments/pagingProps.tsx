import type { ComponentProps } from 'react';

import { FeedFooter } from '@/components/post/FeedFooter';
import { loadNextPage } from '@/core/queries';

type PagedQuery = Omit<ComponentProps<typeof FeedFooter>['feed'], 'posts'> & {
  isRefetchError: boolean;
  /** Reloads the list from its first page. */
  refresh: () => unknown;
};

/** For a list that loads page by page: its footer and its end-reached handler. */
export function pagingProps(query: PagedQuery, rows: readonly unknown[]) {
  const { isError, isFetching, isFetchingNextPage, isRefetchError } = query;
  // Rows that failed to refresh may be in a different order than the selected one.
  const loadMore = isRefetchError ? query.refresh : query.fetchNextPage;
  const feed = {
    ...query,
    posts: rows,
    isFetchingNextPage: isFetchingNextPage || (isError && isFetching),
    isFetchNextPageError: isError,
    fetchNextPage: loadMore,
  };
  return {
    renderFooter: () => (rows.length > 0 ? <FeedFooter feed={feed} /> : null),
    onEndReached: () => loadNextPage(feed),
  };
}
