/*
 * Accepts social sockets on an existing HTTP server and passes events of the world on to them.
 * Each accepted socket becomes a Connection, which gets its Stream by token through streamOf.
 * Notices, mails and pushes go to streams, while the close event drops connections.
 */
import type { IncomingMessage, Server } from 'node:http';

import { WebSocketServer } from 'ws';

import { mailRecord } from '../world/mails';
import type { Mail, World } from '../world/types';
import { Connection } from './connection';
import type { Push } from './frame';
import { Stream } from './stream';
import { readSocialToken } from './token';

const NOTIFY_STATE: Push = { main: 3, cmd: 52 };

export const asksForSocial = ({ url = '' }: IncomingMessage) =>
  url.startsWith('/?') && new URLSearchParams(url.slice(2)).get('type') === 'script';

/**
 * The social service, on the sockets that ask for "/?type=script…"; other upgrades are left to
 * whoever else listens to the server.
 */
export function attachSocial(server: Server, world: World): void {
  const sockets = new WebSocketServer({ noServer: true, perMessageDeflate: false });
  const connections = new Set<Connection>();
  const streams = new Map<string, Stream>();

  // One stream per token: it stays in the map when a connection closes, so a later connection with
  // the same token finds it again.
  function streamOf(token: string): Stream {
    const stream = streams.get(token) ?? new Stream(readSocialToken(token) ?? '');
    streams.set(token, stream);
    return stream;
  }

  server.on('upgrade', (request, socket, head) => {
    // The socket is left untouched, since another listener may want this upgrade.
    if (!asksForSocial(request)) return;
    // Asked only after the check above, so that foreign upgrades don't use up a fault meant for
    // this service.
    if (world.control.take('social/connect')) {
      socket.destroy();
      return;
    }
    sockets.handleUpgrade(request, socket, head, (ws) => {
      const connection = new Connection(world, ws, streamOf);
      connections.add(connection);
      ws.on('close', () => connections.delete(connection));
    });
  });

  /** Without an id: everybody. */
  const of = (aid?: string) =>
    [...streams.values()].filter((stream) => stream.aid && (!aid || stream.aid === aid));

  world.events.on('notice', (aid: string) => {
    for (const stream of of(aid)) stream.push(NOTIFY_STATE);
  });
  world.events.on('mail', (aid: string, mail: Mail) => {
    for (const stream of of(aid)) {
      if (world.players.has(stream.aid))
        stream.push({ main: 0, cmd: 336, payload: mailRecord(mail, stream.aid) });
    }
  });
  // The aid only selects the streams and is taken out of what is sent.
  world.events.on('push', ({ aid, ...push }: Push & { aid?: string }) => {
    for (const stream of of(aid)) stream.push(push);
  });
  world.events.on('close', (aid?: string) => {
    // A connection that has no stream yet is dropped only when no aid is given.
    for (const one of connections) if (!aid || one.stream?.aid === aid) one.drop();
  });
}
