import type { Clock } from './clock';
import { makeSdkLogger } from './logger';
import { NORMAL_CLOSE, type CreateSocket, type SocialSocket } from './socket';

/** Android has no timeout for a server that accepts the connection and never replies. */
const OPEN_LIMIT_MS = 30_000;

const logger = makeSdkLogger('WebsocketClient');

export interface OpenSocketOptions {
  url: string;
  createSocket: CreateSocket;
  clock: Clock;
}

/**
 * Opens a socket and offers it to `take` within its "open" event, so that not even the first message is missed. One
 * that isn't taken is closed. Returns whether it was taken.
 */
export function openSocket(
  { url, createSocket, clock }: OpenSocketOptions,
  take: (socket: SocialSocket) => boolean,
): Promise<boolean> {
  logger.log('start _connect');
  return new Promise((resolve) => {
    let socket: SocialSocket;
    let isOpening = true;
    const stopTimer = clock.after(OPEN_LIMIT_MS, () => {
      fail('no answer');
      socket.close(NORMAL_CLOSE);
    });

    function end(isTaken: boolean): void {
      isOpening = false;
      stopTimer();
      resolve(isTaken);
    }

    function fail(reason: unknown): void {
      if (!isOpening) return;
      logger.warn('createSocket error', reason);
      end(false);
    }

    try {
      socket = createSocket(url);
    } catch (error) {
      fail(error);
      return;
    }
    socket.addEventListener('error', fail);
    socket.addEventListener('close', fail);
    socket.addEventListener('open', () => {
      // On Android, a socket that was closed while it opened may open all the same.
      const isTaken = isOpening && take(socket);
      if (isTaken) logger.log('createSocket success');
      else socket.close(NORMAL_CLOSE);
      end(isTaken);
    });
  });
}
