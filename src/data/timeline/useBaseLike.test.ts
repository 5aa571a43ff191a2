import type { TimelineItem } from '@/core/records/social';
import { showToast } from '@/core/toast';
import { deleteLikeMessage, postLikeMessage } from '@/data/social/commands';
import { getNewsDetail, setNewsDetail } from '@/store/slices/newsDetail';
import { setUserInfo } from '@/store/slices/user';
import { store } from '@/store/store';

import { useBaseLike } from './useBaseLike';
import { useLikeNews } from './useLikeNews';

jest.mock('@/core/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/data/social/commands');
jest.mock('@/data/timeline/patch', () => {
  const patchers = { updateTimeline: jest.fn() };
  return { useUpdateTimelineList: () => patchers };
});
const { updateTimeline } = jest.requireMock('@/data/timeline/patch').useUpdateTimelineList();

const post = (fields: object) => ({ message_id: 'm1', ...fields }) as TimelineItem;
const afterChangeLike = jest.fn();
const press = (item: TimelineItem) => useBaseLike({ afterChangeLike }).onPressLike(item);

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(setUserInfo({ appuid: 7 } as never));
});

const refuse = (code: number) => () => Promise.reject(Object.assign(new Error(), { code }));

test.each([
  ['liked', { like_count: 4 }, async () => ({ data: { like_message_id: 'l' } }), true, 5],
  ['liked the first time', {}, async () => ({ data: { like_message_id: 'l' } }), true, 1],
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
  const item = post(fields);
  jest.mocked(item.liked ? deleteLikeMessage : postLikeMessage).mockImplementation(answer as never);
  // A count that may be stale by the time of the reply is not part of the change.
  await press({ ...item, comment_count: 20 });
  expect(updateTimeline).toHaveBeenCalledWith({ modifyItem: { ...item, liked, like_count } });
  expect(afterChangeLike).toHaveBeenCalledWith(liked, 'm1');
  expect(showToast).not.toHaveBeenCalled();
});

test.each([
  ['a failure says so', refuse(500), 1],
  ['no payload says so', async () => null, 1],
  ['a reply without the like is silent', async () => ({ data: {} }), 0],
])('%s and changes nothing', async (_case, answer, toasts) => {
  jest.mocked(postLikeMessage).mockImplementation(answer as never);
  await press(post({}));
  expect(updateTimeline).not.toHaveBeenCalled();
  expect(showToast).toHaveBeenCalledTimes(toasts);
});

test.each([
  ['its own post', 'm1', 5],
  ['another post, opened meanwhile', 'm2', 4],
])('a like is confirmed while the detail shows %s', async (_case, message_id, like_count) => {
  jest.mocked(postLikeMessage).mockResolvedValue({ data: { like_message_id: 'l' } });
  const liking = useLikeNews().onPressLike(post({ like_count: 4 }));
  store.dispatch(setNewsDetail(post({ message_id, like_count: 4 })));
  await liking;
  expect(getNewsDetail(store.getState())?.like_count).toBe(like_count);
});

test('nothing is sent for a post without an id', async () => {
  await press(post({ message_id: '' }));
  expect(postLikeMessage).not.toHaveBeenCalled();
});
