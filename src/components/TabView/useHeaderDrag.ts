import { Gesture } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  useSharedValue,
  withDecay,
  type SharedValue,
} from 'react-native-reanimated';

const SLOP = 10;

/** Lets the header be dragged as if it were part of the list below it. */
export function useHeaderDrag(scrollY: SharedValue<number>, dragged: SharedValue<number>) {
  const start = useSharedValue(0);
  const gesture = Gesture.Pan()
    .activeOffsetY([-SLOP, SLOP])
    .failOffsetX([-SLOP, SLOP])
    .onBegin(() => cancelAnimation(dragged))
    .onStart(() => {
      start.set(scrollY.get());
      dragged.set(scrollY.get());
    })
    .onUpdate(({ translationY }) => dragged.set(Math.max(0, start.get() - translationY)))
    .onEnd(({ velocityY }) =>
      dragged.set(withDecay({ velocity: -velocityY, clamp: [0, Number.MAX_SAFE_INTEGER] })),
    );
  // Only a browser has a wheel to turn over the header.
  const wheelProps: object = {
    onWheel: ({ deltaY }: { deltaY: number }) => {
      const y = Math.max(0, scrollY.get() + deltaY);
      // The list tells its new offset too late for the wheel's next step.
      scrollY.set(y);
      dragged.set(y);
    },
  };
  return { gesture, wheelProps };
}
