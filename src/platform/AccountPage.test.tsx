import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { showToast } from '@/core/toast';

import { accountBridge } from './accountBridge';
import { EVENT_NAME_LOGIN } from './accountBridge.types';
import { AccountPage } from './AccountPage';

jest.mock('react-native-webview', () => {
  const { View } = require('react-native');
  return { WebView: (props: object) => <View testID="page" {...props} /> };
});
jest.mock('@/core/toast');
jest.mock('./secureStore', () => {
  const saved = new Map<string, string>();
  return {
    secureStore: {
      getItem: async (key: string) => saved.get(key) ?? null,
      setItem: async (key: string, value: string) => void saved.set(key, value),
      removeItem: async (key: string) => void saved.delete(key),
    },
  };
});

const loggedIn = jest.fn();
const closed = jest.fn();
accountBridge.on(EVENT_NAME_LOGIN, loggedIn);
accountBridge.onLoginClosed(closed);

const login = () => act(async () => accountBridge.login());
const tell = (message: object) =>
  act(async () => {
    fireEvent(screen.getByTestId('page'), 'message', {
      nativeEvent: { data: JSON.stringify(message) },
    });
  });

beforeEach(async () => {
  render(<AccountPage />);
  await act(async () => accountBridge.logout());
  jest.clearAllMocks();
});

test('a login on the page is kept for the next one, until the logout', async () => {
  await login();
  await tell({ type: 'login', sauth_json: 'ticket' });
  expect(screen.queryByTestId('page')).toBeNull();
  await login();
  expect(loggedIn.mock.calls).toEqual([[{ sauth_json: 'ticket' }], [{ sauth_json: 'ticket' }]]);
  await act(async () => accountBridge.logout());
  await login();
  expect(screen.getByTestId('page')).toBeTruthy();
});

test('closing the page cancels the login, a network failure does not', async () => {
  await login();
  await tell({ type: 'close' });
  expect(closed).toHaveBeenCalledTimes(1);
  await login();
  await act(async () => void fireEvent(screen.getByTestId('page'), 'error'));
  expect(screen.queryByTestId('page')).toBeNull();
  expect(closed).toHaveBeenCalledTimes(1);
  expect(showToast).toHaveBeenCalled();
  expect(loggedIn).not.toHaveBeenCalled();
});

test('a login that starts before the app has rendered still gets its page', async () => {
  screen.unmount();
  await login();
  render(<AccountPage />);
  expect(screen.getByTestId('page')).toBeTruthy();
});
