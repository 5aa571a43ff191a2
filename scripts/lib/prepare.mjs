import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = path.resolve(fileURLToPath(import.meta.url), '../../..');

export const END_SIGNALS = ['SIGINT', 'SIGTERM', 'SIGHUP'];

export function stop(sentence) {
  console.error(sentence);
  process.exit(1);
}

async function install() {
  const npm = spawn('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    detached: true,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  // npm ignores Ctrl+C here and would block the next run.
  const quit = () => {
    process.kill(-npm.pid, 'SIGKILL');
    process.exit(1);
  };
  for (const signal of END_SIGNALS) process.on(signal, quit);
  const [status] = await once(npm, 'exit');
  for (const signal of END_SIGNALS) process.off(signal, quit);
  if (status !== 0) stop('npm could not install the packages.');
}

export function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    stop(`This app needs Node 20.19 or later; this is ${process.versions.node}.`);
  }
}

function isInstalled() {
  const { dependencies, devDependencies } = JSON.parse(
    readFileSync(path.join(root, 'package.json'), 'utf8'),
  );
  // npm writes this file last.
  return ['.package-lock.json', ...Object.keys({ ...dependencies, ...devDependencies })].every(
    (name) => existsSync(path.join(root, 'node_modules', name)),
  );
}

/** Exits on a Node that is too old, and installs the packages when any is missing. */
export async function prepare() {
  checkNode();
  if (isInstalled()) return;
  console.log('Installing the packages …');
  await install();
}
