import { WebSocket } from 'ws';

import { showToast } from '@/core/toast';
import { accountBridge } from '@/platform/accountBridge';
import { TestClock } from '@/social/sdk/testing/TestClock';
import { TestService } from '@/social/sdk/testing/TestService';
import { zelkorSDK } from '@/social/zelkorSDK';
import { setInitialized } from '@/store/slices/runtime';
import { store } from '@/store/store';
import { connectSocial, ensureSocial } from './connection';
import { listenToSocial } from './listenToSocial';

jest.mock('@/core/log');
jest.mock('@/core/toast');
jest.mock('@/data/notify/unread');
jest.mock('@/platform/accountBridge', () => ({ accountBridge: { login: jest.fn() } }));

zelkorSDK.useWebSocket((url) => new WebSocket(url) as never);
zelkorSDK.clock = new TestClock();
const services = [new TestService(), new TestService()];
const onLoginRefused = jest.fn();
let stopListening: () => void;
const isReady = () => store.getState().runtime.initialized;
const settled = () => new Promise((resolve) => setTimeout(resolve, 50));

beforeEach(async () => {
  jest.clearAllMocks();
  store.dispatch(setInitialized(false));
  await Promise.all(services.map((service) => service.start()));
  stopListening = listenToSocial({ onLoginRefused });
});
afterEach(async () => {
  stopListening();
  await zelkorSDK.disconnect().catch(() => {});
  await Promise.all(services.map((service) => service.stop()));
});

test('of two connects at once the later one stays, alone', async () => {
  await Promise.all(services.map(({ token }) => connectSocial(token)));
  await settled();
  expect(services.map(({ sockets }) => sockets.length)).toEqual([0, 1]);
  expect(isReady()).toBe(true);
});

test('a next login takes the place of the connection before', async () => {
  for (const { token } of services) await connectSocial(token);
  await settled();
  expect(services.map(({ sockets }) => sockets.length)).toEqual([0, 1]);
});

test('the app starts without the service, and a later login finds it', async () => {
  const [service] = services;
  await service.stop();
  await connectSocial(service.token);
  expect(isReady()).toBe(true);
  await service.start();
  await connectSocial(service.token);
  expect(service.sockets).toHaveLength(1);
});

test('a connection lost twice in a row is there again when somebody needs it', async () => {
  const [service] = services;
  await connectSocial(service.token);
  for (const _ of [1, 2]) {
    service.sockets.forEach((socket) => socket.terminate());
    await settled();
    await Promise.all([ensureSocial(), ensureSocial()]);
    expect(await zelkorSDK.extendSendData(3, 41, { sent: true })).toEqual({ sent: true });
  }
  expect(service.sockets).toHaveLength(1);
});

test.each([
  [40011, ['登录过期，请重新登录']],
  [40003, []],
])('error %i takes the connection down and asks for one login', async (errorcode, toasts) => {
  const [service] = services;
  await connectSocial(service.token);
  service.onFrame = (frame) => service.reply(frame, {}, { errorcode });
  for (const _ of [1, 2, 3]) zelkorSDK.extendSendData(3, 41).catch(() => {});
  await settled();
  expect(jest.mocked(showToast).mock.calls.map(([text]) => text)).toEqual(toasts);
  expect(accountBridge.login).toHaveBeenCalledTimes(1);
  expect(onLoginRefused).toHaveBeenCalledTimes(1);
  expect(zelkorSDK.client?.isConnected()).toBe(false);
});
