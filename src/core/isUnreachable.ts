import { TimeoutError } from '@/core/within';

/** No server has judged the request: no network, no answer in time, or somebody else's page as the answer. */
export const isUnreachable = (error: unknown) =>
  error instanceof TypeError || error instanceof SyntaxError || error instanceof TimeoutError;
