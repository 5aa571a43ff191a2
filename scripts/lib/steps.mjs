import { spawnSync } from 'node:child_process';
import path from 'node:path';

import { root } from './prepare.mjs';

export const bin = (name) => path.join(root, 'node_modules/.bin', name);

/** Runs one named step and reports whether it passed. */
export function step(name, command, args) {
  console.log(`\n— ${name}`);
  const start = Date.now();
  const { status } = spawnSync(command, args, {
    cwd: root,
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' },
  });
  if (status === 0) console.log(`${name}: done in ${Math.round((Date.now() - start) / 1000)} s`);
  else console.error(`\n${name}: failed`);
  return status === 0;
}
