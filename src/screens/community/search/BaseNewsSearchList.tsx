import type { ReactElement } from 'react';

import { CATEGORY } from '@/core/enums/content';
import { useSearchTimelines } from '@/data/search/queries';

import { PostResult } from './PostResult';
import { ResultList } from './ResultList';

interface BaseNewsSearchListProps {
  searchValue: string;
  isCurrentTab: boolean;
  ListHeaderComponent?: ReactElement;
}

/** The posts that a search has found. */
export function BaseNewsSearchList({
  searchValue,
  isCurrentTab,
  ListHeaderComponent,
}: BaseNewsSearchListProps) {
  const results = useSearchTimelines({
    searchValue,
    enabled: isCurrentTab,
    category: CATEGORY.NEWS,
  });
  return (
    <ResultList
      results={results}
      header={ListHeaderComponent}
      keyExtractor={({ message_id }) => message_id}
      renderItem={({ item }) => <PostResult item={item} keyword={searchValue} />}
    />
  );
}
