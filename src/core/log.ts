import { isTest } from '@/core/settings';

/** The console of test and development builds; silent in every other build. */
export const log = {
  info(...values: unknown[]) {
    if (isTest) console.log(...values);
  },
  error(...values: unknown[]) {
    if (isTest) console.error(...values);
  },
};
