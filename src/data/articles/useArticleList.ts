import { CATEGORY } from '@/core/enums/content';
import { listOf } from '@/core/listOf';
import { isLastCursor, queryClient } from '@/core/queries';
import { useBlockedArticleIds } from '@/data/articles/blockedArticles';
import { CacheKey } from '@/data/social/cacheKey';
import { getTimeLineByColumn } from '@/data/social/commands';
import { DEFAULT_PAGESIZE } from '@/data/social/socialApi';
import { pinPosts } from '@/data/timeline/format';
import { FIRST_PAGE, needReply, type CachedPage, type PageParam } from '@/data/timeline/pages';
import { useTimelinePages } from '@/data/timeline/queries';
import { useAppSelector } from '@/store/hooks';
import { getTopArticleList } from '@/store/slices/commonConfig';

/** A column fetched within this time is shown as it is; a pull always asks. */
const FRESH_MS = 60_000;

const keyOf = (column: string) => [CacheKey.GetTimeLineByColumn, column];

async function loadPage(column: string, { start, pageIndex }: PageParam): Promise<CachedPage> {
  const category = CATEGORY.ARTICLE;
  const { data, next_cursor } = needReply(
    await getTimeLineByColumn({ column, limit: DEFAULT_PAGESIZE, cursor: start, category }),
  );
  return {
    data: listOf(data),
    pageIndex,
    next: isLastCursor(next_cursor) ? undefined : { start: next_cursor!, pageIndex: pageIndex + 1 },
  };
}

export const prefetchArticleList = (column: string) =>
  queryClient.prefetchInfiniteQuery({
    queryKey: keyOf(column),
    queryFn: ({ pageParam }) => loadPage(column, pageParam),
    initialPageParam: FIRST_PAGE,
    getNextPageParam: (last: CachedPage) => last.next,
    staleTime: FRESH_MS,
  });

/** The articles of a column, page by page. `list` has the pinned ones first and leaves out the blocked ones. */
export function useArticleList(column: string) {
  const query = useTimelinePages(
    keyOf(column),
    (param) => loadPage(column, param),
    !!column,
    FRESH_MS,
  );
  const blockedIds = useBlockedArticleIds();
  const pinned = useAppSelector(getTopArticleList).filter(({ columns }) =>
    columns?.includes(column),
  );
  // A pinned article on its own would hide that the column is still loading, or has failed.
  const merged = query.data ? pinPosts(query.posts, pinned) : [];
  const list = merged.filter(({ message_id }) => !blockedIds.includes(String(message_id)));
  return { ...query, list };
}
