import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync } from 'node:fs';
import path from 'node:path';

import { ensureBrowser } from './lib/browser.mjs';
import { prepare, root } from './lib/prepare.mjs';

const [name = '', ...args] = process.argv.slice(2);
const file = path.join(root, 'bench', `${name}.ts`);

if (!name || !existsSync(file)) {
  const names = readdirSync(path.join(root, 'bench'))
    .filter((entry) => entry.endsWith('.ts'))
    .map((entry) => entry.slice(0, -3));
  console.log(`npm run bench -- NAME, one of: ${names.join(', ')}`);
  process.exit(1);
}
await prepare();
const env = name === 'social' ? process.env : { ...process.env, BROWSER_PATH: ensureBrowser() };
const { status } = spawnSync(path.join(root, 'node_modules/.bin/tsx'), [file, ...args], {
  cwd: root,
  env,
  stdio: 'inherit',
});
process.exit(status ?? 1);
