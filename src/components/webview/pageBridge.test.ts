import { createContext, runInContext } from 'node:vm';

import AsyncStorage from '@react-native-async-storage/async-storage';
import { renderHook } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

import { accountBridge } from '@/platform/accountBridge';
import { setUserInfo } from '@/store/slices/user';
import { store } from '@/store/store';

import { forOwnPages, getAvatarsJs, getUserInfoJs, NOTICE_JS } from './pageScript';
import { usePageMessages } from './usePageMessages';
import { useWebviewBackHandler } from './useWebviewBackHandler';

const mockLinkToScreen = jest.fn();
const mockPlace = { isFocused: true, name: 'webviewScreen' };
jest.mock('@/hooks/useLinkToScreen', () => ({ useLinkToScreen: () => mockLinkToScreen }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockPlace.isFocused,
  useRoute: () => ({ name: mockPlace.name }),
}));
jest.mock('@/platform/accountBridge', () => ({ accountBridge: { login: jest.fn() } }));
jest.mock('@/core/settings', () => ({
  ...jest.requireActual('@/core/settings'),
  WEBVIEW_OWN_ORIGINS: ['https://own.example/', 'https://own.example:8443'],
}));

const OWN = 'https://own.example/act?x=1';

describe('what a page receives', () => {
  const user = { appuid: 5, headurl: '', nickname: '"; alert(1); //\\ \n\u2028</script>' };
  const script = forOwnPages([getUserInfoJs(user), getAvatarsJs(null), NOTICE_JS].join(' '));

  function runAt(origin: string) {
    const window: Record<string, unknown> = { location: { origin }, postMessage: jest.fn() };
    runInContext(script, createContext({ window }));
    return window;
  }

  test('a first-party page gets the login data, whatever characters the name contains', () => {
    const window = runAt('https://own.example');
    expect(window.userInfo).toEqual({
      appuid: '5',
      gender: '',
      headurl: '',
      nickname: user.nickname,
      signature: '',
    });
    expect(window.avatars).toEqual([]);
    expect(window.postMessage).toHaveBeenCalledWith('APP_INFO_CHANGE', 'https://own.example');
    expect(runAt('https://own.example:8443').userInfo).toBeDefined();
  });

  test('a third-party page gets nothing', () => {
    expect(Object.keys(runAt('https://own.example.evil.example'))).toEqual([
      'location',
      'postMessage',
    ]);
  });
});

describe('what a page asks for', () => {
  const ask = (message: unknown, address = OWN) => {
    const { result } = renderHook(usePageMessages);
    result.current(typeof message === 'string' ? message : JSON.stringify(message), address);
  };
  beforeEach(() => jest.clearAllMocks());

  test('a first-party page can open the login and the role binding, a third-party one nothing', () => {
    ask({ message: 'login' });
    ask({ message: 'bindAvatar' });
    expect(accountBridge.login).toHaveBeenCalledTimes(1);
    expect(mockLinkToScreen).toHaveBeenCalledWith({ screen: 'bindAvatarScreen' });
    jest.clearAllMocks();
    ask({ message: 'login' }, 'https://evil.example/');
    ask({ message: 'login' }, '');
    ['', 'null', 'no json', { message: 'unknown' }, {}].forEach((message) => ask(message));
    expect(accountBridge.login).not.toHaveBeenCalled();
    expect(mockLinkToScreen).not.toHaveBeenCalled();
  });

  test('a finished activity is recorded for the current player', async () => {
    store.dispatch(setUserInfo({ appuid: 123, nickname: '', headurl: '' }));
    ask({ message: 'actComplete', params: 'other' });
    ask({ message: 'actComplete', params: 'firstPublish' });
    await new Promise(setImmediate);
    expect(await AsyncStorage.getItem('123-appHelperFirstPublish')).toBe('done');
  });
});

describe('back key', () => {
  let press: (() => boolean | null | undefined) | undefined;
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_name, listener) => {
    press = () => listener({} as never);
    return { remove: () => (press = undefined) };
  });
  const page = { getAddress: () => OWN, runScript: jest.fn(), goBack: jest.fn() };

  test.each([
    ['on its own screen the page keeps the key', 'webviewScreen', true, false, true],
    ['in a tab it keeps it while it has a history', 'articleScreen', true, true, true],
    ['in a tab without a history it lets it go', 'articleScreen', true, false, false],
    ['a covered page never has it', 'webviewScreen', false, true, undefined],
  ])('%s', (_what, name, isFocused, hasHistory, isTaken) => {
    Object.assign(mockPlace, { name, isFocused });
    const current = { ...page, canGoBack: () => hasHistory };
    const { unmount } = renderHook(() => useWebviewBackHandler({ current }));
    expect(press?.()).toBe(isTaken);
    unmount();
    expect(press).toBeUndefined();
  });

  test('a page that failed to load does not consume the key', () => {
    Object.assign(mockPlace, { name: 'webviewScreen', isFocused: true });
    renderHook(() => useWebviewBackHandler({ current: null }));
    expect(press?.()).toBe(false);
  });
});
