import type { Server } from 'node:http';
import { WebSocketServer } from 'ws';
import { mailRecord } from '../world/mails';
import type { Mail, World } from '../world/types';
import { Connection, type Push } from './connection';

const NOTIFY_STATE: Push = { main: 3, cmd: 52 };

/**
 * The social service, on the sockets that ask for "/?type=script…"; other upgrades are left to
 * whoever else listens to the server.
 */
export function attachSocial(server: Server, world: World): void {
  const sockets = new WebSocketServer({ noServer: true, perMessageDeflate: false });
  const connections = new Set<Connection>();

  server.on('upgrade', (request, socket, head) => {
    const { pathname, searchParams } = new URL(request.url ?? '/', 'http://any');
    if (pathname !== '/' || searchParams.get('type') !== 'script') return;
    if (world.control.take('social/connect')) {
      socket.destroy();
      return;
    }
    sockets.handleUpgrade(request, socket, head, (ws) => {
      const connection = new Connection(world, ws);
      connections.add(connection);
      ws.on('close', () => connections.delete(connection));
    });
  });

  /** Without an id: everybody. */
  const of = (aid?: string) => [...connections].filter((one) => !aid || one.aid === aid);

  world.events.on('notice', (aid: string) => {
    for (const one of of(aid)) one.push(NOTIFY_STATE);
  });
  world.events.on('mail', (aid: string, mail: Mail) => {
    for (const one of of(aid)) {
      if (world.players.has(one.aid))
        one.push({ main: 0, cmd: 336, payload: mailRecord(mail, one.aid) });
    }
  });
  world.events.on('push', ({ aid, ...push }: Push & { aid?: string }) => {
    for (const one of of(aid)) one.push(push);
  });
  world.events.on('close', (aid?: string) => {
    for (const one of of(aid)) one.drop();
  });
}
