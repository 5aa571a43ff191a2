import type { Page } from '@playwright/test';

import { commands } from '../services/app/commands';
import { isKnownCommand } from '../services/social/commands';
import type { World } from '../services/world/types';
import { ROUTE_NAMES, TAB_PATHS, type RouteName } from '../src/core/routes';
import { expect, test } from './phone';
import { ROUTE_SAMPLES } from './routeSamples';

declare const appNavigation: {
  reset(state: object): void;
  getCurrentRoute(): { name: string };
  getRootState(): { routes: { name: string }[] };
};

const QUIET_MS = 300;
const GROUPS = 4;
/** An error boundary, a failed load, or a sample that names nothing in the world. */
const FAILURE = /抱歉，出错啦|加载失败|不存在|已删除|已被删除/;

const NAMES = [...Object.keys(TAB_PATHS), ...ROUTE_NAMES];

function stackOf(name: string, world: World) {
  const params = ROUTE_SAMPLES[name as RouteName]?.(world);
  return name in TAB_PATHS
    ? [{ name: 'drawerScreen', params: { screen: 'Main', params: { screen: name, params } } }]
    : [{ name, params }];
}

/** Returns a wait that ends when a screen's code and data have loaded and it asks for nothing more. */
function watchLoads(page: Page, world: World) {
  const open = new Set<unknown>();
  let lastEnd = 0;
  const end = (request: unknown) => {
    if (open.delete(request)) lastEnd = Date.now();
  };
  page.on('request', (request) => {
    if (['script', 'fetch', 'xhr'].includes(request.resourceType())) open.add(request);
  });
  page.on('requestfinished', end).on('requestfailed', end);

  return async () => {
    const since = Date.now();
    const quietFor = async () => {
      // Answers only when the page has finished rendering.
      await page.evaluate(() => new Promise(requestAnimationFrame));
      const lastCall = world.control.journal().at(-1)?.at ?? 0;
      return open.size ? 0 : Date.now() - Math.max(since, lastEnd, lastCall);
    };
    await expect.poll(quietFor, { intervals: [100], timeout: 20_000 }).toBeGreaterThan(QUIET_MS);
  };
}

function unknownCommands({ control }: World) {
  const isKnownSocial = (name: string) => {
    const [main, number] = name.split('/').map(Number);
    return isKnownCommand(main, number);
  };
  return [
    ...control.journal('command').filter(({ name = '' }) => !(name in commands)),
    ...control.journal('social').filter(({ name = '' }) => !isKnownSocial(name)),
  ].map(({ name }) => name);
}

// Any error boundary, also that of one row or overlay, uploads a report.
const reportedErrors = ({ control }: World) =>
  control
    .journal('log')
    .map(({ body }) => body as { type: string; error?: { message?: string } })
    .filter(({ type }) => type !== 'requestError')
    .map(({ type, error }) => `${type}: ${error?.message}`);

test.describe.configure({ mode: 'parallel', timeout: 240_000 });

for (let group = 0; group < GROUPS; group++) {
  test(`every route opens without an error (${group + 1} of ${GROUPS})`, async ({
    phone,
    page,
    services: { world },
  }) => {
    const pageErrors: string[] = [];
    page.on('pageerror', ({ message }) => pageErrors.push(message));
    const loaded = watchLoads(page, world);
    await phone.startAs(0);

    for (const name of NAMES.filter((_, index) => index % GROUPS === group)) {
      await test.step(name, async () => {
        const routes = stackOf(name, world);
        await page.evaluate((state) => appNavigation.reset(state), { routes });
        await loaded();
        const faults = [...pageErrors, ...reportedErrors(world), ...unknownCommands(world)];
        expect(faults, name).toEqual([]);
        // The navigator silently replaces a route that it doesn't know.
        const shown = await page.evaluate(() =>
          [...appNavigation.getRootState().routes, appNavigation.getCurrentRoute()].map(
            (route) => route.name,
          ),
        );
        expect(shown).toContain(name);
        await expect(page.getByText(FAILURE)).toHaveCount(0);
      });
    }
  });
}
