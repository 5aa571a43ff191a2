/*
 * Takes a file from a multipart form, keeps it in this process's memory and replies with its URL.
 * The form is read to its end and noted in `world.control`, which may then delay, drop or refuse
 * the request, before ticket, size and content are looked at. Videos are stored with a cover,
 * their first frame or else a stock scene. Other files must be readable as pictures, and their
 * size goes into the reply.
 */
import { execFile } from 'node:child_process';
import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { promisify } from 'node:util';

import busboy from 'busboy';
import sharp from 'sharp';

import { sendJson } from '../http/respond';
import type { World } from '../world/types';
import { pictureUrl } from './catalog';

const LIMIT = 20 * 1024 * 1024;

type Ticket = 'reviewed' | 'open';

export interface StoredFile {
  data: Buffer;
  mime: string;
  /** Width and height of a picture. */
  size?: [number, number];
}

/** What players uploaded, by name; in memory only. */
const files = new Map<string, StoredFile>();
export const uploadedFile = (name: string) => files.get(name);

let count = 0;
/**
 * The counter keeps equal names apart. Each run of other characters becomes one underscore, so as
 * third file `截图 1.png` is stored as `3-_1.png`, which the file route's pattern accepts.
 */
const keep = (name: string, file: StoredFile): string => {
  const stored = `${++count}-${name.replace(/[^\w.-]+/g, '_')}`;
  files.set(stored, file);
  return `/files/${stored}`;
};

/** What an upload needs: the URL and its token. */
export const uploadTicket = (world: World, kind: Ticket) => ({
  token: `ticket-${kind}-${world.startedAt}`,
  url: `${world.baseUrl}/upload`,
});

interface Form {
  ticket: string;
  name: string;
  mime: string;
  data: Buffer;
  tooLarge: boolean;
}

const readForm = (request: IncomingMessage) =>
  new Promise<Form>((resolve, reject) => {
    // These values remain for parts that the form lacks, so an incomplete form still resolves and
    // is judged later.
    const form: Form = { ticket: '', name: '', mime: '', data: Buffer.alloc(0), tooLarge: false };
    const reader = busboy({
      headers: request.headers,
      // The parser treats a file that reaches the limit as truncated.
      limits: { fileSize: LIMIT + 1 },
      defParamCharset: 'utf8',
    });
    reader.on('field', (field, value) => {
      if (field === 'Authorization') form.ticket = value;
    });
    reader.on('file', (_field, stream, { filename, mimeType }) => {
      const chunks: Buffer[] = [];
      // The stream has to be consumed even past the limit, or the parser would never finish.
      stream.on('data', (chunk: Buffer) => chunks.push(chunk));
      stream.on('error', reject);
      stream.on('close', () => {
        form.name = filename || 'file';
        form.mime = mimeType;
        form.data = Buffer.concat(chunks);
        form.tooLarge = Boolean(stream.truncated);
      });
    });
    // Waits for the parser's own end, since fields may also come after the file.
    reader.on('close', () => resolve(form));
    reader.on('error', reject);
    request.pipe(reader);
  });

/** The first frame of a video where this machine has ffmpeg. */
async function firstFrame(video: Buffer): Promise<StoredFile | undefined> {
  // A folder of its own for each video, so that uploads at the same time don't overwrite each
  // other's files.
  const folder = await mkdtemp(path.join(tmpdir(), 'cover-'));
  const [from, to] = [path.join(folder, 'video'), path.join(folder, 'cover.jpg')];
  try {
    await writeFile(from, video);
    await promisify(execFile)('ffmpeg', ['-i', from, '-frames:v', '1', to]);
    return { data: await readFile(to), mime: 'image/jpeg' };
  } catch {
    // No ffmpeg, or a video that it can't decode: the caller falls back to a stock picture.
    return undefined;
  } finally {
    await rm(folder, { recursive: true, force: true });
  }
}

/** The app shows the status text of a refused upload; HTTP allows no Chinese in it. */
function refuse(response: ServerResponse, status: number, text: string): void {
  // The pattern admits printable ASCII, from space to tilde. Other text would make `writeHead`
  // throw, so it goes into the body alone.
  response.writeHead(status, /^[ -~]*$/.test(text) ? text : '', {
    'content-type': 'application/json',
  });
  response.end(JSON.stringify({ message: text }));
}

/** Accepts one file as a multipart form and replies with its URL. */
export async function receiveUpload(
  world: World,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  if (!request.headers['content-type']?.startsWith('multipart/'))
    return refuse(response, 415, 'Multipart Form Expected');
  const form = await readForm(request).catch(() => undefined);
  if (!form) return refuse(response, 400, 'Malformed Form');
  // Noted before the checks, so refused uploads are on record too.
  world.control.note('upload', form.name, { mime: form.mime, bytes: form.data.length });

  const fault = world.control.take('upload');
  if (fault?.delay) await new Promise((resolve) => setTimeout(resolve, fault.delay));
  // Closes the connection without a reply, which the client sees as a network failure.
  if (fault?.mode === 'drop') return void response.destroy();
  if (fault?.code) return refuse(response, fault.code, fault.message ?? 'Upload Refused');

  if (!form.ticket.startsWith('ticket-')) return refuse(response, 401, 'Unauthorized');
  // By now the parser has cut the data off at one byte over the limit, so it must not be stored.
  if (form.tooLarge) return refuse(response, 413, 'Payload Too Large');

  const { name, mime, data } = form;
  if (mime.startsWith('video/')) {
    // Stored before the cover is tried, so a video without a readable frame is still accepted.
    const url = keep(name, { data, mime });
    const cover = await firstFrame(data);
    const videoCover = cover
      ? world.baseUrl + keep(`${name}.jpg`, cover)
      : pictureUrl(world.baseUrl, 'scene', 'gate-fire');
    return sendJson(response, { url: world.baseUrl + url, videoCover });
  }
  try {
    // Throws for data that isn't a picture, which leads to the 415 below. Nothing has been stored
    // by then.
    const { autoOrient } = await sharp(data).metadata();
    // The sides as seen after turning: a camera picture of 30 by 20 with a quarter turn is
    // reported as 20 by 30.
    const size: [number, number] = [autoOrient.width, autoOrient.height];
    const url = world.baseUrl + keep(name, { data, mime, size });
    sendJson(response, { url, picSize: size });
  } catch {
    refuse(response, 415, 'Unsupported File');
  }
}
