import { AccountChanged } from '@/core/activeLogin';
import { reportLog } from '@/core/reportLog';

export function reportUncaughtErrors(): void {
  window.addEventListener('error', ({ error }) => {
    if (error) void reportLog({ type: 'jsError', error, rest: { isFatal: true } });
  });
  window.addEventListener('unhandledrejection', ({ reason }) => {
    // Not a fault: it ends what a former account had under way.
    if (reason instanceof AccountChanged) return;
    void reportLog({ type: 'jsError', error: reason, rest: { isFatal: false } });
  });
}
