/** @jest-environment node */
import { WebSocket } from 'ws';

import { SdkResult } from './codes';
import { SocialZelkorNet } from './SocialZelkorNet';
import { TestClock } from './testing/TestClock';
import { TestService, until } from './testing/TestService';

let service: TestService;
let sdk: SocialZelkorNet;

const makeToken = (claims: unknown) =>
  `head.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.signature`;

beforeEach(async () => {
  service = new TestService();
  await service.start();
  sdk = new SocialZelkorNet();
  sdk.clock = new TestClock();
  sdk.useWebSocket((url) => new WebSocket(url));
});

afterEach(async () => {
  await sdk.disconnect().catch(() => {});
  await service.stop();
});

test.each([
  [true, 'wss'],
  [undefined, 'ws'],
])('takes user and address from the token, tls %s', (tls, scheme) => {
  const urls: string[] = [];
  sdk.useWebSocket((url) => {
    urls.push(url);
    throw new Error('no network');
  });
  const token = makeToken({ aid: '12', name: '玩家>>>???', websocket: { addr: 'host:1', tls } });
  expect(sdk.setup(token)).toBe(SdkResult.SUCCESS);
  expect(sdk.tokenInfo).toMatchObject({ aid: '12', name: '玩家>>>???' });
  void sdk.connect();
  expect(urls).toEqual([
    `${scheme}://host:1?type=script&script=javascript&engine=h5&client_type=mos2&script_version=1.7.3&retran=1`,
  ]);
});

test('reads a token whose bytes are not UTF-8', () => {
  const claims = Buffer.from('{"aid":"é","websocket":{"addr":"host:1"}}', 'latin1');
  expect(sdk.setup(`head.${claims.toString('base64url')}.signature`)).toBe(SdkResult.SUCCESS);
  expect(sdk.tokenInfo?.aid).toBe('é');
});

test.each([
  ['no token', ''],
  ['no JSON', 'a.b.c'],
  ['no record', makeToken(null)],
  ['no user', makeToken({ aid: '', websocket: { addr: 'host:1' } })],
  ['no address', makeToken({ aid: '12' })],
])('a set-up with %s leaves nothing of the one before', async (_, token) => {
  sdk.setup(service.token);
  expect(sdk.setup(token)).toBe(SdkResult.ERROR);
  expect(sdk.token).toBe('');
  expect(await sdk.connect()).toBe(SdkResult.ERROR);
  await expect(sdk.extendSendData(3, 41)).rejects.toThrow();
  await expect(sdk.disconnect()).rejects.toThrow();
});

test('a connected client stays through another set-up and another connect', async () => {
  sdk.setup(service.token);
  expect(await sdk.connect()).toBe(SdkResult.SUCCESS);
  expect(await sdk.connect()).toBe(SdkResult.ERROR);
  expect(sdk.setup(service.token)).toBe(SdkResult.ERROR);
  expect(await sdk.extendSendData(3, 99, { a: 1 })).toEqual({ a: 1 });
  expect(service.frames).toMatchObject([{ prefix: 'AwAA,', cmd: 99 }]);
});

test('listeners outlive the client, and receive each push once', async () => {
  const onDisconnect = jest.fn();
  const onMail = jest.fn();
  sdk.on('disconnect', onDisconnect);
  sdk.inGameChat.on('mail_received_V4', onMail);
  for (const title of ['first', 'second']) {
    sdk.setup(service.token);
    await sdk.connect();
    service.push(7, 0, 336, { title });
    await until(() => onMail.mock.calls.at(-1)?.[0].title === title);
    await sdk.disconnect();
  }
  expect(onMail).toHaveBeenCalledTimes(2);
  expect(onDisconnect).toHaveBeenCalledTimes(2);
});

test('a client replaced while its socket opened is closed without events', async () => {
  const onDisconnect = jest.fn();
  sdk.on('disconnect', onDisconnect);
  sdk.setup(service.token);
  const guest = sdk.connect();
  sdk.setup(service.token);
  const user = sdk.connect();
  expect(await Promise.all([guest, user])).toEqual([SdkResult.ERROR, SdkResult.SUCCESS]);
  await until(() => service.sockets.length === 1);
  expect(await sdk.extendSendData(3, 41, { a: 1 })).toEqual({ a: 1 });
  expect(onDisconnect).not.toHaveBeenCalled();
});
