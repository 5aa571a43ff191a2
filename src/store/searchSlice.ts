import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface SearchState<Tab extends string> {
  curSearchTab: Tab;
  searchValue: string;
}

/** What a search screen and its result tabs share: the submitted text and the tab on show. */
export const createSearchSlice = <Name extends string, Tab extends string>(
  name: Name,
  firstTab: Tab,
) =>
  createSlice({
    name,
    initialState: { curSearchTab: firstTab, searchValue: '' } as SearchState<Tab>,
    reducers: {
      setSearchTab: (state, { payload }: PayloadAction<Tab>) => ({
        ...(state as SearchState<Tab>),
        curSearchTab: payload,
      }),
      setSearchVal: (state, { payload }: PayloadAction<string>) => ({
        ...(state as SearchState<Tab>),
        searchValue: payload,
      }),
    },
    selectors: {
      getCurSearchTab: (state) => state.curSearchTab,
      getSearchVal: (state) => state.searchValue,
    },
  });
