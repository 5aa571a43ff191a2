import { CATEGORY } from '@/core/enums/content';
import type { TimelineItem } from '@/core/records/social';
import { useSearchTimelines, useSmartSearch } from '@/data/search/queries';
import { SearchTabKey, useCurSearchTab, useSearchVal } from '@/store/slices/search';

import { ArticleResult } from './ArticleResult';
import { BuildResult } from './BuildResult';
import { PostResult } from './PostResult';
import { ResultList } from './ResultList';
import type { ResultPageProps } from './SearchTabs';
import { SmartSearchListHeader } from './SmartSearchListHeader';

/** Everything that fits: the first players and topics, then posts, builds and articles. */
export function SmartSearchTab({ jumpToTab }: ResultPageProps<SearchTabKey>) {
  const searchValue = useSearchVal();
  const enabled = useCurSearchTab() === SearchTabKey.smart;
  const results = useSearchTimelines({ searchValue, enabled });
  const { users, topics, isLoading } = useSmartSearch({ searchValue, enabled });
  return (
    <ResultList
      // The empty state waits for both replies.
      results={{ ...results, isFetching: results.isFetching || isLoading }}
      header={
        <SmartSearchListHeader
          userlist={users}
          topicList={topics}
          keyword={searchValue}
          newTitleShow={results.items.length > 0}
          jumpToTab={jumpToTab}
        />
      }
      keyExtractor={({ message_id }) => message_id}
      renderItem={(row) => <Result {...row} keyword={searchValue} />}
    />
  );
}

interface ResultProps {
  item: TimelineItem;
  index: number;
  keyword: string;
}

function Result({ item, index, keyword }: ResultProps) {
  if (item.category === CATEGORY.ARTICLE) {
    return <ArticleResult item={item} index={index} keyword={keyword} />;
  }
  if (item.category === CATEGORY.BD) return <BuildResult item={item} keyword={keyword} />;
  return <PostResult item={item} keyword={keyword} />;
}
