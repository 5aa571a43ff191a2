import { useEffect, useEffectEvent, useRef } from 'react';

/** How long the list gets to lay out the new row. */
const LAYOUT_TIME = 50;

/** A new comment goes on top of its list, out of sight of whoever wrote it further down: `show` brings it into view. */
export function useShowNewest(newestId: string | undefined, show: () => void) {
  // Deleting the newest makes one before it the newest again.
  const shown = useRef(new Set([newestId]));
  const showNow = useEffectEvent(show);
  useEffect(() => {
    if (!newestId || shown.current.has(newestId)) return;
    shown.current.add(newestId);
    const timer = setTimeout(() => showNow(), LAYOUT_TIME);
    return () => clearTimeout(timer);
  }, [newestId]);
}
