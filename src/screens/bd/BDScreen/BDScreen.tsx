import { StyleSheet } from 'react-native';

import { SwipeTabView } from '@/components/TabView/SwipeTabView';
import { styleConfig } from '@/components/theme/styleConfig';
import { useKeptText } from '@/hooks/useKeptText';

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
  const [page, setPage] = useKeptText('tab of bdScreen', ROUTES[0].key);
  const index = ROUTES.findIndex(({ key }) => key === page);
  return (
    <SwipeTabView
      navigationState={{ index, routes: ROUTES }}
      onIndexChange={(shown) => setPage(ROUTES[shown].key)}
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
