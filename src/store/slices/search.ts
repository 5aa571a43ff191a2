import { useSelector } from 'react-redux';

import { createSearchSlice } from '@/store/searchSlice';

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

const searchSlice = createSearchSlice('search', SearchTabKey.smart as SearchTabKey);

export const { setSearchTab, setSearchVal } = searchSlice.actions;
const { getCurSearchTab, getSearchVal } = searchSlice.selectors;

export const useCurSearchTab = () => useSelector(getCurSearchTab);
export const useSearchVal = () => useSelector(getSearchVal);
export default searchSlice.reducer;
