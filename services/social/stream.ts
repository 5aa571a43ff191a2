import { randomUUID } from 'node:crypto';

import { pushFrame, type Push } from './frame';

let pushes = 0;

/** The pushes of one login. They outlast a lost socket and wait until the client acknowledges them. */
export class Stream {
  readonly id = randomUUID().slice(0, 8);
  private unconfirmed = new Map<string, string>();
  private socket?: { send(frame: string): void };

  /** `aid` is empty when the token is refused. */
  constructor(readonly aid: string) {}

  /** Sends pushes over this socket from now on, queued ones first. */
  continueOn(socket: { send(frame: string): void }): void {
    this.socket = socket;
    this.repeat();
  }

  push(push: Push): void {
    const id = ++pushes;
    const frame = pushFrame(id, this.id, push);
    this.unconfirmed.set(String(id), frame);
    this.socket?.send(frame);
  }

  repeat(): void {
    for (const frame of this.unconfirmed.values()) this.socket?.send(frame);
  }

  confirm(ids: string[]): void {
    for (const id of ids) this.unconfirmed.delete(id);
  }
}
