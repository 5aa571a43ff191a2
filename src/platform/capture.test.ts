import { PixelRatio } from 'react-native';
import { captureRef } from 'react-native-view-shot';

import { captureView } from './capture';

jest.mock('react-native-view-shot', () => ({ captureRef: jest.fn() }));

test.each([
  [2600, undefined, undefined],
  [4000, 250, 8000 / 3],
])('a view of 375 by %i points is captured at %s by %s', (offsetHeight, width, height) => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(3);
  void captureView({ current: { offsetWidth: 375, offsetHeight } as never });
  const size = jest.mocked(captureRef).mock.lastCall?.[1];
  expect([size?.width, size?.height]).toEqual([width, height]);
});
