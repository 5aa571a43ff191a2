import { WebsocketClientEvent } from '../codes';
import { EventBus } from '../EventBus';
import { decodePayload } from '../frame';
import type { SdkLogger } from '../logger';
import type { TokenInfo } from '../token';
import type { ServerCall, WebsocketClient } from '../WebsocketClient';

/** The commands of one main command, sent through the client of the newest set-up. */
export abstract class SocialModule {
  protected client?: WebsocketClient;
  protected tokenInfo?: TokenInfo;

  constructor(readonly mainCmdCode: number) {}

  init(client: WebsocketClient, tokenInfo: TokenInfo): void {
    this.client = client;
    this.tokenInfo = tokenInfo;
    this.addClientEventHandler();
  }

  protected abstract addClientEventHandler(): void;

  protected get aid(): string | undefined {
    return this.tokenInfo?.aid;
  }

  /** Resolves with the reply's payload, or null. Fields that are undefined aren't sent. */
  protected async send<Reply = unknown>(
    cmd: number,
    payload?: object,
    flag?: number,
  ): Promise<Reply | null> {
    if (!this.client) throw new Error('Social module used before a set-up');
    return this.client.sendCmd<Reply>(this.mainCmdCode, cmd, payload, flag);
  }

  /** As `send`, for a reply that is read: fails when it has no payload. */
  protected async ask<Reply>(cmd: number, payload?: object, flag?: number): Promise<Reply> {
    const reply = await this.send<Reply>(cmd, payload, flag);
    if (reply === null) throw new Error(`Command ${cmd} was answered without a payload`);
    return reply;
  }
}

/** An event and the payload's fields that its listeners get; the whole payload when none is named. */
export type PushTable<Event extends string> = Record<number, [event: Event, ...fields: string[]]>;

/** A module that turns the pushes of its main command into events. */
export abstract class PushModule<Event extends string> extends SocialModule {
  // A listener knows the record that its event carries.
  readonly eventBus = new EventBus<Record<Event, any[]>>();

  constructor(
    mainCmdCode: number,
    private pushTable: PushTable<Event>,
    private logger: SdkLogger,
    /** Carries the command number and the payload of every push that the table lacks. */
    private otherPushes?: Event,
  ) {
    super(mainCmdCode);
  }

  protected addClientEventHandler(): void {
    const { client } = this;
    client?.on(WebsocketClientEvent.SERVER_CALL, (call) => {
      // A replaced client may open late, with the former user's token.
      if (client === this.client) this.handleServerCall(call);
    });
  }

  /** Returns a function that ends every subscription of this listener to the event. */
  on(event: Event, listener: (...args: any[]) => void): () => void {
    this.eventBus.on(event, listener);
    return () => this.eventBus.off(event, listener);
  }

  private handleServerCall({ mainCmd, responseBody }: ServerCall): void {
    if (mainCmd !== this.mainCmdCode) return;
    const payload = decodePayload(responseBody.payload) as Record<string, unknown> | null;
    if (!payload) return;
    const [event, ...fields] = this.pushTable[responseBody.cmd] ?? [];
    if (event) {
      const args = fields.length > 0 ? fields.map((field) => payload[field]) : [payload];
      this.eventBus.emit(event, ...args);
    } else if (this.otherPushes) {
      this.eventBus.emit(this.otherPushes, responseBody.cmd, payload);
    }
    this.logger.log('server call', responseBody, payload);
  }
}
