import { useEffect, useRef, useState } from 'react';

import { loadUserAvatars } from '@/data/account/roles';

const SHORT_LOAD_MS = 300;
const AFTER_SHORT_MS = 300;
const AFTER_LONG_MS = 500;

/** Loads the user's roles; `loading` outlasts the request a little, so that a quick reply doesn't flash. */
export function useSelfAvatarRole() {
  const [loading, setLoading] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const doGetUserAvatars = async () => {
    clearTimeout(timer.current);
    setLoading(true);
    const start = Date.now();
    await loadUserAvatars();
    const wait = Date.now() - start < SHORT_LOAD_MS ? AFTER_SHORT_MS : AFTER_LONG_MS;
    timer.current = setTimeout(() => setLoading(false), wait);
  };
  return { doGetUserAvatars, loading };
}
