import { CATEGORY } from '@/core/enums/content';
import { queryClient } from '@/core/queries';
import { useBlockedArticleIds } from '@/data/articles/blockedArticles';
import { CacheKey } from '@/data/social/cacheKey';
import { getTimeLineByColumn } from '@/data/social/commands';
import { DEFAULT_PAGESIZE } from '@/data/social/socialApi';
import { pinPosts } from '@/data/timeline/format';
import { needReply, nextCursorOf } from '@/data/timeline/pages';
import { usePinnedPosts } from '@/data/timeline/pinned';
import { timelineQuery, useTimelinePages } from '@/data/timeline/queries';

/** A column fetched within this time is shown as it is; a pull always asks. */
const FRESH_MS = 60_000;

const listQuery = (column: string) =>
  timelineQuery(
    [CacheKey.GetTimeLineByColumn, column],
    async (cursor) => {
      const request = { column, limit: DEFAULT_PAGESIZE, cursor, category: CATEGORY.ARTICLE };
      const reply = needReply(await getTimeLineByColumn(request));
      return { items: reply.data ?? [], next: nextCursorOf(reply) };
    },
    { staleTime: FRESH_MS },
  );

export const prefetchArticleList = (column: string) =>
  queryClient.prefetchInfiniteQuery(listQuery(column));

/** The articles of a column, page by page. `list` has the pinned ones first and leaves out the blocked ones. */
export function useArticleList(column: string) {
  const query = useTimelinePages(listQuery(column), !!column);
  const blockedIds = useBlockedArticleIds();
  const pinned = usePinnedPosts('articles').filter(({ columns }) => columns?.includes(column));
  // A pinned article on its own would hide that the column is still loading, or has failed.
  const merged = query.data ? pinPosts(query.posts, pinned) : [];
  const list = merged.filter(({ message_id }) => !blockedIds.includes(String(message_id)));
  return { ...query, list };
}
