import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/Divider';
import { HeaderSearch } from '@/components/HeaderSearch';
import { List, type ListHandle } from '@/components/List';
import { AddNewsBtn } from '@/components/post/AddNewsBtn';
import { FeedFooter } from '@/components/post/FeedFooter';
import { NewsItem } from '@/components/post/NewsItem';
import { SectionTab } from '@/components/SectionTab';
import { Status } from '@/components/Status';
import { styleConfig } from '@/components/theme/styleConfig';
import { ThemeBgHeader } from '@/components/ThemeBgHeader';
import { BUS_COMMUNITY_REFRESH, BUS_SCROLL_TO_TOP, EventBus } from '@/core/eventBus';
import { useAppSelector } from '@/store/hooks';
import { getBgTheme } from '@/store/slices/runtime';

import { HomeBanners } from './HomeBanners';
import { useNewsHome } from './useNewsHome';

const SEPARATOR = () => <Divider type="solid" />;

/** The community tab: banners, and the latest or the hottest posts. */
export function NewsHome() {
  const navigation = useNavigation<{ navigate: (screen: string) => void }>();
  const { bgColor, bgHeader } = useAppSelector(getBgTheme);
  const { feed, setSort, isReady } = useNewsHome();
  const { posts, isRefetching, isFetchingNextPage } = feed;
  const list = useRef<ListHandle>(null);
  const bannersHeight = useRef(0);
  const isGliding = useRef(false);
  const setGliding = (gliding: boolean) => () => {
    isGliding.current = gliding;
  };

  useFocusEffect(
    useCallback(() => {
      const scrollToTop = () => list.current?.scrollToOffset(bannersHeight.current);
      EventBus.on(BUS_SCROLL_TO_TOP, scrollToTop);
      return () => EventBus.removeListener(BUS_SCROLL_TO_TOP, scrollToTop);
    }, []),
  );

  const refresh = () => {
    if (isRefetching) return;
    void feed.refresh();
    EventBus.emit(BUS_COMMUNITY_REFRESH);
  };

  return (
    <View style={[styles.screen, !!bgColor && { backgroundColor: bgColor }]}>
      {!!bgHeader && <ThemeBgHeader bgHeader={bgHeader} />}
      <HeaderSearch
        hasBg={!bgHeader}
        placeholder="热搜话题轮播词条"
        onPress={() => navigation.navigate('newsSearchScreen')}
      />
      <List
        ref={list}
        data={posts}
        lead={[
          <HomeBanners
            key="banners"
            onLayout={({ nativeEvent }) => {
              bannersHeight.current = nativeEvent.layout.height;
            }}
          />,
          <SectionTab key="head" leftTitle="Tarnel广场" onTabPress={setSort} />,
        ]}
        keyExtractor={({ message_id }) => message_id}
        renderItem={({ item }) => (
          <NewsItem
            item={item}
            from="newsHome"
            dividerShow={false}
            isSetTop={item.isSetTopByAdmin}
          />
        )}
        ItemSeparatorComponent={SEPARATOR}
        ListFooterComponent={<FeedFooter feed={feed} />}
        onEndReachedThreshold={0.5}
        onEndReached={() => {
          // Asking during a refresh would break it off.
          if (feed.hasNextPage && !feed.isFetching) void feed.fetchNextPage();
        }}
        refreshing={isRefetching && !isFetchingNextPage}
        onRefresh={refresh}
        // A touch on the gliding list stops it and presses nothing.
        onMomentumScrollBegin={setGliding(true)}
        onMomentumScrollEnd={setGliding(false)}
        onMoveShouldSetResponderCapture={() => isGliding.current}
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
