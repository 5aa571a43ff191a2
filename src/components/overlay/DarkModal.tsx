import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { Backdrop } from '@/components/overlay/Backdrop';
import { Overlay } from '@/components/overlay/Overlay';
import { useOverlayProgress } from '@/components/overlay/OverlayHost';

export interface DarkModalProps {
  isOpen?: boolean;
  /** Called for each request to close; the caller closes by `isOpen`. */
  onClose?: () => void;
  closeOnOverlayClick?: boolean;
  backdropOpacity?: number;
  /** The backdrop ends this far above the bottom of the screen. */
  maskMarginBottom?: number;
  /** Of the whole screen, in which the content is centred. */
  style?: StyleProp<ViewStyle>;
  /** Of the box around the children. A press on the box itself reaches the backdrop. */
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Bare content that fades in over the dimmed screen. It remounts each time it opens. */
export function DarkModal({ isOpen = false, ...modal }: DarkModalProps) {
  return (
    <Overlay isOpen={isOpen} onRequestClose={modal.onClose}>
      <Content {...modal} />
    </Overlay>
  );
}

function Content({
  onClose,
  closeOnOverlayClick = true,
  backdropOpacity,
  maskMarginBottom,
  style,
  contentStyle,
  children,
}: Omit<DarkModalProps, 'isOpen'>) {
  const progress = useOverlayProgress();
  const fading = useAnimatedStyle(() => ({ opacity: progress.get() }));
  return (
    <View style={[styles.area, style]}>
      <Backdrop
        opacity={backdropOpacity}
        marginBottom={maskMarginBottom}
        onPress={closeOnOverlayClick ? () => onClose?.() : undefined}
      />
      {/* As a prop: in a browser an animated view's styles are inline, where "box-none" is lost. */}
      <Animated.View pointerEvents="box-none" style={[styles.front, contentStyle, fading]}>
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  front: { alignItems: 'center' },
});
