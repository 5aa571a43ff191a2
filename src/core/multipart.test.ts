/** @jest-environment node */
import sharp from 'sharp';

import { appendFile } from './multipart';

const mockDisk = new Map<string, Uint8Array>();
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  File: class {
    uri: string;
    exists = true;
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    bytes = async () => mockDisk.get(this.uri) ?? Promise.reject(new Error('unreadable'));
    write = (bytes: Uint8Array) => mockDisk.set(this.uri, bytes);
    delete = () => mockDisk.delete(this.uri);
  },
}));

const PICKED = 'file:///picked';
const noise = { type: 'gaussian', mean: 128, sigma: 60 } as const;
const photo = () =>
  sharp({ create: { width: 64, height: 32, channels: 3, background: 'red', noise } })
    .withExif({ IFD0: { Artist: 'secret' }, IFD3: { GPSLatitudeRef: 'N' } })
    .withXmp('<x:xmpmeta xmlns:x="adobe:ns:meta/">secret</x:xmpmeta>')
    .withMetadata({ orientation: 6 });

/** The file that a phone would send. */
async function sentFor(content?: Buffer) {
  mockDisk.clear();
  if (content) mockDisk.set(PICKED, content);
  const append = jest.fn();
  const media = { uri: PICKED, type: 'image/jpeg' };
  const cleanUp = await appendFile({ append } as never, 'file', 'a.jpg', media);
  const { uri } = append.mock.lastCall[1];
  return { uri, bytes: Buffer.from(mockDisk.get(uri) ?? []), cleanUp };
}

test.each([
  ['a plain JPEG', false, ''],
  ['a progressive JPEG with a clip behind it', true, 'a secret clip'],
])(
  '%s is sent without its metadata, upright and with the same pixels',
  async (_kind, progressive, trailer) => {
    const original = await photo().jpeg({ progressive }).toBuffer();
    const { bytes, cleanUp } = await sentFor(Buffer.concat([original, Buffer.from(trailer)]));
    expect([original.includes('secret'), bytes.includes('secret')]).toEqual([true, false]);
    const { orientation, exif, xmp } = await sharp(bytes).metadata();
    expect([orientation, exif?.length, xmp]).toEqual([6, 32, undefined]);
    const pixels = (jpeg: Buffer) => sharp(jpeg).raw().toBuffer();
    expect((await pixels(bytes)).equals(await pixels(original))).toBe(true);
    cleanUp();
    expect([...mockDisk.keys()]).toEqual([PICKED]);
  },
);

const insert = (jpeg: Buffer, at: number, hex: string) =>
  Buffer.concat([jpeg.subarray(0, at), Buffer.from(hex, 'hex'), jpeg.subarray(at)]);

test.each<[string, (jpeg: Buffer) => Buffer]>([
  [
    'fill bytes in its compressed data',
    (jpeg) => insert(jpeg, jpeg.indexOf('ff00', jpeg.indexOf('ffda', 'hex'), 'hex'), 'ff'),
  ],
  [
    'its orientation in four bytes',
    (jpeg) =>
      insert(jpeg, 2, 'ffe100224578696600004d4d002a00000008000101120004000000010000000600000000'),
  ],
])('a JPEG with %s looks the same afterwards', async (_kind, change) => {
  const grey = Buffer.from(Array.from({ length: 128 * 64 }, (_, at) => (at * at) % 251));
  const raw = { width: 128, height: 64, channels: 1 } as const;
  const original = change(await sharp(grey, { raw }).jpeg().toBuffer());
  const { uri, bytes } = await sentFor(original);
  const shown = (jpeg: Buffer) => sharp(jpeg, { failOn: 'none' }).rotate().raw().toBuffer();
  expect(uri).not.toBe(PICKED);
  expect((await shown(bytes)).equals(await shown(original))).toBe(true);
});

test.each([
  ['another format', () => photo().png().toBuffer()],
  ['a damaged JPEG', async () => Buffer.from([0xff, 0xd8, 1, 2, 3])],
  ['an unreadable file', async () => undefined],
])('%s is sent as it is', async (_kind, content) => {
  expect((await sentFor(await content())).uri).toBe(PICKED);
});
