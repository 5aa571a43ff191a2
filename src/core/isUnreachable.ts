import { TimeoutError } from '@/core/within';

/** A phone's `fetch` fails with an error of its own class, recognisable only by its message. */
const isFailedFetch = (error: unknown) =>
  error instanceof Error && error.message.startsWith('fetch failed');

/** No server handled the request: no network, a timeout, or a reply from something else, such as a captive portal. */
export const isUnreachable = (error: unknown) =>
  error instanceof TypeError ||
  error instanceof SyntaxError ||
  error instanceof TimeoutError ||
  isFailedFetch(error);
