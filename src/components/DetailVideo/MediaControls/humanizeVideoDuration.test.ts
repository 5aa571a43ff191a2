/*
 * Checks the rounding down, the hour boundary and the wrap after a day.
 */
import { humanizeVideoDuration } from './humanizeVideoDuration';

test.each([
  [0, '00:00'],
  [59.9, '00:59'],
  [3599, '59:59'],
  [3600, '01:00:00'],
  [25 * 3600 + 61, '01:01:01'],
])('%s seconds read %s', (seconds, text) => {
  expect(humanizeVideoDuration(seconds)).toBe(text);
});
