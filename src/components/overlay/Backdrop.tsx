import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useOverlayProgress } from '@/components/overlay/OverlayHost';

export interface BackdropProps {
  opacity?: number;
  /** Leaves this much of the screen's bottom clear and pressable, for the tab bar. */
  marginBottom?: number;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** Dims the screen behind a dialog or a sheet, and blocks touches. */
export function Backdrop({ opacity = 0.6, marginBottom, style, onPress }: BackdropProps) {
  const progress = useOverlayProgress();
  const dimming = useAnimatedStyle(() => ({ opacity: progress.get() * opacity }));
  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, styles.backdrop, { marginBottom }, style, dimming]}
    >
      <Pressable
        style={StyleSheet.absoluteFill}
        onPress={onPress}
        accessible={false}
        focusable={false}
        testID="backdrop"
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ backdrop: { backgroundColor: '#000' } });
