/** @jest-environment node */
import { once } from 'node:events';
import http from 'node:http';
import net, { type AddressInfo } from 'node:net';
import { networkInterfaces } from 'node:os';

import { WebSocket } from 'ws';

import { uploadTicket } from './media/uploads';
import { startServices, type Services } from './startServices';

/**
 * Shared by the whole file: what a test changes in this world, such as a config key set through
 * /control, is still there for the later tests.
 */
let services: Services;
let bundler: http.Server;
let neighbour: http.Server;

const portOf = (address: string) => Number(address.split(':').at(-1));
const hostOf = (server: http.Server) => `127.0.0.1:${(server.address() as AddressInfo).port}`;

async function serve(name: string) {
  const server = http.createServer((request, response) => response.end(`${name} ${request.url}`));
  // Port 0 lets the system pick a free one. `hostOf` can read it only once the server listens,
  // hence the wait.
  await once(server.listen(0, '127.0.0.1'), 'listening');
  return server;
}

/** Sends the path verbatim; a URL would normalise it. */
async function send(path: string, headers = {}, body?: string) {
  const method = body ? 'POST' : 'GET';
  const request = http.request({ port: portOf(services.url), path, method, headers }).end(body);
  const [reply] = (await once(request, 'response')) as [http.IncomingMessage];
  let text = '';
  for await (const part of reply) text += part;
  return { status: reply.statusCode, headers: reply.headers, text };
}

const isReachable = (host: string, port: number) =>
  new Promise((resolve) => {
    const socket = net.connect(port, host).on('error', () => resolve(false));
    // `destroy` returns the socket, so this closes the connection and resolves to true in one
    // step.
    socket.on('connect', () => resolve(!!socket.destroy()));
  });

/** Opens a WebSocket by hand; `answer` is the server's first reply, if it sends any. */
async function upgrade(path: string) {
  // Without a listener, the error of a reset connection would be thrown and end the test run.
  const socket = net.connect(portOf(services.url), 'localhost').on('error', () => {});
  socket.write(
    `GET ${path} HTTP/1.1\r\nHost: localhost\r\nConnection: Upgrade\r\nUpgrade: websocket\r\n` +
      `Sec-WebSocket-Version: 13\r\nSec-WebSocket-Key: ${'A'.repeat(22)}==\r\n\r\n`,
  );
  // Whichever comes first counts, so a server that hangs up without a word doesn't leave the test
  // waiting.
  await new Promise((resolve) => socket.once('data', resolve).once('close', resolve));
  return socket;
}

const MULTIPART = { 'content-type': 'multipart/form-data; boundary=edge' };
/**
 * `head` may bring further header lines, as `SVG_PART` does. The blank line ends them, and the
 * content must follow directly.
 */
const part = (head: string) => `--edge\r\nContent-Disposition: form-data; ${head}\r\n\r\n`;
const SVG_PART = part('name="fpfile"; filename="a.svg"\r\nContent-Type: image/svg+xml');

beforeAll(async () => {
  // Both must listen first, because the services are started with the bundler's address.
  [bundler, neighbour] = await Promise.all([serve('bundler'), serve('neighbour')]);
  services = await startServices({ app: `http://${hostOf(bundler)}` });
});
afterAll(async () => {
  // `close` only stops new connections; those kept alive would hold the server open.
  for (const server of [bundler, neighbour]) server.close().closeAllConnections();
  await services.close();
});

it.each(['//', '/.//', 'http://'])(
  'passes "%s" and another host to the bundler only',
  async (start) => {
    const { text } = await send(`${start}${hostOf(neighbour)}/admin?a=1`);
    expect(text).toMatch(/^bundler \S*\/admin\?a=1$/);
  },
);

it('listens on loopback only, unless a host is named', async () => {
  const addresses = Object.values(networkInterfaces()).flatMap((list) => list ?? []);
  const named = await startServices({ host: 'desk.test' });
  try {
    for (const { address, internal, scopeid } of addresses) {
      // An IPv6 address with a scope can't be reached without naming its interface too.
      if (scopeid) continue;
      const ports = [services.url, services.foreignUrl, named.url].map(portOf);
      const reached = await Promise.all(ports.map((port) => isReachable(address, port)));
      // The two default ports must answer on internal addresses only, the named one on all. The
      // address is in both lists so that a failure shows which one it was.
      expect([address, ...reached]).toEqual([address, internal, internal, true]);
    }
  } finally {
    await named.close();
  }
});

// Origins are functions because this table is built before `beforeAll` has set `services`.
it.each([
  ['a foreign page', () => services.foreignUrl, 403],
  ['a sandboxed page', () => 'null', 403],
  ['an own page', () => services.url, 200],
])('answers /control from %s', async (_who, origin, status) => {
  const headers = { origin: origin() };
  const order = JSON.stringify({ config: { [origin()]: 1 } });
  expect((await send('/control', headers, order)).status).toBe(status);
  // The origin itself is the key, so each row leaves its own mark: a refused order must not have
  // changed the config either.
  expect(origin() in services.world.config).toBe(status === 200);
  expect((await send('/control/login', headers)).status).toBe(status);
});

describe('/control of a machine named for phones', () => {
  let named: Services;
  beforeAll(async () => {
    // The capital letter is deliberate: the first row below asks for 'desk.test' and must still
    // get 200.
    named = await startServices({ host: 'Desk.test' });
  });
  afterAll(() => named.close());

  // Own names and plain addresses pass. The last row begins like an address but is a name, so a
  // check of the beginning alone would let it in.
  it.each([
    ['desk.test', 200],
    ['localhost', 200],
    ['192.168.1.20', 200],
    ['[fd00::20]', 200],
    ['rebound.test', 403],
    ['127.0.0.1.rebound.test', 403],
  ])('answers the host %s with %i', async (name, status) => {
    const port = portOf(named.url);
    const request = http.get({ port, path: '/control/log', headers: { host: `${name}:${port}` } });
    const [reply] = (await once(request, 'response')) as [http.IncomingMessage];
    expect(reply.resume().statusCode).toBe(status);
  });
});

describe('survives', () => {
  // The services run in this process, so a plain request afterwards shows whether they still
  // answer.
  afterEach(async () => expect((await send('/account')).status).toBe(200));

  it.each(['//', '/?type=other'])('a WebSocket to %s that is reset', async (path) => {
    // Sends a reset instead of a normal end, which the server's side of the socket sees as an
    // error.
    (await upgrade(path)).resetAndDestroy();
  });

  it('an invalid frame on a held socket', async () => {
    const socket = await upgrade('/hot');
    socket.write(Buffer.from([0xff, 0xff, 0, 0]));
    await once(socket, 'close');
  });

  it('a form that is cut short', async () => {
    // The closing boundary is missing, so the body ends in the middle of the file.
    expect((await send('/upload', MULTIPART, `${SVG_PART}<svg`)).status).toBe(400);
  });

  it("a number as a frame's token", async () => {
    const socket = new WebSocket(`ws://localhost:${portOf(services.url)}/?type=script`);
    await once(socket, 'open');
    socket.send(`AwAA,${JSON.stringify({ header: { token: 5, rpcid: 1 }, body: { cmd: 37 } })}`);
    expect(String(await once(socket, 'message'))).toContain('token verify failed');
  });
});

it('serves an uploaded SVG without the right to run its script', async () => {
  const { token } = uploadTicket(services.world, 'open');
  const svg = '<svg xmlns="http://www.w3.org/2000/svg" width="1" height="1"><script/></svg>';
  const form = `${part('name="Authorization"')}${token}\r\n${SVG_PART}${svg}\r\n--edge--\r\n`;
  const { url } = JSON.parse((await send('/upload', MULTIPART, form)).text);
  const { headers } = await send(url.slice(services.url.length));
  // 'sandbox' without 'allow-scripts' keeps the browser from running scripts when the SVG is
  // opened as a page.
  expect(headers['content-security-policy']).toBe('sandbox');
});
