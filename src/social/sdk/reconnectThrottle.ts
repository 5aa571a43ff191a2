/**
 * The minimum time between two reconnects, by the number of attempts since a socket last opened. The first gap keeps a
 * socket that opens and is lost at once from being reopened in a tight loop.
 */
const RECONNECT_GAPS_MS = [20_000, 200, 500, 1000, 2000, 5000, 8000, 20_000];

/** Drops calls that come too soon after the last one that ran; they are not queued. */
export function throttle(run: () => void, attempts: () => number, now: () => number): () => void {
  let lastRun = 0;
  return () => {
    const gap = RECONNECT_GAPS_MS[Math.min(attempts(), RECONNECT_GAPS_MS.length - 1)];
    const elapsed = now() - lastRun;
    // A phone's clock that was set back must not keep the connection down.
    if (elapsed >= 0 && elapsed <= gap) return;
    lastRun = now();
    run();
  };
}
