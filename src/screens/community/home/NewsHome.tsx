import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderSearch } from '@/components/HeaderSearch';
import { AddNewsBtn } from '@/components/post/AddNewsBtn';
import { FeedList, type FeedListHandle } from '@/components/post/FeedList';
import { SectionTab } from '@/components/SectionTab';
import { Status } from '@/components/Status';
import { styleConfig } from '@/components/theme/styleConfig';
import { ThemeBgHeader } from '@/components/ThemeBgHeader';
import { BUS_COMMUNITY_REFRESH, BUS_SCROLL_TO_TOP, EventBus } from '@/core/eventBus';
import { useAppSelector } from '@/store/hooks';
import { getBgTheme } from '@/store/slices/runtime';

import { HomeBanners } from './HomeBanners';
import { useNewsHome } from './useNewsHome';

/** The community tab: banners, and the latest or the hottest posts. */
export function NewsHome() {
  const navigation = useNavigation<{ navigate: (screen: string) => void }>();
  const { bgColor, bgHeader } = useAppSelector(getBgTheme);
  const { feed, setSort, isReady } = useNewsHome();
  const list = useRef<FeedListHandle>(null);

  useFocusEffect(
    useCallback(() => {
      const scrollToTop = () => list.current?.scrollToFirst();
      EventBus.on(BUS_SCROLL_TO_TOP, scrollToTop);
      return () => EventBus.removeListener(BUS_SCROLL_TO_TOP, scrollToTop);
    }, []),
  );

  const refresh = () => {
    if (feed.isRefetching) return;
    void feed.refresh();
    EventBus.emit(BUS_COMMUNITY_REFRESH);
  };
  const changeSort = (sort: number) => {
    list.current?.scrollToFirst(false);
    setSort(sort);
  };

  return (
    <View style={[styles.screen, !!bgColor && { backgroundColor: bgColor }]}>
      {!!bgHeader && <ThemeBgHeader bgHeader={bgHeader} />}
      <HeaderSearch
        hasBg={!bgHeader}
        placeholder="热搜话题轮播词条"
        onPress={() => navigation.navigate('newsSearchScreen')}
      />
      <FeedList
        ref={list}
        feed={feed}
        from="newsHome"
        header={<HomeBanners />}
        sectionHeader={<SectionTab leftTitle="Tarnel广场" onTabPress={changeSort} />}
        onRefresh={refresh}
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
  cover: { justifyContent: 'center', backgroundColor: styleConfig.background.$defaultColor },
});
