/*
 * Pins down the order of the shifts that wrap a transform, and the inputs that must give the style
 * back as it was.
 */
import { withAnchorPoint } from './withAnchorPoint';

const turn = { transform: [{ rotate: '90deg' }] };
const size = { width: 100, height: 50 };

// At corner 0 the x shift is 100 * (0 - 0.5) = -50 and the y shift 50 * (0 - 0.5) = -25. Y is
// wrapped last, so it stands outermost.
test('rotates a view around its corner', () => {
  expect(withAnchorPoint(turn, { x: 0, y: 0 }, size)).toEqual({
    transform: [
      { translateY: -25 },
      { translateX: -50 },
      { rotate: '90deg' },
      { translateX: 50 },
      { translateY: 25 },
    ],
  });
});

test.each([
  ['the middle', turn, { x: 0.5, y: 0.5 }, size],
  ['an unknown size', turn, { x: 0, y: 0 }, undefined],
  ['no height', turn, { x: 0, y: 0 }, { width: 100, height: 0 }],
  ['no transform', {}, { x: 0, y: 0 }, size],
])('changes nothing around %s', (_name, style, anchor, given) => {
  expect(withAnchorPoint(style, anchor, given)).toEqual(style);
});
