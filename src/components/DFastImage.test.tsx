import { act, render, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { BUS_EVENT_BACK, EventBus } from '@/core/eventBus';
import { baseGet } from '@/core/request';
import { FILE_SERVICE_DOMAIN } from '@/core/settings';
import type { ImageViewProps } from '@/platform/imageView.types';

jest.mock('@/core/request', () => ({ baseGet: jest.fn() }));
jest.mock('@/platform/imageView', () => {
  const { View } = jest.requireActual('react-native');
  return { ImageView: (props: object) => <View testID="picture" {...props} /> };
});

const get = jest.mocked(baseGet);
const uri = `https://${FILE_SERVICE_DOMAIN}/a.jpg?v=1`;
const shown = () => screen.getByTestId('picture').props as ImageViewProps;
const fail = () =>
  act(async () => {
    shown().onError?.();
  });

beforeEach(() => get.mockReset());

test.each([
  ['under review', { review_status: 2 }, images['components/errorImage/verify'].source],
  ['refused', { review_status: 3 }, images['components/errorImage/fail'].source],
  ['passed', { review_status: 1 }, undefined],
  ['without a status', {}, undefined],
])('a failed picture that is %s', async (_name, reply, fallback) => {
  get.mockResolvedValue(reply);
  const onError = jest.fn();
  render(<DFastImage source={{ uri }} resizeMode="cover" onError={onError} />);
  await fail();

  expect(get.mock.calls[0][0].url).toBe(`https://${FILE_SERVICE_DOMAIN}/a.jpg/review_status`);
  expect(onError).toHaveBeenCalledTimes(1);
  if (fallback) expect(shown()).toMatchObject({ source: fallback, resizeMode: 'contain' });
  else expect(shown()).toMatchObject({ source: { uri }, resizeMode: 'cover' });
});

test('the review status is requested only for pictures of the file service', async () => {
  const onError = jest.fn();
  render(<DFastImage source={{ uri: 'https://other.test/a.jpg' }} onError={onError} />);
  await fail();
  expect(get).not.toHaveBeenCalled();
  expect(onError).toHaveBeenCalledTimes(1);
});

test('a review status that arrives after the source changed is ignored', async () => {
  let answer: (reply: object) => void = () => {};
  get.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const onError = jest.fn();
  render(<DFastImage source={{ uri }} onError={onError} />);
  await fail();
  screen.rerender(<DFastImage source={{ uri: 'https://other.test/b.jpg' }} onError={onError} />);
  await act(async () => answer({ review_status: 3 }));
  expect(shown().source).toMatchObject({ uri: 'https://other.test/b.jpg' });
  expect(onError).not.toHaveBeenCalled();
});

test('another picture replaces the fallback', async () => {
  get.mockResolvedValue({ review_status: 3 });
  render(<DFastImage source={{ uri }} />);
  await fail();
  screen.rerender(<DFastImage source={{ uri: 'https://other.test/b.jpg' }} />);
  await waitFor(() => expect(shown().source).toMatchObject({ uri: 'https://other.test/b.jpg' }));
});

test('sends the app as user agent and keeps the other headers; a size overrides the style', () => {
  const headers = { 'User-Agent': 'other', token: 't' };
  render(<DFastImage source={{ uri, headers }} size={40} style={{ width: 10 }} />);
  const { source, style } = shown();
  expect(source).toMatchObject({
    headers: { token: 't', 'User-Agent': expect.stringContaining('vorhalHelper') },
  });
  expect(StyleSheet.flatten(style)).toMatchObject({ width: 40, height: 40 });
});

test.each([
  ['once the app is back', () => EventBus.emit(BUS_EVENT_BACK)],
  ['after a gap that nothing reported', () => jest.advanceTimersByTime(5000)],
])('a picture that was lost is loaded again %s', async (_name, pass) => {
  jest.useFakeTimers();
  render(<DFastImage source={{ uri: 'https://other.test/a.jpg' }} />);
  const lost = screen.getByTestId('picture');
  act(pass);
  expect(screen.getByTestId('picture')).toBe(lost);
  await fail();
  act(pass);
  expect(screen.getByTestId('picture')).not.toBe(lost);
  expect(EventBus.getListeners(BUS_EVENT_BACK)).toBe(0);
});

test('each picture in a recycled row has its own tries', async () => {
  jest.useFakeTimers();
  const { rerender } = render(<DFastImage source={{ uri: 'https://other.test/a.jpg' }} />);
  for (const wait of [5000, 20_000]) {
    await fail();
    act(() => jest.advanceTimersByTime(wait));
  }
  rerender(<DFastImage source={{ uri: 'https://other.test/b.jpg' }} />);
  const lost = screen.getByTestId('picture');
  await fail();
  act(() => jest.advanceTimersByTime(5000));
  expect(screen.getByTestId('picture')).not.toBe(lost);
});
