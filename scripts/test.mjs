import { ensureBrowser } from './lib/browser.mjs';
import { prepare } from './lib/prepare.mjs';
import { bin, step } from './lib/steps.mjs';

await prepare();
process.env.BROWSER_PATH = ensureBrowser();

const passed =
  step('Static checks', 'node', ['scripts/check.mjs']) &&
  // With one or two cores Jest runs in one process. A timer that a test left would keep it waiting, or make it fail.
  step('Unit and component tests', bin('jest'), ['--silent', '--forceExit']) &&
  step('Browser build', 'node', ['scripts/build.mjs', 'web']) &&
  step('E2e tests', bin('playwright'), ['test', '--config', 'e2e/playwright.config.ts']);
if (!passed) process.exit(1);
console.log('\nAll tests passed.');
