import { useEffect, useEffectEvent } from 'react';

import { isLoginChanging } from '@/data/account/interruptedTexts';

/** Calls back when the player leaves a screen, but not when a login unmounts it to build it anew. */
export function useOnLeave(callback: () => void): void {
  const leave = useEffectEvent(callback);
  useEffect(
    () => () => {
      if (!isLoginChanging()) leave();
    },
    [],
  );
}
