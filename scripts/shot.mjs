import { chromium } from '@playwright/test';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { parseArgs } from 'node:util';

import { ensureBrowser } from './lib/browser.mjs';

const USAGE = `Writes a screenshot of one screen at 375 by 812.

  npm run shot -- ROUTE [name=value ...] [options]
    ROUTE      a route name (newsDetailScreen), a tab (newsHomeScreen) or a link path (/community/detail/12)
    name=value route parameters; a value that is JSON is parsed
    --player N the N-th account of the login page, from 1; a guest without it
    --port N   stand-in servers to use (default 7000)
    --out FILE default ROUTE.png in the system's temp folder
    --wait MS  before the picture, default 1500
    --tap TEXT taps the element with this text first; may be repeated
    --scroll N scrolls down by N points first
    --full     the picture of a phone as high as the content is (3000)`;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    player: { type: 'string' },
    port: { type: 'string', default: '7000' },
    out: { type: 'string' },
    wait: { type: 'string', default: '1500' },
    tap: { type: 'string', multiple: true, default: [] },
    scroll: { type: 'string' },
    full: { type: 'boolean' },
    help: { type: 'boolean' },
  },
});

const [route, ...given] = positionals;
if (values.help || !route) {
  console.log(USAGE);
  process.exit(route ? 0 : 1);
}

const TABS = ['articleScreen', 'newsHomeScreen', 'bdScreen', 'toolScreen', 'scoreScreen'];
const url = `http://localhost:${values.port}`;
const params = Object.fromEntries(
  given.map((pair) => {
    const at = pair.indexOf('=');
    const value = pair.slice(at + 1);
    try {
      return [pair.slice(0, at), /^[[{"]|^(true|false)$/.test(value) ? JSON.parse(value) : value];
    } catch {
      return [pair.slice(0, at), value];
    }
  }),
);

async function ticketOf(player) {
  const page = await (await fetch(`${url}/account`)).text();
  const ticket = [...page.matchAll(/data-ticket="([^"]+)"/g)][player - 1]?.[1];
  if (!ticket) throw new Error(`The login page has no account ${player}.`);
  return ticket.replaceAll('&quot;', '"').replaceAll('&amp;', '&');
}

const browser = await chromium.launch({ executablePath: ensureBrowser() });
try {
  const page = await browser.newPage({
    viewport: { width: 375, height: values.full ? 3000 : 812 },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
  });
  page.on('pageerror', (error) => console.error('page error:', error.message));
  if (values.player) {
    const ticket = await ticketOf(Number(values.player));
    await page.addInitScript((saved) => {
      if (localStorage.clientsn) return;
      localStorage.clientsn = 'shot-shot-shot-shot-s';
      localStorage.loginToken = 'earlier-login';
      localStorage['tavkit.savedLogin'] = saved;
    }, ticket);
  }
  const isUp = () =>
    page
      .waitForFunction(() => !!globalThis.appNavigation?.getCurrentRoute(), null, {
        timeout: 20_000,
      })
      .then(Boolean, () => false);
  // While somebody is writing a file, the bundler may answer with an error: the page is loaded again.
  for (let tries = 1; ; tries++) {
    await page.goto(url + (route.startsWith('/') ? route : ''));
    if (await isUp()) break;
    if (tries === 4) throw new Error('The app does not start: see the bundler and the console.');
  }
  if (!route.startsWith('/')) {
    await page.evaluate(
      ({ name, values: routeParams, isTab }) => {
        const target = isTab
          ? {
              name: 'drawerScreen',
              params: { screen: 'Main', params: { screen: name, params: routeParams } },
            }
          : { name, params: routeParams };
        globalThis.appNavigation.reset({ index: 0, routes: [target] });
      },
      { name: route, values: params, isTab: TABS.includes(route) },
    );
  }
  await page.waitForTimeout(Number(values.wait));
  for (const text of values.tap) {
    await page.getByText(text, { exact: true }).first().tap();
    await page.waitForTimeout(800);
  }
  if (values.scroll) {
    await page.mouse.move(187, 500);
    await page.mouse.wheel(0, Number(values.scroll));
    await page.waitForTimeout(1000);
  }
  const out = values.out ?? path.join(tmpdir(), `${route.replace(/\W+/g, '-')}.png`);
  await page.screenshot({ path: out });
  console.log(out);
} finally {
  await browser.close();
}
