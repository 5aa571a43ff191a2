import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface AppConfigState {
  /** Articles that the user hid. */
  blockedArticleIds: string[];
  /** Badge pictures by the name of a user-type flag. */
  userTypeIconConfig: Record<string, string>;
}

const initialState: AppConfigState = { blockedArticleIds: [], userTypeIconConfig: {} };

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
  },
  selectors: {
    getBlockedArticleIds: (state) => state.blockedArticleIds,
    getUserTypeIconConfig: (state) => state.userTypeIconConfig,
  },
});

export const { pushBlockedArticleId, setUserTypeIconConfig } = appConfigSlice.actions;
export const { getBlockedArticleIds, getUserTypeIconConfig } = appConfigSlice.selectors;
export default appConfigSlice.reducer;
