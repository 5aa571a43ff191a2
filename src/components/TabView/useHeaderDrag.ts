import { Gesture } from 'react-native-gesture-handler';
import { cancelAnimation, useSharedValue, withDecay } from 'react-native-reanimated';

import { useTabs } from './tabsContext';
import { isAtRest } from './usePages';

const SLOP = 10;

/** Lets the header be dragged as if it were part of the list below it. */
export function useHeaderDrag() {
  const { scrollY, dragged, indexDecimal } = useTabs();
  /** The finger has a page in its hold. It gets none while the pager moves: each page has an offset of its own. */
  const holds = useSharedValue(false);
  const start = useSharedValue(0);
  const gesture = Gesture.Pan()
    .activeOffsetY([-SLOP, SLOP])
    .failOffsetX([-SLOP, SLOP])
    .onBegin(() => {
      cancelAnimation(dragged);
      holds.set(false);
    })
    .onUpdate(({ translationY }) => {
      if (!holds.get()) start.set(scrollY.get() + translationY);
      holds.set(isAtRest(indexDecimal.get()));
      if (holds.get()) dragged.set(Math.max(0, start.get() - translationY));
    })
    .onEnd(({ velocityY }) => {
      if (!holds.get()) return;
      dragged.set(withDecay({ velocity: -velocityY, clamp: [0, Number.MAX_SAFE_INTEGER] }));
    });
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
