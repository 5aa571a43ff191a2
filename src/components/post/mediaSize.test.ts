import type { TimelineMedia } from '@/core/records/social';
import { ws } from '@/core/scale';
import { IMAGE_SERVICE_DOMAIN } from '@/core/settings';

import { contestPictureHeight, isLongPicture, renditionOf, singlePictureBox } from './mediaSize';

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

test('a picture is long when it would be taller than the screen', () => {
  expect(isLongPicture(picture(1000, 5000), phone)).toBe(true);
  expect(isLongPicture(picture(1000, 2000), phone)).toBe(false);
  expect(isLongPicture(picture(0, 10), phone)).toBe(true);
  expect(isLongPicture(picture(), phone)).toBe(false);
});

test('pictures wider than their cell are requested at a smaller size', () => {
  const url = `https://${IMAGE_SERVICE_DOMAIN}/moon.jpg`;
  expect(renditionOf(picture('327'), 327, url)).toBe(url);
  expect(renditionOf(picture('328'), 327, url)).toBe(`${url}?fop=imageView/2/w/327`);
  expect(renditionOf(picture(), 327, url)).toBe(url);
});

test.each([
  [picture(678, 339), ws(339) / 2],
  [picture(678), 0],
  [picture(1, 9_000_000), ws(339) * 3],
  [picture(), ws(137)],
])('the height of a contest picture', (media, height) => {
  expect(contestPictureHeight(media)).toBeCloseTo(height);
});
