import { StyleSheet, View } from 'react-native';

import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { useSearchTopic } from '@/data/search/queries';

import { ResultList } from './ResultList';
import { TopicItem } from './TopicItem';

interface BaseTopicSearchListProps {
  searchValue: string;
  isCurrentTab: boolean;
}

const renderLine = () => <View style={styles.line} />;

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

const styles = StyleSheet.create({
  line: {
    height: ws(0.33),
    marginHorizontal: styleConfig.$appPaddingX,
    backgroundColor: styleConfig.border.$thinColor,
  },
});
