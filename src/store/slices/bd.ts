import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { CAREER_ALL } from '@/core/enums/career';
import type { BdRankCommonConfig } from '@/core/records/buildRanks';
import type { BuildSnapshot } from '@/core/records/equipment';
import type { TimelineMedia } from '@/core/records/social';

export interface CreatedBdInfo {
  title: string;
  content: string;
  topics: { name: string; id?: string | number }[];
  medias: TimelineMedia[];
}

interface BdState {
  /** The in-game build that the new one is made from; none = what the role wears. */
  gameIndex?: number;
  currentRoleIndex: number;
  createdBdInfo: CreatedBdInfo;
  isCustomTopicActive: boolean;
  filterCareerId: number;
  snapshotData?: BuildSnapshot;
  bdrankCommonCfg: BdRankCommonConfig | null;
}

const emptyBdInfo = (): CreatedBdInfo => ({ title: '', content: '', topics: [], medias: [] });

const initialState: BdState = {
  currentRoleIndex: 0,
  createdBdInfo: emptyBdInfo(),
  isCustomTopicActive: false,
  filterCareerId: CAREER_ALL,
  bdrankCommonCfg: null,
};

const bdSlice = createSlice({
  name: 'bd',
  initialState,
  reducers: {
    setCurrentRoleIndex(state, { payload }: PayloadAction<number>) {
      state.currentRoleIndex = payload;
    },
    setGameIndex(state, { payload }: PayloadAction<number | undefined>) {
      state.gameIndex = payload;
    },
    setSnapshotData(state, { payload }: PayloadAction<BuildSnapshot | undefined>) {
      state.snapshotData = payload;
    },
    setCustomTopicActive(state, { payload }: PayloadAction<boolean>) {
      state.isCustomTopicActive = payload;
    },
    setFilterCareerId(state, { payload }: PayloadAction<number>) {
      state.filterCareerId = payload;
    },
    setCreatedBdInfo(state, { payload }: PayloadAction<Partial<CreatedBdInfo>>) {
      Object.assign(state.createdBdInfo, payload);
    },
    setBdRankCommonCfg(state, { payload }: PayloadAction<BdRankCommonConfig | null>) {
      state.bdrankCommonCfg = payload;
    },
    resetCreatedBdInfo(state) {
      state.snapshotData = undefined;
      state.createdBdInfo = emptyBdInfo();
    },
  },
  selectors: {
    getCurrentRoleIndex: (state) => state.currentRoleIndex,
    getCreatedBdInfo: (state) => state.createdBdInfo,
    getIsCustomTopicActive: (state) => state.isCustomTopicActive,
    getFilterCareerId: (state) => state.filterCareerId,
    getGameIndex: (state) => state.gameIndex,
    getSnapshotData: (state) => state.snapshotData,
    getBdRankCommonCfg: (state) => state.bdrankCommonCfg,
  },
});

export const {
  setCurrentRoleIndex,
  setGameIndex,
  setSnapshotData,
  setCustomTopicActive,
  setFilterCareerId,
  setCreatedBdInfo,
  setBdRankCommonCfg,
  resetCreatedBdInfo,
} = bdSlice.actions;
export const {
  getCurrentRoleIndex,
  getCreatedBdInfo,
  getIsCustomTopicActive,
  getFilterCareerId,
  getGameIndex,
  getSnapshotData,
  getBdRankCommonCfg,
} = bdSlice.selectors;
export default bdSlice.reducer;
