import type { ReactElement } from 'react';

import { NewsItem } from '@/components/post/NewsItem';
import { CATEGORY } from '@/core/enums/content';
import { useSearchTimelines } from '@/data/search/queries';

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
      renderItem={({ item }) => (
        <NewsItem
          item={item}
          keyword={searchValue}
          tailShowText={false}
          dividerShow={false}
          from="search"
        />
      )}
    />
  );
}
