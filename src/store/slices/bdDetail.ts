import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { TimelineItem } from '@/core/records/social';
import { addToCount, setFavorite, setLiked } from '@/store/heldPost';
import { updateAvatars } from '@/store/slices/user';

interface BdDetailState {
  bdDetail: TimelineItem | null;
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
  extraReducers: (builder) =>
    // The chosen place may be gone from a new list.
    builder.addCase(updateAvatars, (state) => {
      state.currentRoleIndex = 0;
    }),
  selectors: {
    getBdDetail: (state) => state.bdDetail,
    getCurrentRoleIndex: (state) => state.currentRoleIndex,
  },
});

export const {
  setBdDetail,
  modifyFavorite,
  changeCommentNum,
  setBdUserLikedState,
  setCurrentRoleIndex,
} = bdDetailSlice.actions;
export const { getBdDetail, getCurrentRoleIndex } = bdDetailSlice.selectors;
export default bdDetailSlice.reducer;
