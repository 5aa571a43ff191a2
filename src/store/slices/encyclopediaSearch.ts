import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';

interface EncyclopediaSearchState {
  /** What the attribute search looks for. */
  searchValue: string;
  /** What the set tab is filtered by. */
  suitSearchValue: string;
}

const initialState: EncyclopediaSearchState = { searchValue: '', suitSearchValue: '' };

const encyclopediaSearchSlice = createSlice({
  name: 'encyclopediaSearch',
  initialState,
  reducers: {
    setSearchVal(state, { payload }: PayloadAction<string>) {
      state.searchValue = payload;
    },
    setSuitSearchVal(state, { payload }: PayloadAction<string>) {
      state.suitSearchValue = payload;
    },
  },
  selectors: {
    getSearchVal: (state) => state.searchValue,
    getSuitSearchVal: (state) => state.suitSearchValue,
  },
});

export const { setSearchVal, setSuitSearchVal } = encyclopediaSearchSlice.actions;
const { getSearchVal, getSuitSearchVal } = encyclopediaSearchSlice.selectors;

export const useSearchVal = () => useSelector(getSearchVal);
export const useSuitSearchVal = () => useSelector(getSuitSearchVal);
export default encyclopediaSearchSlice.reducer;
