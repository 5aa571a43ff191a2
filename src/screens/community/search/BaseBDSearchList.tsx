import { CATEGORY } from '@/core/enums/content';
import { useSearchTimelines } from '@/data/search/queries';

import { BuildResult } from './BuildResult';
import { ResultList } from './ResultList';

interface BaseBDSearchListProps {
  searchValue: string;
  isCurrentTab: boolean;
  isPlain?: boolean;
}

/** The shared builds that a search has found. */
export function BaseBDSearchList({ searchValue, isCurrentTab, isPlain }: BaseBDSearchListProps) {
  const results = useSearchTimelines({
    searchValue,
    enabled: isCurrentTab,
    category: CATEGORY.BD,
  });
  return (
    <ResultList
      isPlain={isPlain}
      results={results}
      keyExtractor={({ message_id }) => message_id}
      renderItem={({ item }) => <BuildResult item={item} keyword={searchValue} />}
    />
  );
}
