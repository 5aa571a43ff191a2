import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { TimelineItem } from '@/core/records/social';
import { addToCount, setFavorite, setLiked } from '@/store/heldPost';
import { updateAvatars } from '@/store/slices/user';

interface MijiDetailState {
  /** The post of the secret-skill set on show. */
  mijiDetail: TimelineItem | null;
  /** Into which role's game the set is saved. */
  currentRoleIndex: number;
}

const initialState: MijiDetailState = { mijiDetail: null, currentRoleIndex: 0 };

const mijiDetailSlice = createSlice({
  name: 'mijiDetail',
  initialState,
  reducers: {
    setMijiDetail: (state, { payload }: PayloadAction<TimelineItem | null | undefined>) => ({
      ...state,
      mijiDetail: payload ?? null,
    }),
    modifyFavorite(state, { payload }: PayloadAction<boolean>) {
      const count = setFavorite(state.mijiDetail, payload);
      if (state.mijiDetail) state.mijiDetail.favourite_count = count;
    },
    changeCommentNum(state, { payload }: PayloadAction<number>) {
      addToCount(state.mijiDetail, 'comment_count', payload);
    },
    setBdUserLikedState(state, { payload }: PayloadAction<boolean>) {
      setLiked(state.mijiDetail, payload);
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
    getMijiDetail: (state) => state.mijiDetail,
    getCurrentRoleIndex: (state) => state.currentRoleIndex,
  },
});

export const {
  setMijiDetail,
  modifyFavorite,
  changeCommentNum,
  setBdUserLikedState,
  setCurrentRoleIndex,
} = mijiDetailSlice.actions;
export const { getMijiDetail, getCurrentRoleIndex } = mijiDetailSlice.selectors;
export default mijiDetailSlice.reducer;
