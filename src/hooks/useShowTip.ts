import { useEffect, useState } from 'react';

const SHOWN_MS = 3000;
const HIDDEN = { index: -1, show: false };

/** Which of several items shows its tip; the tip hides itself. */
export function useShowTip() {
  const [showTip, setShowTip] = useState(HIDDEN);

  useEffect(() => {
    if (!showTip.show) return;
    const timer = setTimeout(() => setShowTip(HIDDEN), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [showTip]);

  return { showTip, setShowTip };
}
