import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { styleConfig } from '@/components/theme/styleConfig';

import type { TabBarProps } from './Container';
import { RenderedBar } from './RenderedBar';
import { useTabs } from './tabsContext';
import { useHeaderDrag } from './useHeaderDrag';

interface CollapsingTopProps {
  bar: TabBarProps;
  renderHeader?: (props: TabBarProps) => ReactNode;
  renderTabBar: (props: TabBarProps) => ReactNode;
  onHeaderLayout: ViewProps['onLayout'];
  onTabBarLayout: ViewProps['onLayout'];
}

/** The header over the tab bar. Both move up while the page below scrolls. */
export function CollapsingTop({
  bar,
  renderHeader,
  renderTabBar,
  onHeaderLayout,
  onTabBarLayout,
}: CollapsingTopProps) {
  const { collapsed } = useTabs();
  const { gesture, wheelProps } = useHeaderDrag();
  const collapsing = useAnimatedStyle(() => ({
    transform: [{ translateY: -collapsed.get() }],
  }));
  return (
    <GestureDetector gesture={gesture} touchAction="pan-x">
      <Animated.View {...wheelProps} style={[styles.top, collapsing]}>
        <View onLayout={onHeaderLayout} style={styles.header}>
          <RenderedBar render={renderHeader} bar={bar} />
        </View>
        <View onLayout={onTabBarLayout}>
          <RenderedBar render={renderTabBar} bar={bar} />
        </View>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  top: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: styleConfig.background.$defaultColor,
  },
  // Above the tab bar, so that what hangs down from the header isn't cut.
  header: { zIndex: 1 },
});
