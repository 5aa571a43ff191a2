import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { SaveHistoryRow } from '@/core/records/builds';
import type { TimelineItem } from '@/core/records/social';

/** Published builds, favourites, or the history of builds saved into the game. */
type BdListType = 'public' | 'favorite' | 'save';

/** The option sheet of the user's own builds. */
interface BdMyTabState {
  currentBD: TimelineItem | null;
  currentSaveItem: SaveHistoryRow | null;
  /** `from` names the screen that opened the sheet. */
  optionOpen: { isOpen: boolean; listType?: BdListType; from: string | null };
}

const initialState: BdMyTabState = {
  currentBD: null,
  currentSaveItem: null,
  optionOpen: { isOpen: false, from: null },
};

const bdMyTabSlice = createSlice({
  name: 'bdMyTab',
  initialState,
  reducers: {
    setCurrentBD: (state, { payload }: PayloadAction<TimelineItem | null>) => ({
      ...state,
      currentBD: payload,
    }),
    setCurrentSaveItem(state, { payload }: PayloadAction<SaveHistoryRow | null>) {
      state.currentSaveItem = payload;
    },
    onOpenOption(
      state,
      { payload: { listType, from } }: PayloadAction<{ listType: BdListType; from?: string }>,
    ) {
      state.optionOpen = { isOpen: true, listType, from: from ?? null };
    },
    onCloseOption(state) {
      state.optionOpen.isOpen = false;
    },
  },
  selectors: {
    getCurrentBD: (state) => state.currentBD,
    getCurrentSaveItem: (state) => state.currentSaveItem,
    getOptionOpen: (state) => state.optionOpen,
  },
});

export const { setCurrentBD, setCurrentSaveItem, onOpenOption, onCloseOption } =
  bdMyTabSlice.actions;
export const { getCurrentBD, getCurrentSaveItem, getOptionOpen } = bdMyTabSlice.selectors;
export default bdMyTabSlice.reducer;
