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
  // In the colour, and never fully clear: an iPhone gives no touches to a view with an opacity of 0, and on Android
  // gestures pass through one without a background.
  const dimming = useAnimatedStyle(() => ({
    backgroundColor: `rgba(0,0,0,${Math.max(0.01, progress.get() * opacity)})`,
  }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { marginBottom }, style, dimming]}>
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
