import type { TimelineMedia } from '@/core/records/social';
import { ws } from '@/core/scale';
import * as platform from '@/platform/platformName';

import { contestPictureHeight, isLongPicture, isWiderThan, singlePictureBox } from './mediaSize';
import { isSurelyShorter, readTail } from './readTail';
import { topicLabel } from './TopicTag';

const picture = (w?: unknown, h?: unknown) => ({ extra: { w, h } }) as TimelineMedia;
const phone = { width: 360, height: 760 };
const whole = { width: ws(340), height: ws(200) };

test.each([
  ['a long one', picture('1000', '5000'), whole],
  ['a wide one', picture(1280, 720), whole],
  ['a small one', picture(300, 150), { width: ws(340), height: 150 }],
  ['a small upright one', picture(100, 200), { width: ws(200) / 2, height: 200 }],
  ['one of unknown size', picture(), whole],
])('the room for a single picture: %s', (_case, media, box) => {
  expect(singlePictureBox(media, phone)).toEqual(box);
});

test('a picture is long when it would be higher than the screen', () => {
  expect(isLongPicture(picture(1000, 5000), phone)).toBe(true);
  expect(isLongPicture(picture(1000, 2000), phone)).toBe(false);
  expect(isLongPicture(picture(0, 10), phone)).toBe(true);
  expect(isLongPicture(picture(), phone)).toBe(false);
});

test('pictures wider than their cell are asked for smaller', () => {
  expect(isWiderThan(picture('327'), 327)).toBe(false);
  expect(isWiderThan(picture('328'), 327)).toBe(true);
  expect(isWiderThan(picture(), 327)).toBe(false);
});

test.each([
  [picture(678, 339), ws(339) / 2],
  [picture(678), 0],
  [picture(), ws(137)],
])('the height of a contest picture', (media, height) => {
  expect(contestPictureHeight(media)).toBeCloseTo(height);
});

test.each([
  ['一二三四五六七八', '#一二三四五六七...#'],
  ['一二三四五六七a', '#一二三四五六七a#'],
  ['abcdefghijklmnopqrst', '#abcdefghijklmn...#'],
  ['', '##'],
])('the topic "%s" is written %s', (name, label) => expect(topicLabel(name)).toBe(label));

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
