import { systemClock, type Clock } from './clock';
import {
  ReconnectState,
  SdkResult,
  SocialZelkorNetClientEvent,
  WebsocketClientEvent,
} from './codes';
import type { SocialServerError } from './errors';
import { EventBus } from './EventBus';
import { makeSdkLogger } from './logger';
import { BemService } from './modules/BemService';
import { InGameChat } from './modules/chat/InGameChat';
import { RqSocial } from './modules/RqSocial';
import { SocialAndFriends } from './modules/SocialAndFriends';
import { SvcUser } from './modules/SvcUser';
import type { CreateSocket } from './socket';
import { decodeToken, type TokenInfo } from './token';
import { WebsocketClient } from './WebsocketClient';

const logger = makeSdkLogger('social-zelkor-net');

interface FacadeEvents {
  server_error: [error: SocialServerError];
  reconnect: [state: ReconnectState];
  disconnect: [closed: 1];
}

/**
 * The one entry to the social service. `setup` takes a social token and creates the client that `connect` then
 * connects; the modules, and all listeners, outlive every client.
 */
export class SocialZelkorNet {
  static readonly SDK_VERSION = '1.7.3';
  private static instance?: SocialZelkorNet;

  static getInstance(): SocialZelkorNet {
    SocialZelkorNet.instance ??= new SocialZelkorNet();
    return SocialZelkorNet.instance;
  }

  readonly inGameChat = new InGameChat(() => this.clock.now());
  readonly socialAndFriends = new SocialAndFriends();
  readonly rqSocial = new RqSocial();
  readonly svcUser = new SvcUser();
  readonly bemService = new BemService();
  readonly eventBus = new EventBus<FacadeEvents>();

  token = '';
  tokenInfo?: TokenInfo;
  client?: WebsocketClient;
  createSocket: CreateSocket = (url) => new WebSocket(url);
  clock: Clock = systemClock;

  constructor() {
    logger.log('new social-zelkor-net');
  }

  setup(token: string): SdkResult {
    if (this.client?.isConnected()) {
      logger.error('SocialZelkorNet is connected');
      return SdkResult.ERROR;
    }
    this.token = '';
    this.tokenInfo = undefined;
    this.client = undefined;
    let tokenInfo: TokenInfo;
    try {
      tokenInfo = decodeToken(token);
    } catch (error) {
      logger.error('Unusable token', error);
      return SdkResult.ERROR;
    }
    this.token = token;
    this.tokenInfo = tokenInfo;
    this.client = new WebsocketClient({
      url: this.getSocketUrl(tokenInfo.websocket.tls, tokenInfo.websocket.addr),
      token,
      aid: tokenInfo.aid,
      version: SocialZelkorNet.SDK_VERSION,
      createSocket: this.createSocket,
      clock: this.clock,
    });
    this.addClientEventHandler();
    this.inGameChat.init(this.client, tokenInfo);
    this.socialAndFriends.init(this.client, tokenInfo);
    this.rqSocial.init(this.client, tokenInfo);
    this.svcUser.init(this.client, tokenInfo);
    this.bemService.init(this.client, tokenInfo);
    return SdkResult.SUCCESS;
  }

  async connect(): Promise<SdkResult> {
    const { client } = this;
    if (!client) return SdkResult.ERROR;
    try {
      await client.connect();
      if (client === this.client) return SdkResult.SUCCESS;
      // Another set-up took its place while its socket was opening.
      await client.disconnect();
    } catch (error) {
      logger.error('Not connected', error);
    }
    return SdkResult.ERROR;
  }

  async disconnect(): Promise<void> {
    await this.requireClient().disconnect();
  }

  /** Sends any command by its number; resolves with the reply's decoded payload, or null. */
  async extendSendData<Reply = unknown>(
    mainCmd: number,
    cmd: number,
    payload?: object,
    flag?: number,
  ): Promise<Reply | null> {
    return this.requireClient().sendCmd<Reply>(mainCmd, cmd, payload, flag);
  }

  on: EventBus<FacadeEvents>['on'] = (event, listener) => this.eventBus.on(event, listener);

  getSocketUrl(tls: boolean | undefined, addr: string): string {
    const query =
      'type=script&script=javascript&engine=h5&client_type=mos2' +
      `&script_version=${SocialZelkorNet.SDK_VERSION}&retran=1`;
    return `${tls ? 'wss' : 'ws'}://${addr}?${query}`;
  }

  /** The socket factory for clients of later set-ups. */
  useWebSocket(createSocket: CreateSocket): void {
    this.createSocket = createSocket;
  }

  getSDKVersion(): string {
    return SocialZelkorNet.SDK_VERSION;
  }

  enableDebugLog(on: boolean): void {
    logger.setDebug(on);
  }

  private addClientEventHandler(): void {
    const { client, eventBus } = this;
    if (!client) return;
    client.on(WebsocketClientEvent.SERVER_ERROR, (error) => {
      if (client === this.client) eventBus.emit(SocialZelkorNetClientEvent.SERVER_ERROR, error);
    });
    client.on(WebsocketClientEvent.RECONNECT, (state) => {
      if (client === this.client) eventBus.emit(SocialZelkorNetClientEvent.RECONNECT, state);
    });
    client.on(WebsocketClientEvent.DISCONNECT, (closed) => {
      if (client === this.client) eventBus.emit(SocialZelkorNetClientEvent.DISCONNECT, closed);
    });
  }

  private requireClient(): WebsocketClient {
    if (!this.client) throw new Error('Client is not connected');
    return this.client;
  }
}
