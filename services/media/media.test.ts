/** @jest-environment node */
import http from 'node:http';

import sharp from 'sharp';

import * as settings from '../../src/core/settings';
import { startServices, type Services } from '../startServices';
import { postedBuilds } from '../world/game/builds';
import { plainText } from '../world/game/markup';
import { buildInfo } from '../world/game/sheets';
import { picture, PICTURES, pictureUrl, postVideo, WITHHELD } from './catalog';
import { drawPicture } from './drawings/drawPicture';
import { uploadTicket } from './uploads';

let services: Services;

interface Answer {
  status: number;
  reason: string;
  headers: http.IncomingHttpHeaders;
  body: Buffer;
}

/**
 * Resolves for every HTTP status, so tests can check refusals such as 403 or 416; a failed
 * connection rejects. The body stays a Buffer because several tests compare bytes.
 */
const send = (url: string, method = 'GET', headers = {}, body?: Buffer) =>
  new Promise<Answer>((resolve, reject) => {
    const request = http.request(url, { method, headers }, async (reply) => {
      const chunks: Buffer[] = [];
      for await (const chunk of reply) chunks.push(chunk as Buffer);
      resolve({
        status: reply.statusCode!,
        reason: reply.statusMessage!,
        headers: reply.headers,
        body: Buffer.concat(chunks),
      });
    });
    request.on('error', reject);
    request.end(body);
  });
const json = async (url: string) => JSON.parse(String((await send(url)).body));

/**
 * Writes the multipart body by hand, with the token as a field before the file. `part` ends after
 * its first header line, so each use adds the blank line that separates headers from content;
 * without it the parser would take the content for headers.
 */
async function upload(data: Buffer, type: string, name: string) {
  const { url, token } = uploadTicket(services.world, 'open');
  const part = (head: string) => `--edge\r\nContent-Disposition: form-data; ${head}\r\n`;
  const body = Buffer.concat([
    Buffer.from(`${part('name="Authorization"')}\r\n${token}\r\n`),
    Buffer.from(`${part(`name="fpfile"; filename="${name}"`)}Content-Type: ${type}\r\n\r\n`),
    data,
    Buffer.from('\r\n--edge--\r\n'),
  ]);
  return send(url, 'POST', { 'content-type': 'multipart/form-data; boundary=edge' }, body);
}

beforeAll(async () => {
  // One server is shared by all tests here, so uploads and remembered pictures carry over from one
  // test to the next.
  services = await startServices();
});
afterAll(() => services.close());

it('renders every picture in the catalogue', () => {
  for (const picture of Object.values(PICTURES).flat()) {
    const drawing = drawPicture(picture);
    // A missing value or failed sum doesn't throw inside a template string; it ends up as one of
    // these words in the markup.
    expect(drawing.match(/NaN|undefined|\{glow\}/)?.[0]).toBeUndefined();
    // Drawing twice must give identical text, because the disk cache uses the drawing itself as
    // its key. A random number or a running id would miss the cache on each start.
    expect(drawPicture(picture)).toBe(drawing);
  }
});

it('has an address for every kind of picture', async () => {
  // Takes the first picture of each kind, so a kind with an empty list would fail here.
  for (const [{ kind, name, width, height }] of Object.values(PICTURES)) {
    const info = await json(`${pictureUrl(services.url, kind, name)}/info?imginfo`);
    expect(info.size).toEqual([width, height]);
  }
});

it('lists every picture that the settings of the app name', () => {
  const listed = Object.values(PICTURES)
    .flat()
    .map(({ kind, name }) => pictureUrl('', kind, name));
  // Serialising the settings finds addresses at any depth; a match runs up to the closing quote of
  // its string. The list is built with an empty host so that both sides are bare paths.
  const named = JSON.stringify(settings).match(/\/img\/[^"]+/g);
  expect(listed).toEqual(expect.arrayContaining(named!));
});

describe('a picture', () => {
  const url = () => pictureUrl(services.url, 'skill', 'flame');

  it('is served at full size or smaller, never upscaled', async () => {
    const widthOf = async (query: string) =>
      (await sharp((await send(url() + query)).body).metadata()).width;
    expect(await widthOf('')).toBe(120);
    expect(await widthOf('?fop=imageView/2/w/60')).toBe(60);
    // A height of 900 is more than the picture has, so it keeps its width of 120.
    expect(await widthOf('?fop=imageView/2/h/900')).toBe(120);
  });

  it('reports its size at its own URL', async () => {
    expect(await json(`${url()}/info?imginfo`)).toEqual({ size: [120, 120] });
  });

  it.each([
    [WITHHELD.reviewing, 2],
    [WITHHELD.refused, 3],
  ])('is withheld while it is "%s"', async (name, review_status) => {
    const withheld = pictureUrl(services.url, 'scene', name);
    expect((await send(withheld)).status).toBe(403);
    expect(await json(`${withheld}/review_status`)).toEqual({ review_status });
  });
});

it("shows a seeded build's own legendary words and sets on its card", async () => {
  const { world } = services;
  const builds = postedBuilds(world);
  for (const { post, loadout } of builds) {
    const name = post.extra.buildid!;
    expect(post.media_url[0].url).toBe(pictureUrl(services.url, 'build', name));
    const build = buildInfo(world, loadout);
    const drawing = drawPicture({ ...picture('build', name), build });
    expect(drawing.match(/NaN|undefined|@#/)?.[0]).toBeUndefined();
    // Looks at the second skill and at most four of its words.
    for (const { word } of loadout.skills[1].equAdd!.slice(0, 4)) expect(drawing).toContain(word);
    expect(drawing).toContain(plainText(build.suits![0].name));
  }
  // These go through the route, which has to find each build by its name. Equal bytes would mean
  // that the cards ignore their builds.
  const [first, second] = await Promise.all(
    builds.slice(0, 2).map(({ post }) => send(post.media_url[0].url)),
  );
  expect(first.body.equals(second.body)).toBe(false);
});

it('serves video byte ranges', async () => {
  const { url } = postVideo(services.url, 'ember-march');
  const whole = (await send(url)).body;
  // Both ends of a byte range are included, so 10-19 is ten bytes, while `subarray` leaves out its
  // end and needs 20.
  const part = await send(url, 'GET', { range: 'bytes=10-19' });
  expect(part.status).toBe(206);
  expect(part.headers['content-range']).toBe(`bytes 10-19/${whole.length}`);
  expect(part.body).toEqual(whole.subarray(10, 20));
  // The first byte asked for is one past the last, so nothing can be sent.
  expect((await send(url, 'GET', { range: `bytes=${whole.length}-` })).status).toBe(416);
});

describe('an upload', () => {
  // The sides differ, so a mix-up of width and height shows.
  const png = () =>
    sharp({ create: { width: 30, height: 20, channels: 3, background: '#421' } })
      .png()
      .toBuffer();

  it('can be fetched from the returned URL', async () => {
    const data = await png();
    // The name has Chinese letters and a space on purpose: the stored name must still form an
    // address that the file route accepts.
    const answer = JSON.parse(String((await upload(data, 'image/png', '截图 1.png')).body));
    expect(answer.picSize).toEqual([30, 20]);
    expect((await send(answer.url)).body).toEqual(data);
    expect(await json(`${answer.url}/info?imginfo`)).toEqual({ size: [30, 20] });
  });

  it('keeps its orientation when resized, also from a rotated camera', async () => {
    // Orientation 6 means a quarter turn: 30 by 20 stored pixels are seen as 20 by 30.
    const turned = await sharp(await png())
      .withMetadata({ orientation: 6 })
      .jpeg()
      .toBuffer();
    const answer = JSON.parse(String((await upload(turned, 'image/jpeg', 'a.jpg')).body));
    expect(answer.picSize).toEqual([20, 30]);
    const { body } = await send(`${answer.url}?fop=imageView/2/w/10`);
    // A width of 10 halves the upright 20 by 30 to 10 by 15. Resizing before turning would give
    // other sides.
    expect((await sharp(body).metadata()).autoOrient).toEqual({ width: 10, height: 15 });
  });

  it('may be as large as the app allows', async () => {
    // `Buffer.concat` fills up to the given length with zeros, so this is a readable PNG of
    // exactly the limit.
    const largest = Buffer.concat([await png()], 20 * 1024 * 1024);
    expect((await upload(largest, 'image/png', 'a.png')).status).toBe(200);
  });

  it('is refused with a reason that the app can show', async () => {
    expect(await upload(Buffer.from('no picture'), 'image/png', 'a.png')).toMatchObject({
      status: 415,
      reason: 'Unsupported File',
    });
    // One byte over the limit. Zeros will do, since the size is checked before the data is read as
    // a picture.
    const large = Buffer.alloc(20 * 1024 * 1024 + 1);
    expect((await upload(large, 'image/png', 'b.png')).status).toBe(413);
  });
});
