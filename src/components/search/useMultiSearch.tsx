import { SearchTabBar } from '@/components/search/SearchTabBar';
import { useSearchHistory, type SearchRecord } from '@/components/search/useSearchHistory';
import type { TabBarProps } from '@/components/TabView/Container';

const renderTabBar = (props: TabBarProps) => <SearchTabBar {...props} />;

/** The same for a search with tabbed results. */
export const useMultiSearch = (search: SearchRecord) => ({
  ...useSearchHistory(search),
  renderTabBar,
});
