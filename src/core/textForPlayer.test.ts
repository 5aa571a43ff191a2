import { textForPlayer } from '@/core/textForPlayer';

test.each([
  ['the app server', new Error('参数错误'), '参数错误'],
  ["a browser's fetch", new TypeError('Failed to fetch'), ''],
  ["a phone's fetch", new Error('fetch failed: no route to host'), ''],
])('an error of %s', (_source, error, text) => {
  expect(textForPlayer(error)).toBe(text);
});
