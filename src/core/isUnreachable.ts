import { TimeoutError } from '@/core/within';

/** A phone's `fetch` fails with an error of its own class, which only its text tells apart. */
const isFailedFetch = (error: unknown) =>
  error instanceof Error && error.message.startsWith('fetch failed');

/** No server has judged the request: no network, no answer in time, or somebody else's page as the answer. */
export const isUnreachable = (error: unknown) =>
  error instanceof TypeError ||
  error instanceof SyntaxError ||
  error instanceof TimeoutError ||
  isFailedFetch(error);
