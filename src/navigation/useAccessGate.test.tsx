import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { showToast } from '@/core/toast';
import { setSession } from '@/data/account/sessionState';
import { navigationRef } from '@/navigation/navigationRef';
import { accountBridge } from '@/platform/accountBridge';
import { clearUserInfo, setUserInfo, updateAvatars } from '@/store/slices/user';
import { store } from '@/store/store';

import { useAccessGate } from './useAccessGate';

jest.mock('@/core/toast');
jest.mock('@/core/log');
jest.mock('@/data/account/session', () => ({}));
jest.mock('@/platform/accountBridge', () => ({ accountBridge: { login: jest.fn() } }));
jest.mock('@/navigation/navigationRef', () => ({
  navigationRef: { canGoBack: () => true, goBack: jest.fn(), dispatch: jest.fn() },
}));

const user = { appuid: 5, nickname: '', headurl: '' };
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const visit = (name: string, key = name) =>
  renderHook((route: { name: string; key: string }) => useAccessGate(route), {
    wrapper,
    initialProps: { name, key },
  });
const texts = () => jest.mocked(showToast).mock.calls.map(([text]) => text);

beforeEach(() => {
  jest.clearAllMocks();
  setSession({ isLoggingIn: false, isLoadingRoles: false });
  store.dispatch(clearUserInfo());
  store.dispatch(updateAvatars({ avatars: [] }));
});

test('a guest is sent to the login and back', () => {
  visit('createBDScreen');
  expect(accountBridge.login).toHaveBeenCalledTimes(1);
  expect(navigationRef.goBack).toHaveBeenCalledTimes(1);
  expect(showToast).not.toHaveBeenCalled();
});

test('a player without roles is sent to bind one', () => {
  store.dispatch(setUserInfo(user));
  visit('createBDScreen');
  expect(texts()).toEqual(['您还没有角色，无法创建配装，请先绑定角色']);
  expect(navigationRef.dispatch).toHaveBeenCalledWith(
    expect.objectContaining({ payload: expect.objectContaining({ name: 'bindAvatarScreen' }) }),
  );
});

test('with roles that failed to load the player sees an error, but is not redirected later', () => {
  store.dispatch(setUserInfo(user));
  store.dispatch(updateAvatars({ avatars: [{ uid: 7 } as never] }));
  visit('createBDScreen');
  act(() => setSession({ isLoadingRoles: true }));
  act(() => {
    store.dispatch(updateAvatars({ avatars: [], error: 'error' }));
    setSession({ isLoadingRoles: false });
  });
  expect(texts()).toEqual([]);
  visit('createBDScreen', 'again');
  expect(texts()).toEqual(['由于网络原因，角色数据获取异常，请稍后再试！']);
  expect(navigationRef.goBack).toHaveBeenCalledTimes(1);
});

test('a login under way is waited for', () => {
  setSession({ isLoggingIn: true });
  visit('createBDScreen');
  act(() => {
    store.dispatch(setUserInfo(user));
    setSession({ isLoggingIn: false, isLoadingRoles: true });
  });
  expect(accountBridge.login).not.toHaveBeenCalled();
  act(() => {
    store.dispatch(updateAvatars({ avatars: [{ uid: 7 } as never] }));
    setSession({ isLoadingRoles: false });
  });
  expect(texts()).toEqual([]);
  expect(navigationRef.goBack).not.toHaveBeenCalled();
});

test('every other screen is open to a guest', () => {
  visit('personCenterScreen');
  expect(accountBridge.login).not.toHaveBeenCalled();
});
