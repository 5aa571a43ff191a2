import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { ArticleItem } from '@/components/article/ArticleItem';
import { MyBDItem } from '@/components/build/MyBDItem';
import { MyBDModal } from '@/components/build/MyBDModal';
import { HeaderBar } from '@/components/header/HeaderBar';
import { PagedList } from '@/components/list/PagedList';
import { SwipeTabView } from '@/components/TabView/SwipeTabView';
import { TabBarLine, type TabRoute } from '@/components/TabView/TabBarLine';
import { flex1 } from '@/components/theme/atoms';
import { CATEGORY } from '@/core/enums/content';
import type { TimelineItem } from '@/core/records/social';
import { getStorageStringItem, writeStorage } from '@/core/storage';
import { REVIEW_ARTICLE_KEY, STORAGE_KEY_AUDIT_ARTICLE_OPEN } from '@/core/storageKeys';
import { showToast } from '@/core/toast';
import { useReveiwArticles } from '@/data/articles/reviewArticles';
import { usePush } from '@/hooks/usePush';
import { useAppSelector } from '@/store/hooks';
import { getAppUid } from '@/store/slices/user';

import { NewsTab, RowDivider, UserTimeline } from './UserTimeline';

const TABS = [
  { key: 'news', title: '动态' },
  { key: 'bd', title: '配装' },
];
const TABS_WITH_REVIEW = [...TABS, { key: 'article_review', title: '待审核资讯' }];
const FROM = 'personCenter';

const renderBuild = (item: TimelineItem) => <MyBDItem item={item} from={FROM} showName={false} />;

function ArticleReviewTab() {
  const push = usePush();
  const articles = useReveiwArticles();

  // The social service doesn't know the article yet: its screen reads this copy.
  const open = (article: TimelineItem) =>
    writeStorage(REVIEW_ARTICLE_KEY, JSON.stringify(article)).then(
      () => push('articleDetailScreen', { id: article.message_id, needReview: true }),
      () => showToast('打开失败，请重试'),
    );

  return (
    <PagedList
      query={articles}
      data={articles.rows}
      canPull={false}
      emptyText="没有待审核的资讯啦"
      keyExtractor={({ message_id }) => message_id}
      ItemSeparatorComponent={RowDivider}
      renderItem={({ item }) => (
        <ArticleItem item={item} showCloseIcon={false} onItemClick={() => void open(item)} />
      )}
    />
  );
}

export function MyPublishScreen() {
  const appuid = String(useAppSelector(getAppUid) ?? '');
  const [index, setIndex] = useState(0);
  const [routes, setRoutes] = useState(TABS);

  useEffect(() => {
    void getStorageStringItem(STORAGE_KEY_AUDIT_ARTICLE_OPEN).then((isOn) => {
      if (isOn) setRoutes(TABS_WITH_REVIEW);
    });
  }, []);

  const renderScene = ({ route }: { route: TabRoute }) => {
    if (route.key === 'news') return <NewsTab appuid={appuid} />;
    if (route.key === 'article_review') return <ArticleReviewTab />;
    return <UserTimeline appuid={appuid} category={CATEGORY.BD} renderRow={renderBuild} />;
  };

  return (
    <View style={flex1}>
      <HeaderBar title="我的发布" />
      <SwipeTabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={renderScene}
        renderTabBar={(bar) => <TabBarLine {...bar} />}
      />
      <MyBDModal from={FROM} />
    </View>
  );
}
