import { getPictureFailure } from '@/core/pictureReview';
import { getFilePickerURL } from '@/core/pictureUrl';
import { baseGet } from '@/core/request';

jest.mock('@/core/request');
jest.mock('@/core/settings', () => ({
  ...jest.requireActual('@/core/settings'),
  FILE_SERVICE_DOMAIN: 'pictures.test',
  IMAGE_SERVICE_DOMAIN: 'pictures.test',
}));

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

test.each([
  ['https://pictures.test:8443/a.jpg', true],
  ['http://other.test/a.jpg?pictures.test', false],
  ['http://pictures.test.other.test/a.jpg', false],
  ['http://notpictures.test/a.jpg', false],
  ['http://pictures.test@other.test/a.jpg', false],
  ['http://other.test\\.pictures.test/a.jpg', false],
])("%s is the file service's: %s", async (address, isOwn) => {
  jest.mocked(baseGet).mockResolvedValue({ review_status: 2 });
  expect(await getPictureFailure(address)).toBe(isOwn ? 'VERIFYING' : 'ERROR');
  expect(getFilePickerURL({ url: address, w: 90 }) !== address).toBe(isOwn);
});
