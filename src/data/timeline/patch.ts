import type { InfiniteData, QueryKey } from '@tanstack/react-query';

import { succeed } from '@/core/patchedPages';
import { queryClient } from '@/core/queries';
import type { TimelineItem } from '@/core/records/social';
import { CacheKey } from '@/data/social/cacheKey';
import { pinPosts, removeTopicStrInTimeline } from '@/data/timeline/format';
import type { CachedPage } from '@/data/timeline/pages';

type TimelineList = InfiniteData<CachedPage>;

const EVERYWHERE: QueryKey = [];

const patchList = (key: QueryKey, change: (list: TimelineList) => TimelineList) =>
  queryClient.setQueryData(key, (list: TimelineList | undefined) => {
    const changed = list?.pages?.length ? change(list) : list;
    // Writing the same list again would count as a successful load and clear the query's error.
    return changed === list ? undefined : changed;
  });

function withPage(list: TimelineList, place: number, data: TimelineItem[]): TimelineList {
  const pages = [...list.pages];
  pages[place] = succeed(pages[place], { ...pages[place], data });
  return { ...list, pages };
}

const isTimelineList = (list: unknown): list is TimelineList =>
  Array.isArray((list as TimelineList | undefined)?.pages?.[0]?.data);

/** Changes a post, or removes it, in the cached lists below a key. Other rows are not re-rendered. */
function patchLists(
  queryKey: QueryKey,
  messageId: string,
  change: (post: TimelineItem) => TimelineItem | undefined,
): void {
  for (const [key, list] of queryClient.getQueriesData({ queryKey })) {
    if (!isTimelineList(list)) continue;
    const isMeant = (post?: TimelineItem) => post?.message_id === messageId;
    const changed = list.pages.reduce((patched, { data }, place) => {
      // A post that moved while the list was paged is on two pages.
      if (!data?.some(isMeant)) return patched;
      const posts = data.flatMap((post) => (isMeant(post) ? (change(post) ?? []) : post));
      return withPage(patched, place, posts);
    }, list);
    if (changed !== list) queryClient.setQueryData(key, changed);
  }
}

/** The cache entry of a single post, which its detail screen shows. Other copies of it have longer keys. */
export const postKey = (messageId: string) => [CacheKey.GetTimeLine, messageId];

/** Changes some fields of a post wherever it shows. */
export function changePostEverywhere(
  messageId: string,
  change: (post: TimelineItem) => Partial<TimelineItem>,
): void {
  const queryKey = postKey(messageId);
  queryClient.setQueriesData<TimelineItem>(
    { queryKey },
    (post) => post && { ...post, ...change(post) },
  );
  // A reply that is on its way may be older than the change.
  void queryClient.invalidateQueries({ queryKey, fetchStatus: 'fetching' });
  patchLists(EVERYWHERE, messageId, (post) => ({ ...post, ...change(post) }));
}

/** Counts a written or removed comment on the post, build or article that it belongs to. */
export function changeCommentCount(messageId: string, change: number): void {
  // An open post was fetched later than the lists; the copy of a closed one may be older.
  const open = queryClient
    .getQueryCache()
    .find<TimelineItem | null>({ queryKey: postKey(messageId), type: 'active' });
  const known = open?.state.data?.comment_count;
  changePostEverywhere(messageId, ({ comment_count }) => ({
    comment_count: (known ?? comment_count ?? 0) + change,
  }));
}

/** Puts a new post on top of a list. One that isn't cached will be current when it is loaded. */
export const addToTimeline = (key: QueryKey, post: TimelineItem) =>
  patchList(key, (list) =>
    withPage(list, 0, pinPosts(list.pages[0].data, [removeTopicStrInTimeline(post)])),
  );

/** Takes a post out of one list. */
export const removeFromTimeline = (key: QueryKey, { message_id }: TimelineItem) =>
  patchLists(key, message_id, () => undefined);

/** Takes a shielded post out of every list. */
export const removeFromLists = (post: TimelineItem) => removeFromTimeline(EVERYWHERE, post);

/** Takes a deleted post out of every list, and tells its open detail. */
export function removePostEverywhere(post: TimelineItem): void {
  removeFromLists(post);
  const queryKey = postKey(post.message_id);
  // A reply that is on its way would bring it back.
  void queryClient.cancelQueries({ queryKey });
  queryClient.setQueriesData({ queryKey }, () => null);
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
    return withPage(list, 0, pinPosts(data, wanted.map(removeTopicStrInTimeline)));
  });
}
