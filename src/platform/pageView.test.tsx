import { render } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';

import { PageView } from './pageView';

jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));

test.each([
  ['https://other.test/', true, 0],
  ['vor://page/news', false, 1],
  ['tel:10086', false, 0],
  ['intent://pay#Intent;scheme=wallet;end', false, 0],
])('a page that leads to %s launches no other app', (url, isLoaded, appLinks) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const onAppLink = jest.fn();
  const handlers = { onAppLink, onProgress: jest.fn(), onMessage: jest.fn(), onFail: jest.fn() };
  render(<PageView address="https://other.test/" userAgent="" script="" {...handlers} />);
  const [props] = (WebView as unknown as jest.Mock).mock.lastCall;
  expect(props.onShouldStartLoadWithRequest({ url })).toBe(isLoaded);
  expect(onAppLink).toHaveBeenCalledTimes(appLinks);
  expect(openURL).not.toHaveBeenCalled();
});
