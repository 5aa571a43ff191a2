import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchHeader } from '@/components/search/SearchHeader';
import { SearchHistory } from '@/components/search/SearchHistory';
import { useSearchHistory } from '@/components/search/useSearchHistory';
import { styleConfig } from '@/components/theme/styleConfig';
import { BD_SEARCH_HISTORY_LIST } from '@/core/storageKeys';

import { BaseBDSearchList } from './BaseBDSearchList';

/** Finds shared builds. */
export function BDSearch() {
  const [searchValue, setSearchValue] = useState('');
  const { showValue, setShowValue, isShowHistory, historyData, onClearHistory } = useSearchHistory({
    searchValue,
    cacheKey: BD_SEARCH_HISTORY_LIST,
  });
  return (
    <View style={styles.screen}>
      <SearchHeader
        value={showValue}
        setValue={setShowValue}
        onSubmit={() => setSearchValue(showValue)}
        placeholder="请输入关键字搜索"
      />
      {isShowHistory ? (
        <SearchHistory
          historyData={historyData}
          onClear={onClearHistory}
          onSelectHistory={(text) => {
            setSearchValue(text);
            setShowValue(text);
          }}
        />
      ) : (
        <BaseBDSearchList isPlain isCurrentTab searchValue={searchValue} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
});
