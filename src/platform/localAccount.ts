import * as Application from 'expo-application';
import { Linking, Platform } from 'react-native';

import { ACCOUNT_PAGE_URL } from '@/core/settings';
import { showToast } from '@/core/toast';

import type { AccountBridge } from './accountBridge.types';
import { localLogin } from './localLogin';
import { platformOS, platformVersion } from './platformName';

const openPage = (path: string) =>
  void Linking.openURL(ACCOUNT_PAGE_URL + path).catch(() => showToast('页面打开失败'));

/** Stands in for the account SDK where none is linked: the login page of the stand-in servers, and no sharing. */
export const localAccount: AccountBridge = {
  ...localLogin,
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
};
