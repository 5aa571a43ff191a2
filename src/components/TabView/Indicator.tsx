import { useEffect, type ReactNode } from 'react';
import { I18nManager, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { ws } from '@/core/scale';
import { useAppSelector } from '@/store/hooks';
import { getBgTheme } from '@/store/slices/runtime';

import type { TabLayout } from './tabItem.types';

const line = images['components/tabs-line'].source;

interface IndicatorProps {
  indexDecimal: SharedValue<number>;
  itemsLayout: TabLayout[];
  style?: StyleProp<ViewStyle>;
  fadeIn?: boolean;
  renderIndicator?: () => ReactNode;
}

/** Slides and stretches under the tabs as the pager moves. */
export function Indicator({
  indexDecimal,
  itemsLayout,
  style,
  fadeIn = false,
  renderIndicator,
}: IndicatorProps) {
  const { topArrow } = useAppSelector(getBgTheme);
  const opacity = useSharedValue(fadeIn ? 0 : 1);
  useEffect(() => opacity.set(withTiming(1)), [opacity]);

  const pages = itemsLayout.map((_, page) => page);
  const places = itemsLayout.map(({ x }) => (I18nManager.isRTL ? -x : x));
  const widths = itemsLayout.map(({ width }) => width);
  const following = useAnimatedStyle(() => {
    if (pages.length < 2) return { width: widths[0], opacity: opacity.get() };
    const at = indexDecimal.get();
    return {
      width: interpolate(at, pages, widths, Extrapolation.CLAMP),
      opacity: opacity.get(),
      transform: [{ translateX: interpolate(at, pages, places, Extrapolation.CLAMP) }],
    };
  });

  return (
    <Animated.View style={[styles.indicator, style, following]}>
      {renderIndicator ? (
        renderIndicator()
      ) : (
        <DFastImage
          source={topArrow ? { uri: topArrow, priority: 'high' } : line}
          defaultSource={line}
          resizeMode="cover"
          style={styles.picture}
        />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  indicator: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    height: ws(10),
    alignItems: 'center',
    backgroundColor: 'transparent',
    pointerEvents: 'none',
  },
  picture: { width: ws(34), height: ws(10) },
});
