import { SocialApi } from '@/data/social/socialApi';
import { updatePinnedEntries } from '@/store/slices/commonConfig';
import { store } from '@/store/store';
import { fakeServer } from '@/testing/fakeServer';

import { getPinnedPosts, prefetchPinnedPosts } from './pinned';

test('a deleted post loses its pin alone, and one whose reply was lost is asked for again', async () => {
  const posts: Record<string, object> = { a: { message_id: 'a' }, deleted: {} };
  const answer = ({ message_id }: { message_id: string }) =>
    posts[message_id] ?? Promise.reject(new Error('lost'));
  const server = fakeServer({}, { [SocialApi.GetTimeline]: answer });
  const news = ['a', 'deleted', 'b'].map((message_id) => ({ message_id }));
  store.dispatch(updatePinnedEntries({ articles: [], news }));
  await prefetchPinnedPosts();
  expect(getPinnedPosts('news')).toEqual([{ message_id: 'a', isSetTopByAdmin: true }]);

  posts.b = { message_id: 'b' };
  await prefetchPinnedPosts();
  expect(getPinnedPosts('news').map(({ message_id }) => message_id)).toEqual(['a', 'b']);
  expect(server.sent(SocialApi.GetTimeline)).toHaveLength(4);
});
