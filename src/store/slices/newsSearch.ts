import { useSelector } from 'react-redux';

import { createSearchSlice } from '@/store/searchSlice';

/** The result tabs of the community search. */
export const NewSearchTabKey = { news: 'news', topic: 'topic' } as const;
export type NewSearchTabKey = keyof typeof NewSearchTabKey;

const newsSearchSlice = createSearchSlice('newsSearch', NewSearchTabKey.news as NewSearchTabKey);

export const { setSearchTab, setSearchVal } = newsSearchSlice.actions;
const { getCurSearchTab, getSearchVal } = newsSearchSlice.selectors;

export const useCurSearchTab = () => useSelector(getCurSearchTab);
export const useSearchVal = () => useSelector(getSearchVal);
export default newsSearchSlice.reducer;
