import { Gesture } from 'react-native-gesture-handler';
import { cancelAnimation, useSharedValue, withDecay } from 'react-native-reanimated';

import { useTabs } from './tabsContext';
import { isAtRest } from './usePages';

const SLOP = 10;

/** Lets the header be dragged as if it were part of the list below it. */
export function useHeaderDrag() {
  const { scrollY, dragged, indexDecimal } = useTabs();
  /** Whether the drag controls a page. It doesn't while the pager moves: each page has its own offset. */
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
  // Mouse wheel over the header; browser only.
  const wheelProps: object = {
    onWheel: ({ deltaY }: { deltaY: number }) => {
      const y = Math.max(0, scrollY.get() + deltaY);
      // The list reports its new offset too late for the wheel's next step.
      scrollY.set(y);
      dragged.set(y);
    },
  };
  return { gesture, wheelProps };
}
