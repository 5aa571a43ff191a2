import { tmpdir } from 'node:os';
import path from 'node:path';

import { ensureBrowser } from './lib/browser.mjs';
import { OS, PORT, readOptions } from './lib/options.mjs';
import { stop } from './lib/prepare.mjs';

const USAGE = `Writes a screenshot of one screen at 375 by 812. The app must be running: \`npm start\` in another terminal.

  npm run shot -- ROUTE [name=value ...] [options]
    ROUTE      a route name (newsDetailScreen), a tab (newsHomeScreen) or a link path (/community/detail/12)
    name=value route parameters; JSON objects, lists and flags are parsed, numbers stay strings;
               without any, those of e2e/routeSamples.ts
    --player N the N-th account of the login page, from 1; a guest without it
    --os O     ios or android; default: what the app was started as
    --port N   where the app runs (default 7000, or PORT)
    --out FILE default ROUTE.png in the system's temp folder
    --wait MS  before the screenshot, default 1500
    --tap TEXT taps the element with this text first; may be repeated
    --scroll N scrolls down by N points first
    --popup    lets the activity pop-up of the first tab show
    --full     uses a tall viewport, to fit the whole content (3000)`;

const { values, positionals } = readOptions(USAGE, {
  allowPositionals: true,
  options: {
    player: { type: 'string' },
    os: OS,
    port: PORT,
    out: { type: 'string' },
    wait: { type: 'string', default: '1500' },
    tap: { type: 'string', multiple: true, default: [] },
    scroll: { type: 'string' },
    full: { type: 'boolean' },
    popup: { type: 'boolean' },
  },
});

const [route, ...given] = positionals;
if (!route) stop(USAGE);

const TABS = ['articleScreen', 'newsHomeScreen', 'bdScreen', 'toolScreen', 'scoreScreen'];
const url = `http://localhost:${values.port}`;
const givenParams = Object.fromEntries(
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

const loginPage = await fetch(`${url}/account`).then(
  (reply) => reply.text(),
  () =>
    stop(
      `Nothing is running at ${url}: start the app first, with "npm start -- --port ${values.port}".`,
    ),
);

/** Every world is seeded alike, so the samples of a fresh one fit the running servers. */
async function sampleParams() {
  const { require } = await import('tsx/cjs/api');
  const sample = require('../e2e/routeSamples.ts', import.meta.url).ROUTE_SAMPLES[route];
  return sample?.(require('../services/world/createWorld.ts', import.meta.url).createWorld(url));
}

const params = given.length ? givenParams : await sampleParams();

function ticketOf(player) {
  const tickets = [...loginPage.matchAll(/data-ticket="([^"]+)"/g)];
  const ticket = tickets[player - 1]?.[1];
  if (!ticket) stop(`--player takes a number from 1 to ${tickets.length}.`);
  return ticket.replaceAll('&quot;', '"').replaceAll('&amp;', '&');
}

const ticket = values.player && ticketOf(Number(values.player));
// Imported late: on a fresh clone it isn't installed, and the message above is more useful than the import error.
const { chromium } = await import('@playwright/test');
const browser = await chromium.launch({ executablePath: ensureBrowser() });
try {
  const page = await browser.newPage({
    viewport: { width: 375, height: values.full ? 3000 : 812 },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
  });
  page.on('pageerror', (error) => console.error('page error:', error.message));
  if (!values.popup) {
    await page.route('**/get_face_photo_config', (call) => call.fulfill({ json: { code: 200 } }));
  }
  if (values.os) {
    // The page assigns its settings before the app reads them.
    await page.addInitScript((BROWSER_OS) => {
      let settings;
      Object.defineProperty(globalThis, 'appSettings', {
        get: () => settings,
        set(served) {
          settings = { ...served, BROWSER_OS };
        },
      });
    }, values.os);
  }
  if (ticket) {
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
    const names = await page.evaluate(() => globalThis.appNavigation.getRootState().routeNames);
    if (![...names, ...TABS].includes(route)) {
      throw new Error(`There is no route "${route}": src/core/routes.ts lists them all.`);
    }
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
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
} finally {
  await browser.close();
}
