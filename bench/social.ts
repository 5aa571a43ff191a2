/**
 * How fast the social client is beside a bare WebSocket that carries the same frames, and what
 * memory it keeps of many requests and pushes.
 */
import { deepStrictEqual } from 'node:assert';
import { fork, type ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { WebSocket, WebSocketServer } from 'ws';
import { systemClock } from '../src/social/sdk/clock';
import { encodeFrame, encodePayload } from '../src/social/sdk/frame';
import { SocialZelkorNet } from '../src/social/sdk/SocialZelkorNet';
import { gate, run } from './lib/run';

const COUNT = 100_000;
const ROUNDS = 10;
/** A screen asks for a few things at once. */
const IN_FLIGHT = 10;
/** Of the time of a round trip. */
const MAX_OWN_PERCENT = 50;
const MAX_KEPT_MB = 1;
/** After these, the client may forget an acknowledged push. */
const FIVE_MINUTES_MS = 300_001;

const like = { message_id: '5f1234567890' };
const liked = { data: { like_message_id: '5f1234567890' } };
const post = {
  message_id: '5f1234567890',
  user: { aid: '100001', name: '玩家甲', icon: 'http://localhost/pictures/100001.png' },
  content: '今天打了一天的世界首领，装备终于凑齐了，来晒一下新的配装，求大家点评',
  like_count: 12,
};
const tenPosts = { data: Array(10).fill(post) };

type Order = { reply: object } | { pushes: number };

/** The service, in a process of its own, so that its work isn't counted as the client's. */
function serve(): void {
  const server = new WebSocketServer({ port: 0, host: '127.0.0.1' }, () => {
    process.send?.(server.address());
  });
  let payload = '';
  server.on('connection', (socket) => {
    socket.on('message', (message) => {
      const rpcid = /"rpcid":"(\d+)"/.exec(String(message))?.[1];
      const header = `{"rpcid":"${rpcid}","streamid":"s"}`;
      socket.send(`,{"header":${header},"body":{"cmd":16,"payload":"${payload}"}}`);
    });
  });
  process.on('message', (order: Order) => {
    if ('reply' in order) {
      payload = encodePayload(order.reply);
    } else {
      const body = { cmd: 336, payload: encodePayload({ title: '官方邮件' }) };
      for (let rpcid = 1; rpcid <= order.pushes; rpcid += 1) {
        const header = { rpcid, maincmd: 0, metaData: { retran: '1' } };
        server.clients.forEach((socket) => socket.send(`,${JSON.stringify({ header, body })}`));
      }
    }
    process.send?.('done');
  });
  process.on('disconnect', () => process.exit());
}

async function tell(service: ChildProcess, order: Order): Promise<void> {
  const done = once(service, 'message');
  service.send(order);
  await done;
}

async function openBareSocket(url: string, token: string) {
  const socket = new WebSocket(url);
  await once(socket, 'open');
  const waiting: ((message: string) => void)[] = [];
  socket.on('message', (message) => waiting.shift()?.(String(message)));
  const header = { aid: '100001', token, version: '1.7.3', streamid: 's', rpcid: '12345' };
  const frame = encodeFrame(3, 0, header, { cmd: 15, payload: encodePayload(like) });
  const roundTrip = () =>
    new Promise((resolve) => {
      waiting.push(resolve);
      socket.send(frame);
    });
  return { roundTrip, close: () => socket.close() };
}

type RoundTrip = () => Promise<unknown>;

/** Microseconds a round trip. Replies are compared with `expected` once the clock has stopped. */
async function measure(roundTrip: RoundTrip, count: number, expected?: object): Promise<number> {
  const replies: unknown[] = [];
  const start = performance.now();
  let left = count;
  const keepAsking = async () => {
    while (left-- > 0) replies.push(await roundTrip());
  };
  await Promise.all(Array.from({ length: IN_FLIGHT }, keepAsking));
  const time = ((performance.now() - start) * 1000) / count;
  if (expected) for (const reply of replies) deepStrictEqual(reply, expected);
  return time;
}

/** Taken in turns, the best of each: what else the machine does disturbs both alike. */
async function compare(name: string, bare: RoundTrip, sdk: RoundTrip, expected: object) {
  let [bareTime, sdkTime] = [Infinity, Infinity];
  for (let round = 0; round < ROUNDS; round += 1) {
    bareTime = Math.min(bareTime, await measure(bare, COUNT / ROUNDS));
    sdkTime = Math.min(sdkTime, await measure(sdk, COUNT / ROUNDS, expected));
  }
  const ownShare = 1 - bareTime / sdkTime;
  const aSecond = (time: number) => Math.round(1e6 / time).toLocaleString('en');
  console.log(
    `${name}: ${aSecond(sdkTime)} requests a second, bare socket ${aSecond(bareTime)}, ` +
      `own share ${Math.round(ownShare * 100)} %`,
  );
  return ownShare;
}

setFlagsFromString('--expose-gc');
const collectGarbage: () => void = runInNewContext('gc');

function usedMb(): number {
  collectGarbage();
  return process.memoryUsage().heapUsed / 1e6;
}

async function bench(): Promise<void> {
  const service = fork(__filename, ['serve'], { execArgv: process.execArgv });
  const [{ port }] = await once(service, 'message');

  let turnedMs = 0;
  const sdk = SocialZelkorNet.getInstance();
  sdk.clock = { ...systemClock, now: () => Date.now() + turnedMs };
  sdk.useWebSocket((url) => new WebSocket(url));
  const claims = { aid: '100001', websocket: { addr: `127.0.0.1:${port}` } };
  sdk.setup(`head.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.${'s'.repeat(43)}`);
  await sdk.connect();
  const ask = () => sdk.extendSendData(3, 15, like);

  const bare = await openBareSocket(`ws://127.0.0.1:${port}`, sdk.token);
  await tell(service, { reply: liked });
  const ownShare = await compare('A like', bare.roundTrip, ask, liked);
  // Not judged: most of it is the reading of the posts themselves, which a bare socket leaves out.
  await tell(service, { reply: tenPosts });
  await compare('Ten posts', bare.roundTrip, ask, tenPosts);
  bare.close();

  await tell(service, { reply: liked });
  const before = usedMb();
  await measure(ask, COUNT, liked);
  let pushes = 0;
  sdk.inGameChat.on('mail_received_V4', () => (pushes += 1));
  await tell(service, { pushes: COUNT });
  while (pushes < COUNT) await ask();
  const full = usedMb();
  // The acknowledgement goes out six seconds after the first push.
  await new Promise((resolve) => setTimeout(resolve, 7000));
  turnedMs += FIVE_MINUTES_MS;
  await ask();
  const kept = usedMb() - before;
  console.log(
    `Memory after ${COUNT} requests and pushes: ${(full - before).toFixed(1)} MB more, ` +
      `${kept.toFixed(1)} MB once they may be forgotten`,
  );
  gate("the client's own share of a like", Math.round(ownShare * 100), MAX_OWN_PERCENT, ' %');
  gate('memory kept', kept, MAX_KEPT_MB, ' MB');
}

if (process.argv[2] === 'serve') serve();
else run(bench);
