import type { AddressInfo } from 'node:net';

import { WebSocketServer, type WebSocket } from 'ws';

import { decodePayload, encodePayload, type IncomingHeader } from '../frame';

interface ReceivedFrame {
  prefix: string;
  rpcid: string;
  streamid: string;
  acknowledged?: string;
  cmd: number;
  payload: unknown;
  socket: WebSocket;
}

/** A social service on a real socket, which answers each command as the test says. */
export class TestService {
  frames: ReceivedFrame[] = [];
  /** By default every command gets its own payload back. */
  onFrame: (frame: ReceivedFrame) => void = (frame) => this.reply(frame, frame.payload);
  port = 0;

  private server?: WebSocketServer;
  private onHandshake?: (letIn: () => void) => void;

  async start(): Promise<void> {
    const server = new WebSocketServer({
      port: this.port,
      host: '127.0.0.1',
      verifyClient: (_, answer) => {
        const { onHandshake } = this;
        this.onHandshake = undefined;
        if (onHandshake) onHandshake(() => answer(true));
        else answer(true);
      },
    });
    this.server = server;
    server.on('connection', (socket) => {
      socket.on('message', (message) => this.receive(String(message), socket));
    });
    await new Promise((resolve) => server.once('listening', resolve));
    this.port = (server.address() as AddressInfo).port;
  }

  /** Drops its connections without a close frame, like a crashed service. */
  async stop(): Promise<void> {
    this.sockets.forEach((socket) => socket.terminate());
    await new Promise((resolve) => this.server?.close(resolve));
  }

  /** Holds the next socket's handshake. Once it arrives, resolves with a function that accepts it. */
  holdNextSocket(): Promise<() => void> {
    return new Promise((resolve) => (this.onHandshake = resolve));
  }

  get sockets(): WebSocket[] {
    return [...(this.server?.clients ?? [])];
  }

  get token(): string {
    const claims = { aid: '12', websocket: { addr: `127.0.0.1:${this.port}` } };
    return `head.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.signature`;
  }

  reply(frame: ReceivedFrame, payload: unknown, header: IncomingHeader = {}, body = {}): void {
    this.send(
      frame.socket,
      { rpcid: frame.rpcid, streamid: 'stream-1', ...header },
      { cmd: frame.cmd + 1, payload: encodePayload(payload as object), ...body },
    );
  }

  push(rpcid: number, mainCmd: number, cmd: number, payload: object, metaData = {}): void {
    const header = { rpcid, maincmd: mainCmd, metaData: { retran: '1', ...metaData } };
    this.sockets.forEach((socket) => {
      this.send(socket, header, { cmd, payload: encodePayload(payload) });
    });
  }

  private send(socket: WebSocket, header: IncomingHeader, body: object): void {
    socket.send(`any prefix,${JSON.stringify({ header, body })}`);
  }

  private receive(message: string, socket: WebSocket): void {
    const { header, body } = JSON.parse(message.slice(5));
    const frame: ReceivedFrame = {
      prefix: message.slice(0, 5),
      rpcid: header.rpcid,
      streamid: header.streamid,
      acknowledged: header.metaData?.['retran-ack'],
      cmd: body.cmd,
      payload: decodePayload(body.payload),
      socket,
    };
    this.frames.push(frame);
    this.onFrame(frame);
  }
}

/** Waits, in real time, for the effects of socket events. */
export async function until(isTrue: () => boolean): Promise<void> {
  const giveUp = Date.now() + 4000;
  while (!isTrue()) {
    if (Date.now() > giveUp) throw new Error(`Never came true: ${isTrue}`);
    await new Promise((resolve) => setTimeout(resolve, 1));
  }
}
