// Writes docs/tabs.webp, the README's picture of the five tabs. The app must be running (`npm start`).
import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import sharp from 'sharp';

import { root } from './lib/prepare.mjs';

const TABS = ['articleScreen', 'newsHomeScreen', 'bdScreen', 'toolScreen', 'scoreScreen'];
const WIDTH = 300;
const HEIGHT = 650;
const GAP = 16;

const folder = mkdtempSync(path.join(tmpdir(), 'tabs-'));
const tiles = [];
for (const [index, tab] of TABS.entries()) {
  const file = path.join(folder, `${tab}.png`);
  const options = ['--player', '1', '--wait', '4000', '--out', file, ...process.argv.slice(2)];
  execFileSync('node', [path.join(root, 'scripts/shot.mjs'), tab, ...options]);
  const input = await sharp(file).resize(WIDTH, HEIGHT).toBuffer();
  tiles.push({ input, left: index * (WIDTH + GAP), top: 0 });
}
rmSync(folder, { recursive: true });

const width = TABS.length * (WIDTH + GAP) - GAP;
mkdirSync(path.join(root, 'docs'), { recursive: true });
await sharp({ create: { width, height: HEIGHT, channels: 4, background: '#0000' } })
  .composite(tiles)
  .webp({ quality: 80 })
  .toFile(path.join(root, 'docs/tabs.webp'));
