import { chromium, type Browser } from '@playwright/test';
import { execFileSync } from 'node:child_process';
import { existsSync, readdirSync, statSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import path from 'node:path';

import { startServices } from '../services/startServices';
import { exportEmptyPage } from './lib/emptyPage';

const RUNS = 7;
/** What a first visit may load, and how long it may take against an empty page of the same toolkit. */
const MAX_SCRIPTS_MB = 0.6;
const MAX_TIME_RATIO = 2;

interface Visit {
  scriptsMb: number;
  totalMb: number;
  ms: number;
}

/** A first visit, with nothing cached, until an element with the test id is on the screen. */
async function visit(browser: Browser, url: string, testId: string): Promise<Visit> {
  const context = await browser.newContext({
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    isMobile: true,
  });
  try {
    const page = await context.newPage();
    const network = await context.newCDPSession(page);
    await network.send('Network.enable');
    const scripts = new Set<string>();
    const bytes = { scripts: 0, total: 0 };
    network.on('Network.responseReceived', ({ requestId, type }) => {
      if (type === 'Script') scripts.add(requestId);
    });
    network.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
      bytes.total += encodedDataLength;
      if (scripts.has(requestId)) bytes.scripts += encodedDataLength;
    });
    await page.addInitScript(`{
      const look = () => {
        const shown = document.querySelector('[data-testid="${testId}"]')?.offsetHeight;
        if (shown) window.shownAt = performance.now();
        else requestAnimationFrame(look);
      };
      look();
    }`);
    await page.goto(url, { waitUntil: 'commit' });
    const shownAt = await page.waitForFunction('window.shownAt', null, { polling: 50 });
    return {
      ms: (await shownAt.jsonValue()) as number,
      scriptsMb: bytes.scripts / 1e6,
      totalMb: bytes.total / 1e6,
    };
  } finally {
    await context.close();
  }
}

const median = (visits: Visit[]) => [...visits].sort((a, b) => a.ms - b.ms)[visits.length >> 1];

function tell(name: string, visits: Visit[]): void {
  const { ms, scriptsMb, totalMb } = median(visits);
  const slowest = Math.max(...visits.map((one) => one.ms));
  console.log(
    `${name}: ${ms.toFixed(0)} ms (slowest of ${RUNS}: ${slowest.toFixed(0)}), ` +
      `${scriptsMb.toFixed(2)} MB of scripts, ${totalMb.toFixed(2)} MB in all, as transferred`,
  );
}

/** With `--dist` nothing is built: then those of an earlier export, if there was one. */
function tellPhoneBundles(): void {
  for (const os of ['android', 'ios']) {
    const folder = path.join('dist/phones/_expo/static/js', os);
    if (!existsSync(folder)) continue;
    const sizes = readdirSync(folder)
      .filter((name) => name.endsWith('.hbc'))
      .map((name) => statSync(path.join(folder, name)).size);
    const mb = sizes.reduce((sum, size) => sum + size, 0) / 1e6;
    console.log(`Phone bundle, ${os}: ${mb.toFixed(2)} MB`);
  }
}

async function main() {
  const [, , option, folder] = process.argv;
  const dist = option === '--dist' ? folder : 'dist/web';
  if (option !== '--dist') {
    execFileSync('node', ['scripts/build.mjs', 'web', dist]);
    execFileSync('node', ['scripts/build.mjs', 'phones']);
  }
  const empty = await exportEmptyPage();
  const app = await startServices({ dist, env: 'prod' });
  const plain = await startServices({ dist: path.join(empty, 'dist') });
  const browser = await chromium.launch({ executablePath: process.env.BROWSER_PATH });
  try {
    const visits = { app: [] as Visit[], empty: [] as Visit[] };
    // In turn, so that whatever else this machine does weighs on both.
    for (let run = 0; run < RUNS; run += 1) {
      visits.empty.push(await visit(browser, plain.url, 'text'));
      // A link to the tab leaves out the splash with its countdown.
      visits.app.push(await visit(browser, `${app.url}/news`, 'post'));
    }
    tell('Empty page    ', visits.empty);
    tell('Community tab ', visits.app);
    tellPhoneBundles();

    const ratio = median(visits.app).ms / median(visits.empty).ms;
    const { scriptsMb } = median(visits.app);
    console.log(
      `Time: ${ratio.toFixed(2)} times the empty page's (at most ${MAX_TIME_RATIO}); ` +
        `scripts: ${scriptsMb.toFixed(2)} MB (at most ${MAX_SCRIPTS_MB})`,
    );
    if (ratio > MAX_TIME_RATIO || scriptsMb > MAX_SCRIPTS_MB)
      throw new Error('A target is missed.');
  } finally {
    await browser.close();
    await Promise.all([app.close(), plain.close()]);
    await rm(empty, { recursive: true, force: true });
  }
}

main().then(
  () => process.exit(0),
  (error: unknown) => {
    console.error(error instanceof Error ? error.message : error);
    process.exit(1);
  },
);
