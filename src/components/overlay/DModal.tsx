import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { PatternBackground } from '@/components/decor/PatternBackground';
import { Backdrop } from '@/components/overlay/Backdrop';
import { Overlay } from '@/components/overlay/Overlay';
import { useOverlayProgress } from '@/components/overlay/OverlayHost';
import { ws } from '@/core/scale';

export interface DModalProps {
  isOpen?: boolean;
  /** Called for each wish to close; the caller closes by `isOpen`. */
  onClose?: () => void;
  closeOnOverlayClick?: boolean;
  type?: 's' | 'l';
  style?: StyleProp<ViewStyle>;
  /** Drawn outside the panel, before it. */
  children?: ReactNode;
  contentChildren?: ReactNode;
  contentProps?: ViewProps;
  contentStyle?: StyleProp<ViewStyle>;
  contentInnerStyle?: StyleProp<ViewStyle>;
}

/** A light panel over the dimmed screen. */
export function DModal({ isOpen = false, type: _type, ...dialog }: DModalProps) {
  return (
    <Overlay isOpen={isOpen} onRequestClose={dialog.onClose}>
      <Dialog {...dialog} />
    </Overlay>
  );
}

function Dialog({
  onClose,
  closeOnOverlayClick = true,
  style,
  children,
  contentChildren,
  contentProps,
  contentStyle,
  contentInnerStyle,
}: Omit<DModalProps, 'isOpen' | 'type'>) {
  const progress = useOverlayProgress();
  const fading = useAnimatedStyle(() => ({ opacity: progress.get() }));
  return (
    <View style={[styles.area, style]}>
      <Backdrop onPress={closeOnOverlayClick ? () => onClose?.() : undefined} />
      <Animated.View style={[styles.front, fading]}>
        {children}
        <View
          {...contentProps}
          style={[styles.panel, contentProps?.style, contentStyle, styles.square]}
        >
          <PatternBackground iconColor="#917d5b" patternSize={ws(50)} />
          <View style={[styles.inner, contentInnerStyle]}>{contentChildren}</View>
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  front: { alignItems: 'center', pointerEvents: 'box-none' },
  panel: {
    minWidth: ws(361),
    minHeight: ws(134),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ae9f85',
  },
  square: { borderRadius: 0 },
  inner: { padding: ws(16) },
});
