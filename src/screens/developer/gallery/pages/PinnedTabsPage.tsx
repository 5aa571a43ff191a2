import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { DFastImage } from '@/components/DFastImage';
import { PinnedHeaderBar, useCollapsedHeaderHeight } from '@/components/header/PinnedHeaderBar';
import { PagedList } from '@/components/list/PagedList';
import { D_TAB_BAR_HEIGHT, DTabBar } from '@/components/TabView/DTabBar';
import { SwipeTabView } from '@/components/TabView/SwipeTabView';
import { TabBarLine } from '@/components/TabView/TabBarLine';
import { Tabs } from '@/components/TabView/Tabs';
import { useCollapsibleStyle, useCurrentTabScrollY } from '@/components/TabView/tabsContext';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { useCursorPages } from '@/core/queries';
import { ws } from '@/core/scale';

import { samplePicture } from '../samplePicture';

const HEADER = ws(220);
const PAGE = 20;
const INNER_TABS = ['武器', '护甲'].map((title) => ({ key: title, title }));

function Header() {
  const collapseDistance = HEADER - useCollapsedHeaderHeight();
  return (
    <View>
      <DFastImage
        source={{ uri: samplePicture('scene/castle-ember.jpg') }}
        style={styles.picture}
      />
      <PinnedHeaderBar
        title="灰烬誓约者"
        scrollY={useCurrentTabScrollY()}
        collapseDistance={collapseDistance}
      />
    </View>
  );
}

function Runs() {
  const query = useCursorPages({
    cacheKey: ['galleryRuns'],
    fetcher: (cursor) => new Promise<number>((done) => setTimeout(() => done(cursor), 300)),
    rowsOf: (first) => Array.from({ length: PAGE }, (_, row) => first + row + 1),
    cursorOf: (first) => (first < 2 * PAGE ? first + PAGE : -1),
  });
  const scrollY = useSharedValue(0);
  const growing = useAnimatedStyle(() => ({ width: scrollY.get() / 10 }));
  return (
    <PagedList
      query={query}
      data={query.rows}
      keyExtractor={String}
      renderItem={({ item }) => <Text style={styles.row}>第 {item} 场</Text>}
      scrollY={scrollY}
      lead={[
        <Text key="summary" style={styles.row}>
          本周共 60 场
        </Text>,
        <View key="section" style={styles.section}>
          <Text.Main>最近战绩</Text.Main>
          <Animated.View testID="scrolled" style={[styles.gauge, growing]} />
        </View>,
      ]}
    />
  );
}

function Collection() {
  const [index, setIndex] = useState(0);
  return (
    <SwipeTabView
      style={{ marginTop: useCollapsibleStyle().progressViewOffset }}
      navigationState={{ index, routes: INNER_TABS }}
      onIndexChange={setIndex}
      renderTabBar={(bar) => <TabBarLine {...bar} />}
      renderScene={({ route }) => <Text style={styles.row}>还没有{route.title}</Text>}
    />
  );
}

export function PinnedTabsPage() {
  return (
    <Tabs.Container
      lazy
      headerHeight={HEADER}
      minHeaderHeight={useCollapsedHeaderHeight()}
      tabBarHeight={D_TAB_BAR_HEIGHT}
      renderHeader={() => <Header />}
      renderTabBar={(bar) => <DTabBar {...bar} />}
    >
      <Tabs.Tab name="战绩">
        <Runs />
      </Tabs.Tab>
      <Tabs.Tab name="藏品">
        <Collection />
      </Tabs.Tab>
    </Tabs.Container>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: HEADER },
  row: { padding: styleConfig.$appPaddingX },
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(10),
    paddingVertical: ws(8),
    paddingHorizontal: styleConfig.$appPaddingX,
    backgroundColor: styleConfig.background.$dark,
  },
  gauge: { height: ws(2), backgroundColor: styleConfig.text.color.$light },
});
