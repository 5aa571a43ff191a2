import { useCursorPages } from '@/core/queries';
import { NOTIFY_GROUPS, type DNotifyType } from '@/data/notify/types';
import { CacheKey } from '@/data/social/cacheKey';
import { getNotifyV2 } from '@/data/social/commands';
import { DEFAULT_PAGESIZE } from '@/data/social/socialApi';

/** The notifications of one group, newest first, in pages. */
export function useNotifyList({ type }: { type: DNotifyType }) {
  const notifyList = NOTIFY_GROUPS[type] ?? [];
  return useCursorPages({
    cacheKey: [CacheKey.GetNotifyV2, type],
    fetcher: async (beforeTime) => {
      const reply = await getNotifyV2({ beforeTime, limit: DEFAULT_PAGESIZE, notifyList });
      // The command reports a failure as a reply without data.
      if (!reply?.data) throw new Error('The notifications could not be loaded.');
      return reply.data;
    },
    rowsOf: (page) => page.notifies,
    cursorOf: (page) => page.next_ts,
    idOf: (item) => String(item.notify_id),
    enabled: notifyList.length > 0,
  });
}
