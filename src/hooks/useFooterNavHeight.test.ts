import { renderHook } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

const mockPlatform = { isAndroid: false };

jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 0, bottom: 34 }),
}));
jest.mock('@/platform/platformName', () => ({
  get isAndroid() {
    return mockPlatform.isAndroid;
  },
}));

// The hook scales with the window that it is loaded in.
jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 844, scale: 1, fontScale: 1 });
const { useFooterNavHeight } = require('./useFooterNavHeight');

test.each([
  ['an iPhone', false, 95.714528],
  ['an Android phone', true, 73.1432],
])('the tab bar of %s', (_phone, isAndroid, height) => {
  mockPlatform.isAndroid = isAndroid;
  expect(renderHook(() => useFooterNavHeight()).result.current).toBeCloseTo(height, 6);
});
