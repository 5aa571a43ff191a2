import type { QueryKey } from '@tanstack/react-query';

import { readIdList } from '@/core/idList';
import { listOf } from '@/core/listOf';
import { joinPages } from '@/core/pagedRows';
import type { TimelineItem } from '@/core/records/social';
import { SHIELD_TIMELINE_LIST_KEY } from '@/core/storageKeys';
import { formatTimelinePage, pinPosts } from '@/data/timeline/format';
import { getTopNewsList } from '@/store/slices/commonConfig';
import { store } from '@/store/store';

/** A page of posts as the query cache holds it. */
export interface CachedPage {
  data: TimelineItem[];
  pageIndex: number;
  /** Where the next page starts; absent at the end of the list. */
  next?: PageParam;
  total?: number;
}

export interface PageParam {
  /** The time (feeds) or cursor (topics, searches) at which the page starts. */
  start: number;
  pageIndex: number;
}

export const FIRST_PAGE: PageParam = { start: 0, pageIndex: 0 };

interface RawPage {
  items: TimelineItem[];
  /** Start of the page after this one; absent at the end. */
  next?: number;
  total?: number;
}

/**
 * Fetches one page of a list and prepares it for the cache. A page of which the player has shielded everything is
 * followed at once by the next, so that no empty page is mistaken for the end of the list.
 */
export async function loadTimelinePage(
  cacheKey: QueryKey,
  { start, pageIndex }: PageParam,
  load: (start: number) => Promise<RawPage>,
  { shield = false }: { shield?: boolean } = {},
): Promise<CachedPage> {
  for (let from = start; ;) {
    const { items, next: named, total } = await load(from);
    // A service that repeats its page would be asked without end.
    const next = named === from || named === start ? undefined : named;
    const shieldIds = shield ? await readIdList(SHIELD_TIMELINE_LIST_KEY) : [];
    const data = formatTimelinePage(listOf(items), cacheKey, pageIndex, shieldIds);
    if (data.length === 0 && next !== undefined) {
      from = next;
      continue;
    }
    return {
      data,
      pageIndex,
      total,
      next: next === undefined ? undefined : { start: next, pageIndex: pageIndex + 1 },
    };
  }
}

/** A feed's raw page: the pinned posts come first on page 0 and nowhere else. Only an empty page ends a feed. */
export function toFeedPage(items: TimelineItem[], isFirst: boolean): RawPage {
  const pinned = getTopNewsList(store.getState());
  const pinnedIds = new Set(pinned.map((post) => post.message_id));
  const whole = isFirst
    ? pinPosts(items, pinned)
    : items.filter((post) => !pinnedIds.has(post.message_id));
  // Based on the unfiltered page: dropped posts must not end the list.
  const last = items.at(-1) ?? (isFirst ? whole.at(-1) : undefined);
  return { items: whole, next: last && (last.ts || 0) };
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
