import { Divider } from '@/components/decor/Divider';
import { styleConfig } from '@/components/theme/styleConfig';
import { CATEGORY } from '@/core/enums/content';
import { ws } from '@/core/scale';
import { GLOBAL_SEARCH_HISTORY_LIST } from '@/core/storageKeys';
import { useSearchTimelines, useSearchUser } from '@/data/search/queries';
import { useAppDispatch } from '@/store/hooks';
import {
  type SearchTabKey,
  setSearchTab,
  setSearchVal,
  useCurSearchTab,
  useSearchVal,
} from '@/store/slices/search';

import { ArticleResult } from './ArticleResult';
import { BaseBDSearchList } from './BaseBDSearchList';
import { BaseNewsSearchList } from './BaseNewsSearchList';
import { BaseTopicSearchList } from './BaseTopicSearchList';
import { ResultList } from './ResultList';
import { SearchTabs, type ResultTab } from './SearchTabs';
import { SmartSearchTab } from './SmartSearchTab';
import { UserResult } from './UserResult';

const TABS: ResultTab<SearchTabKey>[] = [
  { name: 'smart', label: '综合', Page: SmartSearchTab },
  { name: 'article', label: '资讯', Page: ArticleSearchTab },
  { name: 'news', label: '社区', Page: NewsSearchTab },
  { name: 'bd', label: '配装', Page: BDSearchTab },
  { name: 'user', label: '用户', Page: UserSearchTab },
  { name: 'topic', label: '话题', Page: TopicSearchTab },
];

/** Finds posts, articles, builds, players and topics of the whole app. */
export function GlobalSearchScreen() {
  const dispatch = useAppDispatch();
  return (
    <SearchTabs
      cacheKey={GLOBAL_SEARCH_HISTORY_LIST}
      searchValue={useSearchVal()}
      onSearch={(text) => dispatch(setSearchVal(text))}
      currentTab={useCurSearchTab()}
      onTabChange={(name) => dispatch(setSearchTab(name))}
      tabs={TABS}
    />
  );
}

const useTab = (name: SearchTabKey) => ({
  searchValue: useSearchVal(),
  isCurrentTab: useCurSearchTab() === name,
});

function NewsSearchTab() {
  return <BaseNewsSearchList {...useTab('news')} />;
}

function BDSearchTab() {
  return <BaseBDSearchList {...useTab('bd')} />;
}

function TopicSearchTab() {
  return <BaseTopicSearchList {...useTab('topic')} />;
}

function ArticleSearchTab() {
  const { searchValue, isCurrentTab: enabled } = useTab('article');
  const results = useSearchTimelines({ searchValue, enabled, category: CATEGORY.ARTICLE });
  return (
    <ResultList
      results={results}
      keyExtractor={({ message_id }) => message_id}
      renderItem={(row) => <ArticleResult {...row} keyword={searchValue} />}
    />
  );
}

const renderLine = () => <Divider type="gradientDark" height={ws(1)} />;

function UserSearchTab() {
  const { searchValue, isCurrentTab: enabled } = useTab('user');
  const results = useSearchUser({ searchValue, enabled });
  return (
    <ResultList
      results={results}
      backgroundColor={styleConfig.background.$dark}
      renderDivider={renderLine}
      keyExtractor={({ aid }) => aid}
      renderItem={({ item }) => <UserResult user={item} keyword={searchValue} />}
    />
  );
}
