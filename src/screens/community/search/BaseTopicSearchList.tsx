import { Divider } from '@/components/decor/Divider';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { useSearchTopic } from '@/data/search/queries';

import { ResultList } from './ResultList';
import { TopicItem } from './TopicItem';

interface BaseTopicSearchListProps {
  searchValue: string;
  isCurrentTab: boolean;
}

const renderLine = () => (
  <Divider
    type="solid"
    height={ws(0.33)}
    backgroundColor={styleConfig.border.$thinColor}
    mx={styleConfig.$appPaddingX}
  />
);

/** The topics that a search has found. */
export function BaseTopicSearchList({ searchValue, isCurrentTab }: BaseTopicSearchListProps) {
  const results = useSearchTopic({ searchValue, enabled: isCurrentTab });
  return (
    <ResultList
      results={results}
      backgroundColor={styleConfig.background.$dark}
      renderDivider={renderLine}
      keyExtractor={({ name }) => name}
      renderItem={({ item }) => <TopicItem data={item} keyword={searchValue} />}
    />
  );
}
