import { useEffect, useEffectEvent } from 'react';

import { BUS_EVENT_BACK, EventBus } from '@/core/eventBus';

/** The waits before a lost picture is tried again. After them it is tried only when the app is back. */
const RETRY_WAITS_MS = [5000, 20_000];

/** Tries again for a picture that was lost. `tries` counts how often that has been done for it. */
export function useTryAgain(isLost: boolean, tries: number, tryAgain: () => void): void {
  const run = useEffectEvent(tryAgain);
  useEffect(() => {
    if (!isLost) return;
    const listener = () => run();
    EventBus.on(BUS_EVENT_BACK, listener);
    // The socket can outlive a gap in the connection, and then no event tells that it is over.
    const wait = RETRY_WAITS_MS[tries];
    const timer = wait ? setTimeout(listener, wait) : undefined;
    return () => {
      EventBus.removeListener(BUS_EVENT_BACK, listener);
      clearTimeout(timer);
    };
  }, [isLost, tries]);
}
