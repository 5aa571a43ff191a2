import { createSlice, nanoid, type PayloadAction } from '@reduxjs/toolkit';

import { CAREER_ALL } from '@/core/enums/career';
import type { TimelineMedia } from '@/core/records/social';
import { chooseRole } from '@/store/slices/chosenRoles';

/** The career included. */
export const MAX_TOPICS = 4;

export interface BuildTopic {
  name: string;
  /** Only recommended topics have one. */
  id?: string | number;
}

export interface CreatedBdInfo {
  title: string;
  content: string;
  topics: BuildTopic[];
  medias: TimelineMedia[];
}

interface BdState {
  /** The in-game build that the new one is made from; none = what the role wears. */
  gameIndex?: number;
  createdBdInfo: CreatedBdInfo;
  /** Changes with every reset, so that a request that finishes late can check whether its draft is gone. */
  draftId: string;
  /** Pictures being uploaded for the draft. */
  uploadingCount: number;
  isPublishing: boolean;
  isCustomTopicActive: boolean;
  filterCareerId: number;
}

const emptyBdInfo = (): CreatedBdInfo => ({ title: '', content: '', topics: [], medias: [] });

const initialState = (): BdState => ({
  createdBdInfo: emptyBdInfo(),
  draftId: nanoid(),
  uploadingCount: 0,
  isPublishing: false,
  isCustomTopicActive: false,
  filterCareerId: CAREER_ALL,
});

const bdSlice = createSlice({
  name: 'bd',
  initialState,
  reducers: {
    setGameIndex(state, { payload }: PayloadAction<number | undefined>) {
      state.gameIndex = payload;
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
    addBdTopic({ createdBdInfo: { topics } }, { payload }: PayloadAction<BuildTopic>) {
      if (topics.length < MAX_TOPICS) topics.push(payload);
    },
    startUploads(state, { payload: count }: PayloadAction<number>) {
      state.uploadingCount += count;
    },
    finishUploads(state, { payload }: PayloadAction<{ count: number; medias: TimelineMedia[] }>) {
      state.uploadingCount -= payload.count;
      state.createdBdInfo.medias.push(...payload.medias);
    },
    removeBdPicture({ createdBdInfo: draft }, { payload: url }: PayloadAction<string>) {
      draft.medias = draft.medias.filter((media) => media.url !== url);
    },
    setPublishing(state, { payload }: PayloadAction<boolean>) {
      state.isPublishing = payload;
    },
    resetCreatedBdInfo(state) {
      state.draftId = nanoid();
      state.uploadingCount = 0;
      state.isPublishing = false;
      state.createdBdInfo = emptyBdInfo();
    },
  },
  extraReducers: (builder) =>
    // The chosen library belongs to the role before.
    builder.addCase(chooseRole, (state, { payload }) => {
      if (payload.context === 'bdCreate') delete state.gameIndex;
    }),
  selectors: {
    getCreatedBdInfo: (state) => state.createdBdInfo,
    getIsCustomTopicActive: (state) => state.isCustomTopicActive,
    getFilterCareerId: (state) => state.filterCareerId,
    getGameIndex: (state) => state.gameIndex,
    getBdDraftId: (state) => state.draftId,
    getUploadingCount: (state) => state.uploadingCount,
    getIsPublishing: (state) => state.isPublishing,
  },
});

export const {
  setGameIndex,
  addBdTopic,
  startUploads,
  finishUploads,
  removeBdPicture,
  setPublishing,
  setCustomTopicActive,
  setFilterCareerId,
  setCreatedBdInfo,
  resetCreatedBdInfo,
} = bdSlice.actions;
export const {
  getCreatedBdInfo,
  getIsCustomTopicActive,
  getFilterCareerId,
  getGameIndex,
  getBdDraftId,
  getUploadingCount,
  getIsPublishing,
} = bdSlice.selectors;
export default bdSlice.reducer;
