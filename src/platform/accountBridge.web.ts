import { ACCOUNT_PAGE_URL } from '@/core/settings';
import { showToast } from '@/core/toast';

import {
  EVENT_NAME_LGOUT,
  EVENT_NAME_LOGIN,
  EVENT_NAME_NOTIFICATION_CLICK,
  type AccountBridge,
  type BridgeEvents,
  type ShareRecord,
} from './accountBridge.types';
import { Listeners } from './listeners';
import { platformOS, platformVersion } from './platformName';

const SAVED_LOGIN_KEY = 'tavkit.savedLogin';

const events = new Listeners<BridgeEvents & { loginClosed: undefined }>();

/** What the app handed to the SDK, for tests and the console as `window.tavkitRecord`. */
const record = {
  reports: [] as unknown[],
  shares: [] as ShareRecord[],
  pushUser: '',
  /** Social apps that count as installed; tests switch them. */
  installed: { Weixin: true, Weibo: true, QQ: true },
  notify: (customContent: string) => events.emit(EVENT_NAME_NOTIFICATION_CLICK, { customContent }),
};
Object.assign(globalThis, { tavkitRecord: record });

let closeLoginPage: (() => void) | undefined;

function openLoginPage(): void {
  if (closeLoginPage) return;
  const frame = document.createElement('iframe');
  frame.src = ACCOUNT_PAGE_URL;
  frame.title = '账号登录';
  frame.dataset.testid = 'account-login';
  frame.style.cssText =
    'position:fixed;inset:0;width:100%;height:100%;border:0;z-index:99999;background:#2f2822';
  const origin = new URL(ACCOUNT_PAGE_URL, location.href).origin;
  frame.onload = () => {
    // The browser's own error page can't be closed from inside, nor be looked into.
    if (navigator.onLine && (origin !== location.origin || frame.contentDocument)) return;
    closeLoginPage?.();
    // The player hasn't turned the login down, so nobody is told that it was closed.
    showToast('登录页打开失败，请检查网络后再试');
  };
  const onMessage = (message: MessageEvent) => {
    if (message.source !== frame.contentWindow || message.origin !== origin) return;
    const data = message.data as { type?: string; sauth_json?: string };
    if (data.type !== 'login' && data.type !== 'close') return;
    closeLoginPage?.();
    if (data.type === 'login' && data.sauth_json) {
      localStorage.setItem(SAVED_LOGIN_KEY, data.sauth_json);
      events.emit(EVENT_NAME_LOGIN, { sauth_json: data.sauth_json });
    } else {
      events.emit('loginClosed', undefined);
    }
  };
  closeLoginPage = () => {
    window.removeEventListener('message', onMessage);
    frame.remove();
    closeLoginPage = undefined;
  };
  window.addEventListener('message', onMessage);
  document.body.append(frame);
}

/** The browser's account SDK: the login page of the stand-in servers, and a readable record of reports and shares. */
export const accountBridge: AccountBridge = {
  login() {
    const saved = localStorage.getItem(SAVED_LOGIN_KEY);
    if (saved) {
      setTimeout(() => events.emit(EVENT_NAME_LOGIN, { sauth_json: saved }), 0);
    } else {
      openLoginPage();
    }
  },
  logout() {
    localStorage.removeItem(SAVED_LOGIN_KEY);
    events.emit(EVENT_NAME_LGOUT, undefined);
  },
  getTavkitProps: async () => ({
    device_model: platformOS === 'ios' ? 'iPhone16,1' : 'Pixel 8',
    os_name: platformOS,
    os_ver: platformVersion,
    app_ver: '1.0.0.1',
  }),
  drpf: (text) => void record.reports.push(JSON.parse(text)),
  checkHasPlatform: async (platform) => record.installed[platform],
  share: (shared) => void record.shares.push(shared),
  setPropStrOnLoginSuccess() {},
  bindRqPush: (userId) => void (record.pushUser = userId),
  showPersonalInfoList: () => void window.open(`${ACCOUNT_PAGE_URL}/personal-info`, '_blank'),
  openUserCenter: () => void window.open(`${ACCOUNT_PAGE_URL}/center`, '_blank'),
  on: (name, listener) => events.on(name, listener),
  onLoginClosed: (listener) => events.on('loginClosed', listener),
};
