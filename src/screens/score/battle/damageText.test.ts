/*
 * Pins the rounding and the limits of the damage and share texts.
 */
import { damageText, shareText } from './damageText';

// 10000 is still written out; 11500 is 1.15万 and rounds up.
test.each([
  [undefined, ''],
  [0, '0'],
  [10000, '10000'],
  [10001, '1.0万'],
  [11500, '1.2万'],
  [123456789, '12345.7万'],
])('a damage of %p reads %p', (damage, text) => {
  expect(damageText(damage)).toBe(text);
});

test.each([
  [undefined, '(0%)'],
  [0, '(0.0%)'],
  [1.15, '(1.2%)'],
])('a share of %p reads %p', (percent, text) => {
  expect(shareText(percent)).toBe(text);
});
