import { useEffect, useEffectEvent, useState } from 'react';

import { isLoginChanging, openInterruptedWork } from '@/data/account/interruptedWork';

/**
 * A text that a login keeps although it rebuilds the screens: what is typed into a form, or the name of the open tab.
 * Otherwise it goes with the screen.
 */
export function useKeptText(place: string, initial = '') {
  const [interrupted] = useState(() => openInterruptedWork(place));
  const [text, setText] = useState(interrupted.text ?? initial);

  const keep = useEffectEvent(() => {
    if (text !== initial && isLoginChanging()) interrupted.keep(text);
  });
  useEffect(() => {
    interrupted.drop();
    return () => keep();
  }, [interrupted]);

  return [text, setText] as const;
}
