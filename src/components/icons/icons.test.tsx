import { render } from '@testing-library/react-native';

import { iconSize } from './Icon';
import { iconList } from './iconList';

test.each([
  [28, 28],
  ['5', 20],
  ['8', 32],
  ['10', 40],
  [6, 24],
])('size %p draws %p points', (size, points) => {
  expect(iconSize(size)).toBe(points);
});

test('every icon draws in the colour and size that it is given', () => {
  expect(iconList.length).toBeGreaterThan(90);
  for (const [name, Icon] of iconList) {
    const drawn = JSON.stringify(render(<Icon size={31} color="#123456" />).toJSON());
    // The platform's own colour value: alpha first.
    expect([name, drawn.includes(String(0xff123456)), drawn.includes('31')]).toEqual([
      name,
      true,
      true,
    ]);
  }
});
