import { WebSocket } from 'ws';

import { BUS_EVENT_BACK, EventBus } from '@/core/eventBus';
import { showToast } from '@/core/toast';
import { getMailUnreadNumV4, getUnreadNotifyCount } from '@/data/notify/unread';
import { accountBridge } from '@/platform/accountBridge';
import { TestClock } from '@/social/sdk/testing/TestClock';
import { TestService, until } from '@/social/sdk/testing/TestService';
import { zelkorSDK } from '@/social/zelkorSDK';
import { setInitialized } from '@/store/slices/runtime';
import { store } from '@/store/store';

import { connectSocial, ensureSocial } from './connection';
import { listenToSocial } from './listenToSocial';

jest.mock('@/core/log');
jest.mock('@/core/toast');
jest.mock('@/data/notify/unread');
jest.mock('@/platform/accountBridge', () => ({
  accountBridge: { login: jest.fn(), logout: jest.fn() },
}));

zelkorSDK.useWebSocket((url) => new WebSocket(url) as never);
let clock: TestClock;
const services = [new TestService(), new TestService()];
const onLoginRefused = jest.fn();
const onBack = jest.fn();
EventBus.on(BUS_EVENT_BACK, onBack);
let stopListening: () => void;
const isReady = () => store.getState().runtime.initialized;
const socketsAre = (...counts: number[]) =>
  until(() => services.every(({ sockets }, index) => sockets.length === counts[index]));

beforeEach(async () => {
  jest.clearAllMocks();
  zelkorSDK.clock = clock = new TestClock();
  store.dispatch(setInitialized(false));
  await Promise.all(services.map((service) => service.start()));
  stopListening = listenToSocial({ onLoginRefused });
});
afterEach(async () => {
  stopListening();
  await zelkorSDK.disconnect().catch(() => {});
  await Promise.all(services.map((service) => service.stop()));
});

test('of two concurrent connects only the later one stays', async () => {
  await Promise.all(services.map(({ token }) => connectSocial(token)));
  await socketsAre(0, 1);
  expect(isReady()).toBe(true);
});

test('a new login replaces the previous connection', async () => {
  for (const { token } of services) await connectSocial(token);
  await socketsAre(0, 1);
  // Its screens have just loaded everything.
  expect(onBack).not.toHaveBeenCalled();
});

test('the app starts without the service, and a later login connects', async () => {
  const [service] = services;
  await service.stop();
  await connectSocial(service.token);
  expect(isReady()).toBe(true);
  await service.start();
  await connectSocial(service.token);
  expect(service.sockets).toHaveLength(1);
});

test('reconnects automatically after the service was down for the first hour', async () => {
  const [service] = services;
  await service.stop();
  await connectSocial(service.token);
  for (let seconds = 0; seconds < 3600; seconds += 5) {
    clock.turn(5000);
    await until(() => clock.nextIn === 5000);
  }
  await service.start();
  clock.turn(5000);
  await until(() => !!zelkorSDK.client?.isOpen());
  await until(() => onBack.mock.calls.length === 1);
  expect(service.sockets).toHaveLength(1);
}, 30_000);

test('a login replaces a guest whose socket is still opening', async () => {
  const held = services[0].holdNextSocket();
  const asGuest = connectSocial(services[0].token);
  const letIn = await held;
  const asPlayer = connectSocial(services[1].token);
  letIn();
  await Promise.all([asGuest, asPlayer]);
  await socketsAre(0, 1);
});

test('pushes refresh their own count once, however often they are sent', async () => {
  const [service] = services;
  const refreshers = [getUnreadNotifyCount, getMailUnreadNumV4].map((one) =>
    jest.mocked(one).mockResolvedValue(),
  );
  const refreshes = async () => {
    // The pushes arrive before this reply.
    await zelkorSDK.extendSendData(3, 41);
    return refreshers.map(({ mock }) => mock.calls.length);
  };
  await connectSocial(service.token);
  for (const _ of [1, 2]) service.push(7, 3, 52, {});
  expect(await refreshes()).toEqual([1, 0]);
  for (const _ of [1, 2]) service.push(8, 0, 336, { title: '补偿' });
  expect(await refreshes()).toEqual([1, 1]);
});

test('an on-demand reconnect waits for neither a hanging attempt nor the backoff', async () => {
  const [service] = services;
  const dropSocket = () => service.sockets[0].terminate();
  const askAgain = async () => {
    await Promise.all([ensureSocial(), ensureSocial()]);
    await zelkorSDK.extendSendData(3, 41);
    expect(service.frames.at(-1)?.streamid).toBe('stream-1');
  };
  await connectSocial(service.token);
  await zelkorSDK.extendSendData(3, 41);

  const held = service.holdNextSocket();
  dropSocket();
  const letIn = await held;
  await askAgain();

  dropSocket();
  await until(() => !zelkorSDK.client?.isOpen());
  await askAgain();
  letIn();
  await socketsAre(1, 0);
});

test.each([
  [40011, ['登录过期，请重新登录']],
  [40003, []],
])('error %i closes the connection and asks for one login', async (errorcode, toasts) => {
  const [service] = services;
  await connectSocial(service.token);
  service.onFrame = (frame) => service.reply(frame, {}, { errorcode });
  for (const _ of [1, 2, 3]) zelkorSDK.extendSendData(3, 41).catch(() => {});
  await socketsAre(0, 0);
  expect(jest.mocked(showToast).mock.calls.map(([text]) => text)).toEqual(toasts);
  expect(accountBridge.login).toHaveBeenCalledTimes(1);
  expect(onLoginRefused).toHaveBeenCalledTimes(1);
  expect(zelkorSDK.client?.isConnected()).toBe(false);
});
