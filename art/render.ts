/*
 * Turns the picture tables into files: `main` picks the names, `render` draws and encodes each,
 * `renderAppFiles` writes the app's PNG files, and `writeMap` writes the TypeScript maps that load
 * the pictures. Drawings take ids from shared state, so `startPicture` has to run right before
 * each draw, with no await between.
 */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { format, resolveConfig } from 'prettier';
import sharp from 'sharp';

import { appFiles } from './appIcon';
import { maps, pictures } from './pictures';
import { startPicture } from './shapes/motifs';

// npm run art: regenerates every picture of the app and writes the image maps. With arguments, only the pictures whose
// names contain one of them.

const SCALE = 3;
const assets = path.join(__dirname, '../src/assets');
const words = process.argv.slice(2);

async function render(name: string) {
  const [w, h, draw] = pictures[name];
  startPicture();
  // 96.33 points become 289 pixels; a tiny side still gets one.
  const pixels = [w, h].map((side) => Math.max(1, Math.round(side * SCALE)));
  // Without a global flag only the first match changes, the size of the root SVG; rectangles
  // inside keep theirs. Rounding can alter the proportions slightly, so the drawing is stretched
  // to fill the pixels.
  const drawing = draw(w, h).replace(
    /width="[\d.]+" height="[\d.]+"/,
    `width="${pixels[0]}" height="${pixels[1]}" preserveAspectRatio="none"`,
  );
  const raw = await sharp(Buffer.from(drawing)).png().toBuffer();
  // Flat shapes are often smaller with lossless compression.
  const [lossy, whole] = await Promise.all([
    sharp(raw).webp({ quality: 88, effort: 6, smartSubsample: true }).toBuffer(),
    sharp(raw).webp({ nearLossless: true, quality: 60, effort: 6 }).toBuffer(),
  ]);
  // Equal sizes go to the near-lossless one.
  const best = whole.length <= lossy.length ? whole : lossy;
  const file = path.join(assets, 'images', `${name}.webp`);
  // Names contain slashes, so their folders have to exist first.
  mkdirSync(path.dirname(file), { recursive: true });
  writeFileSync(file, best);
  return best.length;
}

async function renderAppFiles() {
  mkdirSync(path.join(assets, 'app'), { recursive: true });
  for (const [name, [size, draw]] of Object.entries(appFiles)) {
    startPicture();
    const file = path.join(assets, 'app', `${name}.png`);
    await sharp(Buffer.from(draw(size)))
      .png({ palette: true, quality: 95, effort: 10 })
      .toFile(file);
  }
}

async function writeMap(map: string) {
  const entries = Object.entries(maps[map]).map(
    ([name, [width, height]]) =>
      `  '${name}': { source: require('./images/${name}.webp'), width: ${width}, height: ${height} },`,
  );
  // Only the map called images declares the `Picture` type; the others import it from there.
  const type = map === 'images';
  const lines = [
    '// Written by `npm run art`. Sizes are design points; the files hold three pixels for each.',
    '',
    type
      ? "import type { ImageSourcePropType } from 'react-native';"
      : "import type { Picture } from './images';",
    '',
    type
      ? 'export type Picture = { source: ImageSourcePropType; width: number; height: number };\n'
      : '',
    `export const ${map} = {`,
    ...entries,
    '} satisfies Record<string, Picture>;',
    '',
  ];
  const file = path.join(assets, `${map}.ts`);
  const style = await resolveConfig(file);
  // Prettier picks its parser from the file path. Without a config the spread adds nothing.
  writeFileSync(file, await format(lines.join('\n'), { ...style, filepath: file }));
}

async function main() {
  const names = Object.keys(pictures).filter(
    (name) => !words.length || words.some((word) => name.includes(word)),
  );
  // A full run clears the folder so that removed pictures vanish. A partial run must not, as it
  // would lose those it doesn't draw again.
  if (!words.length) rmSync(path.join(assets, 'images'), { recursive: true, force: true });
  let total = 0;
  for (const name of names) {
    const size = await render(name);
    total += size;
    console.log(`${(size / 1024).toFixed(1).padStart(6)} KB  ${name}`);
  }
  console.log(`${(total / 1024).toFixed(0).padStart(6)} KB  ${names.length} pictures`);
  if (!words.length) await renderAppFiles();
  // Maps come from the tables, not from the disk, so a partial run writes them in full too.
  for (const map of Object.keys(maps)) await writeMap(map);
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
