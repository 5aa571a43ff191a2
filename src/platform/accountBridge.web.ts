import { ACCOUNT_PAGE_URL } from '@/core/settings';

import {
  EVENT_NAME_NOTIFICATION_CLICK,
  type AccountBridge,
  type ShareRecord,
} from './accountBridge.types';
import { bridgeEvents, localLogin } from './localLogin';
import { platformOS, platformVersion } from './platformName';

/** What the app passed to the SDK, for tests and the console as `window.tavkitRecord`. */
const record = {
  reports: [] as unknown[],
  shares: [] as ShareRecord[],
  pushUser: '',
  /** Social apps that count as installed; tests switch them. */
  installed: { Weixin: true, Weibo: true, QQ: true },
  notify: (customContent: string) =>
    bridgeEvents.emit(EVENT_NAME_NOTIFICATION_CLICK, { customContent }),
};
Object.assign(globalThis, { tavkitRecord: record });

/** The browser's account SDK: the login page of the stand-in servers, and a log of reports and shares. */
export const accountBridge: AccountBridge = {
  ...localLogin,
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
};
