import { CATEGORY } from '@/core/enums/content';
import { isLastCursor, queryClient } from '@/core/queries';
import { useBlockedArticleIds } from '@/data/articles/blockedArticles';
import { CacheKey } from '@/data/social/cacheKey';
import { getTimeLineByColumn } from '@/data/social/commands';
import { DEFAULT_PAGESIZE } from '@/data/social/socialApi';
import { pinPosts } from '@/data/timeline/format';
import {
  FIRST_PAGE,
  loadTimelinePage,
  needReply,
  type CachedPage,
  type PageParam,
} from '@/data/timeline/pages';
import { useTimelinePages } from '@/data/timeline/queries';
import { useAppSelector } from '@/store/hooks';
import { getTopArticleList } from '@/store/slices/commonConfig';

/** A column fetched within this time is shown as it is; a pull always asks. */
const FRESH_MS = 60_000;

const keyOf = (column: string) => [CacheKey.GetTimeLineByColumn, column];

const loadPage = (column: string, param: PageParam) =>
  loadTimelinePage(keyOf(column), param, async (cursor) => {
    const category = CATEGORY.ARTICLE;
    const { data, next_cursor } = needReply(
      await getTimeLineByColumn({ column, limit: DEFAULT_PAGESIZE, cursor, category }),
    );
    return { items: data ?? [], next: isLastCursor(next_cursor) ? undefined : next_cursor };
  });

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
