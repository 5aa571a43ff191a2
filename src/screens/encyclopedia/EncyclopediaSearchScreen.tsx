import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchFrame } from '@/components/search/SearchFrame';
import { useSearchHistory } from '@/components/search/useSearchHistory';
import { styleConfig } from '@/components/theme/styleConfig';
import {
  ENCYCLOPEDIA_ATRR_SEARCH_HISTORY_LIST,
  ENCYCLOPEDIA_GEM_SEARCH_HISTORY_LIST,
  ENCYCLOPEDIA_SEARCH_HISTORY_LIST,
  ENCYCLOPEDIA_SUIT_SEARCH_HISTORY_LIST,
} from '@/core/storageKeys';
import { useRouteParams } from '@/hooks/useRouteParams';
import { useAppDispatch } from '@/store/hooks';
import { setSearchVal, useSearchVal } from '@/store/slices/encyclopediaSearch';

import { AttrTab } from './attributes/AttrTab';
import { encyclopediaTabs, type TabKey } from './encyclopediaTabs';
import { EquipmentTab } from './equipment/EquipmentTab';
import { GemTab } from './gems/GemTab';
import { SuitList } from './suits/SuitList';

const FORMS: Record<TabKey, () => ReactNode> = {
  equipment: EquipmentSearch,
  suit: SuitEquipmentSearch,
  attr: AttrSearch,
  gem: GemSearch,
};

export function EncyclopediaSearchScreen() {
  const { tab = -1 } = useRouteParams<'encyclopediaSearchScreen'>();
  const Form = encyclopediaTabs[tab] && FORMS[encyclopediaTabs[tab].key];
  return <View style={styles.screen}>{Form && <Form />}</View>;
}

function EquipmentSearch() {
  const [search, setSearch] = useState('');
  return (
    <SearchForm cacheKey={ENCYCLOPEDIA_SEARCH_HISTORY_LIST} search={search} onSearch={setSearch}>
      <EquipmentTab searchValue={search} />
    </SearchForm>
  );
}

function SuitEquipmentSearch() {
  const [search, setSearch] = useState('');
  return (
    <SearchForm
      cacheKey={ENCYCLOPEDIA_SUIT_SEARCH_HISTORY_LIST}
      search={search}
      onSearch={setSearch}
    >
      <SuitList
        searchValue={search}
        canPull={false}
        loadingText="加载中..."
        emptyText="换个关键词试试？未找到相关内容"
      />
    </SearchForm>
  );
}

function AttrSearch() {
  const dispatch = useAppDispatch();
  const search = useSearchVal();
  return (
    <SearchForm
      cacheKey={ENCYCLOPEDIA_ATRR_SEARCH_HISTORY_LIST}
      search={search}
      onSearch={(text) => dispatch(setSearchVal(text))}
    >
      <AttrTab searchValue={search} hideSearch />
    </SearchForm>
  );
}

function GemSearch() {
  const [search, setSearch] = useState('');
  return (
    <SearchForm
      cacheKey={ENCYCLOPEDIA_GEM_SEARCH_HISTORY_LIST}
      search={search}
      onSearch={setSearch}
    >
      <GemTab searchValue={search} hideSearch />
    </SearchForm>
  );
}

interface SearchFormProps {
  /** Where the history is stored. */
  cacheKey: string;
  /** The submitted text. */
  search: string;
  onSearch: (text: string) => void;
  /** The results; the history takes their place while the field holds another text. */
  children: ReactNode;
}

function SearchForm({ cacheKey, search, onSearch, children }: SearchFormProps) {
  const history = useSearchHistory({ searchValue: search, cacheKey });
  return (
    <SearchFrame search={history} onSearch={onSearch} placeholder="请输入关键字搜索">
      {children}
    </SearchFrame>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
});
