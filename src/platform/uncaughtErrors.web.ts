import { reportLog } from '@/core/reportLog';

export function reportUncaughtErrors(): void {
  window.addEventListener('error', ({ error }) => {
    if (error) void reportLog({ type: 'jsError', error, rest: { isFatal: true } });
  });
  window.addEventListener('unhandledrejection', ({ reason }) => {
    void reportLog({ type: 'jsError', error: reason, rest: { isFatal: false } });
  });
}
