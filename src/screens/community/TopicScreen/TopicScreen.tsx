import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { FeedList, type FeedListHandle } from '@/components/post/FeedList';
import { Status } from '@/components/status/Status';
import { SectionTab } from '@/components/TabView/SectionTab';
import { styleConfig } from '@/components/theme/styleConfig';
import { HEADER_HANG, HEADER_HEIGHT, ws } from '@/core/scale';
import { useRouteParams } from '@/hooks/useRouteParams';
import { useStatusBarHeight } from '@/hooks/useStatusBarHeight';

import { DESC_HEIGHT, TopicDesc } from './TopicDesc';
import { TopicHeader, TopicPicture } from './TopicHeader';
import { useTopicLists } from './useTopicLists';

/** The posts of one topic. */
export function TopicScreen() {
  const { topicName = '' } = useRouteParams<'topicScreen'>();
  const { feed, setSort, total, isReady } = useTopicLists(topicName);
  const statusBarHeight = useStatusBarHeight() || HEADER_HANG;
  const top = HEADER_HEIGHT + statusBarHeight;
  const bottom = ws(55) + statusBarHeight;
  const scrollY = useSharedValue(0);
  const list = useRef<FeedListHandle>(null);

  return (
    <View style={styles.screen}>
      <TopicPicture scrollY={scrollY} height={top + DESC_HEIGHT} />
      {/* Begins below the bar's edge, which hides the seam above the pinned title. */}
      <View style={[styles.list, { marginTop: top - 1 }]}>
        {isReady ? (
          <FeedList
            ref={list}
            feed={feed}
            from="topic"
            scrollY={scrollY}
            header={<TopicDesc topicName={topicName} />}
            sectionHeader={
              <SectionTab
                leftTitle={`动态 ${total}`}
                onTabPress={(sort) => {
                  list.current?.scrollToFirst(false);
                  setSort(sort);
                }}
              />
            }
            emptyText="暂无话题动态"
            footerStyle={{ height: ws(80) + bottom, paddingBottom: bottom }}
          />
        ) : (
          <Status type="loading" description="加载中..." />
        )}
      </View>
      <TopicHeader scrollY={scrollY} topicName={topicName} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  list: { flex: 1 },
});
