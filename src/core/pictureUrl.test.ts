import { getFilePickerURL } from '@/core/pictureUrl';

jest.mock('@/core/settings', () => ({ IMAGE_SERVICE_DOMAIN: 'pictures.test' }));

const url = 'https://files.pictures.test/a.jpg';

test.each([
  ['a width', { url, w: 1017 }, `${url}?fop=imageView/2/w/1017`],
  ['a height before a width, rounded', { url, h: 200.5, w: 10 }, `${url}?fop=imageView/2/h/201`],
  ['no height of 0', { url, h: 0, w: 90.4 }, `${url}?fop=imageView/2/w/90`],
  [
    'nothing of another host',
    { url: 'https://other.test/a.jpg', w: 90 },
    'https://other.test/a.jpg',
  ],
  ['nothing of a picked file', { url: `blob:${url}`, w: 90 }, `blob:${url}`],
])('asks for %s', (_name, size, expected) => {
  expect(getFilePickerURL(size)).toBe(expected);
});
