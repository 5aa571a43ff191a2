import { Dimensions } from 'react-native';

function scaleOn(width: number, height: number): typeof import('./scale') {
  let scale!: typeof import('./scale');
  jest.isolateModules(() => {
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 1, fontScale: 1 });
    scale = require('./scale');
  });
  return scale;
}

test.each([
  ['portrait', 390, 844],
  ['landscape', 844, 390],
])('lengths follow the shorter side in %s', (_, width, height) => {
  const { ws, vs, ms } = scaleOn(width, height);
  expect(ws(10)).toBeCloseTo(10.7432);
  expect(ws(0.5)).toBeCloseTo(0.52);
  expect(ws(0)).toBe(0);
  expect(ws(-5)).toBeCloseTo(-4.67 * 1.04);
  expect(vs(10)).toBeCloseTo((10.33 * 844) / 812);
  expect(ms(10, 0)).toBe(10);
  expect(ms(10, 1)).toBeCloseTo(ws(10));
});

test('margins are filled like the shorthand of style sheets', () => {
  const { margin, padding } = scaleOn(375, 812);
  expect(Object.values(margin(4))).toEqual([4, 4, 4, 4]);
  expect(Object.values(margin(4, 8))).toEqual([4, 8, 4, 8]);
  expect(padding(1, 2, 3)).toEqual({
    paddingTop: 1,
    paddingRight: 2,
    paddingBottom: 3,
    paddingLeft: 2,
  });
});

test('a box is fitted by the side that is tighter', () => {
  const { get_factor } = scaleOn(375, 812);
  expect(get_factor(100, 200, 100, 100)).toBe(0.5);
  expect(get_factor(200, 100, 100, 100)).toBe(0.5);
});
