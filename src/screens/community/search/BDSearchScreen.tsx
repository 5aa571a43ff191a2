import { useState } from 'react';

import { SearchFrame } from '@/components/search/SearchFrame';
import { useSearchHistory } from '@/components/search/useSearchHistory';
import { BD_SEARCH_HISTORY_LIST } from '@/core/storageKeys';

import { BaseBDSearchList } from './BaseBDSearchList';

/** Finds shared builds. */
export function BDSearchScreen() {
  const [searchValue, setSearchValue] = useState('');
  const search = useSearchHistory({ searchValue, cacheKey: BD_SEARCH_HISTORY_LIST });
  return (
    <SearchFrame search={search} onSearch={setSearchValue} placeholder="请输入关键字搜索">
      <BaseBDSearchList isPlain isCurrentTab searchValue={searchValue} />
    </SearchFrame>
  );
}
