import * as platform from '@/platform/platformName';

import { isSurelyShorter, readTail } from './readTail';

describe('a long text', () => {
  const five = ['一', '二', '三', '四', '五'];
  const cut = (isAndroid: boolean, ...rest: string[]) => {
    jest.replaceProperty(platform, 'isAndroid', isAndroid);
    return readTail([...five, ...rest], 6);
  };

  test.each([
    ['stands whole in five lines', true, [], null],
    ['ends its sixth line early', true, ['字'.repeat(20), '七'], ['字'.repeat(16) + '...', true]],
    ['cuts a full sixth line', true, ['a'.repeat(40)], ['a'.repeat(32) + '...', true]],
    ['keeps a short sixth line', true, ['六'], ['六', false]],
    ['stands whole in five drawn lines', false, [], null],
    ['may go on after six drawn lines', false, ['六 '], ['六...', true]],
    ['leaves the next paragraph out', false, ['六\n七'], ['六...', true]],
  ])('%s (Android: %s)', (_case, isAndroid, rest, tail) => {
    const text = cut(isAndroid, ...rest);
    expect(text && [text.tail, text.isLonger]).toEqual(tail);
    if (text) expect(text.start).toBe(five.join(''));
  });

  test('is measured only when it may be one', () => {
    expect(isSurelyShorter('字'.repeat(100), 6, 20)).toBe(true);
    expect(isSurelyShorter('字'.repeat(101), 6, 20)).toBe(false);
    expect(isSurelyShorter('\n\n\n\n\n', 6, 20)).toBe(false);
  });
});
