import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { Avatar } from '@/components/user/Avatar';
import { IMAGE_SERVICE_DOMAIN } from '@/core/settings';
import type { ImageViewProps } from '@/platform/imageView.types';

let mockUserTypeIcon: string | undefined;
jest.mock('@/data/config/useUserTypeIconUrl', () => ({
  useUserTypeIconUrl: () => mockUserTypeIcon,
}));
jest.mock('@/platform/imageView', () => {
  const { View } = jest.requireActual('react-native');
  return { ImageView: (props: object) => <View testID="picture" {...props} /> };
});

const source = { uri: 'face' };
const pictures = () => screen.getAllByTestId('picture').map(({ props }) => props as ImageViewProps);
const find = (uri: string) =>
  pictures().find((picture) => (picture.source as { uri?: string }).uri === uri);

test.each([
  [{ size: 50 }, 36],
  [{ size: 50.33 }, 36.2],
  [{ size: 50, headerFrameRate: 1.2 }, 38.5],
  [{ size: 50, hideHeaderFrame: true }, 50],
  [{ size: 50, showBg: true }, 50],
])('%p leaves %d for the picture', (props, side) => {
  render(<Avatar source={source} {...props} />);
  expect(StyleSheet.flatten(find('face')?.style)).toMatchObject({ width: side, height: side });
});

test('asks the image service for a small rendition, unless the address names one', () => {
  const uri = `http://${IMAGE_SERVICE_DOMAIN}/face`;
  render(<Avatar source={{ uri }} size={42} />);
  expect(find(`${uri}?fop=imageView/2/h/200`)).toBeTruthy();
  screen.rerender(<Avatar source={{ uri: `${uri}?fop=imageView/2/w/60` }} size={42} />);
  expect(find(`${uri}?fop=imageView/2/w/60`)).toBeTruthy();
});

test("a badge prop overrides the user's badge", () => {
  mockUserTypeIcon = 'official';
  render(<Avatar source={source} />);
  expect(find('official')).toBeTruthy();
  screen.rerender(<Avatar source={source} badgeIcon="winner" />);
  expect(find('winner')).toBeTruthy();
  expect(find('official')).toBeUndefined();
});
