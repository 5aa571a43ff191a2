import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderSearch } from '@/components/header/HeaderSearch';
import { ThemeBgHeader } from '@/components/header/ThemeBgHeader';
import { AddNewsBtn } from '@/components/post/AddNewsBtn';
import { FeedList, type FeedListHandle } from '@/components/post/FeedList';
import { Status } from '@/components/status/Status';
import { SectionTab } from '@/components/TabView/SectionTab';
import { styleConfig } from '@/components/theme/styleConfig';
import { BUS_COMMUNITY_REFRESH, BUS_SCROLL_TO_TOP, EventBus } from '@/core/eventBus';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useAppSelector } from '@/store/hooks';
import { getBgTheme } from '@/store/slices/runtime';

import { HomeBanners } from './HomeBanners';
import { useNewsHome } from './useNewsHome';
import { useShowOwnPost } from './useShowOwnPost';

/** The community tab: banners, and the latest or the hottest posts. */
export function NewsHomeScreen() {
  const navigation = useRootNavigation();
  const { bgColor, bgHeader } = useAppSelector(getBgTheme);
  const { feed, sort, setSort, isReady } = useNewsHome();
  const list = useRef<FeedListHandle>(null);

  useFocusEffect(
    useCallback(() => {
      const scrollToTop = () => list.current?.scrollToFirst();
      EventBus.on(BUS_SCROLL_TO_TOP, scrollToTop);
      return () => EventBus.removeListener(BUS_SCROLL_TO_TOP, scrollToTop);
    }, []),
  );

  useShowOwnPost(feed.posts[0], () => list.current?.scrollToFirst());

  const changeSort = (next: number) => {
    list.current?.scrollToFirst(false);
    setSort(next);
  };

  const seasonColor = !!bgColor && { backgroundColor: bgColor };

  return (
    <View style={[styles.screen, seasonColor]}>
      <View style={styles.header}>
        {!!bgHeader && <ThemeBgHeader bgHeader={bgHeader} />}
        <HeaderSearch
          hasBg={!bgHeader}
          wrapperStyle={!!bgHeader && styles.shade}
          placeholder="热搜话题轮播词条"
          onPress={() => navigation.navigate('newsSearchScreen')}
        />
      </View>
      <FeedList
        ref={list}
        feed={feed}
        from="newsHome"
        header={<HomeBanners />}
        sectionHeader={
          <SectionTab
            leftTitle="Tarnel广场"
            defaultTab={sort}
            style={seasonColor}
            onTabPress={changeSort}
          />
        }
        onRefresh={() => EventBus.emit(BUS_COMMUNITY_REFRESH)}
      />
      <AddNewsBtn />
      {!isReady && (
        <View style={[StyleSheet.absoluteFill, styles.cover]}>
          <Status type="loading" description="加载中..." />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  // Cuts off the season's picture, which is higher than the bar, and hides the seam where posts would show above the
  // pinned title.
  header: { overflow: 'hidden', zIndex: 1, marginBottom: -1 },
  // Content over that picture must be readable, however bright it is.
  shade: { backgroundColor: 'rgba(22, 20, 16, 0.5)' },
  cover: { zIndex: 2, paddingTop: '50%', backgroundColor: styleConfig.background.$defaultColor },
});
