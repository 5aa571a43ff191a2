import { spawnSync } from 'node:child_process';
import path from 'node:path';

import { prepare, root } from './lib/prepare.mjs';
import { addPreloadTags } from './lib/preloadTags.mjs';

const USAGE = `Exports the production build of the app.

  npm run build -- web [FOLDER]      for browsers, default dist/web
  npm run build -- phones [FOLDER]   JavaScript bundles for Android and iOS, default dist/phones`;

const [target, folder = `dist/${target}`] = process.argv.slice(2);
const platforms = { web: ['web'], phones: ['android', 'ios'] }[target];
if (!platforms) {
  console.log(USAGE);
  process.exit(1);
}

// A browser loads its scripts over the network: what no screen uses is left out.
const small = {
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
  EXPO_UNSTABLE_TREE_SHAKING: '1',
};

// With source maps, Hermes moves the debug information out of the bundle and into the map.
const options = target === 'phones' ? ['--source-maps'] : [];

await prepare();
const { status, stdout } = spawnSync(
  path.join(root, 'node_modules/.bin/expo'),
  [
    'export',
    ...platforms.flatMap((name) => ['--platform', name]),
    ...options,
    '--output-dir',
    folder,
  ],
  {
    cwd: root,
    encoding: 'utf8',
    maxBuffer: 1e8,
    stdio: ['ignore', 'pipe', 'inherit'],
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', ...(target === 'web' && small) },
  },
);
if (status === 0 && target === 'web') addPreloadTags(path.resolve(root, folder));
console.log(status === 0 ? `Exported to ${folder}` : stdout);
process.exit(status ?? 1);
