import { useEffect, useEffectEvent, useState } from 'react';

import { isLoginChanging, openInterruptedText } from '@/data/account/interruptedTexts';

/** The text of a form. A login that rebuilds the screens keeps it; leaving the form does not. */
export function useTypedText(form: string, initial = '') {
  const [interrupted] = useState(() => openInterruptedText(form));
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
