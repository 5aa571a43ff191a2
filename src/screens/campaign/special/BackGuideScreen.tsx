import { StyleSheet, View } from 'react-native';

import { ActTab } from '@/components/article/ActTab';
import { ArticleList } from '@/components/article/ArticleList';
import { Divider } from '@/components/decor/Divider';
import { ListFailed } from '@/components/list/ListFailed';
import { Empty } from '@/components/status/Empty';
import { LateLoading } from '@/components/status/LateLoading';
import type { TabBarProps } from '@/components/TabView/Container';
import { DTabSelectItem } from '@/components/TabView/DTabSelectItem';
import { MaterialTabBar } from '@/components/TabView/MaterialTabBar';
import { Tabs } from '@/components/TabView/Tabs';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';

import { BANNER_HEIGHT, SpecialBanner } from './SpecialBanner';
import { SpecialHeader } from './SpecialHeader';
import { useSpecialPage } from './useSpecialPage';

const BAR_HEIGHT = ws(40);
const MAX_FIXED_TABS = 4;

function renderTabBar(bar: TabBarProps) {
  const scrolls = bar.tabNames.length > MAX_FIXED_TABS;
  return (
    <View>
      <MaterialTabBar
        {...bar}
        TabItemComponent={DTabSelectItem}
        hideIndicator
        keepActiveTabCentered
        scrollEnabled={scrolls}
        containerStyle={styles.bar}
        contentContainerStyle={[styles.tabs, scrolls ? styles.scrolling : styles.spread]}
      />
      <Divider type="shadow" style={styles.shadow} />
    </View>
  );
}

/** A guide for returning players: article columns and web pages in tabs under a banner. */
export function BackGuideScreen() {
  const { config, configKey, tags, isMissing, restResState } = useSpecialPage();
  const reportTab = (index: number) =>
    void userActionReport({
      op_type: 'gameSpecialBackGuideTab',
      params: { tabName: tags[index]?.name },
    });

  return (
    <View style={flex1}>
      <SpecialHeader name={config?.name} configKey={configKey} />
      {isMissing &&
        (restResState.isFetching ? (
          <LateLoading />
        ) : (
          <ListFailed onRetry={() => restResState.refetch()} />
        ))}
      {!!config && !tags.length && <Empty description="这里什么都没有" />}
      {tags.length > 0 && (
        <Tabs.Container
          lazy
          headerHeight={config?.banner ? BANNER_HEIGHT : 0}
          renderHeader={() =>
            !!config?.banner && <SpecialBanner banner={config.banner} reward={config.rewards} />
          }
          tabBarHeight={BAR_HEIGHT}
          renderTabBar={renderTabBar}
          onIndexChange={reportTab}
        >
          {tags.map(({ _id, name, kind, link = '' }) => (
            <Tabs.Tab key={_id} name={_id} label={name}>
              {kind === 'act' ? <ActTab tab={{ link }} /> : <ArticleList id={_id} />}
            </Tabs.Tab>
          ))}
        </Tabs.Container>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: BAR_HEIGHT, backgroundColor: styleConfig.background.$defaultColor },
  tabs: { height: BAR_HEIGHT, alignItems: 'center' },
  scrolling: { gap: ws(9), paddingHorizontal: styleConfig.$appPaddingX },
  spread: { justifyContent: 'space-evenly' },
  shadow: { position: 'absolute', top: BAR_HEIGHT, left: 0, right: 0, pointerEvents: 'none' },
});
