import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Mailbox } from '@/components/header/Mailbox';
import { getMailUnreadNumV4, getUnreadNotifyCount } from '@/data/notify/unread';
import { accountBridge } from '@/platform/accountBridge';
import { setUnReadNotifyCountInfo } from '@/store/slices/notify';
import { setInitialized } from '@/store/slices/runtime';
import { clearUserInfo, setUserInfo } from '@/store/slices/user';
import { store } from '@/store/store';

const mockNavigate = jest.fn();

jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('@/platform/accountBridge', () => ({ accountBridge: { login: jest.fn() } }));
jest.mock('@/data/notify/unread', () => ({
  getUnreadNotifyCount: jest.fn(() => Promise.reject(new Error('offline'))),
  getMailUnreadNumV4: jest.fn(() => Promise.resolve()),
}));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  store.dispatch(setInitialized(true));
});
afterEach(() => jest.useRealTimers());

const open = () =>
  render(
    <Provider store={store}>
      <Mailbox />
    </Provider>,
  );

test.each([
  [{ comment: 60, like: 50 }, '99'],
  [{ comment: 3, like: 0, system: 2 }, '5'],
  [{ comment: 0, system: 0 }, null],
])('unread notices %j show as %s', (counts, shown) => {
  store.dispatch(setUnReadNotifyCountInfo(counts));
  open();
  expect(screen.queryByText(/^\d+$/)?.props.children.toString() ?? null).toBe(shown);
});

test('for a player it fetches the counts and opens the message centre', async () => {
  store.dispatch(setUserInfo({ appuid: 1, nickname: '', headurl: '' }));
  open();
  expect(getUnreadNotifyCount).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(getUnreadNotifyCount).toHaveBeenCalledTimes(1);
  expect(getMailUnreadNumV4).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('button'));
  expect(mockNavigate).toHaveBeenCalledWith('notifyHomeScreen');
});

test('a guest is sent to the login and fetches nothing', async () => {
  store.dispatch(clearUserInfo());
  open();
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(getUnreadNotifyCount).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button'));
  expect(accountBridge.login).toHaveBeenCalled();
  expect(mockNavigate).not.toHaveBeenCalled();
});
