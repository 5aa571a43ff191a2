import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';

/** The result tabs of the community search. */
export const NewSearchTabKey = { news: 'news', topic: 'topic' } as const;
export type NewSearchTabKey = keyof typeof NewSearchTabKey;

interface NewsSearchState {
  curSearchTab: NewSearchTabKey;
  searchValue: string;
}

const initialState: NewsSearchState = { curSearchTab: NewSearchTabKey.news, searchValue: '' };

const newsSearchSlice = createSlice({
  name: 'newsSearch',
  initialState,
  reducers: {
    setSearchTab(state, { payload }: PayloadAction<NewSearchTabKey>) {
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

export const { setSearchTab, setSearchVal } = newsSearchSlice.actions;
const { getCurSearchTab, getSearchVal } = newsSearchSlice.selectors;

export const useCurSearchTab = () => useSelector(getCurSearchTab);
export const useSearchVal = () => useSelector(getSearchVal);
export default newsSearchSlice.reducer;
