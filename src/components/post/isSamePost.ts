import type { TimelineItem } from '@/core/records/social';

const keyText = ({ cacheKey }: TimelineItem) => cacheKey?.join();

/** The same post at the same place of the same list. */
export const isSamePlace = (a: TimelineItem, b: TimelineItem) =>
  a.message_id === b.message_id &&
  a.page === b.page &&
  a.pageIndex === b.pageIndex &&
  (a.cacheKey === b.cacheKey || keyText(a) === keyText(b));

/** Whether a card can skip a re-render between these two posts. */
export const isSamePost = (a: TimelineItem, b: TimelineItem) =>
  a === b ||
  (isSamePlace(a, b) &&
    a.freshTime === b.freshTime &&
    a.refreshTime === b.refreshTime &&
    a.user?.extra === b.user?.extra);
