import { useCursorPages } from '@/core/queries';
import { CacheKey } from '@/data/social/cacheKey';
import { getFansV2, getFollowV2 } from '@/data/social/commands';
import { DEFAULT_PAGESIZE } from '@/data/social/socialApi';

const usePeople = (key: string, command: typeof getFansV2, aid: string) =>
  useCursorPages({
    cacheKey: [key, aid],
    fetcher: (cursor) => command({ aid, cursor, limit: DEFAULT_PAGESIZE }),
    rowsOf: (page) => page?.data?.users,
    cursorOf: (page) => page?.data?.next_cursor,
    idOf: (user) => String(user.aid),
    enabled: !!aid,
  });

export const useFollows = (aid: string) => usePeople(CacheKey.GetFollowV2, getFollowV2, aid);

export const useFans = (aid: string) => usePeople(CacheKey.GetFansV2, getFansV2, aid);
