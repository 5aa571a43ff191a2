import { getTowerIcon } from './getTowerIcon';

jest.mock('@/assets/battleImages', () => ({
  battleImages: new Proxy({}, { get: (_, name: string) => ({ source: name.split('tower_')[1] }) }),
}));

test.each([
  [true, false, 0, 'blue_05'],
  [true, false, 0.01, 'blue_04'],
  [true, true, 0.25, 'blue_04-1'],
  [false, false, 0.26, 'red_03'],
  [false, true, 0.8, 'red_01-1'],
  [false, true, 1.01, undefined],
])('own %p, inner %p with HP %p is %s', (isMine, isInner, hp, picture) => {
  expect(getTowerIcon(isMine, isInner, hp)).toBe(picture);
});
