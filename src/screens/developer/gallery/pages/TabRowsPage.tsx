import { useState, type ReactNode } from 'react';
import { Dimensions, StyleSheet } from 'react-native';

import { SegmentedControlWithBg } from '@/components/SegmentedControl/SegmentedControlWithBg';
import { SegmentedControlWithLine } from '@/components/SegmentedControl/SegmentedControlWithLine';
import { DTabSelect } from '@/components/TabView/DTabSelect';
import { DTabSelectItem } from '@/components/TabView/DTabSelectItem';
import { MaterialTabBar } from '@/components/TabView/MaterialTabBar';
import { SectionTab } from '@/components/TabView/SectionTab';
import { SwipeTabView, type SwipeTabBarProps } from '@/components/TabView/SwipeTabView';
import { TabBarLine, type TabRoute } from '@/components/TabView/TabBarLine';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

import { Sample, Samples } from '../Samples';

const routes = [
  { key: 'bd', title: '配装' },
  { key: 'miji', title: '秘技组合' },
  { key: 'star', title: '收藏' },
];

const { $light, $dark } = styleConfig.text.color;
const third = Math.floor(Dimensions.get('window').width / routes.length);

function Pages({ renderTabBar }: { renderTabBar: (bar: SwipeTabBarProps<TabRoute>) => ReactNode }) {
  const [index, setIndex] = useState(1);
  return (
    <SwipeTabView
      style={styles.pages}
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderScene={({ route }) => <Text m={20}>{route.title}的内容</Text>}
      renderTabBar={renderTabBar}
    />
  );
}

export function TabRowsPage() {
  const [index, setIndex] = useState(0);
  const control = { currentIndex: index, onChange: setIndex };
  return (
    <Samples>
      <Sample label="SegmentedControlWithBg">
        <SegmentedControlWithBg {...control} segments={['我的', '全部']} fixWidth />
      </Sample>
      <Sample label="SegmentedControlWithLine">
        <SegmentedControlWithLine {...control} segments={['最新', '最热', '我关注的']} />
      </Sample>
      <Sample label="SectionTab" wide>
        <SectionTab leftTitle="评论" />
        <SectionTab leftTitle={<Text>全部回复</Text>} defaultTab={1} />
      </Sample>
      <Sample label="DTabSelect" wide>
        <DTabSelect
          tabs={['巅峰榜', '探索', '收藏之路', '恶魔挑战', '公会']}
          value={index}
          onChangeTab={setIndex}
          showTagTabs={['收藏之路']}
        />
      </Sample>
      <Sample label="SwipeTabView, TabBarLine" wide>
        <Pages renderTabBar={(bar) => <TabBarLine {...bar} />} />
        <Pages renderTabBar={(bar) => <TabBarLine {...bar} fixWidth width={third} />} />
      </Sample>
      <Sample label="MaterialTabBar, DTabSelectItem" wide>
        <Pages
          renderTabBar={({ pager }) => (
            <MaterialTabBar
              {...pager}
              activeColor={$light}
              inactiveColor={$dark}
              labelStyle={styles.label}
              containerStyle={styles.bar}
            />
          )}
        />
        <Pages
          renderTabBar={({ pager }) => (
            <MaterialTabBar
              {...pager}
              hideIndicator
              TabItemComponent={DTabSelectItem}
              contentContainerStyle={styles.plates}
              containerStyle={styles.bar}
            />
          )}
        />
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({
  pages: { minHeight: ws(100) },
  bar: { flexGrow: 0, height: ws(40) },
  label: { fontSize: ws(14) },
  plates: { alignItems: 'center', gap: ws(10), paddingHorizontal: styleConfig.$appPaddingX },
});
