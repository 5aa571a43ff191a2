/*
 * Turns catalogue pictures into encoded image bytes and caches them at two levels. Memory holds
 * promises, so simultaneous requests for one picture share one rendering; a temporary folder holds
 * the finished files, which outlast the process. Fonts and sprites are prepared once, before the
 * first drawing. Listed figures are read from committed files instead, and smaller renditions are
 * cached in memory alone.
 */
import { createHash } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';

import sharp, { type Sharp } from 'sharp';

import { PICTURES, type Picture } from './catalog';
import { drawPicture } from './drawings/drawPicture';
import { drawSprite, keepSprite, SPRITES } from './drawings/sprites';
import { FONT } from './drawings/text';

const FOLDER = path.join(tmpdir(), 'stand-in-pictures');
const FONT_FOLDER = path.dirname(require.resolve('@expo-google-fonts/noto-serif-sc/package.json'));

/** Titles look the same on every machine: their font comes with the app, not from the system. */
async function loadFonts(): Promise<void> {
  // The rendered sign is thrown away. Naming `fontfile` makes the text renderer load the font,
  // which drawings then find by its family name.
  for (const weight of ['600SemiBold', '900Black']) {
    const fontfile = path.join(FONT_FOLDER, weight, `NotoSerifSC_${weight}.ttf`);
    await sharp({ text: { text: '月', font: FONT, fontfile } })
      .png()
      .toBuffer();
  }
}

const MIME = { jpg: 'image/jpeg', webp: 'image/webp', png: 'image/png' } as const;
export const mimeOf = (type: Picture['type']) => MIME[type];

/**
 * JPEG has no transparency, so clear areas get a dark background first.
 */
const encode = (image: Sharp, type: Picture['type']) =>
  (type === 'jpg'
    ? image.flatten({ background: '#110D07' }).jpeg({ quality: 82 })
    : type === 'webp'
      ? image.webp({ quality: 86 })
      : image.png()
  ).toBuffer();

/** Caches slow results on disk, keyed by all their inputs. */
async function kept(key: string, type: string, make: () => Promise<Buffer>): Promise<Buffer> {
  // Whatever changes the result has to be in `key` or `type`; otherwise an old file is returned.
  const file = path.join(FOLDER, `${createHash('sha1').update(key).digest('hex')}.${type}`);
  try {
    return await readFile(file);
  } catch {
    const data = await make();
    await mkdir(FOLDER, { recursive: true });
    // Several servers may render the same picture at once, so files are written atomically.
    const draft = `${file}.${process.pid}.${Math.random()}`;
    await writeFile(draft, data);
    // The draft lies in the same folder because a rename is a single step only within one file
    // system.
    await rename(draft, file);
    return data;
  }
}

const loadSprites = () =>
  Promise.all(
    SPRITES.map(async (sprite) => {
      const drawing = drawSprite(sprite);
      const png = await kept(drawing, 'png', () => sharp(Buffer.from(drawing)).png().toBuffer());
      keepSprite(sprite.name, png);
    }),
  );

let prepared: Promise<unknown> | undefined;
/**
 * The first call starts the work and later calls wait for the same promise.
 */
const prepare = () => (prepared ??= Promise.all([loadFonts(), loadSprites()]));

const MEMORY = 800;
const inMemory = new Map<string, Promise<Buffer>>();

function remember(key: string, make: () => Promise<Buffer>): Promise<Buffer> {
  let made = inMemory.get(key);
  if (!made) {
    made = make();
    // A failure is forgotten, so the next request tries again; those already waiting get the
    // error.
    made.catch(() => inMemory.delete(key));
    inMemory.set(key, made);
    // A Map keeps insertion order, so the 801st entry pushes out the one made first, however often
    // it was used.
    if (inMemory.size > MEMORY) inMemory.delete(inMemory.keys().next().value!);
  }
  return made;
}

export async function drawFile(picture: Picture): Promise<Buffer> {
  // Must come before drawing: until the sprites are kept, drawings contain the slow shapes
  // themselves, and their text, the cache key, would differ.
  await prepare();
  const drawing = drawPicture(picture);
  return kept(drawing, picture.type, () => encode(sharp(Buffer.from(drawing)), picture.type));
}

/** A full figure takes seconds to draw, so the listed ones are committed (see `storeFigures.ts`). */
export const figureFile = ({ name, type }: Picture) =>
  path.join(__dirname, 'files/figures', `${name}.${type}`);

const isStored = (picture: Picture) =>
  picture.kind === 'figure' &&
  PICTURES.figure.some(({ name, type }) => name === picture.name && type === picture.type);

export const renderPicture = (picture: Picture): Promise<Buffer> =>
  remember(`${picture.kind}/${picture.name}.${picture.type}`, () =>
    isStored(picture) ? readFile(figureFile(picture)) : drawFile(picture),
  );

/**
 * The route sets one side; the other follows from the picture's proportions.
 */
export interface Size {
  width?: number;
  height?: number;
}

/** A smaller rendition; a picture is never made larger. */
export const resized = (
  name: string,
  type: Picture['type'],
  size: Size,
  original: () => Promise<Buffer>,
): Promise<Buffer> =>
  remember(`${name}@${size.width ?? ''}x${size.height ?? ''}`, async () =>
    encode(
      sharp(await original())
        .autoOrient()
        .resize({ ...size, withoutEnlargement: true }),
      type,
    ),
  );
