import { queryClient } from '@/core/queries';
import type { TimelineItem } from '@/core/records/social';
import type { CachedPage } from '@/data/timeline/pages';
import { getNewsDetail, setNewsDetail } from '@/store/slices/newsDetail';
import { store } from '@/store/store';

import { changeCommentCount } from './commentedItem';

const post = (message_id: string, comment_count: number) =>
  ({ message_id, comment_count }) as TimelineItem;

afterEach(() => queryClient.clear());

test.each([
  ['was opened by a link', post('m', 7), 8, 8],
  ['has been left', null, 6, undefined],
  ['is covered by that of another post', post('x', 7), 6, 7],
])('the feed counts a comment whose detail %s', (_case, open, inFeed, inDetail) => {
  queryClient.setQueryData(['feed'], { pages: [{ data: [post('x', 5), post('m', 5)] }] });
  store.dispatch(setNewsDetail(open));
  changeCommentCount('newDetail', 'm', 1);
  const { pages } = queryClient.getQueryData<{ pages: CachedPage[] }>(['feed'])!;
  expect(pages[0].data.map(({ comment_count }) => comment_count)).toEqual([5, inFeed]);
  expect(getNewsDetail(store.getState())?.comment_count).toBe(inDetail);
});
