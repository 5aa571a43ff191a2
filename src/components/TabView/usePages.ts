import { useRef, useState } from 'react';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { PagerHandle } from '@/platform/pager.types';

/** A screen's pixels seldom divide a page's width: a pager at rest stands near a whole number, not on it. */
export function isAtRest(position: number) {
  'worklet';
  return Math.abs(position - Math.round(position)) < 0.01;
}

/** Which of a pager's pages has the focus, and which were shown so far. */
export function usePages(names: string[], initialPage: number, onFocus?: (page: number) => void) {
  const pager = useRef<PagerHandle>(null);
  const position = useSharedValue(initialPage);
  const index = useSharedValue(initialPage);
  const [focused, setFocused] = useState(initialPage);
  const [shown, setShown] = useState(() => new Set([names[initialPage]]));
  /** The page that a press slides to; the pages on the way neither mount nor get the focus. */
  const target = useRef<number>(null);

  const show = (page: number) =>
    setShown((before) => (before.has(names[page]) ? before : new Set(before).add(names[page])));

  const arrive = (page: number, atRest: boolean) => {
    if (target.current !== null && target.current !== page && !atRest) return;
    target.current = null;
    if (page === focused) return;
    show(page);
    setFocused(page);
    onFocus?.(page);
  };
  useAnimatedReaction(
    () => ({ page: Math.round(position.get()), atRest: isAtRest(position.get()) }),
    ({ page, atRest }, before) => {
      if (!before || (page === before.page && atRest === before.atRest)) return;
      index.set(page);
      scheduleOnRN(arrive, page, atRest);
    },
  );

  const slideTo = (page: number) => {
    target.current = page;
    show(page);
    pager.current?.setPage(page);
  };

  return { pager, position, index, focused, shown, slideTo };
}
