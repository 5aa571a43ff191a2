import { showToast } from '@/core/toast';

import {
  EVENT_NAME_LGOUT,
  EVENT_NAME_LOGIN,
  type AccountBridge,
  type BridgeEvents,
} from './accountBridge.types';
import { Listeners } from './listeners';
import { secureStore } from './secureStore';

const SAVED_LOGIN_KEY = 'tavkit.savedLogin';

export const bridgeEvents = new Listeners<BridgeEvents>();
const pageEvents = new Listeners<{ isOpen: boolean; turnedDown: undefined }>();

/** The first login may ask for the page before the app has rendered. */
let isPageOpen = false;
pageEvents.on('isOpen', (isOpen) => (isPageOpen = isOpen));

async function login(): Promise<void> {
  const saved = await secureStore.getItem(SAVED_LOGIN_KEY).catch(() => null);
  if (saved) bridgeEvents.emit(EVENT_NAME_LOGIN, { sauth_json: saved });
  else pageEvents.emit('isOpen', true);
}

async function logout(): Promise<void> {
  await secureStore.removeItem(SAVED_LOGIN_KEY).catch(() => {});
  bridgeEvents.emit(EVENT_NAME_LGOUT, undefined);
}

async function finish(ticket: string): Promise<void> {
  pageEvents.emit('isOpen', false);
  await secureStore.setItem(SAVED_LOGIN_KEY, ticket).catch(() => {});
  bridgeEvents.emit(EVENT_NAME_LOGIN, { sauth_json: ticket });
}

/** A message from the login page, and its handling. */
export const loginPage = {
  /** Calls the listener with true when the page must open, and with false when it must close. */
  onChange(listener: (isOpen: boolean) => void): () => void {
    if (isPageOpen) listener(true);
    return pageEvents.on('isOpen', listener);
  },
  receive(message: { type?: string; sauth_json?: string } | null): void {
    if (message?.type === 'login' && message.sauth_json) void finish(message.sauth_json);
    else if (message?.type === 'close') loginPage.close();
  },
  close(): void {
    pageEvents.emit('isOpen', false);
    pageEvents.emit('turnedDown', undefined);
  },
  fail(): void {
    pageEvents.emit('isOpen', false);
    // The player didn't cancel the login, so no close event is sent.
    showToast('登录页打开失败，请检查网络后再试');
  },
};

/** The login where there is no account SDK: on the page of the stand-in servers, which `AccountPage` renders. */
export const localLogin: Pick<AccountBridge, 'login' | 'logout' | 'on' | 'onLoginClosed'> = {
  login: () => void login(),
  logout: () => void logout(),
  on: (name, listener) => bridgeEvents.on(name, listener),
  onLoginClosed: (listener) => pageEvents.on('turnedDown', listener),
};
