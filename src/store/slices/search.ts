import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';

/** The result tabs of the global search. */
export const SearchTabKey = {
  smart: 'smart',
  article: 'article',
  news: 'news',
  user: 'user',
  topic: 'topic',
  bd: 'bd',
} as const;
export type SearchTabKey = keyof typeof SearchTabKey;

interface SearchState {
  curSearchTab: SearchTabKey;
  searchValue: string;
}

const initialState: SearchState = { curSearchTab: SearchTabKey.smart, searchValue: '' };

const searchSlice = createSlice({
  name: 'search',
  initialState,
  reducers: {
    setSearchTab(state, { payload }: PayloadAction<SearchTabKey>) {
      state.curSearchTab = payload;
    },
    setSearchVal(state, { payload }: PayloadAction<string>) {
      state.searchValue = payload;
    },
  },
  selectors: {
    getCurSearchTab: (state) => state.curSearchTab,
    getSearchVal: (state) => state.searchValue,
  },
});

export const { setSearchTab, setSearchVal } = searchSlice.actions;
const { getCurSearchTab, getSearchVal } = searchSlice.selectors;

export const useCurSearchTab = () => useSelector(getCurSearchTab);
export const useSearchVal = () => useSelector(getSearchVal);
export default searchSlice.reducer;
