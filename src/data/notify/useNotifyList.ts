import { useInfiniteQuery } from '@tanstack/react-query';

import { NOTIFY_GROUPS, type DNotifyType } from '@/data/notify/types';
import { CacheKey } from '@/data/social/cacheKey';
import { getNotifyV2 } from '@/data/social/commands';
import { DEFAULT_PAGESIZE } from '@/data/social/socialApi';

const NO_MORE = -1;

/** The notifications of one group, newest first, in pages. */
export function useNotifyList({ type }: { type: DNotifyType }) {
  const notifyList = NOTIFY_GROUPS[type] ?? [];
  return useInfiniteQuery({
    queryKey: [CacheKey.GetSaveBdList, type],
    queryFn: async ({ pageParam }) => {
      const range = { beforeTime: pageParam, limit: DEFAULT_PAGESIZE, notifyList };
      const reply = await getNotifyV2(range);
      return { data: reply?.data?.notifies ?? [], nextCursor: reply?.data?.next_ts || NO_MORE };
    },
    initialPageParam: 0,
    getNextPageParam: ({ nextCursor }) => (nextCursor === NO_MORE ? undefined : nextCursor),
    enabled: notifyList.length > 0,
  });
}
