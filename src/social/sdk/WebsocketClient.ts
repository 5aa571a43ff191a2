import { systemClock, type Clock } from './clock';
import { FrameFlag, MainCmd, ReconnectState, SocialErrorCode, WebsocketClientEvent } from './codes';
import { SocialRequestError, SocialServerError } from './errors';
import { EventBus } from './EventBus';
import {
  decodeFrame,
  decodePayload,
  encodeFrame,
  encodePayload,
  type FrameBody,
  type IncomingFrame,
  type OutgoingHeader,
} from './frame';
import { makeSdkLogger } from './logger';
import { throttle } from './reconnectThrottle';
import { RetranList } from './RetranList';
import { NORMAL_CLOSE, SocketState, type CreateSocket, type SocialSocket } from './socket';

const ACKNOWLEDGE_AFTER_MS = 6000;

const logger = makeSdkLogger('WebsocketClient');

export interface WebsocketClientOptions {
  url: string;
  token: string;
  /** The caller's social user id. */
  aid: string;
  version: string;
  rpcTimeout: number;
  keepAliveInterval: number;
  createSocket: CreateSocket;
  clock: Clock;
}

/** A push: the service's main command and the frame's body, its payload still encoded. */
export interface ServerCall {
  mainCmd: number | undefined;
  responseBody: FrameBody;
}

interface ClientEvents {
  message: [frame: IncomingFrame];
  server_call: [call: ServerCall];
  server_error: [error: SocialServerError];
  reconnect: [state: ReconnectState];
  disconnect: [closed: 1];
}

interface PendingRequest {
  resolve(payload: unknown): void;
  reject(error: Error): void;
}

/**
 * Requests and pushes over one WebSocket, which is opened again whenever it is lost. A lost socket
 * leaves the client connected: its requests fail until the next socket is open.
 */
export class WebsocketClient {
  readonly eventBus = new EventBus<ClientEvents>();
  readonly reconnect: () => void;

  private options: WebsocketClientOptions;
  private _socketClient?: SocialSocket;
  private _isConnected = false;
  private _streamid = '';
  private _rpcId = 1;
  private _reconnectTime = 0;
  private _rpcHandler = new Map<string, PendingRequest>();
  private _lockReconnectPromise?: Promise<unknown>;
  private _retranIdList = new RetranList();
  private _retraning = false;
  private _keepAliveTimer?: () => void;
  /** Sockets that another has replaced and that may still bring replies. */
  private _replacedSockets = new Set<SocialSocket>();

  constructor(
    options: Partial<WebsocketClientOptions> & Pick<WebsocketClientOptions, 'createSocket'>,
  ) {
    this.options = {
      url: '',
      token: '',
      aid: '',
      version: '',
      rpcTimeout: 3000,
      keepAliveInterval: 10_000,
      clock: systemClock,
      ...options,
    };
    for (const name of ['url', 'token', 'aid'] as const) {
      if (!this.options[name]) throw new Error(`WebsocketClient need args ${name}`);
    }
    this.reconnect = throttle(
      () => void this.reconnectFn(),
      () => this._reconnectTime,
      () => this.options.clock.now(),
    );
    this.initMessageHandler();
  }

  isConnected(): boolean {
    return this._isConnected;
  }

  async connect(): Promise<void> {
    if (this._isConnected) throw new Error('Client is connected');
    if (!this.options.token || !this.options.url) throw new Error('Not found token or url');
    const isOpen = await this._connect(() => !this._isConnected);
    if (!isOpen) throw new Error('Connect websocket error');
    this.addKeepAlive();
  }

  async disconnect(): Promise<void> {
    if (!this._isConnected) throw new Error('Client is not connected');
    const socket = this._socketClient;
    this._isConnected = false;
    this._streamid = '';
    this._socketClient = undefined;
    // An attempt under way closes its socket when it finds the lock gone.
    this._lockReconnectPromise = undefined;
    this.calcelKeepAlive();
    for (const replaced of this._replacedSockets) this.closeReplaced(replaced);
    if (!socket || socket.readyState === SocketState.CLOSED) {
      logger.warn('Client is CLOSED');
      return;
    }
    await new Promise<void>((resolve) => {
      // A dead network answers the closing late or never, which must not hold up the next login.
      const stopWaiting = this.options.clock.after(this.options.rpcTimeout, resolve);
      socket.addEventListener('close', () => {
        stopWaiting();
        resolve();
      });
      socket.close(NORMAL_CLOSE);
      this.eventBus.emit(WebsocketClientEvent.DISCONNECT, 1);
    });
  }

  /** Completes with the reply's decoded payload, or null when it has none. */
  sendCmd<Reply = unknown>(
    mainCmd: number,
    cmd: number,
    payload: object = {},
    flag: number = FrameFlag.REQUEST,
  ): Promise<Reply | null> {
    const { aid, token, version, rpcTimeout, clock } = this.options;
    return new Promise((resolve, reject) => {
      if (!this._isConnected) throw new Error('Websocket not connected');
      const header: OutgoingHeader = {
        aid,
        token,
        version,
        streamid: this._streamid,
        rpcid: this.getRpcId(),
      };
      const acknowledged = this._retraning ? [] : this._retranIdList.idsToAcknowledge();
      if (acknowledged.length > 0) header.metaData = { 'retran-ack': acknowledged.join(',') };

      const stopTimer = clock.after(rpcTimeout, () => {
        this._rpcHandler.delete(header.rpcid);
        this.reconnect();
        reject(new SocialRequestError('Request Timeout', SocialErrorCode.REQUEST_TIMEOUT));
      });
      this.registerRpcIdHandler(header.rpcid, {
        resolve: (reply) => {
          stopTimer();
          this._retranIdList.confirm(acknowledged, clock.now());
          resolve(reply as Reply | null);
        },
        reject: (error) => {
          stopTimer();
          reject(error);
        },
      });
      try {
        this.sendRequest(mainCmd, flag, header, cmd, payload);
      } catch (error) {
        this._rpcHandler.delete(header.rpcid);
        stopTimer();
        reject(error);
      }
    });
  }

  on: EventBus<ClientEvents>['on'] = (event, listener) => this.eventBus.on(event, listener);

  private getRpcId(): string {
    return String(this._rpcId++);
  }

  private registerRpcIdHandler(rpcId: string, request: PendingRequest): void {
    this._rpcHandler.set(rpcId, request);
  }

  private sendRequest(
    mainCmd: number,
    flag: number,
    header: OutgoingHeader,
    cmd: number,
    payload: object,
  ): void {
    if (this._socketClient?.readyState !== SocketState.OPEN) {
      this.reconnect();
      throw new SocialRequestError('websocket state error', SocialErrorCode.REQUEST_TIMEOUT);
    }
    logger.info(`LobbyRequest, cmd: ${cmd}, rpcId: ${header.rpcid}`, payload);
    const body = { cmd, payload: encodePayload(payload) };
    this._socketClient.send(encodeFrame(mainCmd, flag, header, body));
  }

  /**
   * Opens a socket and adopts it within its "open" event, so that not even the first message is
   * missed. One that opens when it `isWanted` no more is closed.
   */
  private _connect(isWanted: () => boolean): Promise<boolean> {
    logger.log('start _connect');
    return new Promise((resolve) => {
      let hasOpened = false;
      const fail = (event: unknown) => {
        logger.warn('createSocket error', event);
        resolve(false);
      };
      let socket: SocialSocket;
      try {
        socket = this.options.createSocket(this.options.url);
      } catch (error) {
        fail(error);
        return;
      }
      socket.addEventListener('open', () => {
        hasOpened = true;
        if (!isWanted()) {
          socket.close(NORMAL_CLOSE);
          resolve(false);
          return;
        }
        logger.log('createSocket success');
        this._reconnectTime = 0;
        this.setSocketClient(socket);
        resolve(true);
      });
      socket.addEventListener('error', (event) => {
        if (!hasOpened) return fail(event);
        logger.warn('connect websocket error', event);
        if (socket === this._socketClient) this.reconnect();
      });
      socket.addEventListener('close', (event) => {
        if (!hasOpened) return fail(event);
        logger.warn('socket is closed');
        const isNormal = event.wasClean && event.code === NORMAL_CLOSE;
        if (socket === this._socketClient && !isNormal) this.reconnect();
      });
    });
  }

  private setSocketClient(socket: SocialSocket): void {
    const replaced = this._socketClient;
    this._socketClient = socket;
    this._isConnected = true;
    this.addSocketEvent(socket);
    if (!replaced) return;
    this._replacedSockets.add(replaced);
    if (this._rpcHandler.size === 0) this.closeReplaced(replaced);
    // A slow service may have done what it was asked and answer yet.
    else this.options.clock.after(this.options.rpcTimeout, () => this.closeReplaced(replaced));
  }

  private closeReplaced(socket: SocialSocket): void {
    this._replacedSockets.delete(socket);
    socket.close(NORMAL_CLOSE);
  }

  private async reconnectFn(): Promise<void> {
    logger.warn('target websocket reconnet');
    this._reconnectTime += 1;
    if (!this._isConnected || this._lockReconnectPromise) return;
    const attempt: Promise<boolean> = this._connect(() => this._lockReconnectPromise === attempt);
    this._lockReconnectPromise = attempt;
    this.eventBus.emit(WebsocketClientEvent.RECONNECT, ReconnectState.START);
    const isOpen = await attempt;
    if (this._lockReconnectPromise !== attempt) return;
    this._lockReconnectPromise = undefined;
    if (isOpen) logger.info('reconnect success');
    this.eventBus.emit(
      WebsocketClientEvent.RECONNECT,
      isOpen ? ReconnectState.SUCCESS : ReconnectState.FAIL,
    );
  }

  private addKeepAlive(): void {
    this.calcelKeepAlive();
    this._keepAliveTimer = this.options.clock.every(this.options.keepAliveInterval, () => {
      if (this._lockReconnectPromise) return;
      this.sendKeepAlive().catch((error) => logger.warn('Keepalive error', error));
    });
  }

  private calcelKeepAlive(): void {
    this._keepAliveTimer?.();
    this._keepAliveTimer = undefined;
  }

  private sendKeepAlive(): Promise<unknown> {
    return this.sendCmd(MainCmd.SOCIAL_MESH, 0, {}, FrameFlag.KEEPALIVE);
  }

  private addSocketEvent(socket: SocialSocket): void {
    socket.addEventListener('message', ({ data }) => {
      if (!this._isConnected) return;
      let frame: IncomingFrame;
      try {
        frame = decodeFrame(data as string);
      } catch (error) {
        logger.warn('Unreadable message', error);
        return;
      }
      this.eventBus.emit(WebsocketClientEvent.MESSAGE, frame);
    });
  }

  private initMessageHandler(): void {
    this.on(WebsocketClientEvent.MESSAGE, (frame) => {
      const { header, body } = frame;
      let payload: unknown;
      try {
        payload = decodePayload(body.payload);
      } catch (error) {
        logger.warn('Unreadable payload', error);
        return;
      }
      const traceId = header.metaData?.['uber-trace-id'];
      logger.info(
        `LobbyResponse, cmd: ${body.cmd}, rpcId: ${header.rpcid}, resStreamid: ${header.streamid}, ` +
          `\n        uber-trace-id: ${traceId}`,
        payload,
        frame,
      );
      if (!this._streamid) this._streamid = header.streamid ?? '';
      if (header.errorcode) {
        this.eventBus.emit(
          WebsocketClientEvent.SERVER_ERROR,
          new SocialServerError(header.errormsg ?? '', header.errorcode, traceId),
        );
      }
      if (!header.rpcid) return;
      if (header.metaData?.retran === '1') this._retranHandler(frame);
      else this.settleRequest(frame, payload, traceId);
    });
  }

  private settleRequest({ header, body }: IncomingFrame, payload: unknown, traceId?: string): void {
    const rpcId = String(header.rpcid);
    const request = this._rpcHandler.get(rpcId);
    if (!request) {
      logger.error(`Not found rpcHandler: ${rpcId}`);
      return;
    }
    this._rpcHandler.delete(rpcId);
    if (header.errorcode) {
      request.reject(
        new SocialServerError(header.errormsg ?? '', header.errorcode, traceId, payload),
      );
    } else if (body.errorcode) {
      request.reject(new SocialRequestError(body.errormsg ?? '', body.errorcode, traceId, payload));
    } else {
      request.resolve(payload || null);
    }
  }

  private _retranHandler({ header, body }: IncomingFrame): void {
    const isFirstPacket = header.metaData?.['first-push-packet'] === '1';
    const { clock } = this.options;
    if (!this._retranIdList.add(String(header.rpcid), isFirstPacket, clock.now())) return;
    if (!this._retraning) {
      this._retraning = true;
      clock.after(ACKNOWLEDGE_AFTER_MS, () => {
        this._retraning = false;
        // What stays unconfirmed rides on the next request.
        this.sendKeepAlive().catch(() => {});
      });
    }
    this.eventBus.emit(WebsocketClientEvent.SERVER_CALL, {
      mainCmd: header.maincmd,
      responseBody: body,
    });
  }
}
