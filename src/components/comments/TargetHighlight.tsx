import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

const DELAY = 100;
const DURATION = 1500;

/** Briefly highlights the comment that a notification refers to. */
export function TargetHighlight() {
  const opacity = useSharedValue(1);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useEffect(() => {
    opacity.set(withDelay(DELAY, withTiming(0, { duration: DURATION })));
  }, [opacity]);
  return <Animated.View style={[StyleSheet.absoluteFill, styles.color, fading]} />;
}

const styles = StyleSheet.create({ color: { backgroundColor: '#5b5045', pointerEvents: 'none' } });
