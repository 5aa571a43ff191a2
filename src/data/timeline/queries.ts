import { infiniteQueryOptions, useInfiniteQuery, type QueryKey } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { CATEGORY } from '@/core/enums/content';
import { readIdList } from '@/core/idList';
import { listOf } from '@/core/listOf';
import { keepPatches } from '@/core/patchedPages';
import { keepFirstPage, queryClient, useShortCache } from '@/core/queries';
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
  flattenTimeline,
  loadTimelinePage,
  needReply,
  nextCursorOf,
  toFeedPage,
  type FetchPage,
} from '@/data/timeline/pages';
import { pinInTimeline } from '@/data/timeline/patch';
import { usePinnedPosts } from '@/data/timeline/pinned';

interface TimelineOptions {
  /** Leaves out what the player has shielded. */
  shield?: boolean;
  /** How long the cached posts are shown without a request. A pull always sends one. */
  staleTime?: number;
}

/** A paged list of posts, for `useTimelinePages` or to be prefetched. */
export const timelineQuery = (
  queryKey: QueryKey,
  fetchPage: FetchPage,
  { shield, staleTime = 0 }: TimelineOptions = {},
) =>
  infiniteQueryOptions({
    queryKey,
    queryFn: ({ pageParam }) => loadTimelinePage(pageParam, fetchPage, shield),
    initialPageParam: 0,
    // A start that was already requested would page in a loop: a post without a time leads back to the first page.
    getNextPageParam: ({ next }, _pages, _start, starts) =>
      next !== undefined && starts.includes(next) ? undefined : next,
    staleTime,
    structuralSharing: keepPatches,
  });

/** `refresh` reloads the list from its first page; `posts` joins the pages; `listId` tells lists apart. */
export function useTimelinePages(options: ReturnType<typeof timelineQuery>, enabled = true) {
  const { queryKey } = options;
  useShortCache(queryKey);
  const query = useInfiniteQuery({ ...options, enabled });

  const refresh = () => {
    keepFirstPage(queryKey);
    return query.refetch();
  };
  return { ...query, refresh, posts: flattenTimeline(query.data?.pages), listId: String(queryKey) };
}

type LoadFeed = typeof getTopHotTimeLine;

/** A feed is served from the cache for this long; pull to refresh always fetches. */
const FEED_FRESH_MS = 60_000;

const feedQuery = (queryKey: QueryKey, loadFeed: LoadFeed, category: string) =>
  timelineQuery(
    queryKey,
    async (before_time, isFirstPage) => {
      const reply = needReply(await loadFeed({ before_time, limit: DEFAULT_PAGESIZE, category }));
      return toFeedPage(listOf(reply.data), isFirstPage);
    },
    { shield: true, staleTime: FEED_FRESH_MS },
  );

const latestKey = (category: string) => [CacheKey.GetTimeLineListByTime, category];

/** Prefetches the community's first posts. */
export const prefetchLatestPosts = () =>
  queryClient.prefetchInfiniteQuery(
    feedQuery(latestKey(CATEGORY.NEWS), getTimeLineListByTime, CATEGORY.NEWS),
  );

function useFeed(queryKey: QueryKey, loadFeed: LoadFeed, enabled: boolean, category: string) {
  const feed = useTimelinePages(feedQuery(queryKey, loadFeed, category), enabled);

  // The pinned posts load separately, sometimes after the feed.
  const pinned = usePinnedPosts('news');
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
  const fetchPage = async (cursor: number) => {
    const category = CATEGORY.NEWS;
    const limit = DEFAULT_PAGESIZE;
    const reply = needReply(
      await getTopicTimeline({ topic_name, limit, cursor, option, category }),
    );
    return { items: reply.timelines ?? [], next: nextCursorOf(reply), total: reply.total };
  };
  const queryKey = [CacheKey.GetTopicTimeline + topic_name + option];
  return useTimelinePages(timelineQuery(queryKey, fetchPage), enabled && !!topic_name);
}

/** The reposts of a post. */
export function useReplyList({ message_id = '' }: { message_id?: string }) {
  const fetchPage = async (before_time: number) => {
    const limit = DEFAULT_PAGESIZE;
    const reply = needReply(await getReplyRecords({ before_time, message_id, limit }));
    const items = reply.data ?? [];
    const isLast = items.length < DEFAULT_PAGESIZE || items.at(-1)?.ts === -1;
    return { items, next: isLast ? undefined : (items.at(-1)?.ts ?? 0) };
  };
  const queryKey = [CacheKey.GetReplyRecords + message_id];
  return useTimelinePages(timelineQuery(queryKey, fetchPage), !!message_id);
}
