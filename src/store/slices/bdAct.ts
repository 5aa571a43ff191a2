import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { BdActBestItem } from '@/core/records/contest';

/** The reward for the first entry. */
export enum FirstRewardStatus {
  UNDO = 0,
  /** Earned, to be claimed. */
  TODO = 1,
  DONE = 2,
}

/** The picture that the server generates for an entry. */
export enum MakeImgStatus {
  initial = -2,
  error = -1,
  going = 0,
  done = 1,
  timeout = 5,
}

export enum BestItemType {
  /** The editors' choice. */
  jingxuan = 1,
  /** The most popular. */
  renqi = 2,
}

const initialState: { bestItems: BdActBestItem[] } = { bestItems: [] };

/** The build-entry contest, as far as a post's detail shows it. */
const bdActSlice = createSlice({
  name: 'bdAct',
  initialState,
  reducers: {
    setBdActBestItems(state, { payload }: PayloadAction<BdActBestItem[]>) {
      state.bestItems = payload;
    },
  },
  selectors: { getBestItems: (state) => state.bestItems },
});

export const { setBdActBestItems } = bdActSlice.actions;
export const { getBestItems } = bdActSlice.selectors;
export default bdActSlice.reducer;
