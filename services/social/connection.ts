import type { WebSocket } from 'ws';

import { MainCmd } from '../../src/social/sdk/codes';
import type { World } from '../world/types';
import { Call, CODE, Refusal } from './call';
import { handlerOf } from './commands';
import { readRequest, replyFrame, type Refused, type Request } from './frame';
import type { Stream } from './stream';

const RESEND_MS = 4000;

const refusalOf = (error: unknown): Refused =>
  error instanceof Refusal ? error : { code: 500, message: String(error) };

/** One socket of one player. */
export class Connection {
  /** Known from the first frame on. */
  stream?: Stream;

  constructor(
    private readonly world: World,
    private readonly socket: WebSocket,
    private readonly streamOf: (token: string) => Stream,
  ) {
    const resend = setInterval(() => this.stream?.repeat(), RESEND_MS).unref();
    socket.on('message', (data) => this.receive(String(data)));
    socket.on('close', () => clearInterval(resend));
    socket.on('error', () => socket.terminate());
  }

  /** Without a close frame, as when the network is gone. */
  drop(): void {
    this.socket.terminate();
  }

  private receive(message: string): void {
    const request = readRequest(message);
    if (!request) return;
    const stream = this.streamOf(request.token);
    stream.confirm(request.acked);
    if (stream !== this.stream) stream.continueOn(this.socket);
    this.stream = stream;

    const target = `${request.main}/${request.cmd}`;
    const isKeepalive = request.main === MainCmd.SOCIAL_MESH;
    if (!isKeepalive) this.world.control.note('social', target, request.payload);
    const fault = this.world.control.take(target) ?? this.world.control.take('social');
    if (!fault) return this.socket.send(this.reply(request, stream));

    const act = () => {
      if (fault.mode === 'silent') return;
      if (fault.mode === 'drop') return this.drop();
      if (fault.mode === 'notJson') return this.socket.send('AAAA,<html>502</html>');
      if (fault.code || fault.data !== undefined) {
        const { code, message: text = 'refused', inHeader } = fault;
        const refused = code ? { code, message: text, inHeader } : undefined;
        return this.socket.send(replyFrame(request, stream.id, fault.data, refused));
      }
      const reply = this.reply(request, stream);
      this.socket.send(reply);
      if (fault.mode === 'twice') this.socket.send(reply);
    };
    if (fault.delay) setTimeout(act, fault.delay).unref();
    else act();
  }

  private reply(request: Request, { id, aid }: Stream): string {
    try {
      if (!aid) throw new Refusal(CODE.badToken, 'token verify failed', true);
      const handler = handlerOf(request.main, request.cmd, request.flag);
      return replyFrame(request, id, handler(new Call(this.world, aid, request.payload)));
    } catch (error) {
      return replyFrame(request, id, null, refusalOf(error));
    }
  }
}
