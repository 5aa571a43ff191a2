import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { DFastImage } from '@/components/DFastImage';
import { HeaderBar } from '@/components/header/HeaderBar';
import type { SwipeTabBarProps } from '@/components/TabView/SwipeTabView';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

import type { EncyclopediaTab } from './encyclopediaTabs';
import { encyclopediaPicture } from './shared/encyclopediaPicture';

const FADE = { duration: 160, easing: Easing.bezier(0.25, 0.1, 0.25, 1) };

/** The screen's header, with the tabs in place of a title. */
export function IconTabBar({ navigationState, jumpTo }: SwipeTabBarProps<EncyclopediaTab>) {
  const tabs = (
    <View accessibilityRole="tablist" style={styles.tabs}>
      {navigationState.routes.map((tab, index) => (
        <IconTab
          key={tab.key}
          tab={tab}
          isChosen={index === navigationState.index}
          onPress={() => jumpTo(tab.key)}
        />
      ))}
    </View>
  );
  return <HeaderBar height={ws(66)} title={tabs} />;
}

interface IconTabProps {
  tab: EncyclopediaTab;
  isChosen: boolean;
  onPress: () => void;
}

function IconTab({ tab, isChosen, onPress }: IconTabProps) {
  const lit = useSharedValue(0);
  useEffect(() => lit.set(withTiming(isChosen ? 1 : 0, FADE)), [isChosen, lit]);
  const inactive = useAnimatedStyle(() => ({ opacity: 1 - lit.get() }));
  const active = useAnimatedStyle(() => ({ opacity: lit.get() }));
  return (
    <Touchable
      accessibilityRole="tab"
      aria-label={tab.title}
      aria-selected={isChosen}
      hitSlop={ws(8)}
      onPress={onPress}
      style={styles.tab}
    >
      <Animated.View pointerEvents="none" style={[styles.layer, styles.inactive, inactive]}>
        <DFastImage source={encyclopediaPicture('tab-bg')} style={StyleSheet.absoluteFill} />
        <DFastImage source={tab.defaultIcon} size={ws(32)} />
      </Animated.View>
      <Animated.View pointerEvents="none" style={[styles.layer, styles.active, active]}>
        <DFastImage
          source={encyclopediaPicture('tab-bg-active-b')}
          style={StyleSheet.absoluteFill}
        />
        <DFastImage source={tab.activeIcon} size={ws(32)} />
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: ws(24) },
  tab: { width: ws(42), height: ws(42), alignItems: 'center', justifyContent: 'center' },
  layer: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  inactive: { width: ws(36), height: ws(36) },
  active: { width: ws(77), height: ws(53) },
});
