import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { BUS_EVENT_POST_DELETE, BUS_EVENT_POST_LIKE, EventBus } from '@/core/eventBus';
import type { TimelineItem } from '@/core/records/social';
import { showToast } from '@/core/toast';
import { getTimeLine } from '@/data/social/commands';
import { changeCommentNum, getNewsDetail, setUserLikedState } from '@/store/slices/newsDetail';
import { store } from '@/store/store';

import { useNewsDetail } from './useNewsDetail';

let mockInFront: string;

jest.mock('@/core/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/data/social/commands');
jest.mock('@react-navigation/native', () => {
  const { useContext, createContext } = jest.requireActual('react');
  const Screen = createContext('');
  return { Screen, useIsFocused: () => useContext(Screen) === mockInFront };
});
const { Screen } = jest.requireMock('@react-navigation/native');

const post = (message_id: string) =>
  ({ message_id, content: message_id, like_count: 2, comment_count: 5 }) as TimelineItem;

/** A detail screen of its own name over a post. */
async function open(name: string, id: string) {
  mockInFront = name;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <Screen value={name}>{children}</Screen>
    </Provider>
  );
  const view = renderHook(() => useNewsDetail(id, {}), { wrapper });
  await act(async () => {});
  return view;
}

/** The player goes back from the upper screen. Its effects are cleaned up after the lower one has the focus. */
function goBack(upper: { unmount: () => void }, lower: { rerender: (props: object) => void }) {
  mockInFront = 'lower';
  lower.rerender({});
  upper.unmount();
  lower.rerender({});
}

const shown = () => getNewsDetail(store.getState());

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(getTimeLine).mockImplementation(async ({ message_id }) => post(message_id));
});

test('a second detail leaves the first as it was, likes and comments included', async () => {
  const lower = await open('lower', 'a');
  act(() => void store.dispatch(setUserLikedState(true)));
  const upper = await open('upper', 'b');
  lower.rerender({});
  expect(shown()?.message_id).toBe('b');
  expect(lower.result.current.detail).toBeNull();

  goBack(upper, lower);
  expect(lower.result.current.detail).toMatchObject({
    message_id: 'a',
    liked: true,
    like_count: 3,
  });
  lower.unmount();
  expect(shown()).toBeNull();
});

test('a like given elsewhere reaches the detail of its post, also a covered one', async () => {
  const like = (message_id: string) =>
    act(() => EventBus.emit(BUS_EVENT_POST_LIKE, { message_id, liked: true }));
  const lower = await open('lower', 'a');
  const upper = await open('upper', 'b');
  like('a');
  expect(upper.result.current.detail?.like_count).toBe(2);
  like('b');
  expect(upper.result.current.detail?.like_count).toBe(3);
  goBack(upper, lower);
  expect(lower.result.current.detail).toMatchObject({ liked: true, like_count: 3 });
  lower.unmount();
});

test('two details over one post show the same', async () => {
  const lower = await open('lower', 'a');
  const upper = await open('upper', 'a');
  act(() => void store.dispatch(changeCommentNum(1)));
  goBack(upper, lower);
  expect(lower.result.current.detail).toMatchObject({ message_id: 'a', comment_count: 6 });
  lower.unmount();
});

test('a post that arrives after its screen has closed is dropped', async () => {
  let arrive = (_post: TimelineItem) => {};
  jest.mocked(getTimeLine).mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  const screen = await open('lower', 'a');
  screen.unmount();
  await act(async () => arrive(post('a')));
  expect(shown()).toBeNull();
});

test.each([
  ['deleted', () => Promise.resolve(null), 'missing'],
  ['unreachable', () => Promise.reject(new Error('408')), 'failed'],
])('a post that is %s', async (_case, answer, status) => {
  jest.mocked(getTimeLine).mockImplementation(answer);
  const screen = await open('lower', 'a');
  expect(screen.result.current).toMatchObject({ detail: null, status });
  expect(showToast).toHaveBeenCalledWith('获取动态详情失败');

  jest.mocked(getTimeLine).mockResolvedValue(post('a'));
  await act(async () => screen.result.current.reload());
  expect(screen.result.current.detail?.message_id).toBe('a');
  screen.unmount();
});

test('a post deleted by its author while open shows a notice and does not come back', async () => {
  const screen = await open('lower', 'a');
  act(() => EventBus.emit(BUS_EVENT_POST_DELETE, 'other'));
  expect(screen.result.current.detail?.message_id).toBe('a');
  act(() => EventBus.emit(BUS_EVENT_POST_DELETE, 'a'));
  expect(screen.result.current).toMatchObject({ detail: null, status: 'missing' });
  screen.unmount();
});
