/*
 * Shows one battle from a query result, with `Header` and `Table` supplied by the caller for the
 * kind of battle at hand. Until there is data, a plain header bar stands over a loading, failed or
 * empty state. With data, the two components are rendered twice: in a collapsing tab container and
 * in the share picture, which the button in the pinned bar opens through a flag. The sort type is
 * state of the page and goes down by context, so the selector in the tab bar and both renderings
 * work from the same value.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import { useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { PinnedHeaderBar, useCollapsedHeaderHeight } from '@/components/header/PinnedHeaderBar';
import { ShareIcon } from '@/components/icons/social';
import { ShareImage } from '@/components/share/ShareImage';
import { LoadFailed } from '@/components/status/LoadFailed';
import { Status } from '@/components/status/Status';
import { Tabs } from '@/components/TabView/Tabs';
import { useCurrentTabScrollY } from '@/components/TabView/tabsContext';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

import { DEFAULT_SORT_TYPE, HURT_SORT_TYPE_TEXT, SortTypeContext } from './hurtSort';
import { SORT_TAB_BAR_HEIGHT, SortTabBar } from './SortTabBar';

/**
 * `h` differs between the two renderings: on screen it includes the collapsed bar, in the share
 * picture it is `shareHeaderHeight` alone.
 */
export interface BattleHeaderProps<Detail> {
  info: Detail;
  /** The full height. */
  h: number;
}

export interface BattleTableProps<Detail> {
  /**
   * Present whenever a table is rendered, because the page returns early without data.
   */
  info: Detail;
  /** The role whose row is marked. */
  uid?: number;
  /** In a share picture nothing folds out. */
  hideExpend?: boolean;
}

interface BaseHurtDetailPageProps<Detail> {
  query: UseQueryResult<Detail | null>;
  uid?: number;
  /**
   * Shown in the pinned bar once there is data; the states before that carry a fixed title.
   */
  title: string;
  /** Below the header bar. */
  headerHeight: number;
  shareHeaderHeight?: number;
  /** A line under the tab bar. */
  bordered?: boolean;
  /** Both are rendered into the share picture too, so they can't use the hooks of the tabs. */
  Header: ComponentType<BattleHeaderProps<Detail>>;
  Table: ComponentType<BattleTableProps<Detail>>;
}

/**
 * Used twice: as the label of the tab and as the heading in the share picture, which has no tab
 * bar.
 */
const TAB_NAME = '详细数据';

/** The frame of every battle screen: its states, the collapsing header, the players' order and the share picture. */
export function BaseHurtDetailPage<Detail>({
  query,
  uid,
  title,
  headerHeight,
  shareHeaderHeight = ws(260),
  bordered,
  Header,
  Table,
}: BaseHurtDetailPageProps<Detail>) {
  // The hooks stand above the early return so that they run in the same order with and without
  // data.
  const minH = useCollapsedHeaderHeight();
  const [sortType, updateType] = useState(DEFAULT_SORT_TYPE);
  const [isSharing, setIsSharing] = useState(false);
  const info = query.data;

  // Catches both undefined and null. Data is tested before the error state, so a failed refetch
  // leaves the details already held on screen.
  if (!info) {
    return (
      <View style={flex1}>
        <HeaderBar title="战绩详情" />
        <NoDetail query={query} />
      </View>
    );
  }

  // The header has to hold the collapsed bar as well. With a `headerHeight` of 200 and a collapsed
  // height of 80 it is 280 high and shrinks to 80, so it travels 200, which is the
  // `collapseDistance` given to the bar.
  const h = headerHeight + minH;
  return (
    <SortTypeContext value={{ sortType, updateType }}>
      <Tabs.Container
        lazy
        headerHeight={h}
        minHeaderHeight={minH}
        tabBarHeight={SORT_TAB_BAR_HEIGHT}
        containerStyle={styles.page}
        renderHeader={() => (
          <View>
            <Header info={info} h={h} />
            <Bar title={title} collapseDistance={headerHeight} onShare={() => setIsSharing(true)} />
          </View>
        )}
        renderTabBar={(bar) => <SortTabBar {...bar} bordered={bordered} />}
      >
        <Tabs.Tab name="data" label={TAB_NAME}>
          <Tabs.ScrollView>
            <View style={styles.table}>
              <Table info={info} uid={uid} />
            </View>
          </Tabs.ScrollView>
        </Tabs.Tab>
      </Tabs.Container>
      <ShareImage isOpen={isSharing} onClose={() => setIsSharing(false)} style={styles.page}>
        <View testID="battle-poster">
          <Header info={info} h={shareHeaderHeight} />
          <View style={styles.sortLine}>
            <Text.LabelDark>{TAB_NAME}</Text.LabelDark>
            <Text textSize="s">{HURT_SORT_TYPE_TEXT[sortType]}</Text>
          </View>
          <Table info={info} uid={uid} hideExpend />
        </View>
      </ShareImage>
    </SortTypeContext>
  );
}

/**
 * Fetching comes first, so a retry after a failure shows the loading state again. The empty state
 * is what remains: no fetch running, no error and still no data.
 */
function NoDetail({ query }: { query: UseQueryResult }) {
  if (query.isFetching) return <Status type="loading" description="详情加载中..." />;
  if (query.isError) return <LoadFailed onRetry={() => void query.refetch()} />;
  return <Status type="empty" description="目前仅支持查看9月22日15点之后的伤害统计数据" />;
}

interface BarProps {
  title: string;
  collapseDistance: number;
  onShare: () => void;
}

/**
 * A component of its own because the scroll hook belongs to the tabs: it must run inside the
 * container, while the page is what renders that container.
 */
function Bar({ onShare, ...bar }: BarProps) {
  const scrollY = useCurrentTabScrollY();
  return (
    <PinnedHeaderBar
      {...bar}
      scrollY={scrollY}
      right={
        <Touchable aria-label="分享" hitSlop={10} onPress={onShare}>
          <ShareIcon size={ws(24)} color={styleConfig.icon.$defaultColor} />
        </Touchable>
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: styleConfig.background.$defaultColor },
  table: { paddingBottom: ws(50) },
  sortLine: {
    height: ws(35),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: styleConfig.$appPaddingX,
  },
});
