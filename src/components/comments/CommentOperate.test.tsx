import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { readIdList } from '@/core/idList';
import { queryClient } from '@/core/queries';
import type { CommentFrom, CommentRecord } from '@/core/records/social';
import { SHIELD_COMMENTS_LIST_KEY } from '@/core/storageKeys';
import { showToast } from '@/core/toast';
import { deleteComment } from '@/data/social/commands';
import { userReport } from '@/data/support/commands';
import { postKey } from '@/data/timeline/patch';
import { accountBridge } from '@/platform/accountBridge';
import { clearUserInfo, setUserInfo } from '@/store/slices/user';
import { store } from '@/store/store';

import { CommentItem } from './CommentItem';
import { CommentOperate } from './CommentOperate';

let mockIsFocused: boolean;
const mockNavigation = {
  isFocused: () => mockIsFocused,
  canGoBack: () => true,
  goBack: jest.fn(),
  setParams: jest.fn(),
  dispatch: jest.fn(),
};

jest.mock('@/core/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/data/social/commands');
jest.mock('@/data/support/commands', () => ({ userReport: jest.fn() }));
jest.mock('@/platform/accountBridge', () => ({ accountBridge: { login: jest.fn() } }));
jest.mock('@/components/overlay/Overlay', () => ({
  Overlay: ({ isOpen, children }: any) => (isOpen ? children : null),
}));
jest.mock('@/components/overlay/OverlayHost', () => ({
  useOverlayProgress: () => ({ get: () => 1 }),
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
  useNavigation: () => mockNavigation,
}));

const comment = {
  comment_id: 'c',
  message_id: 'm',
  content: '门开了',
  user: { aid: '7', name: '守灯人岑', icon: '' },
  ts: 0,
  like_count: 0,
  reply_count: 0,
  page: 0,
} as CommentRecord;

// Its timers would keep Jest running.
afterAll(() => queryClient.clear());

const toasts = () => jest.mocked(showToast).mock.calls.map(([text]) => text);
const press = (label: string) =>
  act(async () => {
    fireEvent.press(screen.getByText(label));
  });

interface Opened {
  item?: CommentRecord;
  rowFrom?: CommentFrom;
  defaultComment?: CommentRecord;
}

function open({ item = comment, rowFrom = 'newDetail', defaultComment }: Opened = {}) {
  render(
    <Provider store={store}>
      <CommentItem item={item} index={0} from={rowFrom} />
      <CommentOperate from="newDetail" defaultComment={defaultComment} />
    </Provider>,
  );
  fireEvent(screen.getByText('门开了'), 'longPress');
}

beforeEach(() => {
  jest.clearAllMocks();
  mockIsFocused = true;
  store.dispatch(setUserInfo({ appuid: 7 } as any));
  queryClient.setQueryData(postKey('m'), { message_id: 'm', comment_count: 5 });
});
const count = () =>
  queryClient.getQueryData<{ comment_count: number }>(postKey('m'))?.comment_count;

test.each([
  ['another kind of screen', 'newComment', true],
  ['a covered screen of the same kind', 'newDetail', false],
] as const)('a long press does not open the sheet of %s', (_case, rowFrom, isFocused) => {
  mockIsFocused = isFocused;
  open({ rowFrom });
  expect(screen.queryByText('屏蔽')).toBeNull();
});

test.each([
  ['deleted', [{ data: { comment_id: 'c' } }], '评论已删除', 4],
  ['refused', [{ data: {} }], '删除失败，请重试', 5],
  ['lost', [{ code: 408 }, { code: 408 }], '出错了，请重试', 5],
  ['deleted with a late reply', [{ code: 408 }, { code: 40032 }], '评论已删除', 4],
  ['deleted before', [{ code: 40032 }], '评论已删除', 4],
])('deleting, %s', async (_case, replies, toast, left) => {
  for (const reply of replies) {
    const send = jest.mocked(deleteComment);
    if ('code' in reply) send.mockRejectedValueOnce(reply);
    else send.mockResolvedValueOnce(reply);
  }
  open();
  await press('删除');
  await press('确定');
  expect(toasts()).toEqual([toast]);
  expect(count()).toBe(left);
  expect(screen.queryByText('确定')).toBeNull();
});

test.each([
  ['closes its thread', true, 1],
  ['closes nothing once the player has left the thread', false, 0],
])('deleting the comment of a thread %s', async (_case, isStillOpen, times) => {
  jest.mocked(deleteComment).mockResolvedValue({ data: { comment_id: 'c' } });
  open({ defaultComment: comment });
  await press('删除');
  mockIsFocused = isStillOpen;
  await press('确定');
  expect(toasts()).toEqual(['评论已删除']);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(times);
});

test('a deleted comment opened from a notification leaves the list', async () => {
  jest.mocked(deleteComment).mockResolvedValue({ data: { comment_id: 'c' } });
  open({ item: { ...comment, isTarget: true, page: undefined } });
  await press('删除');
  await press('确定');
  expect(mockNavigation.setParams).toHaveBeenCalledWith({ targetComment: undefined });
});

test('shielding hides the comment permanently; among replies it changes no count', async () => {
  open({ defaultComment: { ...comment, comment_id: 'head' } });
  await press('屏蔽');
  expect(await readIdList(SHIELD_COMMENTS_LIST_KEY)).toEqual(['c']);
  expect(toasts()).toEqual(['屏蔽成功']);
  expect(count()).toBe(5);
});

test.each([
  ['taken', { code: 200 }, '举报成功'],
  ['refused', { code: 500 }, '举报失败，请重试'],
  ['lost', null, '举报失败，请重试'],
])('a report that is %s shows its result', async (_case, reply, toast) => {
  if (reply) jest.mocked(userReport).mockResolvedValue(reply);
  else jest.mocked(userReport).mockRejectedValue(new Error('offline'));
  open();
  await press('举报');
  expect(toasts()).toEqual([toast]);
  expect(screen.queryByText('举报')).toBeNull();
});

test('a sheet left open on one screen does not reappear on the next', () => {
  open();
  screen.unmount();
  render(
    <Provider store={store}>
      <CommentOperate from="newDetail" />
    </Provider>,
  );
  expect(screen.queryByText('复制')).toBeNull();
});

test('a guest can delete nothing and is asked to log in before a report', async () => {
  store.dispatch(clearUserInfo());
  open();
  expect(screen.queryByText('删除')).toBeNull();
  await press('举报');
  expect(accountBridge.login).toHaveBeenCalledTimes(1);
  expect(userReport).not.toHaveBeenCalled();
});

test.each([
  [3, null],
  [4, '共4条回复 >'],
])('of %i replies the first three show', (reply_count, line) => {
  const reply_comments = ['一', '二', '三'].map((content) => ({
    ...comment,
    comment_id: content,
    content,
  }));
  open({ item: { ...comment, reply_count, reply_comments } });
  expect(screen.getAllByText(/^守灯人岑: [一二三]$/)).toHaveLength(3);
  expect(screen.queryAllByText(/条回复/)).toHaveLength(line ? 1 : 0);
  if (line) screen.getByText(line);
});
