import { useEffect, useState, type ReactNode } from 'react';

/** Builds its children once the screens in front have been drawn. */
export function WhenIdle({ children }: { children: ReactNode }) {
  const [isIdle, setIdle] = useState(false);
  useEffect(() => {
    const request = requestIdleCallback(() => setIdle(true), { timeout: 1000 });
    return () => cancelIdleCallback(request);
  }, []);
  return isIdle && children;
}
