import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { TimelineItem } from '@/core/records/social';
import { showToast } from '@/core/toast';
import {
  getActInfo,
  getCreateNewsInfo,
  resetNewsInfo,
  updateNewsInfo,
  updateReplyedTimeLine,
} from '@/store/slices/newsCreate';
import { store } from '@/store/store';

import { useStrategy } from './useStrategy';

const mockConfigs = { isLoading: false };

jest.mock('@/core/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/data/specialTopics/queries', () => ({
  SPECIAL_TOPIC_LIST_KEY: 'list',
  useSpecialPageConfig: () => ({
    config: { column: '301', matchKey: '邀请码', defaultContent: '等你回来' },
    restResState: mockConfigs,
  }),
  useSpecialConfigList: () => ({
    isLoading: false,
    data: { data: { list: { list: [{ actType: '10', column: '1001', matchKey: 'teamId=' }] } } },
  }),
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
}));

const focus = jest.fn();
const start = () =>
  renderHook(() => useStrategy({ refInput: { current: { focus } as any } }), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const invitation = { content: '在烬月一区服务器，邀请码：AB12' };
const mode = () => getActInfo(store.getState()).actType;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockConfigs.isLoading = false;
  store.dispatch(resetNewsInfo());
  store.dispatch(updateNewsInfo(invitation));
});
afterEach(() => jest.useRealTimers());

test('a pasted invitation turns the post into an invite once typing pauses', () => {
  const { result } = start();
  act(() => result.current.gameSpecialInit({ content: '邀请码' }));
  wait(499);
  act(() => result.current.gameSpecialInit(invitation));
  wait(499);
  expect(mode()).toBeUndefined();
  wait(1);
  expect(mode()).toBe('3');
  expect(getCreateNewsInfo(store.getState())).toMatchObject({
    content: '等你回来',
    columns: ['301'],
  });
  expect(store.getState().newsCreate.inviteDetail).toMatchObject({
    inviteCode: 'AB12',
    serverName: '烬月一区',
  });
  expect(showToast).toHaveBeenCalledTimes(1);
});

test('it waits for the configuration of the events, and switches once', () => {
  mockConfigs.isLoading = true;
  const { result, rerender } = start();
  act(() => result.current.gameSpecialInit(invitation));
  wait(2000);
  expect(mode()).toBeUndefined();
  mockConfigs.isLoading = false;
  rerender({});
  expect(mode()).toBe('3');
  for (const isLoading of [true, false]) {
    mockConfigs.isLoading = isLoading;
    rerender({});
  }
  expect(showToast).toHaveBeenCalledTimes(1);
});

test.each<[string, () => void]>([
  ['a repost', () => store.dispatch(updateReplyedTimeLine({ message_id: 'm' } as TimelineItem))],
  ['the next draft', () => store.dispatch(resetNewsInfo())],
])('%s is left alone', (_case, change) => {
  const { result } = start();
  act(() => result.current.gameSpecialInit(invitation));
  act(change);
  wait(2000);
  expect(mode()).toBeUndefined();
});

test('only a composer that opens without an event opens the keyboard', () => {
  const { result } = start();
  act(() => result.current.gameSpecialInit({}));
  wait(1000);
  expect(focus).not.toHaveBeenCalled();
  act(() => result.current.gameSpecialInit({}, true));
  wait(500);
  wait(180);
  expect(focus).toHaveBeenCalledTimes(1);
});
