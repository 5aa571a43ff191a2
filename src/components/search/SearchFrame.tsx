import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchHeader } from '@/components/search/SearchHeader';
import { SearchHistory } from '@/components/search/SearchHistory';
import type { useSearchHistory } from '@/components/search/useSearchHistory';
import { styleConfig } from '@/components/theme/styleConfig';

interface SearchFrameProps {
  search: ReturnType<typeof useSearchHistory>;
  onSearch: (text: string) => void;
  placeholder?: string;
  /** The results. */
  children: ReactNode;
}

/** A search's field over its results; the history replaces them while the text is edited. */
export function SearchFrame({ search, onSearch, children, ...field }: SearchFrameProps) {
  const { showValue, setShowValue, isShowHistory, historyData, onClearHistory } = search;
  return (
    <View style={styles.screen}>
      <SearchHeader
        {...field}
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
        children
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
});
