import type { ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Backdrop, type BackdropProps } from '@/components/overlay/Backdrop';
import { Overlay } from '@/components/overlay/Overlay';
import { useOverlayProgress } from '@/components/overlay/OverlayHost';
import { ws } from '@/core/scale';

/** A drag that covers this share of the sheet, or is this fast, closes it. */
const CLOSING_SHARE = 0.3;
const CLOSING_SPEED = 900;

export interface SheetProps {
  isOpen?: boolean;
  /** Called on a backdrop press, a swipe down and Android's back key. */
  onClose?: () => void;
  children?: ReactNode;
  /** Rendered on the dimmed screen, behind the panel where the two meet. */
  behind?: ReactNode;
  /** Rendered over the whole screen, in front of the panel. */
  above?: ReactNode;
  backdropProps?: Omit<BackdropProps, 'onPress'>;
  /** For a sheet with a text field of its own. */
  keepsKeyboard?: boolean;
  closeOnOverlayClick?: boolean;
  hideDragIndicator?: boolean;
}

/** The one bottom sheet: it rises over a dimmed screen and closes only when its caller closes it. */
export function Sheet({ isOpen = false, onClose, keepsKeyboard, ...panel }: SheetProps) {
  return (
    <Overlay isOpen={isOpen} onRequestClose={onClose} keepsKeyboard={keepsKeyboard}>
      <Panel {...panel} onClose={onClose} />
    </Overlay>
  );
}

function Panel({
  onClose,
  children,
  behind,
  above,
  backdropProps,
  closeOnOverlayClick = true,
  hideDragIndicator,
}: Omit<SheetProps, 'isOpen'>) {
  const progress = useOverlayProgress();
  // Unknown until the first layout, so the sheet starts well below the screen.
  const height = useSharedValue(1000);
  const drag = useSharedValue(0);

  const rising = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - progress.get()) * height.get() + drag.get() }],
  }));

  const fading = useAnimatedStyle(() => ({ opacity: progress.get() }));

  const swipe = Gesture.Pan()
    .activeOffsetY(6)
    .onChange(({ translationY }) => {
      drag.set(Math.max(0, translationY));
    })
    .onEnd(({ translationY, velocityY }) => {
      const closes = translationY > height.get() * CLOSING_SHARE || velocityY > CLOSING_SPEED;
      if (closes && onClose) scheduleOnRN(onClose);
      // A sheet that its caller keeps open springs back.
      drag.set(withDelay(closes ? 300 : 0, withTiming(0, { duration: 200 })));
    });

  const renderBeside = (content: ReactNode) =>
    !!content && (
      <Animated.View style={[StyleSheet.absoluteFill, styles.beside, fading]}>
        {content}
      </Animated.View>
    );

  return (
    <View style={styles.area}>
      <Backdrop {...backdropProps} onPress={closeOnOverlayClick ? () => onClose?.() : undefined} />
      {renderBeside(behind)}
      <Animated.View
        style={[styles.panel, rising]}
        onLayout={({ nativeEvent }: LayoutChangeEvent) => height.set(nativeEvent.layout.height)}
      >
        {!hideDragIndicator && (
          <GestureDetector gesture={swipe}>
            <View style={styles.handle}>
              <View style={styles.handleLine} />
            </View>
          </GestureDetector>
        )}
        {children}
      </Animated.View>
      {renderBeside(above)}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  beside: { pointerEvents: 'box-none' },
  panel: { width: '100%', maxHeight: '88%' },
  // Extends over the sheet's top margin, since users drag a sheet by its edge.
  handle: {
    height: ws(44),
    marginBottom: -ws(16),
    zIndex: 1,
    alignItems: 'center',
    paddingTop: ws(17),
  },
  handleLine: { width: ws(44), height: ws(2), backgroundColor: '#927C55' },
});
