import { AccountChanged } from '@/core/activeLogin';
import { queryClient } from '@/core/queries';
import type { TimelineItem } from '@/core/records/social';
import { showToast } from '@/core/toast';
import { deleteLikeMessage, postLikeMessage } from '@/data/social/commands';
import { setUserInfo } from '@/store/slices/user';
import { store } from '@/store/store';

import { likePost } from './likePost';
import { postKey } from './patch';

jest.mock('@/core/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/data/social/commands');

const refuse = (code: number) => () => Promise.reject(Object.assign(new Error(), { code }));
const given = async () => ({ data: { like_message_id: 'l' } });

/** Presses like on a post whose comments were counted since, and returns what the cache then holds. */
async function press(fields: object, answer: () => Promise<unknown>) {
  const post = { message_id: 'm', ...fields } as TimelineItem;
  queryClient.setQueryData(postKey('m'), { ...post, comment_count: 20 });
  jest.mocked(post.liked ? deleteLikeMessage : postLikeMessage).mockImplementation(answer as never);
  await likePost(post);
  return queryClient.getQueryData<TimelineItem>(postKey('m'));
}

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(setUserInfo({ appuid: 7 } as never));
});
// Its timers would keep Jest running.
afterAll(() => queryClient.clear());

test.each([
  ['liked', { like_count: 4 }, given, true, 5],
  ['liked the first time', {}, given, true, 1],
  ['liked before', { like_count: 4 }, refuse(40034), true, 5],
  [
    'no longer liked',
    { liked: true, like_count: 4 },
    async () => ({ data: { deleted: 1 } }),
    false,
    3,
  ],
  ['not liked any more before', { liked: true, like_count: 4 }, refuse(41004), false, 3],
])('a post is %s', async (_case, fields, answer, liked, like_count) => {
  expect(await press(fields, answer)).toMatchObject({ liked, like_count, comment_count: 20 });
  expect(showToast).not.toHaveBeenCalled();
});

test('a double tap sends one like', async () => {
  await Promise.all([press({}, given), press({}, given)]);
  expect(postLikeMessage).toHaveBeenCalledTimes(1);
});

test.each([
  ['a failure says so', refuse(500), 1],
  ['a change of account is silent', () => Promise.reject(new AccountChanged()), 0],
  ['no payload says so', async () => null, 1],
  ['a reply without the like is silent', async () => ({ data: {} }), 0],
])('%s and changes nothing', async (_case, answer, toasts) => {
  expect(await press({}, answer)).not.toHaveProperty('liked');
  expect(showToast).toHaveBeenCalledTimes(toasts);
});
