/** What the SDK needs of a WebSocket. */
export interface SocialSocket {
  readonly readyState: number;
  send(text: string): void;
  close(code?: number): void;
  addEventListener(type: 'open' | 'error', listener: (event: unknown) => void): void;
  addEventListener(type: 'message', listener: (event: { data: unknown }) => void): void;
  addEventListener(type: 'close', listener: (event: { code: number }) => void): void;
}

/** Returns a socket whose connection attempt has started. */
export type CreateSocket = (url: string) => SocialSocket;

export const SocketState = { OPEN: 1, CLOSED: 3 } as const;

/** Only a clean close has this code; phones report only the code. */
export const NORMAL_CLOSE = 1000;
