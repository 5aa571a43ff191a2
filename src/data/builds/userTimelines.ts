import { CacheKey } from '@/data/social/cacheKey';
import { getFavoriteTimeline, getTimeLineList } from '@/data/social/commands';
import { DEFAULT_PAGESIZE } from '@/data/social/socialApi';
import { needReply, nextCursorOf } from '@/data/timeline/pages';
import { timelineQuery, useTimelinePages } from '@/data/timeline/queries';

interface UserList<Aid> {
  aid: Aid;
  category: string;
  enabled?: boolean;
}

export const userTimelineKey = (aid: string | null, category: string) => [
  CacheKey.GetMyTimeLineList + aid + category,
];

export const favoriteTimelineKey = (aid: string, category: string) => [
  CacheKey.GetFavoriteTimeline + aid + category,
];

/** The posts of one author; with `aid` null, of everybody the player follows. */
export function useMyTimelines({ aid, category, enabled }: UserList<string | null>) {
  const queryKey = userTimelineKey(aid, category);
  const fetchPage = async (before_time: number) => {
    const request = { before_time, limit: DEFAULT_PAGESIZE, author_aid: aid, category };
    const items = (await getTimeLineList(request))?.data ?? [];
    const last = items.at(-1);
    return { items, next: last && (last.ts || 0) };
  };
  return useTimelinePages(timelineQuery(queryKey, fetchPage), enabled);
}

export function useUserTimeline(appuid: string | number | undefined, category: string) {
  const aid = String(appuid ?? '');
  return useMyTimelines({ aid, category, enabled: !!aid });
}

export function useFavoriteTimeline({ aid, category, enabled }: UserList<string>) {
  const queryKey = favoriteTimelineKey(aid, category);
  const fetchPage = async (cursor: number) => {
    const request = { cursor, limit: DEFAULT_PAGESIZE, aid, category };
    const reply = needReply(await getFavoriteTimeline(request));
    return { items: reply.data ?? [], next: nextCursorOf(reply) };
  };
  return useTimelinePages(timelineQuery(queryKey, fetchPage), enabled);
}
