import { useRef, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchHeader } from '@/components/search/SearchHeader';
import { SearchHistory } from '@/components/search/SearchHistory';
import { SEARCH_TAB_BAR_HEIGHT } from '@/components/search/SearchTabBar';
import { useMultiSearch } from '@/components/search/useMultiSearch';
import type { SearchRecord } from '@/components/search/useSearchHistory';
import type { TabsHandle } from '@/components/TabView/Container';
import { Tabs } from '@/components/TabView/Tabs';
import { styleConfig } from '@/components/theme/styleConfig';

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

/** A search with its results in tabs; the history stands in their place while the text is changed. */
export function SearchTabs<Name extends string>({
  searchValue,
  cacheKey,
  onSearch,
  tabs,
  currentTab,
  onTabChange,
}: SearchTabsProps<Name>) {
  const { showValue, setShowValue, isShowHistory, historyData, onClearHistory, renderTabBar } =
    useMultiSearch({ searchValue, cacheKey });
  const view = useRef<TabsHandle>(null);

  return (
    <View style={styles.screen}>
      <SearchHeader
        value={showValue}
        setValue={setShowValue}
        onSubmit={() => onSearch(showValue)}
      />
      {isShowHistory ? (
        <SearchHistory
          historyData={historyData}
          onClear={onClearHistory}
          onSelectHistory={(text) => {
            onSearch(text);
            setShowValue(text);
          }}
        />
      ) : (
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
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
});
