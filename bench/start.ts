/** A first visit, up to the first article and up to the first post. Counts are gated, times only printed. */
import type { Browser } from '@playwright/test';
import { existsSync, readdirSync, statSync } from 'node:fs';
import path from 'node:path';

import { startServices } from '../services/startServices';
import { exportBaselinePage } from './lib/baselinePage';
import { launchBrowser, openPhone } from './lib/browser';
import { build, gate, givenBuild, run } from './lib/run';

const RUNS = 7;
const MAX_MODULES = 1200;
const MAX_REQUESTED_MB = 0.9;
const MAX_PHONE_BUNDLE_MB = 8;
const TIME_RATIO_AIM = 2;
const SCRIPT_OR_FONT = /\.(js|woff2|ttf)(\?|$)/;

/** Links to the tabs, which skip the splash and its countdown. */
const STARTS = [
  { name: 'First article', route: '/article', testId: 'article' },
  { name: 'First post', route: '/news', testId: 'post' },
];

interface Shown {
  ms: number;
  modules: number;
}

/** Runs in the page: counts the modules that are evaluated until a row with text is visible. */
function watchStart(testId: string) {
  type Factory = (...args: unknown[]) => void;
  let modules = 0;
  let define: ((factory: Factory, ...rest: unknown[]) => void) | undefined;
  const defineCounted: typeof define = (factory, ...rest) =>
    define!(
      (...args) => {
        modules += 1;
        factory(...args);
      },
      ...rest,
    );
  // Metro's bundles register each module through this global.
  Object.defineProperty(window, '__d', {
    get: () => define && defineCounted,
    set(value) {
      define = value;
    },
  });

  const isShown = (row: Element) => {
    const { top, height } = row.getBoundingClientRect();
    const isVisible = row.checkVisibility({ opacityProperty: true, visibilityProperty: true });
    return isVisible && row.textContent && height > 0 && top < innerHeight;
  };
  const look = () => {
    if ([...document.querySelectorAll(`[data-testid="${testId}"]`)].some(isShown)) {
      Object.assign(window, { shown: { ms: performance.now(), modules } });
    } else requestAnimationFrame(look);
  };
  look();
}

async function visit(browser: Browser, url: string, testId: string) {
  const { page } = await openPhone(browser);
  try {
    const loading: Promise<unknown>[] = [];
    page.on('request', (request) => {
      if (SCRIPT_OR_FONT.test(request.url())) loading.push(request.sizes().catch(() => {}));
    });
    await page.addInitScript(watchStart, testId);
    await page.goto(url, { waitUntil: 'commit' });
    const handle = await page.waitForFunction('window.shown', null, { polling: 50 });
    const { ms, modules } = (await handle.jsonValue()) as Shown;
    // What was requested in time counts in full, however late it arrives.
    await Promise.all(loading);
    const resources = await page.evaluate<PerformanceResourceTiming[]>(
      "performance.getEntriesByType('resource').map((entry) => entry.toJSON())",
    );
    const requested = resources
      .filter(({ name, startTime }) => startTime < ms && SCRIPT_OR_FONT.test(name))
      .reduce((sum, { transferSize }) => sum + transferSize, 0);
    if (!modules || !requested) throw new Error(`Nothing was counted at ${url}.`);
    return { ms, modules, mb: requested / 1e6 };
  } finally {
    await page.close();
  }
}

type Visit = Awaited<ReturnType<typeof visit>>;

function median(visits: Visit[], figure: keyof Visit): number {
  return visits.map((one) => one[figure]).sort((a, b) => a - b)[visits.length >> 1];
}

function gatePhoneBundles(dist: string): void {
  console.log('Phone bundles');
  for (const os of ['android', 'ios']) {
    const folder = path.join(dist, '_expo/static/js', os);
    const bundle = existsSync(folder) && readdirSync(folder).find((name) => name.endsWith('.hbc'));
    if (!bundle) throw new Error(`No bundle in ${folder}.`);
    gate(os, statSync(path.join(folder, bundle)).size / 1e6, MAX_PHONE_BUNDLE_MB, ' MB');
  }
}

run(async () => {
  const dist = givenBuild ?? build('web');
  if (!givenBuild) gatePhoneBundles(build('phones'));
  const plain = await startServices({ dist: await exportBaselinePage() });
  const app = await startServices({ dist, env: 'prod' });
  const browser = await launchBrowser();
  try {
    const baseline: Visit[] = [];
    const starts = STARTS.map((start) => ({ ...start, visits: [] as Visit[] }));
    // In turn, so that whatever else this machine does weighs on all of them.
    for (let round = 0; round < RUNS; round += 1) {
      baseline.push(await visit(browser, plain.url, 'row'));
      for (const { route, testId, visits } of starts) {
        visits.push(await visit(browser, app.url + route, testId));
      }
    }

    console.log(
      `Baseline page: ${median(baseline, 'ms').toFixed(0)} ms, ` +
        `${median(baseline, 'modules')} modules, ${median(baseline, 'mb').toFixed(3)} MB`,
    );
    for (const { name, visits } of starts) {
      const ms = median(visits, 'ms');
      const ratio = (ms / median(baseline, 'ms')).toFixed(2);
      console.log(
        `${name}: ${ms.toFixed(0)} ms, ${ratio} times the baseline (aim ${TIME_RATIO_AIM})`,
      );
      gate('modules evaluated', median(visits, 'modules'), MAX_MODULES);
      gate('scripts and fonts requested', median(visits, 'mb'), MAX_REQUESTED_MB, ' MB');
    }
  } finally {
    await browser.close();
    await Promise.all([app.close(), plain.close()]);
  }
});
