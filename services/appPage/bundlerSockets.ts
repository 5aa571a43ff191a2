import type { IncomingMessage } from 'node:http';
import net from 'node:net';
import type { Duplex } from 'node:stream';

import { WebSocketServer } from 'ws';

type Upgrade = (request: IncomingMessage, socket: Duplex, head: Buffer) => void;

/** Proxies a page's WebSockets to the bundler, for hot reloading. */
export function passSockets(app: string): Upgrade {
  const { hostname, port } = new URL(app);
  return ({ method, url, rawHeaders }, socket, head) => {
    const bundler = net.connect(Number(port), hostname);
    bundler.write(`${method} ${url} HTTP/1.1\r\n`);
    for (let i = 0; i < rawHeaders.length; i += 2) {
      bundler.write(`${rawHeaders[i]}: ${rawHeaders[i + 1]}\r\n`);
    }
    bundler.write('\r\n');
    bundler.write(head);
    socket.pipe(bundler).pipe(socket);
    socket.on('error', () => bundler.destroy());
    bundler.on('error', () => socket.destroy());
  };
}

/** Holds the sockets open but silent, so that an edit reloads no page. */
export function holdSockets(): Upgrade {
  const silent = new WebSocketServer({ noServer: true });
  return (request, socket, head) =>
    silent.handleUpgrade(request, socket, head, (held) => held.on('error', () => held.terminate()));
}
