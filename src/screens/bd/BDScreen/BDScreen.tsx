import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { SwipeTabView } from '@/components/TabView/SwipeTabView';
import { styleConfig } from '@/components/theme/styleConfig';

import { BDHeaderBar } from './BDHeaderBar';
import { BDScreenPersonal } from './PersonalTab/BDScreenPersonal';
import { RankTab } from './RankTab/RankTab';
import { BDScreenRecommend } from './RecommendTab/BDScreenRecommend';

const ROUTES = [
  { key: 'rank', title: '排行' },
  { key: 'recommend', title: '推荐' },
  { key: 'personal', title: '我的' },
];

/** The builds tab: rankings, recommendations and the player's own lists. */
export function BDScreen() {
  const [index, setIndex] = useState(0);
  return (
    <SwipeTabView
      navigationState={{ index, routes: ROUTES }}
      onIndexChange={setIndex}
      renderTabBar={(bar) => <BDHeaderBar {...bar} />}
      renderScene={({ route }) => {
        if (route.key === 'rank') return <RankTab />;
        if (route.key === 'personal') return <BDScreenPersonal />;
        return <BDScreenRecommend isShown={route === ROUTES[index]} />;
      }}
      style={styles.screen}
    />
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: styleConfig.background.$defaultColor },
});
