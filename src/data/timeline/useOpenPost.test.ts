import { act, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/core/queries';
import { useEntry } from '@/data/contest/entries';
import { SocialApi } from '@/data/social/socialApi';
import { fakeServer, lateReply } from '@/testing/fakeServer';
import { makePost } from '@/testing/records';
import { renderAppHook } from '@/testing/renderApp';

import { changePostEverywhere, postKey, removePostEverywhere } from './patch';
import { fetchViewedPost, useOpenPost } from './useOpenPost';

const post = makePost({ like_count: 2 });
const open = () =>
  renderAppHook(() => useOpenPost('post-1', () => fetchViewedPost('post-1', 'x'))).result;

test.each([
  ['deleted', () => null, 'missing'],
  ['unreachable', () => Promise.reject(new Error('408')), 'failed'],
])('a post that is %s', async (_case, answer, status) => {
  const server = fakeServer({}, { [SocialApi.GetTimeline]: answer as object });
  const result = open();
  await waitFor(() => expect(result.current).toMatchObject({ post: null, status }));
  await screen.findByText('获取动态详情失败');
  server.social[SocialApi.GetTimeline] = post;
  act(() => result.current.reload());
  await waitFor(() => expect(result.current.post?.message_id).toBe('post-1'));
});

test('a like given elsewhere reaches the open post, and so does its deletion', async () => {
  fakeServer({}, { [SocialApi.GetTimeline]: post });
  const result = open();
  await waitFor(() => expect(result.current.status).toBe('ready'));
  act(() => changePostEverywhere('post-1', () => ({ liked: true, like_count: 3 })));
  await waitFor(() => expect(result.current.post).toMatchObject({ liked: true, like_count: 3 }));
  act(() => removePostEverywhere(post));
  await waitFor(() => expect(result.current).toMatchObject({ post: null, status: 'missing' }));
});

/** The post is open, and the reply to its reload is on its way. */
async function openDuringReload() {
  const older = lateReply();
  const { social } = fakeServer({}, { [SocialApi.GetTimeline]: post });
  const result = open();
  await waitFor(() => expect(result.current.status).toBe('ready'));
  social[SocialApi.GetTimeline] = () => older.promise;
  await act(async () => result.current.reload());
  return { older, social, result };
}

test('a reply that is older than a like does not undo it', async () => {
  const { older, social } = await openDuringReload();
  const liked = { liked: true, like_count: 3 };
  social[SocialApi.GetTimeline] = { ...post, ...liked };
  act(() => changePostEverywhere('post-1', () => liked));
  await act(async () => older.resolve(post));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(queryClient.getQueryData(postKey('post-1'))).toMatchObject(liked);
});

test('a reply that is older than the deletion does not bring the post back', async () => {
  const { older, result } = await openDuringReload();
  act(() => removePostEverywhere(post));
  await act(async () => older.resolve(post));
  await waitFor(() => expect(result.current).toMatchObject({ post: null, status: 'missing' }));
});

test('a contest entry that is being fetched does not stand in for its detail', async () => {
  const server = fakeServer({}, { [SocialApi.GetTimeline]: post });
  renderAppHook(() => useEntry('post-1'));
  const result = open();
  await waitFor(() => expect(result.current.status).toBe('ready'));
  expect(server.sent(SocialApi.GetTimeline)).toEqual([
    { message_id: 'post-1' },
    { message_id: 'post-1', with_relation: false, aid: '' },
  ]);
});

test('a failure is not told to a player who has left', async () => {
  const late = lateReply();
  fakeServer({}, { [SocialApi.GetTimeline]: () => late.promise });
  const { unmount } = renderAppHook(() =>
    useOpenPost('post-1', () => fetchViewedPost('post-1', 'x')),
  );
  await act(async () => {});
  unmount();
  renderAppHook(() => null);
  await act(async () => late.reject(new Error('408')));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(screen.queryByText('获取动态详情失败')).toBeNull();
});
