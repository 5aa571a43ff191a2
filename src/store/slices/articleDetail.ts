import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ColumnTab } from '@/core/records/config';

interface ArticleDetailState {
  /** The columns of the articles tab, in their order. */
  tagList: ColumnTab[];
}

const initialState: ArticleDetailState = { tagList: [] };

const articleDetailSlice = createSlice({
  name: 'articleDetail',
  initialState,
  reducers: {
    setTagList(state, { payload }: PayloadAction<ColumnTab[]>) {
      state.tagList = [...payload];
    },
  },
  selectors: { getTagList: (state) => state.tagList },
});

export const { setTagList } = articleDetailSlice.actions;
export const { getTagList } = articleDetailSlice.selectors;
export default articleDetailSlice.reducer;
