import { humanizeVideoDuration } from './MediaControls/humanizeVideoDuration';
import { withAnchorPoint } from './withAnchorPoint';

test.each([
  [0, '00:00'],
  [59.9, '00:59'],
  [3599, '59:59'],
  [3600, '01:00:00'],
  [25 * 3600 + 61, '01:01:01'],
])('%s seconds read %s', (seconds, text) => {
  expect(humanizeVideoDuration(seconds)).toBe(text);
});

const turn = { transform: [{ rotate: '90deg' }] };
const size = { width: 100, height: 50 };

test('turns a view around its corner', () => {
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
