import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type {
  ColumnTab,
  GodSkillCfg,
  PinnedEntries,
  UserPublishContentCfg,
} from '@/core/records/config';

interface CommonConfigState extends GodSkillCfg {
  /** The columns of the articles tab, in their order. */
  tagList: ColumnTab[];
  pinnedEntries: PinnedEntries;
  /** Who is asked to update: nobody without a list, everybody with an empty one. */
  checkupdateWhitelist?: number[];
  userPublishContentCfg?: UserPublishContentCfg;
}

const initialState: CommonConfigState = {
  tagList: [],
  pinnedEntries: { articles: [], news: [] },
  userPublishContentCfg: { dateRange: [] },
  godskillType: {},
  godskillSkillList: {},
  godskillExtraSkill: {},
};

const commonConfigSlice = createSlice({
  name: 'commonConfig',
  initialState,
  reducers: {
    setTagList(state, { payload }: PayloadAction<ColumnTab[]>) {
      state.tagList = payload;
    },
    updatePinnedEntries(state, { payload }: PayloadAction<PinnedEntries>) {
      state.pinnedEntries = payload;
    },
    updateCheckupdateWhitelist(state, { payload }: PayloadAction<number[]>) {
      state.checkupdateWhitelist = payload;
    },
    updateUserPublishContentCfg(
      state,
      { payload }: PayloadAction<UserPublishContentCfg | undefined>,
    ) {
      state.userPublishContentCfg = payload;
    },
    updateGodSkillCfg(state, { payload }: PayloadAction<GodSkillCfg>) {
      state.godskillType = payload.godskillType;
      state.godskillSkillList = payload.godskillSkillList;
      state.godskillExtraSkill = payload.godskillExtraSkill;
    },
  },
  selectors: {
    getTagList: (state) => state.tagList,
    getPinnedEntries: (state) => state.pinnedEntries,
    getCheckupdateWhitelist: (state) => state.checkupdateWhitelist,
    getUserPublishContentCfg: (state) => state.userPublishContentCfg,
    getGodskillCfg: createSelector(
      [
        (state: CommonConfigState) => state.godskillType,
        (state: CommonConfigState) => state.godskillSkillList,
        (state: CommonConfigState) => state.godskillExtraSkill,
      ],
      (godskillType, godskillSkillList, godskillExtraSkill): GodSkillCfg => ({
        godskillType,
        godskillSkillList,
        godskillExtraSkill,
      }),
    ),
  },
});

export const {
  setTagList,
  updatePinnedEntries,
  updateCheckupdateWhitelist,
  updateUserPublishContentCfg,
  updateGodSkillCfg,
} = commonConfigSlice.actions;
export const {
  getTagList,
  getPinnedEntries,
  getCheckupdateWhitelist,
  getUserPublishContentCfg,
  getGodskillCfg,
} = commonConfigSlice.selectors;
export default commonConfigSlice.reducer;
