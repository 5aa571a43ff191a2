class SocialError extends Error {
  constructor(
    message: string,
    readonly code: number,
    traceId = '',
    /** The decoded payload of the failed reply. */
    readonly payload: unknown = null,
  ) {
    super(`code: 【omnizelkor】：【${code}】, msg: 【${message}】, traceId: 【${traceId}】`);
  }
}

/** A command was asked for without a connection. */
export class NotConnectedError extends Error {
  name = 'NotConnectedError';
}

/** The service refused the caller or the frame: reported in a frame's header. */
export class SocialServerError extends SocialError {
  name = 'SocialServerError';
}

/** One command failed: reported in a reply's body, or raised by the client itself. */
export class SocialRequestError extends SocialError {
  name = 'SocialRequestError';
}
