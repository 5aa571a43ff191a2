import { ReconnectState } from './codes';
import { makeSdkLogger } from './logger';
import { openSocket, type OpenSocketOptions } from './openSocket';
import { throttle } from './reconnectThrottle';
import { NORMAL_CLOSE, SocketState, type SocialSocket } from './socket';

const logger = makeSdkLogger('WebsocketClient');

interface SocketKeeperOptions extends OpenSocketOptions {
  /** How long to wait for a socket that may still reply, in milliseconds. */
  patience: number;
  onMessage(data: unknown): void;
  onReconnect(state: ReconnectState): void;
}

/** Keeps one socket open from `connect` to `disconnect`, with a new one whenever it is lost. */
export class SocketKeeper {
  isConnected = false;
  readonly reconnect: () => void;

  private socket?: SocialSocket;
  /** Sockets that another has replaced and that may still bring replies. */
  private replaced = new Set<SocialSocket>();
  /** The reconnect in progress. */
  private attempt?: Promise<boolean>;
  /** Attempts since a socket last opened. */
  private attempts = 0;
  private disconnects = 0;

  constructor(private options: SocketKeeperOptions) {
    this.reconnect = throttle(
      () => this.runReconnect(),
      () => this.attempts,
      () => options.clock.now(),
    );
  }

  get isReconnecting(): boolean {
    return this.attempt !== undefined;
  }

  get isOpen(): boolean {
    return this.socket?.readyState === SocketState.OPEN;
  }

  /** False when no socket opened. */
  connect(): Promise<boolean> {
    const { disconnects } = this;
    return this.open(() => !this.isConnected && this.disconnects === disconnects);
  }

  /** Returns a promise of the close, or nothing when the socket was already closed. */
  disconnect(): Promise<void> | undefined {
    const { socket } = this;
    this.disconnects += 1;
    this.isConnected = false;
    this.socket = undefined;
    this.attempt = undefined;
    for (const replaced of this.replaced) this.closeReplaced(replaced);
    if (!socket || socket.readyState === SocketState.CLOSED) return undefined;
    return new Promise((resolve) => {
      // A dead network reports the close late or never, which must not hold up the next login.
      const stopWaiting = this.options.clock.after(this.options.patience, resolve);
      socket.addEventListener('close', () => {
        stopWaiting();
        resolve();
      });
      socket.close(NORMAL_CLOSE);
    });
  }

  /** False when the socket isn't open; a reconnect is then started. */
  send(message: string): boolean {
    if (!this.socket || !this.isOpen) {
      this.reconnect();
      return false;
    }
    this.socket.send(message);
    return true;
  }

  /** Skips the backoff and replaces any attempt in progress, which may be hanging on a dead network. */
  async reconnectNow(): Promise<void> {
    if (!this.isConnected) return;
    const attempt: Promise<boolean> = this.open(() => this.attempt === attempt);
    this.attempt = attempt;
    this.options.onReconnect(ReconnectState.START);
    const isOpen = await attempt;
    // A disconnect or a newer attempt has superseded this one.
    if (this.attempt !== attempt) return;
    this.attempt = undefined;
    if (isOpen) logger.info('reconnect success');
    this.options.onReconnect(isOpen ? ReconnectState.SUCCESS : ReconnectState.FAIL);
  }

  private runReconnect(): void {
    logger.warn('target websocket reconnet');
    this.attempts += 1;
    if (!this.attempt) void this.reconnectNow();
  }

  /** Opens a socket and uses it, unless `isWanted` is false by then. */
  private open(isWanted: () => boolean): Promise<boolean> {
    return openSocket(this.options, (socket) => {
      if (!isWanted()) return false;
      this.adopt(socket);
      return true;
    });
  }

  private adopt(socket: SocialSocket): void {
    const { socket: replaced, options } = this;
    this.socket = socket;
    this.isConnected = true;
    this.attempts = 0;
    socket.addEventListener('message', ({ data }) => {
      if (socket === this.socket || this.replaced.has(socket)) options.onMessage(data);
    });
    socket.addEventListener('error', (event) => {
      logger.warn('connect websocket error', event);
      if (socket === this.socket) this.reconnect();
    });
    socket.addEventListener('close', ({ code }) => {
      logger.warn('socket is closed');
      if (socket === this.socket && code !== NORMAL_CLOSE) this.reconnect();
    });
    if (!replaced) return;
    // A slow service may have run the command and still reply.
    this.replaced.add(replaced);
    options.clock.after(options.patience, () => this.closeReplaced(replaced));
  }

  private closeReplaced(socket: SocialSocket): void {
    this.replaced.delete(socket);
    socket.close(NORMAL_CLOSE);
  }
}
