/*
 * Answers requests for uploads, drawn pictures and files, and resolves to false for other paths so
 * that the caller can go on. Questions about a picture (`info`, `review_status`) are settled
 * before the check for withheld names, so they work for withheld pictures too. After that a path
 * is tried as a catalogue picture, then as an upload, then as a file on disk. A `fop` query asks
 * for a smaller rendition, and the data leaves through one function that handles byte ranges.
 */
import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import path from 'node:path';

import sharp from 'sharp';

import { sendJson } from '../http/respond';
import { findBuild } from '../world/game/builds';
import { buildInfo } from '../world/game/sheets';
import type { World } from '../world/types';
import { picture, PICTURES, WITHHELD, type Picture, type PictureKind } from './catalog';
import { mimeOf, renderPicture, resized, type Size } from './render';
import { receiveUpload, uploadedFile, type StoredFile } from './uploads';

const OWN_FILES = path.join(__dirname, 'files');
/**
 * One path segment made of the same characters to which stored upload names are reduced.
 */
const FILE = /^\/files\/([\w.-]+)$/;
const PICTURE = /^\/img\/([a-zA-Z]+)\/([^/]+)\.(jpg|webp|png)$/;
/**
 * For example `imageView/2/w/60` gives the side `w` and the length 60.
 */
const RESIZE = /imageView\/2\/([wh])\/(\d+)/;

/** `review_status` of a picture. */
const REVIEW = { reviewing: 2, refused: 3, passed: 1 } as const;

/**
 * Looks for the marker anywhere in the last path segment, so the number put before an upload's
 * name or the extension after it doesn't matter.
 */
function reviewOf(address: string): number {
  const name = path.basename(address);
  if (name.includes(WITHHELD.reviewing)) return REVIEW.reviewing;
  return name.includes(WITHHELD.refused) ? REVIEW.refused : REVIEW.passed;
}

const MIME: Record<string, string> = { '.mp4': 'video/mp4', '.jpg': 'image/jpeg' };

async function findFile(name: string): Promise<StoredFile | undefined> {
  const uploaded = uploadedFile(name);
  if (uploaded) return uploaded;
  try {
    const mime = MIME[path.extname(name)] ?? 'application/octet-stream';
    return { data: await readFile(path.join(OWN_FILES, name)), mime };
  } catch {
    // Whatever keeps the file from being read counts as not found, and the route answers 404.
    return undefined;
  }
}

/** The whole file, or the requested byte range. */
function sendData(
  request: IncomingMessage,
  response: ServerResponse,
  data: Buffer,
  type: string,
): void {
  const headers = {
    'content-type': type,
    'accept-ranges': 'bytes',
    'cache-control': 'public, max-age=3600',
    'cross-origin-resource-policy': 'cross-origin',
    // Uploads share the app's origin: opened as a page, an SVG could read the login token.
    'content-security-policy': 'sandbox',
  };
  // Understands a single range. Without the header, or with one of another form such as a list of
  // ranges, both ends are undefined and the whole file is sent.
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(request.headers.range ?? '') ?? [];
  if (!first && !last) {
    response.writeHead(200, { ...headers, 'content-length': data.length });
    return void response.end(data);
  }
  // Without a first byte the number counts from the end: `bytes=-500` of 2000 bytes starts at
  // 1500. A count larger than the file starts at 0.
  const from = first ? Number(first) : Math.max(0, data.length - Number(last));
  // An end past the file is cut back: `bytes=1990-5000` of 2000 bytes ends at 1999.
  const to = first && last ? Math.min(Number(last), data.length - 1) : data.length - 1;
  // Happens when the range starts past the last byte. The reply names the full length so that the
  // client can ask again.
  if (from > to) {
    response.writeHead(416, { ...headers, 'content-range': `bytes */${data.length}` });
    return void response.end();
  }
  response.writeHead(206, {
    ...headers,
    'content-length': to - from + 1,
    'content-range': `bytes ${from}-${to}/${data.length}`,
  });
  // `to` is the last byte included, hence the 1, as in the content length.
  response.end(data.subarray(from, to + 1));
}

function wantedSize(url: URL): Size | undefined {
  const [, side, length] = RESIZE.exec(url.searchParams.get('fop') ?? '') ?? [];
  const pixels = Math.min(4000, Number(length));
  // Zero, or the NaN that comes of a missing length, means the original size.
  if (!pixels) return undefined;
  return side === 'w' ? { width: pixels } : { height: pixels };
}

const missing = (response: ServerResponse) => sendJson(response, { message: 'not found' }, 404);

const findPicture = (address: string): Picture | undefined => {
  const [, kind, name, type] = PICTURE.exec(address) ?? [];
  if (!kind || !(kind in PICTURES)) return undefined;
  // The extension in the address overrides the catalogue's type, so one picture can be requested
  // in several formats.
  return { ...picture(kind as PictureKind, name!), type: type as Picture['type'] };
};

/** A build's card is drawn from the build that it is named after. */
function withBuild(world: World, drawn: Picture): Picture {
  const loadout = drawn.kind === 'build' && findBuild(world, drawn.name);
  return loadout ? { ...drawn, build: buildInfo(world, loadout) } : drawn;
}

/**
 * Goes from cheap to costly: the catalogue knows its sizes, an uploaded picture was measured on
 * arrival, and just the remaining image files are opened. Undefined means no picture.
 */
async function sizeOf(address: string): Promise<[number, number] | undefined> {
  const drawn = findPicture(address);
  if (drawn) return [drawn.width, drawn.height];
  const file = await findFile(path.basename(address));
  if (!file?.mime.startsWith('image/')) return undefined;
  if (file.size) return file.size;
  const { autoOrient } = await sharp(file.data).metadata();
  return [autoOrient.width, autoOrient.height];
}

/** Pictures, videos and uploads. Returns whether the request was for one of them. */
export function mediaRoutes(world: World) {
  return async (request: IncomingMessage, response: ServerResponse, url: URL): Promise<boolean> => {
    const { pathname } = url;
    if (pathname === '/upload') {
      await receiveUpload(world, request, response);
      return true;
    }
    if (!pathname.startsWith('/img/') && !pathname.startsWith('/files/')) return false;

    // Both are requested through the picture's own URL.
    const [, address, question] = /^(.+\.\w+)\/(info|review_status)$/.exec(pathname) ?? [];
    if (question === 'review_status') {
      // The name alone decides; whether the picture exists isn't checked.
      sendJson(response, { review_status: reviewOf(address!) });
      return true;
    }
    if (question === 'info') {
      const size = await sizeOf(address!);
      if (size) sendJson(response, { size });
      else missing(response);
      return true;
    }
    if (reviewOf(pathname) !== REVIEW.passed) {
      sendJson(response, { message: 'withheld' }, 403);
      return true;
    }

    const size = wantedSize(url);
    const drawn = findPicture(pathname);
    if (drawn) {
      // A function, so that nothing is rendered when the smaller rendition is already in memory.
      const original = () => renderPicture(withBuild(world, drawn));
      const data = size ? resized(pathname, drawn.type, size, original) : original();
      sendData(request, response, await data, mimeOf(drawn.type));
      return true;
    }
    const file = await findFile(FILE.exec(pathname)?.[1] ?? '');
    if (!file) missing(response);
    else if (size && file.mime.startsWith('image/')) {
      // PNG stays PNG, which keeps its transparency; other image types are resized to JPEG, and
      // the reply's type has to follow.
      const type = file.mime === 'image/png' ? 'png' : 'jpg';
      const data = await resized(pathname, type, size, async () => file.data);
      sendData(request, response, data, mimeOf(type));
    } else sendData(request, response, file.data, file.mime);
    return true;
  };
}
