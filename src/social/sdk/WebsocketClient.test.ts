/** @jest-environment node */
import { createServer, type Socket } from 'node:net';

import { WebSocket } from 'ws';

import { ReconnectState } from './codes';
import type { SocialSocket } from './socket';
import { TestClock } from './testing/TestClock';
import { TestService, until } from './testing/TestService';
import { WebsocketClient } from './WebsocketClient';

let clock: TestClock;
let service: TestService;
let client: WebsocketClient;
let reconnects: ReconnectState[];
let pushes: string[];

/** The client's errors, as its callers read them. */
const timeout = { code: 408, message: expect.stringContaining('Request Timeout') };
const notOpen = { code: 408, message: expect.stringContaining('websocket state error') };

const KEEPALIVE = 'AQAB,';

function makeClient(createSocket: (url: string) => SocialSocket = (url) => new WebSocket(url)) {
  const url = `ws://127.0.0.1:${service.port}`;
  const made = new WebsocketClient({
    url,
    token: 't',
    aid: '12',
    version: '1',
    clock,
    createSocket,
  });
  // Captures this test's lists: a leftover client must not write to the next test's.
  const [ownReconnects, ownPushes] = [reconnects, pushes];
  made.on('reconnect', (state) => ownReconnects.push(state));
  made.on('server_call', ({ responseBody }) => ownPushes.push(atob(responseBody.payload ?? '')));
  return made;
}

const ask = (payload: object = {}, asked = client) => asked.sendCmd(3, 41, payload);
const received = (cmd = 41) => service.frames.filter((frame) => frame.cmd === cmd);

/** Waits in real time for pending socket events. */
const pause = () => new Promise((resolve) => setTimeout(resolve, 5));

/** Advances the clock by five seconds at a time, and waits for each reconnect to end. */
async function live(seconds: number, isOver = () => false) {
  for (let passed = 0; passed < seconds && !isOver(); passed += 5) {
    clock.turn(5000);
    await until(() => reconnects.at(-1) !== ReconnectState.START);
  }
}

beforeEach(async () => {
  clock = new TestClock();
  reconnects = [];
  pushes = [];
  service = new TestService();
  await service.start();
  client = makeClient();
  await client.connect();
});

afterEach(async () => {
  await service.stop();
});

test('numbers its requests and takes the stream id over', async () => {
  expect(await ask({ message_id: '好' })).toEqual({ message_id: '好' });
  await ask();
  expect(received()).toMatchObject([
    { prefix: 'AwAA,', rpcid: '1', streamid: '', payload: { message_id: '好' } },
    { rpcid: '2', streamid: 'stream-1' },
  ]);
});

test.each([
  ['no payload', {}, { payload: undefined }, null],
  ['a false payload', {}, { payload: btoa('0') }, null],
])('resolves with null on %s', async (_, header, body, expected) => {
  service.onFrame = (frame) => service.reply(frame, {}, header, body);
  expect(await ask()).toBe(expected);
});

test.each([
  ['body', {}, { errorcode: 40037, errormsg: 'no' }, 40037, 0],
  ['header', { errorcode: 40003, errormsg: 'no' }, { errorcode: 40037 }, 40003, 1],
])('fails with the error of the %s', async (_, header, body, code, serverErrors) => {
  const onServerError = jest.fn();
  client.on('server_error', onServerError);
  service.onFrame = (frame) => service.reply(frame, { why: 1 }, header, body);
  await expect(ask()).rejects.toMatchObject({ code, payload: { why: 1 } });
  expect(onServerError).toHaveBeenCalledTimes(serverErrors);
});

test('detects a refused token in a header-only frame', async () => {
  const refused = new Promise((resolve) => client.on('server_error', resolve));
  service.sockets[0].send('x,{"header":{"errorcode":40011}}');
  expect(await refused).toMatchObject({ code: 40011 });
});

test('a broken listener keeps neither the reply from its caller nor the event from others', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation(() => {});
  const next = jest.fn();
  client.on('message', () => {
    throw new Error('broken');
  });
  client.on('message', next);
  await ask();
  expect(next).toHaveBeenCalledTimes(1);
  expect(report).toHaveBeenCalled();
  report.mockRestore();
});

describe('replies out of order', () => {
  test('late, duplicate, unmatched and unreadable ones change nothing', async () => {
    service.onFrame = () => {};
    const late = ask();
    await until(() => received().length === 1);
    clock.turn(3000);
    await expect(late).rejects.toMatchObject(timeout);

    const [frame] = received();
    service.reply(frame, {});
    service.reply({ ...frame, rpcid: '999' }, {});
    service.reply(frame, {}, {}, { payload: '%%%' });
    frame.socket.send('x,{"header"');
    frame.socket.send('null');
    frame.socket.send('x,{"body":{}}');
    frame.socket.send(Buffer.from([1, 2, 3]));
    service.onFrame = (next) => {
      service.reply(next, { answer: 1 });
      service.reply(next, { answer: 2 });
    };
    expect(await ask()).toEqual({ answer: 1 });
    expect(await ask()).toEqual({ answer: 1 });
  });

  test('an unreadable reply leaves its request to the timeout', async () => {
    service.onFrame = (frame) => service.reply(frame, {}, {}, { payload: '%%%' });
    const asked = ask();
    await until(() => received().length === 1);
    clock.turn(3000);
    await expect(asked).rejects.toMatchObject(timeout);
  });
});

describe('a lost connection', () => {
  test('while opening: fails, and a later attempt connects', async () => {
    const held: Socket[] = [];
    const silent = createServer((socket) => held.push(socket)).listen(0, '127.0.0.1');
    await until(() => silent.listening);
    const { port } = silent.address() as { port: number };
    const urls = [`ws://127.0.0.1:${port}`, `ws://127.0.0.1:${service.port}`];
    const opening = makeClient(() => new WebSocket(urls.shift()!));
    const connected = opening.connect();
    await until(() => held.length === 1);
    held[0].destroy();
    await expect(connected).rejects.toThrow('Connect websocket error');
    expect(opening.isConnected()).toBe(false);
    await opening.connect();
    expect(await ask({ a: 1 }, opening)).toEqual({ a: 1 });
    silent.close();
  });

  test('with requests in flight: they time out, the next ones go over a new socket', async () => {
    service.onFrame = () => {};
    const asked = [ask(), ask()];
    await until(() => received().length === 2);
    service.sockets[0].terminate();
    await until(() => reconnects.length === 2);
    clock.turn(3000);
    const timedOut = { status: 'rejected', reason: timeout };
    expect(await Promise.allSettled(asked)).toMatchObject([timedOut, timedOut]);
    expect(reconnects).toEqual([ReconnectState.START, ReconnectState.SUCCESS]);

    service.onFrame = (frame) => service.reply(frame, { back: true });
    expect(await ask()).toEqual({ back: true });
    expect(service.sockets).toHaveLength(1);
  });

  test('while reopening, silently: the attempt is abandoned for another', async () => {
    const held = service.holdNextSocket();
    service.sockets[0].terminate();
    const letIn = await held;
    clock.turn(30_000);
    await until(() => reconnects.at(-1) === ReconnectState.FAIL);
    letIn();
    await live(10);
    expect(await ask({ a: 1 })).toEqual({ a: 1 });
    await until(() => service.sockets.length === 1);
  });

  test('a request while the socket is down fails at once', async () => {
    await service.stop();
    await until(() => reconnects.length === 2);
    await expect(ask()).rejects.toMatchObject(notOpen);
    await service.start();
  });

  test('during a logout: the logout completes, and no new socket is opened', async () => {
    const onDisconnect = jest.fn();
    client.on('disconnect', onDisconnect);
    const [socket] = service.sockets;
    const disconnected = client.disconnect();
    socket.terminate();
    await disconnected;
    await live(30);
    expect(onDisconnect).toHaveBeenCalledWith(1);
    expect(reconnects).toEqual([]);
    await expect(client.disconnect()).rejects.toThrow('Client is not connected');
    await expect(ask()).rejects.toThrow('Websocket not connected');
  });

  test('a network that is dead at the logout delays it for three seconds at most', async () => {
    service.sockets[0].pause();
    let hasEnded = false;
    const disconnected = client.disconnect().then(() => (hasEnded = true));
    clock.turn(2999);
    await pause();
    expect(hasEnded).toBe(false);
    clock.turn(1);
    await disconnected;
  });

  test('for an hour: reconnects automatically and receives the queued pushes', async () => {
    await service.stop();
    await until(() => reconnects.length === 2);
    await live(3600);
    expect(reconnects.length).toBeLessThan(2 * (3600 / 20));
    expect(reconnects).not.toContain(ReconnectState.SUCCESS);
    await service.start();
    await live(40, () => client.isOpen());
    expect(reconnects.at(-1)).toBe(ReconnectState.SUCCESS);
    service.push(7, 0, 336, { title: 'a' });
    expect(await ask({ a: 1 })).toEqual({ a: 1 });
    expect(pushes).toEqual(['{"title":"a"}']);
    expect(service.sockets).toHaveLength(1);
  }, 20_000);

  test.each([
    [1000, 'at the next keepalive'],
    [1011, 'at once'],
  ])('a close with code %i reconnects %s', async (code, when) => {
    service.sockets[0].close(code);
    if (when !== 'at once') {
      await until(() => !client.isOpen() && service.sockets.length === 0);
      await pause();
      expect(reconnects).toEqual([]);
      clock.turn(10_000);
    }
    await until(() => reconnects.length === 2);
    expect(await ask({ a: 1 })).toEqual({ a: 1 });
  });
});

describe('a replaced socket', () => {
  test('still delivers its replies, then is closed', async () => {
    service.onFrame = () => {};
    const unanswered = ask({ n: 1 });
    unanswered.catch(() => {});
    await until(() => received().length === 1);
    clock.turn(2000);
    const slow = ask({ n: 2 });
    await until(() => received().length === 2);
    clock.turn(1000);
    await until(() => reconnects.length === 2);
    expect(service.sockets).toHaveLength(2);
    service.reply(received()[1], { slow: true });
    expect(await slow).toEqual({ slow: true });
    clock.turn(3000);
    await until(() => service.sockets.length === 1);
    expect(reconnects).toHaveLength(2);
  });

  test('one that opens after the logout is closed', async () => {
    const opened: WebSocket[] = [];
    const other = makeClient((url) => {
      const socket = new WebSocket(url);
      opened.push(socket);
      return socket;
    });
    await other.connect();
    const reconnecting = new Promise((resolve) => other.on('reconnect', resolve));
    opened[0].terminate();
    await reconnecting;
    await other.disconnect();
    await until(() => opened[1].readyState === WebSocket.CLOSED);
    expect(reconnects).toEqual([ReconnectState.START]);
    expect(other.isConnected()).toBe(false);
  });

  test('a slow first one does not bring back a login that has ended since', async () => {
    const held = service.holdNextSocket();
    const other = makeClient();
    const slow = other.connect();
    const letIn = await held;
    await other.connect();
    await other.disconnect();
    letIn();
    await expect(slow).rejects.toThrow('Connect websocket error');
    expect(other.isConnected()).toBe(false);
  });

  test('of two connects at once, one socket stays', async () => {
    const twice = makeClient();
    const results = await Promise.allSettled([twice.connect(), twice.connect()]);
    expect(results.map(({ status }) => status).sort()).toEqual(['fulfilled', 'rejected']);
    await until(() => service.sockets.length === 2);
  });
});

describe('pushes', () => {
  const acknowledgements = () =>
    service.frames.filter(({ acknowledged }) => acknowledged).map((frame) => frame.acknowledged);

  test('are delivered once and acknowledged together after six seconds', async () => {
    service.push(7, 0, 336, { n: 1 });
    await until(() => pushes.length === 1);
    clock.turn(2000);
    service.push(7, 0, 336, { n: 1 });
    service.push(8, 0, 336, { n: 2 });
    await until(() => pushes.length === 2);
    await ask();
    expect(acknowledgements()).toEqual([]);

    clock.turn(4000);
    await until(() => acknowledgements().length === 1);
    expect(service.frames.at(-1)).toMatchObject({ prefix: KEEPALIVE, cmd: 0, acknowledged: '7,8' });
    // Its reply arrives before this one's.
    await ask();
    const sent = acknowledgements().length;
    await ask();
    expect(acknowledgements()).toHaveLength(sent);

    service.push(7, 0, 336, { n: 1 });
    await ask();
    clock.turn(300_000);
    service.push(8, 0, 336, { n: 2 });
    await ask();
    expect(pushes).toHaveLength(2);
    clock.turn(1);
    service.push(7, 0, 336, { n: 1 });
    await until(() => pushes.length === 3);
  });

  test('are acknowledged with the next requests until a reply confirms them, also over a new socket', async () => {
    service.push(7, 0, 336, { n: 1 });
    await until(() => pushes.length === 1);
    service.onFrame = () => {};
    clock.turn(6000);
    await until(() => acknowledgements().length === 1);
    service.sockets[0].terminate();
    await until(() => reconnects.length === 2);
    service.push(7, 0, 336, { n: 1 });
    service.onFrame = (frame) => service.reply(frame, {});
    await ask();
    await ask();
    expect(acknowledgements()).toEqual(['7', '7']);
    expect(pushes).toHaveLength(1);
  });

  test('marked as a first packet are delivered whatever was seen', async () => {
    service.push(7, 0, 336, { n: 1 });
    service.push(7, 0, 336, { n: 1 }, { 'first-push-packet': '1' });
    await until(() => pushes.length === 2);
  });
});

test('sends a keepalive on an idle connection every ten seconds', async () => {
  for (const count of [1, 2, 3]) {
    clock.turn(10_000);
    // The keepalive's reply arrives before this one's.
    await ask();
    expect(service.frames.filter(({ prefix }) => prefix === KEEPALIVE)).toHaveLength(count);
  }
});
