import { ListFooterComponent } from '@/components/ListFooterComponent';

interface PagedQuery {
  hasNextPage: boolean;
  isFetchingNextPage: boolean;
  isFetching: boolean;
  isError: boolean;
  fetchNextPage: () => unknown;
}

/** The footer of a list that loads page by page, and what its end asks for. */
export const pagingOf = (query: PagedQuery, hasRows: boolean) => ({
  renderFooter: () =>
    hasRows ? (
      <ListFooterComponent
        isLoading={query.isFetchingNextPage}
        isError={query.isError}
        noMore={!query.hasNextPage}
      />
    ) : null,
  onEndReached: () => {
    if (query.hasNextPage && !query.isFetching) query.fetchNextPage();
  },
});
