/*
 * Lets a picture be pinched, moved, scrolled and double-tapped inside a carousel page. The
 * gestures share the scale and the offset x, y from useZoom, counted from the middle of the area,
 * and the animated style at the end turns them into a transform. While zoomed, one finger moves
 * the picture and passes what it can't follow to the row of pages; at scale 1 one finger scrolls
 * or pulls down to close. The handlers run on the animation thread, so onClose goes through
 * scheduleOnRN.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector, type GestureTouchEvent } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDecay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useCarouselPage } from '@/components/PagingCarousel';

import type { PictureSize } from './usePictureSize';
import { clamp, SETTLE, useZoom } from './useZoom';

const LARGEST = 5;
const DOUBLE_TAP_SCALE = 2.5;
/** A pinch that ends below this closes. */
const CLOSING_SCALE = 0.8;
/** A pull down this far, in points, or this fast closes too. */
const CLOSING_PULL = 100;
const CLOSING_SPEED = 900;

interface ZoomAreaProps {
  area: PictureSize;
  /** Size of the children at scale 1. What is higher than the area scrolls, from its top. */
  content: PictureSize;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One page of a carousel whose content two fingers zoom. A tap, a small pinch and a pull down close it. */
export function ZoomArea({ area, content, onClose, style, children }: ZoomAreaProps) {
  const page = useCarouselPage();
  const { isZoomed, scale, x, y, start, roomX, roomY, settle, zoomTo, grab, reset } = useZoom(
    area,
    content,
  );
  const focal = useSharedValue({ x: 0, y: 0 });
  // The translation seen in the previous event. Gestures report the total since their start, and
  // the difference to this is the step to apply.
  const last = useSharedValue({ x: 0, y: 0 });
  const isPull = useSharedValue(false);

  // Once the page is practically out of sight its zoom is undone, so it comes back at its normal
  // size.
  useAnimatedReaction(
    () => Math.abs(page.way.get()) > 0.99,
    (isAway) => {
      if (isAway) reset();
    },
  );

  // The pinch's own focal point is counted from the page in browsers, from this view on phones.
  const followFingers = ({ allTouches: [one, other] }: GestureTouchEvent) => {
    'worklet';
    // When one finger lifts, the focal point keeps its last value and doesn't jump to the finger
    // that is left.
    if (!one || !other) return;
    focal.set({
      x: (one.x + other.x - area.width) / 2,
      y: (one.y + other.y - area.height) / 2,
    });
  };
  const pinch = Gesture.Pinch()
    .onTouchesDown(followFingers)
    .onTouchesMove(followFingers)
    .onStart(() => grab(focal.get().x, focal.get().y))
    .onUpdate((event) => {
      // The fingers may overshoot to between 0.4 and 6, and the end brings the scale back to
      // between 1 and 5. From scale 2, spreading by 4 asks for 8, shows 6 and settles at 5.
      const next = Math.min(Math.max(start.get().scale * event.scale, 0.4), LARGEST * 1.2);
      const at = zoomTo(next, focal.get().x, focal.get().y);
      scale.set(next);
      x.set(at.x);
      y.set(at.y);
    })
    .onEnd(() => {
      if (scale.get() < CLOSING_SCALE) return scheduleOnRN(onClose);
      const next = Math.min(Math.max(scale.get(), 1), LARGEST);
      // The offset shrinks or grows with the scale, so the same spot stays in the middle: from 6
      // to 5, an x of 120 becomes 100.
      const growth = next / scale.get();
      settle(next, x.get() * growth, y.get() * growth);
    });

  const move = Gesture.Pan()
    .enabled(isZoomed)
    .maxPointers(1)
    .minDistance(4)
    .onStart(({ translationX, translationY }) => {
      grab(0, 0);
      page.grab();
      last.set({ x: translationX, y: translationY });
    })
    .onUpdate(({ translationX, translationY }) => {
      const distance = translationX - last.get().x;
      // A row that was moved aside comes back before the picture moves.
      const back = -page.way.get() * area.width;
      // The part of the step that belongs to the row. In an area 400 wide with way at -0.25, back
      // is 100: a step of 130 gives the row 100 and the picture 30.
      const toRow = back > 0 ? Math.min(distance, back) : Math.max(distance, back);
      const wanted = x.get() + distance - (back === 0 ? 0 : toRow);
      const nextX = clamp(wanted, roomX(scale.get()));
      // What the picture can't follow moves the row on to the next page.
      page.drag(x.get() + distance - nextX);
      // Set after the drag above, which still needs the old x.
      x.set(nextX);
      y.set(clamp(y.get() + translationY - last.get().y, roomY(scale.get())));
      last.set({ x: translationX, y: translationY });
    })
    .onEnd(({ velocityX, velocityY }) => {
      const room = { x: roomX(scale.get()), y: roomY(scale.get()) };
      // A row that stands between two pages has to come to rest first, so the picture gets no
      // momentum of its own.
      if (Math.abs(page.way.get()) > 0.001) return page.release(velocityX);
      x.set(withDecay({ velocity: velocityX, clamp: [-room.x, room.x] }));
      y.set(withDecay({ velocity: velocityY, clamp: [-room.y, room.y] }));
    });

  const scroll = Gesture.Pan()
    .enabled(!isZoomed)
    .maxPointers(1)
    .activeOffsetY([-10, 10])
    .failOffsetX([-20, 20])
    .onStart(({ translationY }) => {
      grab(0, 0);
      // Decided once, at the start: the drag can close only if the content already shows its top.
      // A scroll that reaches the top on the way stops there.
      isPull.set(y.get() > roomY(1) - 1);
      last.set({ x: 0, y: translationY });
    })
    .onUpdate(({ translationY }) => {
      const next = y.get() + translationY - last.get().y;
      // A pull has no limit downwards, so y can pass the room and the distance can be measured at
      // the end.
      y.set(isPull.get() ? Math.max(next, -roomY(1)) : clamp(next, roomY(1)));
      last.set({ x: 0, y: translationY });
    })
    .onEnd(({ velocityY }) => {
      const room = roomY(1);
      const pull = y.get() - room;
      if (pull > 0) {
        if (pull > CLOSING_PULL || velocityY > CLOSING_SPEED) scheduleOnRN(onClose);
        else y.set(withTiming(room, SETTLE));
      } else {
        y.set(withDecay({ velocity: velocityY, clamp: [-room, room] }));
      }
    });

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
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
    // Fades and shrinks the picture during a pull: 80 points in an area 800 high give 0.1, so
    // opacity 0.9 and a scale of about 0.97.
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

  // A pinch may run together with a pan, but taps and movements exclude each other. The single tap
  // waits until the double tap has failed; otherwise the first of two taps would close the
  // picture.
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
