import { useInfiniteQuery, type QueryKey } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { CATEGORY } from '@/core/enums/content';
import { readIdList } from '@/core/idList';
import { keepPatches } from '@/core/patchedPages';
import { isLastCursor, keepFirstPage, queryClient, useShortCache } from '@/core/queries';
import { SHIELD_TIMELINE_LIST_KEY } from '@/core/storageKeys';
import { CacheKey } from '@/data/social/cacheKey';
import {
  getReplyRecords,
  getTimeLineListByTime,
  getTopHotTimeLine,
  getTopicTimeline,
} from '@/data/social/commands';
import { DEFAULT_PAGESIZE } from '@/data/social/socialApi';
import {
  FIRST_PAGE,
  flattenTimeline,
  loadTimelinePage,
  needReply,
  toFeedPage,
  type CachedPage,
  type PageParam,
} from '@/data/timeline/pages';
import { pinInTimeline } from '@/data/timeline/patch';
import { useAppSelector } from '@/store/hooks';
import { getTopNewsList } from '@/store/slices/commonConfig';

/** A paged list of posts. `refresh` reloads it from its first page; `posts` joins the pages. */
export function useTimelinePages(
  queryKey: QueryKey,
  load: (param: PageParam) => Promise<CachedPage>,
  enabled = true,
  staleTime = 0,
) {
  useShortCache(queryKey);
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => load(pageParam),
    initialPageParam: FIRST_PAGE,
    getNextPageParam: (last) => last.next,
    enabled,
    staleTime,
    structuralSharing: keepPatches,
  });

  const refresh = () => {
    keepFirstPage(queryKey);
    return query.refetch();
  };
  return { ...query, refresh, posts: flattenTimeline(query.data?.pages) };
}

type LoadFeed = typeof getTopHotTimeLine;

/** A feed is served from the cache for this long; pull to refresh always fetches. */
const FEED_FRESH_MS = 60_000;

const feedLoader =
  (queryKey: QueryKey, loadFeed: LoadFeed, category: string) => (param: PageParam) =>
    loadTimelinePage(
      queryKey,
      param,
      async (start) => {
        const limit = DEFAULT_PAGESIZE;
        const reply = needReply(await loadFeed({ before_time: start, limit, category }));
        return toFeedPage(reply.data ?? [], param.pageIndex === 0);
      },
      { shield: true },
    );

const latestKey = (category: string) => [CacheKey.GetTimeLineListByTime, category];

/** Prefetches the community's first posts. */
export function prefetchLatestPosts(): Promise<void> {
  const queryKey = latestKey(CATEGORY.NEWS);
  const load = feedLoader(queryKey, getTimeLineListByTime, CATEGORY.NEWS);
  return queryClient.prefetchInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => load(pageParam),
    initialPageParam: FIRST_PAGE,
    getNextPageParam: (last: CachedPage) => last.next,
    staleTime: FEED_FRESH_MS,
  });
}

function useFeed(queryKey: QueryKey, loadFeed: LoadFeed, enabled: boolean, category: string) {
  const load = feedLoader(queryKey, loadFeed, category);
  const feed = useTimelinePages(queryKey, load, enabled, FEED_FRESH_MS);

  // The pinned posts load separately, sometimes after the feed.
  const pinned = useAppSelector(getTopNewsList);
  const pinnedIds = pinned.map(({ message_id }) => message_id).join();
  const pin = useEffectEvent(async () => {
    if (pinned.length) pinInTimeline(queryKey, pinned, await readIdList(SHIELD_TIMELINE_LIST_KEY));
  });
  useEffect(() => void pin(), [pinnedIds, feed.isSuccess]);

  return feed;
}

export const useHotTimelines = (enabled: boolean, category: string) =>
  useFeed([CacheKey.GetTopHotTimeLine, category], getTopHotTimeLine, enabled, category);

export const useTimelinesByTime = (enabled: boolean, category: string) =>
  useFeed(latestKey(category), getTimeLineListByTime, enabled, category);

interface TopicList {
  topic_name: string;
  /** 0 latest, 1 hot. */
  option?: number;
  enabled?: boolean;
}

export function useTopicTimelineList({ topic_name, option = 0, enabled = true }: TopicList) {
  const queryKey = [CacheKey.GetTopicTimeline + topic_name + option];
  const load = (param: PageParam) =>
    loadTimelinePage(queryKey, param, async (cursor) => {
      const category = CATEGORY.NEWS;
      const limit = DEFAULT_PAGESIZE;
      const reply = needReply(
        await getTopicTimeline({ topic_name, limit, cursor, option, category }),
      );
      return {
        items: reply.timelines ?? [],
        next: isLastCursor(reply.next_cursor) ? undefined : reply.next_cursor,
        total: reply.total,
      };
    });
  return useTimelinePages(queryKey, load, enabled && !!topic_name);
}

/** The reposts of a post. */
export function useReplyList({ message_id = '' }: { message_id?: string }) {
  const queryKey = [CacheKey.GetReplyRecords + message_id];
  const load = (param: PageParam) =>
    loadTimelinePage(queryKey, param, async (before_time) => {
      const limit = DEFAULT_PAGESIZE;
      const reply = needReply(await getReplyRecords({ before_time, message_id, limit }));
      const items = reply.data ?? [];
      const isLast = items.length < DEFAULT_PAGESIZE || items.at(-1)?.ts === -1;
      return { items, next: isLast ? undefined : (items.at(-1)?.ts ?? 0) };
    });
  return useTimelinePages(queryKey, load, !!message_id);
}
