import { act } from '@testing-library/react-native';

import { sendComment } from '@/data/comments/newComment';
import { SocialApi } from '@/data/social/socialApi';
import { SocialRequestError } from '@/social/sdk/errors';
import { updateNewsInfo } from '@/store/slices/newsCreate';
import { store } from '@/store/store';
import { fakeServer, ok } from '@/testing/fakeServer';
import { makeComment, makePost, makeProfile, makeUser } from '@/testing/records';
import { renderAppHook } from '@/testing/renderApp';

import { usePostTimeline } from './usePostTimeline';

const timeOut = () => Promise.reject(new SocialRequestError('Request Timeout', 408));
const refuse = () => Promise.reject(new SocialRequestError('no', 40037));

describe('a post that is sent again', () => {
  const draft = () => store.getState().newsCreate.newsInfo;
  const copy = (content: string, fields?: object) => ({
    data: [makePost({ message_id: content, content, ts: Date.now(), ...fields })],
  });

  test.each<[string, () => unknown, (text: string) => unknown, number]>([
    ['has arrived', timeOut, copy, 1],
    ['was lost', timeOut, () => copy('other words'), 2],
    ['has only a twin of yesterday', timeOut, (text) => copy(text, { ts: Date.now() - 864e5 }), 2],
    [
      'has a twin from before a restart',
      timeOut,
      (text) => copy(text, { ts: Date.now() - 6e4 }),
      2,
    ],
    ["can't be looked up", timeOut, timeOut, 2],
    ['was refused', refuse, copy, 2],
  ])('and %s', async (content, firstReply, newest, sends) => {
    const server = fakeServer(
      {},
      { [SocialApi.PostTimeline]: firstReply, [SocialApi.GetTimelineList]: () => newest(content) },
    );
    store.dispatch(updateNewsInfo({ content }));
    const { result } = renderAppHook(usePostTimeline, { user: makeProfile() });
    await act(() => result.current.createTimeLine(draft()));
    expect(draft().content).toBe(content);
    server.social[SocialApi.PostTimeline] = { data: { message_id: 'second' } };
    await act(() => result.current.createTimeLine(draft()));
    expect(server.sent(SocialApi.PostTimeline)).toHaveLength(sends);
    expect(draft().content).toBe('');
  });

  test('a day later is a new post, although the one that timed out arrived', async () => {
    const server = fakeServer(
      {},
      { [SocialApi.PostTimeline]: timeOut, [SocialApi.GetTimelineList]: copy('每日打卡') },
    );
    store.dispatch(updateNewsInfo({ content: '每日打卡' }));
    const { result } = renderAppHook(usePostTimeline, { user: makeProfile() });
    await act(() => result.current.createTimeLine(draft()));
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 864e5);
    server.social[SocialApi.PostTimeline] = { data: { message_id: 'today' } };
    await act(() => result.current.createTimeLine(draft()));
    clock.mockRestore();
    expect(server.sent(SocialApi.PostTimeline)).toHaveLength(2);
  });

  test("for an event is found after the app server's connection was lost", async () => {
    const server = fakeServer({ get_kv_config: ok() }, { [SocialApi.GetTimelineList]: copy(' ') });
    store.dispatch(updateNewsInfo({ category: 'gamespecial' }));
    const { result } = renderAppHook(usePostTimeline, { user: makeProfile() });
    for (const _ of [1, 2]) await act(() => result.current.createTimeLine(draft()));
    expect(server.sent('avatar_send_rq_message')).toHaveLength(1);
    expect(draft().category).toBe('community');
  });
});

test.each([
  ['has arrived', { id: 'mine', aid: '7' }, 'mine'],
  ["is somebody else's", { id: 'theirs', aid: '8' }, 'second'],
  ['is an earlier one of the same words', { id: 'first', aid: '7' }, 'second'],
])('a comment is sent again unless it %s', async (content, { id, aid }, expected) => {
  const listed = makeComment({ comment_id: id, content, user: makeUser({ aid }), ts: Date.now() });
  const { social } = fakeServer({}, { [SocialApi.GetComment]: { data: { comments: [listed] } } });
  const send = (reply: object) => {
    social[SocialApi.PostComment] = reply;
    const draft = { messageId: 'post-1', content, user: makeProfile(), target: {}, ipInfo: null };
    return sendComment(draft, '');
  };
  await send({ data: { comment_id: 'first' } });
  await expect(send(timeOut)).rejects.toThrow();
  expect((await send({ data: { comment_id: 'second' } })).comment_id).toBe(expected);
});

test('a reply that has arrived is found at the end of a long thread', async () => {
  const mine = makeComment({ comment_id: 'last', user: makeUser({ aid: '7' }), ts: Date.now() });
  const server = fakeServer(
    {},
    {
      [SocialApi.PostComment]: timeOut,
      [SocialApi.GetComment]: ({ comment_id, cursor }) => ({
        data:
          comment_id === 'head' && cursor
            ? { comments: [mine], next_cursor: -1 }
            : { comments: [makeComment()], next_cursor: 50 },
      }),
    },
  );
  const target = makeComment({ reply_to_comment_id: 'head' });
  const { content } = mine;
  const draft = { messageId: 'post-1', content, user: makeProfile(), target, ipInfo: null };
  await expect(sendComment(draft, '')).rejects.toThrow();
  expect((await sendComment(draft, '')).comment_id).toBe('last');
  expect(server.sent(SocialApi.PostComment)).toHaveLength(1);
});
