import { render } from '@testing-library/react-native';
import Svg from 'react-native-svg';

import { iconSize } from './Icon';
import { iconList } from './iconList';

test.each([
  [28, 28],
  ['5', 20],
  ['8', 32],
  ['10', 40],
  [6, 24],
])('size %p renders at %p points', (size, points) => {
  expect(iconSize(size)).toBe(points);
});

test('every icon renders in the given colour and size', () => {
  expect(iconList.length).toBeGreaterThan(90);
  for (const [name, Icon] of iconList) {
    const view = render(<Icon size={31} color="#123456" />);
    const { width, height } = view.UNSAFE_getByType(Svg).props;
    // The platform's own colour value: alpha first.
    const hasColor = JSON.stringify(view.toJSON()).includes(String(0xff123456));
    expect([name, hasColor, Math.max(width, height)]).toEqual([name, true, 31]);
  }
});
