import type { InfiniteData, QueryKey } from '@tanstack/react-query';

import { log } from '@/core/log';
import { queryClient } from '@/core/queries';
import type { TimelineItem } from '@/core/records/social';
import { formatTimelinePage } from '@/data/timeline/format';
import type { TimelinePage } from '@/data/timeline/pages';

type TimelineList = InfiniteData<TimelinePage>;

/** What a player's action changes about a post, wherever the post shows. */
type PostState = Pick<
  TimelineItem,
  'liked' | 'like_count' | 'comment_count' | 'reply_count' | 'added_favourite' | 'config_server'
>;

const isTimelineList = (data: unknown): data is TimelineList =>
  Array.isArray((data as TimelineList | undefined)?.pages?.[0]?.data);

/** Where a post stands: at its remembered place, or, when another has taken that, wherever the list has it. */
function findPlace({ pages }: TimelineList, post: TimelineItem): [number, number] | undefined {
  const { page, pageIndex, message_id } = post;
  if (page === undefined || pageIndex === undefined) return undefined;
  const there = pages[page]?.data[pageIndex];
  if (!there) return undefined;
  if (there.message_id === message_id) return [page, pageIndex];
  for (const [place, { data }] of pages.entries()) {
    const index = data.findIndex((item) => item.message_id === message_id);
    if (index >= 0) return [place, index];
  }
  return undefined;
}

function withPage(list: TimelineList, place: number, data: TimelineItem[]): TimelineList {
  const pages = list.pages.map((page, index) => (index === place ? { ...page, data } : page));
  return { ...list, pages };
}

function replacePost(list: TimelineList, post: TimelineItem): TimelineList {
  const place = findPlace(list, post);
  if (!place) return list;
  const [page, pageIndex] = place;
  const data = [...list.pages[page].data];
  data[pageIndex] = { ...post, page, pageIndex, freshTime: Date.now() };
  return withPage(list, page, data);
}

function insertPost(list: TimelineList, post: TimelineItem, cacheKey: QueryKey): TimelineList {
  const others = list.pages[0].data.filter((item) => item.message_id !== post.message_id);
  return withPage(list, 0, formatTimelinePage([post, ...others], cacheKey, 0));
}

interface TimelineUpdate {
  /** Goes on top of the list. */
  newItem?: TimelineItem;
  /** Replaces the post with the same id. */
  modifyItem?: TimelineItem;
  /** The list to change when `modifyItem` doesn't name its own. */
  cacheKey?: QueryKey;
}

/** Changes a cached list in place, without asking the service. A list that isn't cached is left alone. */
export function updateTimeline({ newItem, modifyItem, cacheKey }: TimelineUpdate): void {
  if (modifyItem) patchPostEverywhere(modifyItem.message_id, modifyItem);
  const key = modifyItem?.cacheKey ?? cacheKey;
  if (!key?.length) {
    log.error('更新 timeline list cacheKey 不可为空');
    return;
  }
  queryClient.setQueryData(key, (list: unknown) => {
    if (!isTimelineList(list)) return list;
    const replaced = modifyItem ? replacePost(list, modifyItem) : list;
    return newItem ? insertPost(replaced, newItem, key) : replaced;
  });
}

export function removeOneTimeline({ deleteItem }: { deleteItem: TimelineItem }): void {
  const key = deleteItem.cacheKey;
  if (!key?.length) return;
  queryClient.setQueryData(key, (list: unknown) => {
    const place = isTimelineList(list) && findPlace(list, deleteItem);
    if (!place) return list;
    const [page, pageIndex] = place;
    const data = (list as TimelineList).pages[page].data.toSpliced(pageIndex, 1);
    return withPage(list as TimelineList, page, formatTimelinePage(data, key, page));
  });
}

/** Gives a post its new counts and marks in every cached list; rows of other posts stay as they are. */
export function patchPostEverywhere(messageId: string, state: Partial<PostState>): void {
  const { liked, like_count, comment_count, reply_count, added_favourite, config_server } = state;
  const change = Object.fromEntries(
    Object.entries({
      liked,
      like_count,
      comment_count,
      reply_count,
      added_favourite,
      config_server,
    }).filter(([, value]) => value !== undefined),
  );
  for (const [key, list] of queryClient.getQueriesData({})) {
    if (!isTimelineList(list)) continue;
    let changed = false;
    const pages = list.pages.map((page) => {
      if (!page.data.some((item) => item?.message_id === messageId)) return page;
      changed = true;
      const data = page.data.map((item) =>
        item.message_id === messageId ? { ...item, ...change, freshTime: Date.now() } : item,
      );
      return { ...page, data };
    });
    if (changed) queryClient.setQueryData(key, { ...list, pages });
  }
}
