import { runInThisContext } from 'node:vm';

import { configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { WebSocket } from 'ws';

import { loginTicket } from '../../services/app/account';
import { startServices, type Services } from '../../services/startServices';

// The whole app, with the native platform files that the e2e tests never load.

jest.mock('expo-splash-screen');
jest.mock('expo-video', () => ({}));
jest.mock('expo-media-library', () => ({}));
jest.mock('react-native-webview', () => {
  const { View } = require('react-native');
  return { WebView: (props: object) => <View testID="page" {...props} /> };
});
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
  require('@/testing/fixedLayout').fixedLayout(300),
);
jest.mock('@/core/log');

// A screen's files are transformed when it first opens.
configure({ asyncUtilTimeout: 60_000 });
jest.setTimeout(180_000);

let services: Services;
let App: ComponentType;

beforeAll(async () => {
  services = await startServices();
  // The app reads its settings as it is loaded.
  Object.assign(globalThis, { appSettings: { SERVER_ORIGIN: services.url, APP_ENV: 'prod' } });
  ({ App } = await import('./App'));
  // Node's own, in place of those that need a phone.
  Object.assign(globalThis, { fetch: runInThisContext('fetch'), WebSocket });
});
afterAll(async () => {
  (await import('@/data/account/session')).stopTokenRefresh();
  // Rejects if the test failed before connecting; the servers must still close.
  await (await import('@/social/zelkorSDK')).zelkorSDK.disconnect().catch(() => {});
  (await import('@/core/queries')).queryClient.clear();
  await services.close();
});

test('a guest comes from the start to a post, logs in and comments on it', async () => {
  const { world } = services;
  const { store } = await import('@/store/store');
  const { getAppUid } = await import('@/store/slices/user');
  void (await import('./startUp')).startUp();
  render(<App />);

  fireEvent(await screen.findByLabelText('社区'), 'accessibilityAction');
  fireEvent.press((await screen.findAllByTestId('post'))[0]);
  fireEvent.press(await screen.findByText('请输入评论'));

  const { aid } = [...world.players.values()].find(({ login }) => login)!;
  const data = JSON.stringify({ type: 'login', sauth_json: loginTicket(aid) });
  fireEvent(await screen.findByTestId('page'), 'message', { nativeEvent: { data } });
  await waitFor(() => expect(getAppUid(store.getState())).toBeTruthy());

  fireEvent.press(await screen.findByText('请输入评论'));
  fireEvent.changeText(await screen.findByPlaceholderText('请输入评论'), '从手机上写的');
  fireEvent.press(screen.getByText('发布'));
  await screen.findByText('评论成功');
  expect(screen.getByText('从手机上写的')).toBeTruthy();
  // Its timer would outlive the test.
  await waitFor(() => expect(screen.queryByText('评论成功')).toBeNull());
});
