import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

import { root } from './lib/prepare.mjs';

const landedFile = path.join(root, '.ci/sizes.json');

function filesOf(folder) {
  return readdirSync(folder, { recursive: true })
    .map((name) => path.join(folder, name))
    .filter((file) => statSync(file).isFile());
}

function sizeOf(folder, ending) {
  return filesOf(path.join(root, folder))
    .filter((file) => file.endsWith(ending))
    .reduce((sum, file) => sum + statSync(file).size, 0);
}

/** The scripts that the page runs or preloads: what a first visit loads before the first article shows. */
function webStart() {
  const folder = path.join(root, 'dist/web');
  const html = readFileSync(path.join(folder, 'index.html'), 'utf8');
  return [...html.matchAll(/(?:src|href)="\/?([^"]+\.js)"/g)].reduce(
    (sum, [, file]) => sum + gzipSync(readFileSync(path.join(folder, file)), { level: 9 }).length,
    0,
  );
}

const sizes = {
  'Android bundle': sizeOf('dist/phones/_expo/static/js/android', '.hbc'),
  'iOS bundle': sizeOf('dist/phones/_expo/static/js/ios', '.hbc'),
  'Browser scripts, all': sizeOf('dist/web/_expo/static/js/web', '.js'),
  'Browser scripts at the start, gzipped': webStart(),
};
const landed = existsSync(landedFile) ? JSON.parse(readFileSync(landedFile, 'utf8')) : {};
const inMB = (bytes) => (bytes === undefined ? '–' : `${(bytes / 1e6).toFixed(2)} MB`);

console.log(`\n${'Size'.padEnd(40)}${'now'.padStart(10)}${'landed'.padStart(10)}`);
for (const [name, size] of Object.entries(sizes)) {
  console.log(`${name.padEnd(40)}${inMB(size).padStart(10)}${inMB(landed[name]).padStart(10)}`);
}
if (process.argv.includes('--save'))
  writeFileSync(landedFile, `${JSON.stringify(sizes, null, 2)}\n`);
