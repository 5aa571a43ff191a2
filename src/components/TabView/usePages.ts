import { useEffect, useRef, useState } from 'react';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { PagerHandle } from '@/platform/pager.types';

/** Page widths are rarely whole pixels, so a resting pager's position is only close to an integer. */
export function isAtRest(position: number) {
  'worklet';
  return Math.abs(position - Math.round(position)) < 0.01;
}

/** A slide may touch a page on its way; one that stays there this long was stopped by a finger. */
const STOPPED_AFTER_MS = 200;

/** Which of a pager's pages has the focus, and which were shown so far. */
export function usePages(names: string[], initialPage: number, onFocus?: (page: number) => void) {
  const pager = useRef<PagerHandle>(null);
  const position = useSharedValue(initialPage);
  const index = useSharedValue(initialPage);
  const [wanted, setWanted] = useState(initialPage);
  // When the list of tabs changes the pager keeps its place, or its last page if that place is gone.
  const focused = Math.max(0, Math.min(wanted, names.length - 1));
  const [shown, setShown] = useState(() => new Set([names[focused]]));
  if (!shown.has(names[focused])) setShown(new Set(shown).add(names[focused]));
  /** The page that a press slides to; the pages on the way neither mount nor get the focus. */
  const target = useRef<number>(null);
  const lastFocused = useRef(initialPage);
  const stopping = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(stopping.current), []);

  const focus = (page: number) => {
    if (page === lastFocused.current) return;
    lastFocused.current = page;
    setWanted(page);
    onFocus?.(page);
  };

  const arrive = (page: number) => {
    target.current = null;
    focus(page);
  };
  const pass = (page: number, atRest: boolean) => {
    clearTimeout(stopping.current);
    if (target.current === null || target.current === page) arrive(page);
    else if (atRest) stopping.current = setTimeout(() => arrive(page), STOPPED_AFTER_MS);
  };
  useAnimatedReaction(
    () => ({ page: Math.round(position.get()), atRest: isAtRest(position.get()) }),
    ({ page, atRest }, before) => {
      if (!before || (page === before.page && atRest === before.atRest)) return;
      index.set(page);
      scheduleOnRN(pass, page, atRest);
    },
  );

  /** The page is focused at once: it loads while sliding in, and stays selected if the pager unmounts first. */
  const slideTo = (page: number) => {
    clearTimeout(stopping.current);
    target.current = page;
    focus(page);
    pager.current?.setPage(page);
  };

  return { pager, position, index, focused, shown, slideTo };
}
