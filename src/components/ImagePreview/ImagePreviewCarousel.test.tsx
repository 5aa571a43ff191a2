import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';

import { ImagePreviewCarousel } from '@/components/ImagePreview/ImagePreviewCarousel';
import { BUS_EVENT_BACK, EventBus } from '@/core/eventBus';
import { baseGet } from '@/core/request';
import type { PreviewImage } from '@/core/routeParams';

jest.mock('@/core/request');
jest.mock('@/hooks/useNavigationGoBack', () => ({
  useNavigationGoBack: () => ({ navigationGoBack: jest.fn() }),
}));
jest.mock('@/components/DFastImage', () => {
  const { View } = jest.requireActual('react-native');
  return { DFastImage: (props: object) => <View testID="picture" {...props} /> };
});

const url = 'http://files/a.png';
async function show(picture: PreviewImage) {
  render(<ImagePreviewCarousel data={[picture]} />);
  await act(async () => {});
}
/** The picture fills the first box around it that has a height in points. */
function drawnHeight(): number | undefined {
  let box = screen.getByTestId('picture').parent;
  while (box && typeof StyleSheet.flatten(box.props.style)?.height !== 'number') box = box.parent;
  return StyleSheet.flatten(box?.props.style)?.height;
}

beforeEach(() => {
  jest.clearAllMocks();
  const window = { width: 375, height: 812, scale: 2, fontScale: 1 };
  Dimensions.set({ window, screen: window });
});

test.each<[string, PreviewImage['extra'], number]>([
  ['scrolls at the full width', { w: 1000, h: 3000 }, 1125],
  ['is centred', { w: 1000, h: 500 }, 187],
  ['has its size as text', { w: '1000', h: '500' }, 187],
])('a picture that %s', async (_name, extra, height) => {
  await show({ url, extra });
  expect(drawnHeight()).toBe(height);
  expect(baseGet).not.toHaveBeenCalled();
});

test.each([
  ['a missing', undefined],
  ['an impossible', { w: 1, h: 9_000_000 }],
])('asks the image service instead of %s size', async (_name, extra) => {
  jest.mocked(baseGet).mockResolvedValue({ size: [1000, 500] });
  await show({ url, extra });
  expect(baseGet).toHaveBeenCalledWith(expect.objectContaining({ url: `${url}/info?imginfo` }));
  expect(drawnHeight()).toBe(187);
});

test.each([
  ['a size of nothing', () => Promise.resolve({ size: [1000, 0] })],
  ['no answer', () => Promise.reject(new Error('offline'))],
])('shows a notice after %s, and asks again when the app is back', async (_name, answer) => {
  jest.mocked(baseGet).mockImplementation(answer);
  await show({ url });
  expect(screen.queryByTestId('picture')).toBeNull();
  expect(screen.getByText('图片加载失败')).toBeTruthy();

  jest.mocked(baseGet).mockResolvedValue({ size: [1000, 500] });
  await act(async () => EventBus.emit(BUS_EVENT_BACK));
  expect(drawnHeight()).toBe(187);
});

test('the notice goes once a lost picture loads after all', async () => {
  await show({ url, extra: { w: 1000, h: 500 } });
  fireEvent(screen.getByTestId('picture'), 'error', 'ERROR');
  expect(screen.getByText('图片加载失败')).toBeTruthy();
  fireEvent(screen.getByTestId('picture'), 'load');
  expect(screen.queryByText('图片加载失败')).toBeNull();
  expect(drawnHeight()).toBe(187);
});
