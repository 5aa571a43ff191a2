import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useCarouselPage } from '@/components/Carousel/PagingCarousel';
import type { PictureSize } from '@/hooks/usePictureSize';

import { useDrag } from './useDrag';
import { usePinch } from './usePinch';
import { useZoom } from './useZoom';

const DOUBLE_TAP_SCALE = 2.5;
/** How long a single tap waits for a second one before closing. */
const DOUBLE_TAP_MS = 280;

interface ZoomAreaProps {
  area: PictureSize;
  /** Size of the children at scale 1. Content taller than the area scrolls, from its top. */
  content: PictureSize;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One page of a carousel with pinch to zoom. A tap, a small pinch and a pull down close it. */
export function ZoomArea({ area, content, onClose, style, children }: ZoomAreaProps) {
  const page = useCarouselPage();
  const zoom = useZoom(area, content);
  const { scale, x, y, roomY, settle, zoomTo, grab, reset } = zoom;
  const pinch = usePinch(zoom, area, onClose);
  const { move, scroll } = useDrag(zoom, page, area, onClose);

  useAnimatedReaction(
    () => Math.abs(page.way.get()) > 0.99,
    (isAway) => {
      if (isAway) reset();
    },
  );

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .maxDelay(DOUBLE_TAP_MS)
    .maxDistance(20)
    .onEnd((event, isTap) => {
      if (!isTap) return;
      const focalX = event.x - area.width / 2;
      const focalY = event.y - area.height / 2;
      grab(focalX, focalY);
      const next = scale.get() > 1 ? 1 : DOUBLE_TAP_SCALE;
      const at = zoomTo(next, focalX, focalY);
      settle(next, at.x, at.y);
    });
  const tap = Gesture.Tap()
    .maxDistance(10)
    .onEnd((_event, isTap) => {
      if (isTap) scheduleOnRN(onClose);
    });

  const shape = useAnimatedStyle(() => {
    const pull = scale.get() === 1 ? Math.max(0, y.get() - roomY(1)) / area.height : 0;
    return {
      opacity: 1 - pull,
      transform: [
        { translateX: x.get() },
        { translateY: y.get() },
        { scale: scale.get() * (1 - pull / 3) },
      ],
    };
  });

  return (
    <GestureDetector
      gesture={Gesture.Race(
        Gesture.Simultaneous(pinch, move, scroll),
        Gesture.Exclusive(doubleTap, tap),
      )}
      touchAction="none"
    >
      <View style={[styles.area, area, style]}>
        <Animated.View style={[content, shape]}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
