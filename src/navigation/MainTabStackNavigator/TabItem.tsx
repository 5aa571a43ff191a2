import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  FadeIn,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { textActiveShadow } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { BUS_SCROLL_TO_TOP, EventBus } from '@/core/eventBus';
import { ws } from '@/core/scale';
import { bottomTabRoutes } from '@/navigation/MainTabStackNavigator/bottomTabRoutes';
import { TabIcon } from '@/navigation/MainTabStackNavigator/TabIcon';
import { useAppSelector } from '@/store/hooks';
import { getBgTheme } from '@/store/slices/runtime';
import { useShowActNew } from '@/store/slices/tabBar';

const LONG_PRESS_MS = 800;
const DOUBLE_TAP_MS = 200;
const PRESSED_OPACITY = 0.4;

type TabState = BottomTabBarProps['state'];
export type TabRoute = TabState['routes'][number];

interface TabItemProps {
  index: number;
  descriptors: BottomTabBarProps['descriptors'];
  route: TabRoute;
  state: TabState;
  onPress: (route: TabRoute, focused: boolean) => void;
  onLongPress: (route: TabRoute) => void;
}

const glowIn = FadeIn.duration(160);

/** One tab of the bar: chosen by a tap; a double tap on the chosen one scrolls its list to the top. */
export const TabItem = memo(function TabItem({
  index,
  descriptors,
  route,
  state,
  onPress,
  onLongPress,
}: TabItemProps) {
  const focused = state.index === index;
  const { title } = descriptors[route.key].options;
  const tab = bottomTabRoutes.find(({ name }) => name === route.name);
  const showActNew = useShowActNew();
  const showBadge = tab?.badge && (route.name !== 'toolScreen' || showActNew);

  const opacity = useSharedValue(1);
  const pressed = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  const longPress = Gesture.LongPress()
    .runOnJS(true)
    .minDuration(LONG_PRESS_MS)
    .onStart(() => onLongPress(route));
  const singleTap = Gesture.Tap()
    .runOnJS(true)
    .maxDuration(LONG_PRESS_MS)
    .onStart(() => {
      opacity.set(PRESSED_OPACITY);
      onPress(route, focused);
    })
    .onFinalize(() => opacity.set(withTiming(1, { duration: 160 })));
  const doubleTap = Gesture.Tap()
    .runOnJS(true)
    .numberOfTaps(2)
    .maxDelay(DOUBLE_TAP_MS)
    .onStart(() => EventBus.emit(BUS_SCROLL_TO_TOP));
  // Only the chosen tab waits to see whether a second tap follows.
  const taps = focused ? Gesture.Exclusive(doubleTap, singleTap) : singleTap;

  return (
    <GestureDetector gesture={Gesture.Simultaneous(longPress, taps)}>
      <Animated.View
        accessible
        role="tab"
        tabIndex={0}
        aria-selected={focused}
        aria-label={title}
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={() => onPress(route, focused)}
        style={[styles.item, pressed]}
      >
        {focused && <Underline />}
        {tab && <TabIcon name={tab.iconName} focused={focused} />}
        <Text style={[styles.title, focused && styles.titleActive]}>{title}</Text>
        {!!showBadge && (
          <DFastImage
            testID="tab-badge"
            source={tab.badge}
            resizeMode="contain"
            style={styles.badge}
          />
        )}
      </Animated.View>
    </GestureDetector>
  );
});

function Underline() {
  const { bottomArrow } = useAppSelector(getBgTheme);
  return (
    <Animated.View entering={glowIn} style={styles.underline}>
      <DFastImage
        source={bottomArrow ? { uri: bottomArrow } : images['footerBar/footer-bar-line'].source}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  item: { flex: 1, alignItems: 'center', paddingTop: ws(10), userSelect: 'none' },
  title: {
    marginTop: ws(3),
    fontSize: ws(11),
    lineHeight: ws(14),
    color: styleConfig.footerBar.$defaultColor,
  },
  titleActive: { color: styleConfig.footerBar.$activeColor, ...textActiveShadow },
  underline: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  badge: {
    position: 'absolute',
    top: ws(6),
    left: '50%',
    marginLeft: ws(16.5),
    width: ws(18),
    height: ws(14),
  },
});
