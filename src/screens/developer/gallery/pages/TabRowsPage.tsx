import { useState } from 'react';
import { Dimensions } from 'react-native';

import { DTabSelect } from '@/components/DTabSelect';
import { SectionTab } from '@/components/SectionTab';
import { SegmentedControlWithBg, SegmentedControlWithLine } from '@/components/SegmentedControl';
import { SwipeTabView } from '@/components/SwipeTabView';
import { TabBarLine } from '@/components/TabBarLine';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

import { Sample, Samples } from '../Samples';

const routes = [
  { key: 'bd', title: '配装' },
  { key: 'miji', title: '秘技组合' },
  { key: 'star', title: '收藏' },
];

const third = Math.floor(Dimensions.get('window').width / routes.length);

function Pages({ fixWidth }: { fixWidth?: boolean }) {
  const [index, setIndex] = useState(1);
  return (
    <SwipeTabView
      style={{ height: ws(110) }}
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderScene={({ route }) => <Text m={20}>{route.title}的内容</Text>}
      renderTabBar={(bar) => (
        <TabBarLine {...bar} fixWidth={fixWidth} width={fixWidth ? third : undefined} />
      )}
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
      <Sample label="SectionTab">
        <SectionTab leftTitle="评论" />
        <SectionTab leftTitle={<Text>全部回复</Text>} defaultTab={1} />
      </Sample>
      <Sample label="DTabSelect">
        <DTabSelect
          tabs={['巅峰榜', '探索', '收藏之路', '恶魔挑战', '公会']}
          value={index}
          onChangeTab={setIndex}
          showTagTabs={['收藏之路']}
        />
      </Sample>
      <Sample label="SwipeTabView, TabBarLine">
        <Pages />
        <Pages fixWidth />
      </Sample>
    </Samples>
  );
}
