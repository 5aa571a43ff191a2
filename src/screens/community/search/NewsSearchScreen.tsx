import { NEWS_SEARCH_HISTORY_LIST } from '@/core/storageKeys';
import { useSearchTopic } from '@/data/search/queries';
import { useAppDispatch } from '@/store/hooks';
import {
  NewSearchTabKey,
  setSearchTab,
  setSearchVal,
  useCurSearchTab,
  useSearchVal,
} from '@/store/slices/newsSearch';

import { BaseNewsSearchList } from './BaseNewsSearchList';
import { BaseTopicSearchList } from './BaseTopicSearchList';
import { SearchTabs, type ResultPageProps, type ResultTab } from './SearchTabs';
import { SmartSearchListHeader } from './SmartSearchListHeader';

const TABS: ResultTab<NewSearchTabKey>[] = [
  { name: 'news', label: '社区', Page: NewsSearchTab },
  { name: 'topic', label: '话题', Page: TopicSearchTab },
];

/** Finds the community's posts and topics. */
export function NewsSearchScreen() {
  const dispatch = useAppDispatch();
  return (
    <SearchTabs
      cacheKey={NEWS_SEARCH_HISTORY_LIST}
      searchValue={useSearchVal()}
      onSearch={(text) => dispatch(setSearchVal(text))}
      currentTab={useCurSearchTab()}
      onTabChange={(name) => dispatch(setSearchTab(name))}
      tabs={TABS}
    />
  );
}

function NewsSearchTab({ jumpToTab }: ResultPageProps<NewSearchTabKey>) {
  const searchValue = useSearchVal();
  const isCurrentTab = useCurSearchTab() === NewSearchTabKey.news;
  const topics = useSearchTopic({ searchValue, enabled: isCurrentTab });
  return (
    <BaseNewsSearchList
      searchValue={searchValue}
      isCurrentTab={isCurrentTab}
      ListHeaderComponent={
        <SmartSearchListHeader
          topicList={topics.items}
          keyword={searchValue}
          newTitleShow
          title="社区动态"
          jumpToTab={() => jumpToTab(NewSearchTabKey.topic)}
        />
      }
    />
  );
}

function TopicSearchTab() {
  const searchValue = useSearchVal();
  const isCurrentTab = useCurSearchTab() === NewSearchTabKey.topic;
  return <BaseTopicSearchList searchValue={searchValue} isCurrentTab={isCurrentTab} />;
}
