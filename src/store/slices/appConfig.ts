import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface AppConfigState {
  /** Articles that the user hid. */
  blockedArticleIds: string[];
  /** Badge pictures by the name of a user-type flag. */
  userTypeIconConfig: Record<string, string>;
  /** The activity pop-up comes once in each run of the app. */
  hasShownActivity: boolean;
}

const initialState: AppConfigState = {
  blockedArticleIds: [],
  userTypeIconConfig: {},
  hasShownActivity: false,
};

const appConfigSlice = createSlice({
  name: 'appConfig',
  initialState,
  reducers: {
    pushBlockedArticleId(state, { payload }: PayloadAction<string[]>) {
      state.blockedArticleIds = [...new Set([...state.blockedArticleIds, ...payload])];
    },
    setUserTypeIconConfig(state, { payload }: PayloadAction<Record<string, string>>) {
      state.userTypeIconConfig = payload;
    },
    markActivityShown(state) {
      state.hasShownActivity = true;
    },
  },
  selectors: {
    getBlockedArticleIds: (state) => state.blockedArticleIds,
    getUserTypeIconConfig: (state) => state.userTypeIconConfig,
    getHasShownActivity: (state) => state.hasShownActivity,
  },
});

export const { pushBlockedArticleId, setUserTypeIconConfig, markActivityShown } =
  appConfigSlice.actions;
export const { getBlockedArticleIds, getUserTypeIconConfig, getHasShownActivity } =
  appConfigSlice.selectors;
export default appConfigSlice.reducer;
