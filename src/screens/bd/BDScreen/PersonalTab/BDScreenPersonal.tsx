import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { BDCreateBtn } from '@/components/build/BDCreateBtn';
import { MyBDModal } from '@/components/build/MyBDModal';
import { NotLogin } from '@/components/status/NotLogin';
import { SwipeTabView } from '@/components/TabView/SwipeTabView';
import { TabBarLine } from '@/components/TabView/TabBarLine';
import { flex1 } from '@/components/theme/atoms';
import { useAppSelector } from '@/store/hooks';
import { getAppUid } from '@/store/slices/user';

import { MyBD, MyFavorite, MyFollow, SaveHistory } from './lists';

const ROUTES = [
  { key: 'follow', title: '我的关注', Scene: MyFollow },
  { key: 'public', title: '我的发布', Scene: MyBD },
  { key: 'favorite', title: '我的收藏', Scene: MyFavorite },
  { key: 'save', title: '保存历史', Scene: SaveHistory },
];

/** The player's own build lists. */
export function BDScreenPersonal() {
  const appuid = useAppSelector(getAppUid);
  const { width } = useWindowDimensions();
  const [index, setIndex] = useState(1);
  if (!appuid) return <NotLogin desc="请先登录" />;
  return (
    <View style={flex1}>
      <SwipeTabView
        navigationState={{ index, routes: ROUTES }}
        onIndexChange={setIndex}
        renderTabBar={(bar) => (
          <TabBarLine {...bar} fixWidth width={Math.floor(width / ROUTES.length)} />
        )}
        renderScene={({ route: { Scene } }) => <Scene aid={String(appuid)} />}
      />
      <MyBDModal from="bd" />
      <BDCreateBtn />
    </View>
  );
}
