import { act, screen } from '@testing-library/react-native';
import { WebView, type WebViewProps } from 'react-native-webview';

import { renderApp } from '@/testing/renderApp';

import { WebViewScreen } from './WebViewScreen';

const mockOpenLink = jest.fn();
jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));
jest.mock('@/hooks/useLinkParse', () => ({ useLinkParse: () => mockOpenLink }));

const url = 'https://own.example/act?id=1&token=secret';
async function open() {
  const app = renderApp(<WebViewScreen />, { route: 'webviewScreen', params: { url } });
  await act(async () => {});
  return app;
}
const page = () => jest.mocked(WebView).mock.lastCall![0] as unknown as Required<WebViewProps>;

test("the header never shows the token in a page's address", async () => {
  await open();
  const load = (title: string) =>
    act(() => page().onLoadProgress({ nativeEvent: { title, url, progress: 0.6 } } as never));
  expect(screen.getByText('https://own.example/act')).toBeTruthy();
  load('own.example/act?id=1&token=secret');
  expect(screen.getByText('https://own.example/act')).toBeTruthy();
  load('守夜活动');
  expect(screen.getByText('守夜活动')).toBeTruthy();
});

test('a page that follows its links by itself opens one, and none from behind another screen', async () => {
  const { navigation } = await open();
  mockOpenLink.mockImplementation(async () => navigation.navigate('settingScreen'));
  const follow = (link: string) => page().onShouldStartLoadWithRequest({ url: link } as never);
  await act(async () => ['vor://a', 'vor://b'].forEach(follow));
  await act(async () => ['vor://c', 'vor://d'].forEach(follow));
  expect(mockOpenLink.mock.calls).toEqual([['vor://a']]);
});
