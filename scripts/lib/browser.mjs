import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';

import { stop } from './prepare.mjs';

// The headless shell opens a page in half the time of a full browser.
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
];
const PACKAGES = ['chromium', 'chromium-headless-shell', 'fonts-noto-cjk'];
const MAC = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

function findBrowser() {
  for (const name of NAMES) {
    const { stdout, status } = spawnSync('which', [name], { encoding: 'utf8' });
    if (status === 0) return stdout.trim();
  }
  return existsSync(MAC) ? MAC : undefined;
}

/** The browser named by BROWSER_PATH or found on this machine; else Debian's Chromium, if this process may install it. */
export function ensureBrowser() {
  const named = process.env.BROWSER_PATH;
  if (named && !existsSync(named)) stop(`BROWSER_PATH is ${named}, but that file does not exist.`);
  const found = named || findBrowser();
  if (found) return found;
  const mayInstall = process.getuid?.() === 0 && spawnSync('which', ['apt-get']).status === 0;
  if (mayInstall) {
    console.log('No browser found: installing Chromium …');
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'inherit' });
    execFileSync('apt-get', ['install', '-y', '-qq', ...PACKAGES], {
      stdio: ['ignore', 'ignore', 'inherit'],
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
    const installed = findBrowser();
    if (installed) return installed;
  }
  stop('No browser: install Chromium or Chrome, or set BROWSER_PATH.');
}
