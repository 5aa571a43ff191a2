import { addToIdList } from '@/core/idList';
import type { TimelineItem } from '@/core/records/social';
import { SHIELD_TIMELINE_LIST_KEY } from '@/core/storageKeys';
import { setPinned } from '@/testing/setPinned';

import { flattenTimeline, loadTimelinePage, toFeedPage, type CachedPage } from './pages';

const post = (message_id: string, ts: number) =>
  ({ message_id, ts, columns: [] as string[] }) as TimelineItem;
const idsOf = (posts: TimelineItem[]) => posts.map((item) => item.message_id).join('');

test('pinned posts are on the first page only, and only an empty page ends a feed', () => {
  setPinned('news', [post('p', 3), post('q', 2)]);
  expect(idsOf(toFeedPage([post('a', 9), post('p', 3)], true).items)).toBe('qpa');
  expect(idsOf(toFeedPage([post('b', 4), post('p', 3)], false).items)).toBe('b');
  expect(toFeedPage([post('b', 4), post('p', 3)], false).next).toBe(3);
  expect(toFeedPage([post('b', 4), post('untimed', 0)], false).next).toBe(4);
  expect(toFeedPage([], true).next).toBe(3);
  expect(toFeedPage([], false).next).toBeUndefined();
});

test('a page of hidden posts is followed by the next at once', async () => {
  await addToIdList(SHIELD_TIMELINE_LIST_KEY, 'a');
  await addToIdList(SHIELD_TIMELINE_LIST_KEY, 'b');
  await addToIdList(SHIELD_TIMELINE_LIST_KEY, 'b');
  const service: Record<number, TimelineItem[]> = {
    0: [post('a', 9), post('b', 8)],
    8: [post('c', 7), post('a', 6)],
  };
  const load = jest.fn(async (start: number) => toFeedPage(service[start], false));
  const page = await loadTimelinePage(0, load, true);
  expect(idsOf(page.data)).toBe('c');
  expect(page.next).toBe(6);
  expect(load).toHaveBeenCalledTimes(2);
});

test('a post that the service sends on two pages is listed once', () => {
  const pages = [
    [post('a', 9), post('b', 8)],
    [post('b', 8), post('c', 7)],
  ];
  expect(idsOf(flattenTimeline(pages.map((data) => ({ data }) as CachedPage)))).toBe('abc');
});

test.each([
  ['shown', [post('x', 5)]],
  ['empty', []],
])('a page that is %s and leads to itself ends the list', async (_kind, items) => {
  const load = async () => ({ items, next: 5 });
  const page = await loadTimelinePage(5, load);
  expect(page.next).toBeUndefined();
});
