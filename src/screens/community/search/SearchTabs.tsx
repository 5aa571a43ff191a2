import { useRef, type ComponentType } from 'react';

import { SearchFrame } from '@/components/search/SearchFrame';
import { SEARCH_TAB_BAR_HEIGHT } from '@/components/search/SearchTabBar';
import { useMultiSearch } from '@/components/search/useMultiSearch';
import type { SearchRecord } from '@/components/search/useSearchHistory';
import type { TabsHandle } from '@/components/TabView/Container';
import { Tabs } from '@/components/TabView/Tabs';

export interface ResultPageProps<Name extends string> {
  jumpToTab: (name: Name) => void;
}

export interface ResultTab<Name extends string> {
  name: Name;
  label: string;
  Page: ComponentType<ResultPageProps<Name>>;
}

interface SearchTabsProps<Name extends string> extends SearchRecord {
  onSearch: (text: string) => void;
  tabs: readonly ResultTab<Name>[];
  currentTab: Name;
  onTabChange: (name: Name) => void;
}

/** A search with its results in tabs. */
export function SearchTabs<Name extends string>({
  searchValue,
  cacheKey,
  onSearch,
  tabs,
  currentTab,
  onTabChange,
}: SearchTabsProps<Name>) {
  const { renderTabBar, ...search } = useMultiSearch({ searchValue, cacheKey });
  const view = useRef<TabsHandle>(null);

  return (
    <SearchFrame search={search} onSearch={onSearch}>
      <Tabs.Container
        ref={view}
        lazy
        tabBarHeight={SEARCH_TAB_BAR_HEIGHT}
        renderTabBar={renderTabBar}
        initialTabName={currentTab}
        onIndexChange={(index) => onTabChange(tabs[index].name)}
      >
        {tabs.map(({ name, label, Page }) => (
          <Tabs.Tab key={name} name={name} label={label}>
            <Page jumpToTab={(target) => view.current?.jumpToTab(target)} />
          </Tabs.Tab>
        ))}
      </Tabs.Container>
    </SearchFrame>
  );
}
