import * as Application from 'expo-application';
import { Linking, Platform } from 'react-native';

import { ACCOUNT_PAGE_URL } from '@/core/settings';
import { showToast } from '@/core/toast';

import {
  EVENT_NAME_LGOUT,
  EVENT_NAME_LOGIN,
  type AccountBridge,
  type BridgeEvents,
} from './accountBridge.types';
import { Listeners } from './listeners';
import { platformOS, platformVersion } from './platformName';
import { secureStore } from './secureStore';

const SAVED_LOGIN_KEY = 'tavkit.savedLogin';

const events = new Listeners<BridgeEvents & { loginClosed: undefined; page: boolean }>();

const readSaved = () => secureStore.getItem(SAVED_LOGIN_KEY).catch(() => null);

async function login(): Promise<void> {
  const saved = await readSaved();
  if (saved) events.emit(EVENT_NAME_LOGIN, { sauth_json: saved });
  else events.emit('page', true);
}

async function logout(): Promise<void> {
  await secureStore.removeItem(SAVED_LOGIN_KEY).catch(() => {});
  events.emit(EVENT_NAME_LGOUT, undefined);
}

/** What the login page tells, and what becomes of it. */
export const loginPage = {
  /** Calls the listener with true when the page must open, and with false when it must close. */
  onChange: (listener: (isOpen: boolean) => void) => events.on('page', listener),
  close(): void {
    events.emit('page', false);
    events.emit('loginClosed', undefined);
  },
  fail(): void {
    events.emit('page', false);
    // The player hasn't turned the login down, so nobody is told that it was closed.
    showToast('登录页打开失败，请检查网络后再试');
  },
  async finish(ticket: string): Promise<void> {
    events.emit('page', false);
    await secureStore.setItem(SAVED_LOGIN_KEY, ticket).catch(() => {});
    events.emit(EVENT_NAME_LOGIN, { sauth_json: ticket });
  },
};

const openPage = (path: string) =>
  void Linking.openURL(ACCOUNT_PAGE_URL + path).catch(() => showToast('页面打开失败'));

/** Stands in for the account SDK where none is linked: the login page of the stand-in servers, and no sharing. */
export const localAccount: AccountBridge = {
  login: () => void login(),
  logout: () => void logout(),
  getTavkitProps: async () => ({
    device_model: Platform.OS === 'android' ? Platform.constants.Model : 'iPhone',
    os_name: platformOS,
    os_ver: platformVersion,
    app_ver: `${Application.nativeApplicationVersion ?? '1.0.0'}.1`,
  }),
  drpf() {},
  checkHasPlatform: async () => false,
  share() {},
  setPropStrOnLoginSuccess() {},
  showPersonalInfoList: () => openPage('/personal-info'),
  openUserCenter: () => openPage('/center'),
  on: (name, listener) => events.on(name, listener),
  onLoginClosed: (listener) => events.on('loginClosed', listener),
};
