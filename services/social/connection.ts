import { randomUUID } from 'node:crypto';
import type { WebSocket } from 'ws';
import type { World } from '../world/types';
import { Call, CODE, Refusal } from './call';
import { handlerOf } from './commands';
import { pushFrame, readRequest, replyFrame, type Refused, type Request } from './frame';
import { readSocialToken } from './token';

const RESEND_MS = 4000;

let pushes = 0;

export interface Push {
  main: number;
  cmd: number;
  payload?: unknown;
}

const refusalOf = (error: unknown): Refused =>
  error instanceof Refusal ? error : { code: 500, message: String(error) };

/** One socket of one player. */
export class Connection {
  /** Known from the first frame on. */
  aid = '';
  private readonly streamid = randomUUID().slice(0, 8);
  private token = '';
  private unconfirmed = new Map<string, string>();
  private resend?: NodeJS.Timeout;

  constructor(
    private readonly world: World,
    private readonly socket: WebSocket,
  ) {
    socket.on('message', (data) => this.receive(String(data)));
    socket.on('close', () => clearInterval(this.resend));
    socket.on('error', () => socket.terminate());
  }

  /** Sent again until the client confirms it. */
  push(push: Push): void {
    const id = ++pushes;
    const frame = pushFrame(id, this.streamid, push);
    this.unconfirmed.set(String(id), frame);
    this.socket.send(frame);
    this.resend ??= setInterval(() => {
      for (const waiting of this.unconfirmed.values()) this.socket.send(waiting);
    }, RESEND_MS).unref();
  }

  /** Without a close frame, as when the network is gone. */
  drop(): void {
    this.socket.terminate();
  }

  private receive(message: string): void {
    const request = readRequest(message);
    if (!request) return;
    for (const id of request.acked) this.unconfirmed.delete(id);
    if (request.token !== this.token) {
      this.token = request.token;
      this.aid = readSocialToken(request.token) ?? '';
    }
    const target = `${request.main}/${request.cmd}`;
    const isKeepalive = request.main === 1;
    if (!isKeepalive) this.world.control.note('social', target, request.payload);
    const fault = this.world.control.take(target) ?? this.world.control.take('social');
    if (!fault) return this.answer(request);

    const act = () => {
      if (fault.mode === 'silent') return;
      if (fault.mode === 'drop') return this.drop();
      if (fault.mode === 'notJson') return this.socket.send('AAAA,<html>502</html>');
      if (fault.code || fault.data !== undefined) {
        const { code, message: text = 'refused', inHeader } = fault;
        const refused = code ? { code, message: text, inHeader } : undefined;
        return this.socket.send(replyFrame(request, this.streamid, fault.data, refused));
      }
      this.answer(request);
      if (fault.mode === 'twice') this.answer(request);
    };
    if (fault.delay) setTimeout(act, fault.delay).unref();
    else act();
  }

  private answer(request: Request): void {
    let payload: unknown = null;
    let refused: Refused | undefined;
    try {
      if (!this.aid) throw new Refusal(CODE.badToken, 'token verify failed', true);
      const handler = handlerOf(request.main, request.cmd, request.flag);
      payload = handler(new Call(this.world, this.aid, request.payload));
    } catch (error) {
      refused = refusalOf(error);
    }
    this.socket.send(replyFrame(request, this.streamid, payload, refused));
  }
}
