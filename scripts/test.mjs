import { spawnSync } from 'node:child_process';
import path from 'node:path';

import { ensureBrowser } from './lib/browser.mjs';
import { prepare, root } from './lib/prepare.mjs';

function run(name, command, args) {
  console.log(`\n— ${name}`);
  const start = Date.now();
  const { status } = spawnSync(command, args, {
    cwd: root,
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' },
  });
  if (status !== 0) {
    console.error(`\n${name}: failed`);
    process.exit(1);
  }
  console.log(`${name}: done in ${Math.round((Date.now() - start) / 1000)} s`);
}

await prepare();
process.env.BROWSER_PATH = ensureBrowser();

const bin = (name) => path.join(root, 'node_modules/.bin', name);
run('Types for phones', bin('tsc'), ['--noEmit', '-p', 'tsconfig.json']);
run('Types for the browser', bin('tsc'), ['--noEmit', '-p', 'tsconfig.web.json']);
run('Lint', bin('oxlint'), ['--deny-warnings']);
run('Formatting', bin('prettier'), ['--check', '.']);
run('Unit and component tests', bin('jest'), ['--silent']);
run('Browser build', 'node', ['scripts/build.mjs', 'web']);
run('Roads in the browser', bin('playwright'), ['test', '--config', 'e2e/playwright.config.ts']);
console.log('\nAll tests passed.');
