import { QueryClientProvider, QueryObserver } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/core/queries';
import type { TimelineItem } from '@/core/records/social';
import { setPinned } from '@/testing/setPinned';

import { toFeedPage, type CachedPage } from './pages';
import {
  addToTimeline,
  changeCommentCount,
  changePostEverywhere,
  pinInTimeline,
  postKey,
  removeFromTimeline,
  removePostEverywhere,
} from './patch';
import { timelineQuery, useTimelinePages } from './queries';

const KEY = ['feed', 'community'];
const post = (message_id: string) => ({ message_id, columns: [] as string[] }) as TimelineItem;
const posts = (ids: string) => [...ids].map(post);

const fill = (...pages: string[]) =>
  queryClient.setQueryData(KEY, {
    pages: pages.map((ids) => ({ data: posts(ids) })),
    pageParams: [],
  });
const cached = () => queryClient.getQueryData<{ pages: CachedPage[] }>(KEY)!.pages;
const shown = () =>
  cached()
    .map(({ data }) => data.map((item) => item.message_id).join(''))
    .join(' ');

afterEach(() => queryClient.clear());

test('a like re-renders one post in a feed of a thousand', () => {
  const ids = Array.from({ length: 1000 }, (_, place) => String.fromCodePoint(0x4e00 + place));
  fill(...ids.join('').match(/.{10}/g)!);
  const before = cached().flatMap(({ data }) => data);
  expect(before).toHaveLength(1000);
  changePostEverywhere(before[42].message_id, () => ({ liked: true }));
  const changed = cached()
    .flatMap(({ data }) => data)
    .filter((item, index) => item !== before[index]);
  expect(changed).toEqual([expect.objectContaining({ ...before[42], liked: true })]);
});

test('a like, and the removal of a post, show in every list that has it', () => {
  fill('ab', 'cd');
  const other = ['topic'];
  const data = posts('xc');
  queryClient.setQueryData(other, { pages: [{ data }], pageParams: [] });
  const others = () =>
    queryClient.getQueryData<{ pages: CachedPage[] }>(other)!.pages.flatMap((page) => page.data);

  changePostEverywhere('c', () => ({ liked: true, like_count: 8 }));
  expect(others()).toEqual([data[0], expect.objectContaining({ liked: true, like_count: 8 })]);

  removePostEverywhere(data[1]);
  expect(others()).toHaveLength(1);
  expect(shown()).toBe('ab d');
});

test('a new post comes first in its list, and one is removed from one list alone', () => {
  fill('ab', 'cd');
  queryClient.setQueryData(['other'], { pages: [{ data: posts('a') }], pageParams: [] });
  addToTimeline(KEY, post('n'));
  expect(shown()).toBe('nab cd');
  removeFromTimeline(KEY, post('a'));
  expect(shown()).toBe('nb cd');
  expect(queryClient.getQueryData(['other'])).toMatchObject({ pages: [{ data: [post('a')] }] });
});

test('a post that is on two pages is removed from both', () => {
  fill('ab', 'bc');
  removePostEverywhere(post('b'));
  expect(shown()).toBe('a c');
});

test('a list that was never loaded stays so', () => {
  addToTimeline(['other'], post('n'));
  expect(queryClient.getQueryData(['other'])).toBeUndefined();
});

test.each([
  ['is open', true, 8, 8],
  // Its copy may be older than the feed.
  ['was closed', false, 6, 8],
])('the feed counts a comment on a post that %s', (_case, enabled, inFeed, inCopy) => {
  fill('xm');
  changePostEverywhere('m', () => ({ comment_count: 5 }));
  queryClient.setQueryData(postKey('m'), { ...post('m'), comment_count: 7 });
  const screen = new QueryObserver(queryClient, {
    queryKey: postKey('m'),
    enabled,
    staleTime: Infinity,
  });
  const close = screen.subscribe(() => {});
  changeCommentCount('m', 1);
  expect(cached()[0].data.map(({ comment_count }) => comment_count)).toEqual([undefined, inFeed]);
  expect(queryClient.getQueryData(postKey('m'))).toMatchObject({ comment_count: inCopy });
  close();
});

test('pinned posts that arrive late are inserted once, without the shielded ones', () => {
  fill('abc', 'd');
  pinInTimeline(KEY, posts('xby'), ['y']);
  pinInTimeline(KEY, posts('xby'), ['y']);
  expect(shown()).toBe('bxac d');
});

test('a refresh undoes neither the like nor the removal of a pinned post', () => {
  const [p, q] = posts('pq');
  setPinned('news', [p, q]);
  changePostEverywhere('p', () => ({ liked: true, like_count: 8 }));
  removePostEverywhere(q);
  const liked = { ...p, liked: true, like_count: 8, isSetTopByAdmin: true };
  expect(toFeedPage([], true).items).toEqual([liked]);
});

test('a list ends at a page that leads back to an earlier one', async () => {
  const starts = [7, 5, 7, 5];
  const query = timelineQuery(KEY, async () => ({ items: posts('a'), next: starts.shift() }));
  const { pages } = await queryClient.fetchInfiniteQuery({ ...query, pages: 4 });
  expect(pages).toHaveLength(3);
});

test('a like given while the next page loads is kept', async () => {
  const answers: ((ids: string) => void)[] = [];
  const load = () => new Promise<string>((resolve) => answers.push(resolve));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  );
  const { result } = renderHook(
    () =>
      useTimelinePages(
        timelineQuery(KEY, async (start) => ({ items: posts(await load()), next: start + 1 })),
      ),
    { wrapper },
  );
  await act(async () => answers.shift()!('ab'));
  await waitFor(() => expect(result.current.posts).toHaveLength(2));

  let next: Promise<unknown>;
  act(() => {
    next = result.current.fetchNextPage();
  });
  act(() => changePostEverywhere('b', () => ({ liked: true })));
  await act(async () => {
    answers.shift()!('cd');
    await next;
  });
  await waitFor(() => expect(result.current.posts).toHaveLength(4));
  expect(result.current.posts.map((item) => !!item.liked)).toEqual([false, true, false, false]);
});
