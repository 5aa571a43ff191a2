import { useEffect, useState, type ReactNode } from 'react';

const AT_THE_LATEST_MS = 1000;

/** Builds its children once the screens in front have been drawn. */
export function WhenIdle({ children }: { children: ReactNode }) {
  const [isIdle, setIdle] = useState(false);
  useEffect(() => {
    const build = () => setIdle(true);
    // The browsers of iPhones don't tell when they are idle.
    if (typeof requestIdleCallback === 'undefined') {
      const timer = setTimeout(build);
      return () => clearTimeout(timer);
    }
    const request = requestIdleCallback(build, { timeout: AT_THE_LATEST_MS });
    return () => cancelIdleCallback(request);
  }, []);
  return isIdle && children;
}
