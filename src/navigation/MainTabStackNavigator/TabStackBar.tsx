import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { userActionReport } from '@/core/report';
import { useFooterBarHeight } from '@/hooks/useFooterBarHeight';
import { useFooterNavHeight } from '@/hooks/useFooterNavHeight';
import { TabItem, type TabRoute } from '@/navigation/MainTabStackNavigator/TabItem';
import { isAndroid } from '@/platform/platformName';
import { useAppSelector } from '@/store/hooks';
import { getBgTheme } from '@/store/slices/runtime';

const background = images['footerBar/footer-bar-bg'].source;

/** The bottom tab bar, also of the junior home. */
export function TabStackBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const height = useFooterNavHeight();
  const systemBar = useFooterBarHeight();
  const { bgTabBar } = useAppSelector(getBgTheme);

  const onPress = (route: TabRoute, focused: boolean) => {
    const event = navigation.emit({
      type: 'tabPress',
      target: route.key,
      canPreventDefault: true,
    });
    if (focused || event.defaultPrevented) return;
    navigation.navigate(route.name, route.params);
    void userActionReport({ op_type: 'bottomTabBar', params: { tabName: route.name } });
  };
  const onLongPress = (route: TabRoute) => {
    navigation.emit({ type: 'tabLongPress', target: route.key });
  };

  return (
    <View style={[styles.ground, isAndroid && { paddingBottom: systemBar }]}>
      <View role="tablist" style={[styles.bar, { height }]} testID="tab-bar">
        {/* Also under the season's own picture, until that has loaded. */}
        <DFastImage source={background} resizeMode="stretch" style={StyleSheet.absoluteFill} />
        {!!bgTabBar && (
          <DFastImage
            source={{ uri: bgTabBar, priority: 'high' }}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
        )}
        {state.routes.map((route, index) => (
          <TabItem
            key={route.key}
            index={index}
            descriptors={descriptors}
            route={route}
            state={state}
            onPress={onPress}
            onLongPress={onLongPress}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The colour in which the picture ends: it goes on under Android's own bar.
  ground: { backgroundColor: '#14100D' },
  bar: { flexDirection: 'row' },
});
