import { useEffect, useState, type ReactNode } from 'react';

const AT_THE_LATEST_MS = 1000;

/** Mounts its children once the visible screens have rendered. */
export function WhenIdle({ children }: { children: ReactNode }) {
  const [isIdle, setIdle] = useState(false);
  useEffect(() => {
    const build = () => setIdle(true);
    // iOS browsers have no idle callback.
    if (typeof requestIdleCallback === 'undefined') {
      const timer = setTimeout(build);
      return () => clearTimeout(timer);
    }
    const request = requestIdleCallback(build, { timeout: AT_THE_LATEST_MS });
    return () => cancelIdleCallback(request);
  }, []);
  return isIdle && children;
}
