import {
  hashKey,
  QueryClient,
  useInfiniteQuery,
  useQuery,
  type InfiniteData,
  type QueryKey,
  type UseQueryOptions,
} from '@tanstack/react-query';
import { useEffect, useMemo, useState } from 'react';

import { listOf } from '@/core/listOf';
import { joinPages } from '@/core/pagedRows';
import { acceptedData } from '@/core/replyData';
import { basePost, type RequestRecord } from '@/core/request';

/** The one cache of the servers' data. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      retry: 0,
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
      // Offline, a request fails instead of pausing.
      networkMode: 'always',
    },
    mutations: { retry: 0, networkMode: 'always' },
  },
});

/** For the `meta` of what is the same for every player. A login keeps it, or the lists under banners would move. */
export const FOR_EVERYBODY = { isForEverybody: true };

/** Drops all but the first page of a list, so that a refetch starts over. */
export function keepFirstPage(queryKey: QueryKey): void {
  queryClient.setQueryData(
    queryKey,
    (list: InfiniteData<unknown> | undefined) =>
      list && { pages: list.pages.slice(0, 1), pageParams: list.pageParams.slice(0, 1) },
    { updatedAt: queryClient.getQueryState(queryKey)?.dataUpdatedAt },
  );
}

/**
 * Keeps only the first page of a list that no screen shows any more: a return would reload all of them, one after
 * another. Call it before the list's own query.
 */
export function useShortCache(queryKey: QueryKey): void {
  const hash = hashKey(queryKey);
  useEffect(
    () => () => {
      const list = queryClient.getQueryCache().get(hash);
      if (!list?.state.data || list.getObserversCount() > 1) return;
      // A page that is still loading would bring all others back.
      void list.cancel({ revert: true });
      keepFirstPage(list.queryKey);
    },
    [hash],
  );
}

type PostOptions<Data, Selected> = Omit<
  UseQueryOptions<Data | null, Error, Selected>,
  'queryKey' | 'queryFn'
>;

/** The cached data of an accepted command, under the command's name. */
export const usePost = <Data = any, Selected = Data | null>(
  record: RequestRecord,
  options?: PostOptions<Data, Selected>,
) =>
  useQuery({
    ...options,
    queryKey: [record.url],
    queryFn: async () => acceptedData(await basePost<Data>(record)),
  });

interface Paged {
  hasNextPage?: boolean;
  isFetching: boolean;
  isFetchNextPageError?: boolean;
  fetchNextPage?: (options?: { cancelRefetch: boolean }) => unknown;
}

/** For the end of a list. Asking during a refresh would cancel it, and a page that failed has a retry of its own. */
export function loadNextPage(list: Paged): void {
  if (!list.hasNextPage || list.isFetching || list.isFetchNextPageError) return;
  // A list may report its end again before it is rendered with the request.
  list.fetchNextPage?.({ cancelRefetch: false });
}

export const isLastCursor = (cursor: number | null | undefined) => !cursor || cursor === -1;

interface CursorPagesOptions<Page, Row> {
  cacheKey: QueryKey;
  /** Gets cursor 0 for the first page. Throws for a page that was refused. */
  fetcher: (cursor: number) => Promise<Page>;
  /** This and `idOf` are read once: they must depend on nothing but the page or row. */
  rowsOf: (page: Page) => readonly Row[] | null | undefined;
  /** Where the page after this one starts; 0, -1 or nothing ends the list. */
  cursorOf: (page: Page) => number | null | undefined;
  /** With it, a row that comes again on a later page is left out. */
  idOf?: (row: Row) => string;
  enabled?: boolean;
  staleTime?: number;
  gcTime?: number;
}

/** A list that the server pages by cursor. `rows` joins the pages; `refresh` reloads from the first. */
export function useCursorPages<Page, Row>({
  cacheKey,
  fetcher,
  rowsOf,
  cursorOf,
  idOf,
  ...options
}: CursorPagesOptions<Page, Row>) {
  useShortCache(cacheKey);
  const query = useInfiniteQuery({
    ...options,
    queryKey: cacheKey,
    queryFn: ({ pageParam }) => fetcher(pageParam),
    initialPageParam: 0,
    getNextPageParam: (page, _pages, _cursor, cursors) => {
      const next = cursorOf(page);
      // A cursor that was already requested would page in a loop.
      return isLastCursor(next) || cursors.includes(next as number) ? undefined : next;
    },
  });
  const [join] = useState(() => (data: InfiniteData<Page> | undefined) => {
    const pages = data?.pages.map((page) => listOf(rowsOf(page))) ?? [];
    return idOf ? joinPages(pages, idOf) : pages.flat();
  });
  // The same rows until the data changes: a list takes new ones for new content, and asks for its next page again.
  const rows = useMemo(() => join(query.data), [join, query.data]);
  const refresh = () => {
    keepFirstPage(cacheKey);
    return query.refetch();
  };
  return { ...query, rows, refresh };
}
