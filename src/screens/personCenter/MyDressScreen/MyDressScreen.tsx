import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { SwipeTabView } from '@/components/TabView/SwipeTabView';
import { TabBarLine } from '@/components/TabView/TabBarLine';
import { styleConfig } from '@/components/theme/styleConfig';
import { myDressRoutesKey } from '@/core/defaults';
import { DESIGN_WIDTH, ws } from '@/core/scale';
import { useRouteParams } from '@/hooks/useRouteParams';

import { HeaderTab } from './HeaderTab';
import { NewBgTab } from './NewBgTab';
import { PersonCenterBgTab } from './PersonCenterBgTab';

const ROUTES = [
  { key: myDressRoutesKey.header, title: '头像挂件', Tab: HeaderTab },
  { key: myDressRoutesKey.personCenterBg, title: '主页背景', Tab: PersonCenterBgTab },
  { key: myDressRoutesKey.newBg, title: '动态背景', Tab: NewBgTab },
];
const SEGMENT_WIDTH = Math.floor(ws(DESIGN_WIDTH) / ROUTES.length);

export function MyDressScreen() {
  const { tab } = useRouteParams<'myDressScreen'>();
  const wanted = ROUTES.findIndex(({ key }) => key === tab);
  const [index, setIndex] = useState(Math.max(0, wanted));
  return (
    <View style={styles.page}>
      <HeaderBar title="个性装扮" />
      <SwipeTabView
        navigationState={{ index, routes: ROUTES }}
        onIndexChange={setIndex}
        renderScene={({ route: { Tab } }) => <Tab />}
        renderTabBar={(bar) => <TabBarLine {...bar} fixWidth width={SEGMENT_WIDTH} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
});
