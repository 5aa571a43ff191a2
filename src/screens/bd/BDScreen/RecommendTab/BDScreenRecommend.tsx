import { useDeferredValue, useEffect, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { BDCreateBtn } from '@/components/build/BDCreateBtn';
import { CareerSelect } from '@/components/build/CareerSelect';
import { SearchIcon } from '@/components/icons/marks';
import { List, type ListHandle } from '@/components/list/List';
import { FeedFooter } from '@/components/post/FeedFooter';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { BD_SORT_TYPE } from '@/core/enums/bdSortType';
import { CAREER_ALL } from '@/core/enums/career';
import { CATEGORY } from '@/core/enums/content';
import { BUS_BD_REFRESH, BUS_SCROLL_TO_TOP, EventBus } from '@/core/eventBus';
import { loadNextPage } from '@/core/queries';
import { ws } from '@/core/scale';
import { useBusEvent } from '@/core/useBusEvent';
import { useBDRank, useTimelineByColumn } from '@/data/builds/queries';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useAppDispatch } from '@/store/hooks';
import { setFilterCareerId } from '@/store/slices/bd';

import { RecommendHeader } from './RecommendHeader';
import { RecommendRow, toRows } from './RecommendRow';
import { SmartMatchBtn } from './SmartMatchBtn';

const TOP_BUILDS_SHOWN = 2;

/** The best makers, two top builds and the community's builds of a career. */
export function BDScreenRecommend({ isShown }: { isShown: boolean }) {
  const dispatch = useAppDispatch();
  const navigation = useRootNavigation();
  const [career, setCareer] = useState(CAREER_ALL);
  const [sortType, setSortType] = useState(BD_SORT_TYPE.LASTEST);
  // Publishing puts the new build into this career's feed. A login rebuilds the scene with all careers.
  useEffect(() => {
    dispatch(setFilterCareerId(career));
    return () => void dispatch(setFilterCareerId(CAREER_ALL));
  }, [dispatch, career]);
  const top = useBDRank(career);
  const feed = useTimelineByColumn(career, CATEGORY.BD, sortType);
  const rows = [
    ...toRows({ ...top, posts: top.posts.slice(0, TOP_BUILDS_SHOWN) }, 'top'),
    ...toRows(feed, 'feed'),
  ];

  const list = useRef<ListHandle>(null);
  const headerHeight = useRef(0);
  const scrollY = useSharedValue(0);
  const isGliding = useSharedValue(false);
  // While another feed loads, the list stays long enough to keep the filter bar at the top.
  const { height } = useWindowDimensions();
  const wasPending = useDeferredValue(feed.isPending);

  const scrollToFirst = (animated: boolean) => {
    if (scrollY.get() <= headerHeight.current) return;
    // By index the list renders the first rows before it slides there.
    if (animated && rows.length) list.current?.scrollToIndex(0, true, -ws(36));
    else list.current?.scrollToOffset(headerHeight.current, false);
  };
  useBusEvent(BUS_SCROLL_TO_TOP, () => {
    if (isShown && navigation.isFocused()) scrollToFirst(true);
  });

  const { run, isBusy: isRefreshing } = useOneAtATime();
  const refresh = () => {
    EventBus.emit(BUS_BD_REFRESH);
    void top.refresh();
    return feed.refresh();
  };
  const retry = () => Promise.all([feed.refetch(), top.refetch()]);

  const filterBar = (
    <View key="filter">
      <CareerSelect
        curCareer={career}
        updateCurCareer={(id) => {
          scrollToFirst(false);
          setCareer(id);
        }}
        sortType={sortType}
        updateSortType={(sort) => {
          scrollToFirst(false);
          setSortType(sort);
        }}
        right={
          <Touchable
            accessibilityLabel="搜索配装"
            hitSlop={10}
            onPress={() => navigation.navigate('bdSearchScreen')}
          >
            <SearchIcon size={ws(21)} color={styleConfig.icon.$defaultColor} />
          </Touchable>
        }
      />
    </View>
  );

  return (
    <View style={flex1}>
      <List
        ref={list}
        data={rows}
        keyExtractor={({ id }) => id}
        reuseRows
        getItemType={({ section }) => section}
        renderItem={({ item }) => <RecommendRow {...item} careerId={career} />}
        lead={[
          <View
            key="header"
            onLayout={({ nativeEvent }) => {
              headerHeight.current = nativeEvent.layout.height;
            }}
          >
            <RecommendHeader />
          </View>,
          filterBar,
        ]}
        ListFooterComponent={
          <View style={(feed.isPending || wasPending) && { minHeight: height }}>
            {(rows.length > 0 || !feed.isSuccess) && (
              <FeedFooter feed={{ ...feed, refetch: retry }} />
            )}
          </View>
        }
        onEndReachedThreshold={0.5}
        onEndReached={() => loadNextPage(feed)}
        refreshing={isRefreshing}
        onRefresh={() => void run(refresh)}
        scrollY={scrollY}
        onMomentumScrollBegin={() => isGliding.set(true)}
        onMomentumScrollEnd={() => isGliding.set(false)}
        // A glide that a finger catches may never report its end.
        onScrollEndDrag={() => isGliding.set(false)}
        onMoveShouldSetResponderCapture={() => isGliding.get()}
      />
      <SmartMatchBtn isGliding={isGliding} />
      <BDCreateBtn />
    </View>
  );
}
