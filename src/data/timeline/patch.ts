import { hashKey, type InfiniteData, type QueryKey } from '@tanstack/react-query';

import { log } from '@/core/log';
import { findPlace, type Place } from '@/core/pagedRows';
import { succeed } from '@/core/patchedPages';
import { queryClient } from '@/core/queries';
import type { TimelineItem } from '@/core/records/social';
import { formatTimelinePage, pinPosts } from '@/data/timeline/format';
import type { CachedPage } from '@/data/timeline/pages';
import { changePinned } from '@/data/timeline/pinned';

type TimelineList = InfiniteData<CachedPage>;
/** A post, or its id and position with the fields that have changed. */
type PostChange = Pick<TimelineItem, 'message_id'> & Partial<TimelineItem>;

const patchList = (key: QueryKey, change: (list: TimelineList) => TimelineList) =>
  queryClient.setQueryData(key, (list: TimelineList | undefined) => {
    const changed = list?.pages?.length ? change(list) : list;
    // Writing the same list again would count as a successful load and clear the query's error.
    return changed === list ? undefined : changed;
  });

const placeOf = ({ pages }: TimelineList, { message_id, page, pageIndex }: PostChange) =>
  findPlace(
    pages.map(({ data }) => data),
    (item) => item.message_id === message_id,
    page,
    pageIndex,
  );

function withPage(list: TimelineList, place: number, data: TimelineItem[]): TimelineList {
  const pages = [...list.pages];
  pages[place] = succeed(pages[place], { ...pages[place], data });
  return { ...list, pages };
}

function replacePost(list: TimelineList, post: PostChange): TimelineList {
  const place = placeOf(list, post);
  if (!place) return list;
  const [page, pageIndex] = place;
  const data = [...list.pages[page].data];
  // A detail fetches its post alone, without what only the list knows, such as that it is pinned.
  data[pageIndex] = { ...data[pageIndex], ...post, page, pageIndex, freshTime: Date.now() };
  return withPage(list, page, data);
}

function withoutPost(list: TimelineList, [page, index]: Place, key: QueryKey): TimelineList {
  const data = list.pages[page].data.filter((_, place) => place !== index);
  return withPage(list, page, formatTimelinePage(data, key, page));
}

function insertPost(list: TimelineList, post: TimelineItem, cacheKey: QueryKey): TimelineList {
  const others = list.pages[0].data.filter((item) => item.message_id !== post.message_id);
  return withPage(list, 0, formatTimelinePage([post, ...others], cacheKey, 0));
}

const isTimelineList = (list: unknown): list is TimelineList =>
  Array.isArray((list as TimelineList | undefined)?.pages?.[0]?.data);

/** Changes the row of one post in every cached list but its own; other rows are not re-rendered. */
function patchOthers(
  messageId: string,
  ownKey: QueryKey | undefined,
  change: (list: TimelineList, place: Place, key: QueryKey) => TimelineList,
): void {
  for (const [key, list] of queryClient.getQueriesData({})) {
    if (!isTimelineList(list) || (ownKey && hashKey(key) === hashKey(ownKey))) continue;
    for (const [page, { data }] of list.pages.entries()) {
      const index = data.findIndex((post) => post?.message_id === messageId);
      if (index < 0) continue;
      queryClient.setQueryData(key, change(list, [page, index], key));
      break;
    }
  }
}

/** Changes some fields of a post in every list that has it, but for the one with `ownKey`. */
export function changePostEverywhere(
  messageId: string,
  change: (post: TimelineItem) => Partial<TimelineItem>,
  ownKey?: QueryKey,
): void {
  changePinned(messageId, (post) => ({ ...post, ...change(post), isSetTopByAdmin: true }));
  patchOthers(messageId, ownKey, (list, [page, index]) => {
    const { data } = list.pages[page];
    const post = { ...data[index], ...change(data[index]), freshTime: Date.now() };
    return withPage(list, page, data.with(index, post));
  });
}

/** What the players' actions change about a post, wherever it shows. */
const SHARED_STATE = [
  'liked',
  'like_count',
  'comment_count',
  'reply_count',
  'added_favourite',
  'favourite_count',
  'config_server',
] as const;

function shareState(post: PostChange): void {
  const state = Object.fromEntries(
    SHARED_STATE.filter((field) => post[field] !== undefined).map((field) => [field, post[field]]),
  );
  changePostEverywhere(post.message_id, () => state, post.cacheKey);
}

interface TimelineUpdate {
  /** Goes on top of the list. */
  newItem?: TimelineItem;
  /** Merged into the post with the same id. */
  modifyItem?: PostChange;
  /** The list to change when `modifyItem` doesn't name its own. */
  cacheKey?: QueryKey;
}

/**
 * Changes a cached list in place, and the likes and counts of the changed post in all others too. A list that isn't
 * cached is left alone: it will be current when it is loaded.
 */
export function updateTimeline({ newItem, modifyItem, cacheKey }: TimelineUpdate): void {
  if (modifyItem) shareState(modifyItem);
  const key = modifyItem?.cacheKey ?? cacheKey;
  if (!key?.length) {
    log.error('更新 timeline list cacheKey 不可为空');
    return;
  }
  patchList(key, (list) => {
    const replaced = modifyItem ? replacePost(list, modifyItem) : list;
    return newItem ? insertPost(replaced, newItem, key) : replaced;
  });
}

/** Takes a post out of its own list. */
export function removeOneTimeline({ deleteItem }: { deleteItem: TimelineItem }): void {
  const key = deleteItem.cacheKey;
  if (!key?.length) return;
  patchList(key, (list) => {
    const place = placeOf(list, deleteItem);
    return place ? withoutPost(list, place, key) : list;
  });
}

export const useUpdateTimelineList = () => ({ updateTimeline, removeOneTimeline });

/** Takes a post that was deleted or shielded out of every list. */
export function removePostEverywhere(post: TimelineItem): void {
  changePinned(post.message_id, () => undefined);
  patchOthers(post.message_id, undefined, withoutPost);
}

/** Puts the pinned posts first in a feed that was loaded before they were known. */
export function pinInTimeline(key: QueryKey, pinned: TimelineItem[], shieldIds: string[]): void {
  const wanted = pinned.filter(({ message_id }) => !shieldIds.includes(message_id));
  patchList(key, (list) => {
    const { data } = list.pages[0];
    const isDone = wanted.every(({ message_id }, index) => {
      const post = data[wanted.length - 1 - index];
      return post?.message_id === message_id && post.isSetTopByAdmin;
    });
    if (isDone) return list;
    return withPage(list, 0, formatTimelinePage(pinPosts(data, wanted), key, 0));
  });
}
