import { systemClock, type Clock } from './clock';
import {
  FrameFlag,
  MainCmd,
  SocialErrorCode,
  WebsocketClientEvent,
  type ReconnectState,
} from './codes';
import { NotConnectedError, SocialRequestError, SocialServerError } from './errors';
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
import { RetranList } from './RetranList';
import type { CreateSocket } from './socket';
import { SocketKeeper } from './SocketKeeper';

const ACKNOWLEDGE_AFTER_MS = 6000;

const logger = makeSdkLogger('WebsocketClient');

const defaultOptions = {
  url: '',
  token: '',
  /** The caller's social user id. */
  aid: '',
  version: '',
  /** Milliseconds that a request waits for its reply. */
  rpcTimeout: 3000,
  keepAliveInterval: 10_000,
  clock: systemClock as Clock,
};

type WebsocketClientOptions = typeof defaultOptions & { createSocket: CreateSocket };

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
  stopTimer(): void;
  /** The pushes that its reply confirms. */
  acknowledged: string[];
}

/**
 * Requests and pushes over one WebSocket. A lost socket leaves the client connected: its requests
 * fail until the next socket is open.
 */
export class WebsocketClient {
  readonly eventBus = new EventBus<ClientEvents>();

  private options: WebsocketClientOptions;
  private socketKeeper: SocketKeeper;
  private _streamid = '';
  private _rpcId = 1;
  private _rpcHandler = new Map<string, PendingRequest>();
  private _retranIdList = new RetranList();
  /** Whether recent pushes are still being batched for one acknowledgement. */
  private _retraning = false;
  private stopKeepAlive?: () => void;

  constructor(
    options: Partial<WebsocketClientOptions> & Pick<WebsocketClientOptions, 'createSocket'>,
  ) {
    this.options = { ...defaultOptions, ...options };
    for (const name of ['url', 'token', 'aid'] as const) {
      if (!this.options[name]) throw new Error(`WebsocketClient need args ${name}`);
    }
    this.socketKeeper = new SocketKeeper({
      ...this.options,
      patience: this.options.rpcTimeout,
      onMessage: (data) => this.handleMessage(data),
      onReconnect: (state) => this.eventBus.emit(WebsocketClientEvent.RECONNECT, state),
    });
  }

  isConnected(): boolean {
    return this.socketKeeper.isConnected;
  }

  /** Whether a command can be sent at this moment. */
  isOpen(): boolean {
    return this.socketKeeper.isOpen;
  }

  async connect(): Promise<void> {
    if (this.isConnected()) throw new Error('Client is connected');
    const hasOpened = await this.socketKeeper.connect();
    // Its very first message may have led to a disconnect.
    if (!hasOpened || !this.isConnected()) throw new Error('Connect websocket error');
    this.stopKeepAlive?.();
    this.stopKeepAlive = this.options.clock.every(this.options.keepAliveInterval, () => {
      if (this.socketKeeper.isReconnecting) return;
      this.sendKeepAlive().catch((error) => logger.warn('Keepalive error', error));
    });
  }

  /** Replaces a lost socket without the backoff. Resolves when the attempt has ended. */
  reconnectNow(): Promise<void> {
    return this.socketKeeper.reconnectNow();
  }

  async disconnect(): Promise<void> {
    if (!this.isConnected()) throw new Error('Client is not connected');
    this._streamid = '';
    this.stopKeepAlive?.();
    const closing = this.socketKeeper.disconnect();
    if (!closing) {
      logger.warn('Client is CLOSED');
      return;
    }
    this.eventBus.emit(WebsocketClientEvent.DISCONNECT, 1);
    await closing;
  }

  on: EventBus<ClientEvents>['on'] = (event, listener) => this.eventBus.on(event, listener);

  /** Resolves with the reply's decoded payload, or null when it has none. */
  sendCmd<Reply = unknown>(
    mainCmd: number,
    cmd: number,
    payload: object = {},
    flag: number = FrameFlag.REQUEST,
  ): Promise<Reply | null> {
    return new Promise((resolve, reject) => {
      if (!this.isConnected()) throw new NotConnectedError('Websocket not connected');
      const { aid, token, version, rpcTimeout, clock } = this.options;
      const rpcid = String(this._rpcId++);
      const header: OutgoingHeader = { aid, token, version, streamid: this._streamid, rpcid };
      const acknowledged = this._retraning ? [] : this._retranIdList.idsToAcknowledge();
      if (acknowledged.length > 0) header.metaData = { 'retran-ack': acknowledged.join(',') };

      const stopTimer = clock.after(rpcTimeout, () => {
        this._rpcHandler.delete(rpcid);
        this.socketKeeper.reconnect();
        reject(new SocialRequestError('Request Timeout', SocialErrorCode.REQUEST_TIMEOUT));
      });
      this._rpcHandler.set(rpcid, {
        resolve: resolve as PendingRequest['resolve'],
        reject,
        stopTimer,
        acknowledged,
      });
      try {
        const body = { cmd, payload: encodePayload(payload) };
        logger.info(`LobbyRequest, cmd: ${cmd}, rpcId: ${rpcid}`, payload);
        if (this.socketKeeper.send(encodeFrame(mainCmd, flag, header, body))) return;
        throw new SocialRequestError('websocket state error', SocialErrorCode.REQUEST_TIMEOUT);
      } catch (error) {
        this.takeRequest(rpcid);
        reject(error);
      }
    });
  }

  /** Stops waiting for a request's reply. */
  private takeRequest(rpcid: string): PendingRequest | undefined {
    const request = this._rpcHandler.get(rpcid);
    this._rpcHandler.delete(rpcid);
    request?.stopTimer();
    return request;
  }

  private sendKeepAlive(): Promise<unknown> {
    return this.sendCmd(MainCmd.SOCIAL_MESH, 0, {}, FrameFlag.KEEPALIVE);
  }

  private handleMessage(data: unknown): void {
    let frame: IncomingFrame;
    let payload: unknown;
    try {
      frame = decodeFrame(data as string);
      payload = decodePayload(frame.body.payload);
    } catch (error) {
      logger.warn('Unreadable message', error);
      return;
    }
    this.eventBus.emit(WebsocketClientEvent.MESSAGE, frame);
    const { header, body } = frame;
    const traceId = header.metaData?.['uber-trace-id'];
    logger.info(
      `LobbyResponse, cmd: ${body.cmd}, rpcId: ${header.rpcid}, resStreamid: ${header.streamid}, ` +
        `\n        uber-trace-id: ${traceId}`,
      payload,
      frame,
    );
    if (!this._streamid) this._streamid = header.streamid ?? '';
    if (header.errorcode) {
      const error = new SocialServerError(header.errormsg ?? '', header.errorcode, traceId);
      this.eventBus.emit(WebsocketClientEvent.SERVER_ERROR, error);
    }
    if (!header.rpcid) return;
    if (header.metaData?.retran === '1') this.handlePush(frame);
    else this.handleReply(frame, payload);
  }

  private handleReply({ header, body }: IncomingFrame, payload: unknown): void {
    const traceId = header.metaData?.['uber-trace-id'];
    const request = this.takeRequest(String(header.rpcid));
    if (!request) {
      logger.error(`Not found rpcHandler: ${header.rpcid}`);
    } else if (header.errorcode) {
      const { errormsg = '', errorcode } = header;
      request.reject(new SocialServerError(errormsg, errorcode, traceId, payload));
    } else if (body.errorcode) {
      const { errormsg = '', errorcode } = body;
      request.reject(new SocialRequestError(errormsg, errorcode, traceId, payload));
    } else {
      this._retranIdList.confirm(request.acknowledged, this.options.clock.now());
      request.resolve(payload || null);
    }
  }

  private handlePush({ header, body }: IncomingFrame): void {
    const isFirstPacket = header.metaData?.['first-push-packet'] === '1';
    const { clock } = this.options;
    if (!this._retranIdList.add(String(header.rpcid), isFirstPacket, clock.now())) return;
    if (!this._retraning) {
      this._retraning = true;
      clock.after(ACKNOWLEDGE_AFTER_MS, () => {
        this._retraning = false;
        // If it fails, the ids are sent with the next request.
        this.sendKeepAlive().catch(() => {});
      });
    }
    const call = { mainCmd: header.maincmd, responseBody: body };
    this.eventBus.emit(WebsocketClientEvent.SERVER_CALL, call);
  }
}
