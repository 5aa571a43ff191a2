import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { queryClient } from '@/core/queries';
import type { CommentRecord, TimelineItem } from '@/core/records/social';
import { showToast } from '@/core/toast';
import { setSession } from '@/data/account/sessionState';
import { doEnvSDK, postComment } from '@/data/social/commands';
import { postKey } from '@/data/timeline/patch';
import { accountBridge } from '@/platform/accountBridge';
import {
  getReplyInputShow,
  hideReplyInput,
  setCurrentReplyComment,
  showReplyInput,
} from '@/store/slices/comments';
import { updateUserPublishContentCfg } from '@/store/slices/commonConfig';
import { setInitialized, updateStageStatus } from '@/store/slices/runtime';
import { clearUserInfo, setUserInfo } from '@/store/slices/user';
import { store } from '@/store/store';

import { BaseBottomReply } from './BaseBottomReply';

let mockIsFocused: boolean;
let mockParams: object;

jest.mock('@/core/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/data/social/commands');
jest.mock('@/platform/accountBridge', () => ({ accountBridge: { login: jest.fn() } }));
// The dialog is rendered in a layer of its own, above the screens.
jest.mock('@/components/overlay/Overlay', () => ({
  Overlay: ({ isOpen, children }: any) => (isOpen ? children : null),
}));
jest.mock('@/components/overlay/OverlayHost', () => ({
  useOverlayProgress: () => ({ get: () => 1 }),
}));
jest.mock('@react-navigation/native', () => ({
  useIsFocused: () => mockIsFocused,
  useNavigation: () => ({ isFocused: () => true }),
  useRoute: () => ({ params: mockParams }),
}));

const user = { appuid: 7, nickname: '守灯人岑', headurl: '' } as any;
const other = { aid: '9', name: '三更敲骨' } as CommentRecord['user'];
const answered = { comment_id: 'c', message_id: 'm', user: other, page: 1 };
const maintenance = { dateRange: [{ startTime: '2000-01-01', endTime: '2999-01-01' }] };

const toasts = () => jest.mocked(showToast).mock.calls.map(([text]) => text);
const press = (label: string, place = 0) =>
  act(async () => {
    fireEvent.press(screen.getAllByText(label, { includeHiddenElements: true })[place]);
  });
const field = () => screen.getByPlaceholderText(/^/, { includeHiddenElements: true });

async function write(text: string) {
  fireEvent.changeText(field(), text);
  await press('发布');
}

type Props = Partial<Parameters<typeof BaseBottomReply>[0]>;

function open(props: Props = {}) {
  render(
    <Provider store={store}>
      <BaseBottomReply variant="community" id="m" {...props} />
    </Provider>,
  );
  act(() => void store.dispatch(showReplyInput()));
}

const count = () => queryClient.getQueryData<TimelineItem>(postKey('m'))?.comment_count;

beforeEach(() => {
  jest.clearAllMocks();
  mockIsFocused = true;
  mockParams = {};
  store.dispatch(setInitialized(true));
  store.dispatch(setUserInfo(user));
  queryClient.setQueryData(postKey('m'), { message_id: 'm', comment_count: 5 });
  store.dispatch(updateStageStatus(false));
  store.dispatch(updateUserPublishContentCfg({ dateRange: [] }));
  jest.mocked(doEnvSDK).mockResolvedValue(true);
  jest.mocked(postComment).mockResolvedValue({ data: { comment_id: 'new' } });
});

// Its timers would keep Jest running.
afterAll(() => queryClient.clear());

test('a comment is sent as typed, counted once, and leaves the field empty', async () => {
  open();
  await write(' 门开了 ');
  expect(postComment).toHaveBeenCalledWith({
    message_id: 'm',
    media_type: 1,
    content: ' 门开了 ',
    aid: '7',
    reply_to_user: '',
    page: 0,
  });
  expect(count()).toBe(6);
  expect(toasts()).toEqual(['评论成功']);
  expect(field().props.value).toBe('');
});

test.each<[string, () => unknown, string, string]>([
  [
    'refused for its words',
    () => jest.mocked(doEnvSDK).mockResolvedValue(false),
    '外挂',
    '内容包含敏感词，无法发布，请修改后重新发布',
  ],
  [
    'refused by the service',
    () => jest.mocked(postComment).mockResolvedValue({ data: {} }),
    '门开了',
    '评论发布失败，请重试',
  ],
  [
    'lost with the connection',
    () => jest.mocked(postComment).mockRejectedValue(new Error('408')),
    '门开了',
    '评论发布失败，请重试',
  ],
  [
    'written during maintenance',
    () => store.dispatch(updateUserPublishContentCfg(maintenance)),
    '门开了',
    '该功能升级维护中，更新完成后恢复，感谢您的理解！',
  ],
])('a comment %s stays in the field and can be sent again', async (_case, fail, text, toast) => {
  open();
  fail();
  await write(text);
  expect(toasts()).toEqual([toast]);
  expect(field().props.value).toBe(text);
  expect(count()).toBe(5);

  store.dispatch(updateUserPublishContentCfg({ dateRange: [] }));
  jest.mocked(doEnvSDK).mockResolvedValue(true);
  jest.mocked(postComment).mockResolvedValue({ data: { comment_id: 'new' } });
  await press('发布');
  expect(toasts()).toEqual([toast, '评论成功']);
});

test('presses while a comment is in flight send no second one', async () => {
  open();
  let pass = (_isClean: boolean) => {};
  jest.mocked(doEnvSDK).mockReturnValue(new Promise((resolve) => (pass = resolve)));
  await write('门开了');
  await press('发布');
  await act(async () => pass(true));
  expect(postComment).toHaveBeenCalledTimes(1);
});

test.each<[string, object | null, Props, object]>([
  ['a comment in the item’s list', answered, {}, { reply_to_comment_id: 'c', reply_to_user: '' }],
  [
    'the author of a reply in a thread',
    { ...answered, toUser: true },
    { defaultComment: { ...answered, comment_id: 'head' } as CommentRecord },
    { reply_to_comment_id: 'c', reply_to_user: '9' },
  ],
  [
    'the head of a thread by default',
    null,
    { defaultComment: { ...answered, comment_id: 'head' } as CommentRecord },
    { reply_to_comment_id: 'head', reply_to_user: '' },
  ],
])('answers %s', async (_case, target, props, sent) => {
  open(props);
  if (target) act(() => void store.dispatch(setCurrentReplyComment(target as CommentRecord)));
  expect(field().props.placeholder).toBe('回复: 三更敲骨');
  await write('谢谢');
  expect(postComment).toHaveBeenCalledWith(expect.objectContaining({ page: 1, ...sent }));
});

test.each([
  ['goes on after a login, which builds all screens anew', false, '门开了'],
  ['is gone when the player has left the screen', true, ''],
])('a text %s', (_case, isRunning, text) => {
  open();
  fireEvent.changeText(field(), '门开了');
  setSession({ status: 'ready' });
  store.dispatch(setInitialized(isRunning));
  screen.unmount();
  open();
  expect(field().props.value).toBe(text);
});

test('keeps 500 characters of a longer text', () => {
  open();
  fireEvent.changeText(field(), '门'.repeat(600));
  expect(field().props.value).toHaveLength(500);
  expect(toasts()).toEqual(['评论内容长度不超过500个字']);
  screen.getByText('0');
});

test.each([
  ['community', 1],
  ['article', 0],
] as const)('under review the %s bar asks first', async (variant, sentByConsent) => {
  store.dispatch(updateStageStatus(true));
  open({ variant });
  await write('门开了');
  expect(postComment).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('checkbox'));
  await press('发布', 1);
  expect(postComment).toHaveBeenCalledTimes(sentByConsent);
  if (!sentByConsent) await press('发布');
  expect(postComment).toHaveBeenCalledTimes(1);
});

test.each([
  ['opens the editor by itself', true],
  ['leaves the editor of a screen above it closed', false],
])('a screen that was opened to comment %s', (_case, isFocused) => {
  jest.useFakeTimers();
  mockIsFocused = isFocused;
  mockParams = { showComment: true };
  open();
  act(() => void store.dispatch(hideReplyInput()));
  act(() => jest.advanceTimersByTime(1500));
  expect(getReplyInputShow(store.getState())).toBe(isFocused);
  jest.useRealTimers();
});

test('a guest is asked to log in', () => {
  store.dispatch(clearUserInfo());
  open();
  fireEvent(field(), 'focus');
  expect(accountBridge.login).toHaveBeenCalledTimes(1);
});
