import { Gesture } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  useSharedValue,
  withDecay,
  type SharedValue,
} from 'react-native-reanimated';

const SLOP = 10;

/** Lets the header be dragged as if it were part of the list below it. */
export function useHeaderDrag(scrollY: SharedValue<number>) {
  const dragged = useSharedValue(0);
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
  return { dragged, gesture };
}
