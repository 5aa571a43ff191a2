import { useRef, useState, type ReactNode, type RefObject } from 'react';
import {
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Backdrop } from '@/components/overlay/Backdrop';
import { Overlay } from '@/components/overlay/Overlay';
import { useOverlayProgress } from '@/components/overlay/OverlayHost';
import { placePopover, type PopoverPosition } from '@/components/overlay/placePopover';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface PanelProps extends PopoverPosition {
  children: ReactNode;
  /** Of the panel; give it its width here. */
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

interface PopoverProps extends PanelProps {
  /** Renders the control that opens the popover. */
  trigger: (state: { isOpen: boolean; open: () => void }) => ReactNode;
  /** Of the box around the trigger, which the popover is placed beside. */
  triggerStyle?: StyleProp<ViewStyle>;
  /** Without it the popover keeps the state itself. */
  isOpen?: boolean;
  onOpenChange?: (isOpen: boolean) => void;
}

/** The least distance from the screen's edges. */
const MARGIN = ws(8);

/** A small panel beside its trigger. A press anywhere else closes it. */
export function Popover({
  trigger,
  triggerStyle,
  isOpen: given,
  onOpenChange,
  ...panel
}: PopoverProps) {
  const anchor = useRef<View>(null);
  const [own, setOwn] = useState(false);
  const isOpen = given ?? own;
  const setOpen = (next: boolean) => {
    setOwn(next);
    onOpenChange?.(next);
  };
  const close = () => setOpen(false);
  return (
    <View ref={anchor} collapsable={false} style={triggerStyle}>
      {trigger({ isOpen, open: () => setOpen(true) })}
      <Overlay isOpen={isOpen} onRequestClose={close}>
        <Panel {...panel} anchor={anchor} onClose={close} />
      </Overlay>
    </View>
  );
}

function Panel({
  anchor,
  onClose,
  children,
  style,
  accessibilityLabel,
  ...position
}: PanelProps & { anchor: RefObject<View | null>; onClose: () => void }) {
  const area = useRef<View>(null);
  const insets = useSafeAreaInsets();
  const [place, setPlace] = useState<{ left: number; top: number }>();
  const progress = useOverlayProgress();
  const isPlaced = !!place;
  const fading = useAnimatedStyle(() => ({ opacity: isPlaced ? progress.get() : 0 }));

  // The layer need not begin at the window's corner, so both are measured.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    area.current?.measureInWindow((areaX, areaY, areaWidth, areaHeight) =>
      anchor.current?.measureInWindow((x, y, width, height) => {
        const bounds = {
          x: MARGIN,
          y: insets.top + MARGIN,
          width: areaWidth - 2 * MARGIN,
          height: areaHeight - insets.top - insets.bottom - 2 * MARGIN,
        };
        setPlace(
          placePopover({ x: x - areaX, y: y - areaY, width, height }, layout, bounds, position),
        );
      }),
    );

  return (
    <View ref={area} collapsable={false} style={StyleSheet.absoluteFill}>
      <Backdrop opacity={0} onPress={onClose} />
      <Animated.View
        role="dialog"
        aria-label={accessibilityLabel}
        onLayout={measure}
        style={[styles.panel, style, place, fading]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', backgroundColor: styleConfig.background.$dark },
});
