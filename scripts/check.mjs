// The static checks. All of them run, so that one failure does not hide the next.
import { prepare } from './lib/prepare.mjs';
import { bin, step } from './lib/steps.mjs';

await prepare();

const types = (config) => [
  ...['--noEmit', '-p', config],
  ...['--incremental', '--tsBuildInfoFile', `node_modules/.cache/${config}.tsbuildinfo`],
];
const results = [
  step('Types for phones', bin('tsc'), types('tsconfig.json')),
  step('Types for the browser', bin('tsc'), types('tsconfig.web.json')),
  step('Code that fails on phones', 'node', ['scripts/phoneCheck.mjs']),
  step('Lint', bin('oxlint'), ['--deny-warnings']),
  step('Formatting', bin('prettier'), ['--check', '--cache', '.']),
];
process.exit(results.every(Boolean) ? 0 : 1);
