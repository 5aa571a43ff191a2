import { reportLog } from '@/core/reportLog';

interface ErrorUtils {
  getGlobalHandler(): (error: unknown, isFatal?: boolean) => void;
  setGlobalHandler(handler: (error: unknown, isFatal?: boolean) => void): void;
}

export function reportUncaughtErrors(): void {
  const errors = (globalThis as unknown as { ErrorUtils?: ErrorUtils }).ErrorUtils;
  if (!errors) return;
  const previous = errors.getGlobalHandler();
  errors.setGlobalHandler((error, isFatal) => {
    void reportLog({ type: 'jsError', error, rest: { isFatal } });
    // The default handler shows the error in a development build.
    if (__DEV__) previous(error, isFatal);
  });
}
