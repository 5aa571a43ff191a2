import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = path.resolve(fileURLToPath(import.meta.url), '../../..');

export function stop(sentence) {
  console.error(sentence);
  process.exit(1);
}

/** Ends the program on a Node that is too old, and installs the packages when they are missing. */
export function prepare() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    stop(`This app needs Node 20.19 or later; this is ${process.versions.node}.`);
  }
  // npm writes this file last.
  if (existsSync(path.join(root, 'node_modules/.package-lock.json'))) return;
  console.log('Installing the packages …');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  if (status !== 0) stop('npm could not install the packages.');
}
