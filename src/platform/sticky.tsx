import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import type { StickyProps } from './sticky.types';

/** The scroll view's own sticky headers stop only at its very edge. */
export function Sticky({ top, scrollY, children }: StickyProps) {
  const y = useSharedValue(Infinity);
  const staying = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.max(0, scrollY.get() + top - y.get()) }],
  }));
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => y.set(nativeEvent.layout.y)}
      style={[styles.raised, staying]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ raised: { zIndex: 1 } });
