import { readIdList } from '@/core/idList';
import { listOf } from '@/core/listOf';
import { joinPages } from '@/core/pagedRows';
import { isLastCursor } from '@/core/queries';
import type { TimelineItem } from '@/core/records/social';
import { SHIELD_TIMELINE_LIST_KEY } from '@/core/storageKeys';
import { pinPosts, removeTopicStrInTimeline } from '@/data/timeline/format';
import { getPinnedPosts } from '@/data/timeline/pinned';

/** A page of posts as the query cache holds it. */
export interface CachedPage {
  data: TimelineItem[];
  /** Where the next page starts; absent at the end of the list. */
  next?: number;
  total?: number;
}

interface RawPage {
  items: TimelineItem[];
  next?: number;
  total?: number;
}

/** A page starts at a time (feeds) or a cursor (topics, searches); the first one at 0. */
export type FetchPage = (start: number, isFirstPage: boolean) => Promise<RawPage>;

/**
 * Fetches one page of a list and prepares it for the cache. A page of which the player has shielded everything is
 * followed at once by the next, so that no empty page is mistaken for the end of the list.
 */
export async function loadTimelinePage(
  start: number,
  fetchPage: FetchPage,
  shield = false,
): Promise<CachedPage> {
  for (let from = start; ;) {
    const { items, next: named, total } = await fetchPage(from, start === 0);
    // A service that repeats its page would be asked without end.
    const next = named === from || named === start ? undefined : named;
    const shieldIds = shield ? await readIdList(SHIELD_TIMELINE_LIST_KEY) : [];
    const data = listOf(items)
      .filter(({ message_id }) => !shieldIds.includes(message_id))
      .map(removeTopicStrInTimeline);
    if (data.length === 0 && next !== undefined) {
      from = next;
      continue;
    }
    return { data, next, total };
  }
}

/** A feed's raw page: the pinned posts come first on page 0 and nowhere else. Only an empty page ends a feed. */
export function toFeedPage(items: TimelineItem[], isFirst: boolean): RawPage {
  const pinned = getPinnedPosts('news');
  const pinnedIds = new Set(pinned.map((post) => post.message_id));
  const whole = isFirst
    ? pinPosts(items, pinned)
    : items.filter((post) => !pinnedIds.has(post.message_id));
  // Based on the unfiltered page: dropped posts must not end the list, nor one without a time.
  const last = items.findLast(({ ts }) => ts) ?? whole.at(-1);
  return { items: whole, next: last?.ts || undefined };
}

/** The service answers a lost or refused call without a payload: that is a failed page, not an empty one. */
export function needReply<Reply>(reply: Reply | null): Reply {
  if (!reply) throw new Error('empty reply');
  return reply;
}

export const flattenTimeline = (pages: CachedPage[] = []) =>
  joinPages(
    pages.map(({ data }) => data),
    ({ message_id }) => message_id,
  );

export const nextCursorOf = ({ next_cursor }: { next_cursor?: number }) =>
  isLastCursor(next_cursor) ? undefined : next_cursor;
