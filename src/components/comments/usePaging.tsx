import type { ComponentProps } from 'react';

import { FeedFooter } from '@/components/post/FeedFooter';

type PagedQuery = Omit<ComponentProps<typeof FeedFooter>['feed'], 'posts'> & {
  isRefetchError: boolean;
  /** Starts the list anew. */
  refresh: () => unknown;
};

/** The footer of a list that loads page by page, and what its end asks for. */
export function usePaging(query: PagedQuery, rows: readonly unknown[]) {
  const { isError, isFetching, isFetchingNextPage, isRefetchError, hasNextPage } = query;
  // Rows that could not be renewed may stand in another order than the chosen one.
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
    onEndReached: () => {
      // Asking during a refresh would break it off.
      if (hasNextPage && !isFetching) loadMore();
    },
  };
}
