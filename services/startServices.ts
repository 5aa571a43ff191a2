import http from 'node:http';
import type { Duplex } from 'node:stream';

import { answerCommand } from './app/appServer';
import { answerImagePoll } from './app/imageGeneration';
import { appPage, type AppSource } from './appPage/appPage';
import { holdSockets, passSockets } from './appPage/bundlerSockets';
import { phonePage } from './appPage/phoneFrame';
import { answerControl } from './control/controlRoutes';
import { listen } from './http/listen';
import { allowOrigins, readJson, sendHtml, sendJson } from './http/respond';
import { mediaRoutes } from './media/mediaRoutes';
import { accountPage } from './pages/accountPage';
import { foreignPage } from './pages/foreignPage';
import { ownPage } from './pages/ownPages';
import { answerUpdates } from './pages/updates';
import { asksForSocial, attachSocial } from './social/attachSocial';
import { createWorld } from './world/createWorld';
import type { World } from './world/types';

export interface ServicesOptions extends AppSource {
  /** The third-party page's origin takes the next port; without a port both use free ports. */
  port?: number;
  /** Name under which phones and browsers reach this machine. Without one, only this machine does. */
  host?: string;
  /** Whether edits of the app reach the open pages. */
  live?: boolean;
}

export interface Services {
  url: string;
  foreignUrl: string;
  world: World;
  close: () => Promise<void>;
}

const COMMAND = /^(?:\/(?:staging|pre|prod|lan))?\/(?:default\/msvorhalapp|vorhalhelper)\/([^/]+)$/;

const close = (server: http.Server) =>
  new Promise<void>((resolve) => {
    server.close(() => resolve());
    server.closeAllConnections();
  });

/** Starts all stand-in servers in this process, sharing one world. */
export async function startServices(options: ServicesOptions = {}): Promise<Services> {
  const { port = 0, host = 'localhost' } = options;
  const server = http.createServer();
  const baseUrl = `http://${host}:${await listen(server, port, host)}`;
  // A server doesn't close the sockets that it has handed over, such as the bundler's, but waits for them.
  const upgraded = new Set<Duplex>();
  server.on('upgrade', (_request, socket) => {
    upgraded.add(socket.once('close', () => upgraded.delete(socket)));
  });
  const world = createWorld(baseUrl);
  const answerMedia = mediaRoutes(world);
  const answerApp = appPage(baseUrl, options);

  async function answer(request: http.IncomingMessage, response: http.ServerResponse) {
    const url = new URL(request.url ?? '/', baseUrl);
    allowOrigins(response);
    if (request.method === 'OPTIONS') return void response.writeHead(204).end();

    const command = COMMAND.exec(url.pathname)?.[1];
    if (command) return answerCommand(world, command, request, response);
    if (url.pathname === '/api/v1/image') return answerImagePoll(world, request, response);
    if (await answerMedia(request, response, url)) return;

    switch (url.pathname.split('/')[1]) {
      case 'logs':
        world.control.note('log', undefined, await readJson(request));
        return sendJson(response, {});
      case 'control':
        return answerControl(world, request, response, url);
      case 'account':
        return sendHtml(response, accountPage(world, url.pathname));
      case 'pages':
      case 'act':
        return sendHtml(response, ownPage(world, url));
      case 'manifest':
      case 'hot-update':
      case 'download':
        return answerUpdates(world, response, url);
      case 'phone':
        return sendHtml(response, phonePage);
      default:
        return answerApp(request, response, url);
    }
  }

  server.on('request', (request, response) => {
    answer(request, response).catch((error: unknown) => {
      console.error(`${request.method} ${request.url}:`, error);
      if (!response.headersSent) sendJson(response, { message: String(error) }, 500);
    });
  });
  attachSocial(server, world);
  const answerPage = options.live && options.app ? passSockets(options.app) : holdSockets();
  server.on('upgrade', (request, socket, head) => {
    if (!asksForSocial(request)) answerPage(request, socket, head);
  });

  const foreign = http.createServer((_request, response) =>
    sendHtml(response, foreignPage(baseUrl)),
  );
  const foreignPort = await listen(foreign, port && port + 1, host);

  return {
    url: baseUrl,
    foreignUrl: `http://${host}:${foreignPort}`,
    world,
    async close() {
      const closed = Promise.all([close(server), close(foreign)]);
      // An open socket of the social service would block the server's close.
      world.events.emit('close');
      for (const socket of upgraded) socket.destroy();
      await closed;
    },
  };
}
