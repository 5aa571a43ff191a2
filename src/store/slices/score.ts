import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type {
  CollectionSummary,
  DetailRoleInfo,
  DevilLevel,
  DropItem,
  RoleDataType,
  SimpleRoleInfo,
} from '@/core/records/roleData';

interface ScoreState {
  // The own role's data, and those of the other player on show.
  currentSimpleRoleInfo?: SimpleRoleInfo;
  currentDetailRoleInfo?: DetailRoleInfo;
  currentOtherSimpleRoleInfo?: SimpleRoleInfo;
  currentOtherDetailRoleInfo?: DetailRoleInfo;
  currentSimpleCollection?: CollectionSummary;
  currentOtherSimpleCollection?: CollectionSummary;
  /** What one dungeon run dropped. */
  curCopyReword: { showAllRewords: boolean; rewordList: DropItem[] };
  rewordDetail: { open: boolean; index: number };
  devilLevel: DevilLevel | null;
  devilLevelModalOpen: boolean;
  devilLevelList: DevilLevel[];
  currentRoleIndex: number;
  currentTab: { index: number; isCopy: boolean };
}

type Typed<Data> = PayloadAction<{ type: RoleDataType; data?: Data }>;

const initialState: ScoreState = {
  curCopyReword: { showAllRewords: false, rewordList: [] },
  rewordDetail: { open: false, index: 0 },
  devilLevel: null,
  devilLevelModalOpen: false,
  devilLevelList: [],
  currentRoleIndex: 0,
  currentTab: { index: 0, isCopy: true },
};

const scoreSlice = createSlice({
  name: 'score',
  initialState,
  reducers: {
    setCurrentRoleIndex(state, { payload }: PayloadAction<number>) {
      state.currentRoleIndex = payload;
    },
    setCurrentSimpleRoleInfo(state, { payload: { type, data } }: Typed<SimpleRoleInfo>) {
      state[type === 'my' ? 'currentSimpleRoleInfo' : 'currentOtherSimpleRoleInfo'] = data;
    },
    setCurrentDetailRoleInfo(state, { payload: { type, data } }: Typed<DetailRoleInfo>) {
      state[type === 'my' ? 'currentDetailRoleInfo' : 'currentOtherDetailRoleInfo'] = data;
    },
    setCurrentSimpleCollection(state, { payload: { type, data } }: Typed<CollectionSummary>) {
      state[type === 'my' ? 'currentSimpleCollection' : 'currentOtherSimpleCollection'] = data;
    },
    setCurrentTab(state, { payload }: PayloadAction<Partial<ScoreState['currentTab']>>) {
      Object.assign(state.currentTab, payload);
    },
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
    getCurrentRoleIndex: (state) => state.currentRoleIndex,
    getCurrentTab: (state) => state.currentTab,
    getCurrentSimpleRoleInfo: (state, type: RoleDataType) =>
      type === 'my' ? state.currentSimpleRoleInfo : state.currentOtherSimpleRoleInfo,
    getCurrentDetailRoleInfo: (state, type: RoleDataType) =>
      type === 'my' ? state.currentDetailRoleInfo : state.currentOtherDetailRoleInfo,
    getCurrentSimpleCollection: (state, type: RoleDataType) =>
      type === 'my' ? state.currentSimpleCollection : state.currentOtherSimpleCollection,
    getCurCopyReword: (state) => state.curCopyReword,
    getRewordDetail: (state) => state.rewordDetail,
    getDevilLevel: (state) => state.devilLevel,
    getDevilLevelId: (state) => state.devilLevel?.level,
    getDevilLevelList: (state) => state.devilLevelList,
    getDevilLevelModalOpen: (state) => state.devilLevelModalOpen,
  },
});

export const {
  setCurrentRoleIndex,
  setCurrentSimpleRoleInfo,
  setCurrentDetailRoleInfo,
  setCurrentSimpleCollection,
  setCurrentTab,
  showCopyRewordInfo,
  closeCopyRewordInfo,
  setRewordDetail,
  setDevilLevel,
  setDevilLevelList,
  setDevilLevelModalOpen,
} = scoreSlice.actions;
export const {
  getCurrentRoleIndex,
  getCurrentTab,
  getCurrentSimpleRoleInfo,
  getCurrentDetailRoleInfo,
  getCurrentSimpleCollection,
  getCurCopyReword,
  getRewordDetail,
  getDevilLevel,
  getDevilLevelId,
  getDevilLevelList,
  getDevilLevelModalOpen,
} = scoreSlice.selectors;
export default scoreSlice.reducer;
