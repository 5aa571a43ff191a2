import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { DevilLevel, DropItem } from '@/core/records/roleData';

interface ScoreState {
  /** What one dungeon run dropped. */
  curCopyReword: { showAllRewords: boolean; rewordList: DropItem[] };
  rewordDetail: { open: boolean; index: number };
  devilLevel: DevilLevel | null;
  devilLevelModalOpen: boolean;
  devilLevelList: DevilLevel[];
}

const initialState: ScoreState = {
  curCopyReword: { showAllRewords: false, rewordList: [] },
  rewordDetail: { open: false, index: 0 },
  devilLevel: null,
  devilLevelModalOpen: false,
  devilLevelList: [],
};

const scoreSlice = createSlice({
  name: 'score',
  initialState,
  reducers: {
    showCopyRewordInfo(state, { payload }: PayloadAction<ScoreState['curCopyReword']>) {
      state.curCopyReword = payload;
    },
    closeCopyRewordInfo(state) {
      state.curCopyReword.showAllRewords = false;
    },
    setRewordDetail(state, { payload }: PayloadAction<ScoreState['rewordDetail']>) {
      state.rewordDetail = payload;
    },
    setDevilLevel(state, { payload }: PayloadAction<DevilLevel | null>) {
      state.devilLevel = payload;
    },
    setDevilLevelList(state, { payload }: PayloadAction<DevilLevel[]>) {
      state.devilLevelList = payload;
    },
    setDevilLevelModalOpen(state, { payload }: PayloadAction<boolean>) {
      state.devilLevelModalOpen = payload;
    },
  },
  selectors: {
    getCurCopyReword: (state) => state.curCopyReword,
    getRewordDetail: (state) => state.rewordDetail,
    getDevilLevel: (state) => state.devilLevel,
    getDevilLevelId: (state) => state.devilLevel?.level,
    getDevilLevelList: (state) => state.devilLevelList,
    getDevilLevelModalOpen: (state) => state.devilLevelModalOpen,
  },
});

export const {
  showCopyRewordInfo,
  closeCopyRewordInfo,
  setRewordDetail,
  setDevilLevel,
  setDevilLevelList,
  setDevilLevelModalOpen,
} = scoreSlice.actions;
export const {
  getCurCopyReword,
  getRewordDetail,
  getDevilLevel,
  getDevilLevelId,
  getDevilLevelList,
  getDevilLevelModalOpen,
} = scoreSlice.selectors;
export default scoreSlice.reducer;
