import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { BuildInfo } from '@/core/records/equipment';
import type { TimelineItem } from '@/core/records/social';
import { addToCount, setFavorite, setLiked } from '@/store/heldPost';

interface BdDetailState {
  bdDetail: TimelineItem | null;
  buildInfo?: BuildInfo;
  /** Into which role's game the build is saved. */
  currentRoleIndex: number;
}

const initialState: BdDetailState = { bdDetail: null, currentRoleIndex: 0 };

const bdDetailSlice = createSlice({
  name: 'bdDetail',
  initialState,
  reducers: {
    setBdDetail: (state, { payload }: PayloadAction<TimelineItem | null | undefined>) => ({
      ...state,
      bdDetail: payload ?? null,
    }),
    setBuildInfo(state, { payload }: PayloadAction<BuildInfo | undefined>) {
      state.buildInfo = payload;
    },
    modifyFavorite(state, { payload }: PayloadAction<boolean>) {
      setFavorite(state.bdDetail, payload);
    },
    changeCommentNum(state, { payload }: PayloadAction<number>) {
      addToCount(state.bdDetail, 'comment_count', payload);
    },
    setBdUserLikedState(state, { payload }: PayloadAction<boolean>) {
      setLiked(state.bdDetail, payload);
    },
    setCurrentRoleIndex(state, { payload }: PayloadAction<number>) {
      state.currentRoleIndex = payload;
    },
  },
  selectors: {
    getBdDetail: (state) => state.bdDetail,
    getBuildInfo: (state) => state.buildInfo,
    getCurrentRoleIndex: (state) => state.currentRoleIndex,
  },
});

export const {
  setBdDetail,
  setBuildInfo,
  modifyFavorite,
  changeCommentNum,
  setBdUserLikedState,
  setCurrentRoleIndex,
} = bdDetailSlice.actions;
export const { getBdDetail, getBuildInfo, getCurrentRoleIndex } = bdDetailSlice.selectors;
export default bdDetailSlice.reducer;
