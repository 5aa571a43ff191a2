import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/core/queries';
import type { CommentRecord } from '@/core/records/social';
import { setStorageItem } from '@/core/storage';
import { SHIELD_COMMENTS_LIST_KEY } from '@/core/storageKeys';
import { deleteLikeComment, getComments, postLikeComment } from '@/data/social/commands';

import { operateComment } from './operateComment';
import { commentsPatchers } from './patch';
import { flattenComments, useCommentsList, type CommentSort } from './queries';
import { likeComment } from './likeComment';
import { useTargetComment } from './targetComment';

const mockNavigation = { addListener: jest.fn() };

jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }));
jest.mock('@/core/toast');
jest.mock('@/data/social/commands');

// The lists follow the cache at once.
notifyManager.setScheduler((notify) => notify());

const comment = (comment_id: string, more: Partial<CommentRecord> = {}) =>
  ({ comment_id, message_id: 'm', content: comment_id, like_count: 2, ...more }) as CommentRecord;

/** The service's comments by their letters, ten a page. */
function serve(ids: string, more?: Partial<CommentRecord>) {
  jest.mocked(getComments).mockImplementation(async ({ cursor, limit }) => {
    const end = cursor + limit;
    const comments = [...ids.slice(cursor, end)].map((id) => comment(id, more));
    return { data: { comments, next_cursor: end < ids.length ? end : -1 } };
  });
}

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

const renderList = (order: CommentSort = 'ts') =>
  renderHook(
    ({ sort_by }: { sort_by: CommentSort }) => useCommentsList({ message_id: 'm', sort_by }),
    { wrapper, initialProps: { sort_by: order } },
  );

async function openList() {
  const view = renderList();
  await waitFor(() => expect(view.result.current.isSuccess).toBe(true));
  const rows = () => flattenComments(view.result.current.data?.pages);
  const shown = () => rows().map(({ comment_id }) => comment_id);
  const more = () => act(() => view.result.current.fetchNextPage());
  return { ...view, rows, shown: () => shown().join(''), more };
}

afterEach(async () => {
  queryClient.clear();
  await setStorageItem(SHIELD_COMMENTS_LIST_KEY, []);
  jest.clearAllMocks();
});

test('a shielded comment is hidden without ending the list', async () => {
  await setStorageItem(SHIELD_COMMENTS_LIST_KEY, ['c']);
  serve('abcdefghijklm');
  const list = await openList();
  expect(list.shown()).toBe('abdefghij');
  await list.more();
  expect(list.shown()).toBe('abdefghijklm');
  expect(list.result.current.hasNextPage).toBe(false);
});

test('a service that repeats its page ends the list', async () => {
  const comments = [...'abcdefghij'].map((id) => comment(id));
  jest.mocked(getComments).mockResolvedValue({ data: { comments, next_cursor: 10 } });
  const list = await openList();
  await list.more();
  expect(list.result.current.hasNextPage).toBe(false);
});

test('a comment added by others during paging causes no duplicates', async () => {
  serve('abcdefghijklm');
  const list = await openList();
  serve('nabcdefghijklm');
  await list.more();
  expect(list.shown()).toBe('abcdefghijklm');
});

test('additions and deletions made while the next page loads are kept', async () => {
  serve('abcdefghijklm');
  const list = await openList();
  const [first] = list.rows();
  await act(async () => {
    const loading = list.result.current.fetchNextPage();
    commentsPatchers().onAdd(comment('n', { reply_to_comment_id: '' }));
    commentsPatchers().onDelete(first);
    await loading;
  });
  expect(list.shown()).toBe('nbcdefghijklm');
});

test('a new sort order is fetched from its first page', async () => {
  serve('abcdefghijklm');
  const list = await openList();
  await list.more();
  serve('mlkjihgfedcba');
  list.rerender({ sort_by: 'hot' });
  await waitFor(() => expect(list.shown()).toBe('mlkjihgfed'));
  expect(jest.mocked(getComments).mock.calls.map(([{ sort_by }]) => sort_by)).toEqual([
    'ts',
    'ts',
    'hot',
  ]);
});

test('an order chosen before the first page has come is the one shown', async () => {
  jest.mocked(getComments).mockReturnValueOnce(new Promise(() => {}));
  serve('cba');
  const { result, rerender } = renderList();
  rerender({ sort_by: 'hot' });
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  expect(getComments).toHaveBeenLastCalledWith(expect.objectContaining({ sort_by: 'hot' }));
});

test('two screens over one item never mix their orders, and each gets its own back', async () => {
  const orders = () => jest.mocked(getComments).mock.calls.map(([{ sort_by }]) => sort_by);
  serve('abcdefghijklm');
  const covered = await openList();
  const [[, comeToFront]] = mockNavigation.addListener.mock.calls;

  serve('mlkjihgfedcba');
  const second = renderList('hot');
  await waitFor(() => expect(covered.shown()).toBe('mlkjihgfed'));
  await covered.more();
  expect(orders()).toEqual(['ts', 'hot', 'hot']);

  second.unmount();
  serve('abcdefghijklm');
  act(comeToFront);
  await waitFor(() => expect(covered.shown()).toBe('abcdefghij'));
  act(comeToFront);
  expect(orders()).toEqual(['ts', 'hot', 'hot', 'ts']);
});

test('a removed comment or reply from a notification leaves no copy behind', async () => {
  serve('abc', { reply_count: 1, reply_comments: [comment('r')] });
  const list = await openList();
  const { result: covered } = renderHook(() => useTargetComment(comment('b')), { wrapper });
  const { shield } = operateComment({ onRemoved: jest.fn() });
  await act(() => shield(comment('b', { isTarget: true })));
  await act(() => shield(comment('r', { isTarget: true, reply_to_comment_id: 'c' })));
  await waitFor(() => expect(list.shown()).toBe('ac'));
  expect(list.rows()[1]).toMatchObject({ reply_count: 0, reply_comments: [] });
  expect(covered.current).toBeUndefined();
});

test('a reply is listed first under its parent, wherever that has moved', async () => {
  serve('abc');
  const list = await openList();
  const { onAdd } = commentsPatchers();
  act(() => {
    onAdd(comment('n'));
    onAdd(comment('r', { reply_to_comment_id: 'b' }));
    onAdd(comment('s', { reply_to_comment_id: 'gone' }));
  });
  const previews = list.rows().map(({ reply_comments }) => reply_comments?.[0].comment_id ?? '-');
  expect(list.shown()).toBe('nabc');
  expect(previews.join('')).toBe('--r-');
});

test.each([
  ['a like that the service confirms', false, { like_comment_id: 'b' }, { liked: true, count: 3 }],
  ['a like that it does not', false, {}, { liked: false, count: 2 }],
  ['a like taken back', true, { like_comment_id: 'b' }, { liked: false, count: 1 }],
  ['a lost like', false, { code: 408 }, { liked: false, count: 2 }],
  ['a like that was lost before', false, { code: 40034 }, { liked: true, count: 3 }],
])('%s', async (_case, liked, reply, after) => {
  serve('abc', { liked });
  const list = await openList();
  const send = jest.mocked(liked ? deleteLikeComment : postLikeComment);
  if ('code' in reply) send.mockRejectedValue(reply);
  else send.mockResolvedValue({ data: reply });
  await act(() => likeComment(list.rows()[1]));
  const { liked: isLiked, like_count } = list.rows()[1];
  expect({ liked: isLiked, count: like_count }).toEqual(after);
});

test('a screen shows the copy of a comment that it was opened with, and a like shows on all', async () => {
  const open = (like_count: number) =>
    renderHook(() => useTargetComment(comment('b', { like_count })), { wrapper }).result;
  const screens = [open(2), open(5)];
  const counts = () => screens.map(({ current }) => current?.like_count);
  expect(counts()).toEqual([2, 5]);
  jest.mocked(postLikeComment).mockResolvedValue({ data: { like_comment_id: 'b' } });
  await act(() => likeComment(screens[1].current!));
  expect(counts()).toEqual([6, 6]);
});
