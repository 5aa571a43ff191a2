import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { AppUpdateManifest } from '@/core/records/account';
import type { BgTheme } from '@/core/records/config';
import type { IpInfo } from '@/core/records/social';

export interface IntentState {
  name: string;
  params?: object;
}

interface RuntimeState {
  /** The app server's login token. */
  token: string;
  /** The root stack's last route. */
  intentState: IntentState | null;
  /** The social service has answered the connection of a login or a guest login. */
  initialized: boolean;
  ipInfo: IpInfo | null;
  /** The app is under store review. */
  isStaging: boolean;
  appUpdateMainfest: AppUpdateManifest | null;
  juniorProtectEnabled: boolean;
  bgTheme: BgTheme;
}

const initialState: RuntimeState = {
  token: '',
  intentState: null,
  initialized: false,
  ipInfo: null,
  isStaging: false,
  appUpdateMainfest: null,
  juniorProtectEnabled: false,
  bgTheme: { bgColor: '', bgTabBar: '', bgHeader: '', topArrow: '', bottomArrow: '' },
};

const runtimeSlice = createSlice({
  name: 'runtime',
  initialState,
  reducers: {
    updateToken(state, { payload }: PayloadAction<string>) {
      state.token = payload;
    },
    updateIntentState(state, { payload }: PayloadAction<IntentState | null>) {
      state.intentState = payload;
    },
    setInitialized(state, { payload }: PayloadAction<boolean>) {
      state.initialized = payload;
    },
    updateIpInfo(state, { payload }: PayloadAction<IpInfo | null | undefined>) {
      state.ipInfo = payload ?? null;
    },
    updateStageStatus(state, { payload }: PayloadAction<boolean>) {
      state.isStaging = payload;
    },
    updateAppUpdateMainifest(state, { payload }: PayloadAction<AppUpdateManifest | null>) {
      state.appUpdateMainfest = payload;
    },
    setJuniorProtectEnabled(state, { payload }: PayloadAction<boolean>) {
      state.juniorProtectEnabled = payload;
    },
    setBgTheme(state, { payload }: PayloadAction<BgTheme>) {
      state.bgTheme = payload;
    },
  },
  selectors: {
    getToken: (state) => state.token,
    getIntentState: (state) => state.intentState,
    getInitialized: (state) => state.initialized,
    getIpInfo: (state) => state.ipInfo,
    getIsStaging: (state) => state.isStaging,
    getAppUpdateMainfest: (state) => state.appUpdateMainfest,
    getJuniorProtectEnabled: (state) => state.juniorProtectEnabled,
    getBgTheme: (state) => state.bgTheme,
  },
});

export const {
  updateToken,
  updateIntentState,
  setInitialized,
  updateIpInfo,
  updateStageStatus,
  updateAppUpdateMainifest,
  setJuniorProtectEnabled,
  setBgTheme,
} = runtimeSlice.actions;
export const {
  getToken,
  getIntentState,
  getInitialized,
  getIpInfo,
  getIsStaging,
  getAppUpdateMainfest,
  getJuniorProtectEnabled,
  getBgTheme,
} = runtimeSlice.selectors;
export default runtimeSlice.reducer;
