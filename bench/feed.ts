/** Scrolls two lists of 1,000 rows on a throttled CPU: frames must be on time, and rows must fill the screen. */
import type { Browser, Page } from '@playwright/test';

import { startServices } from '../services/startServices';
import { addPost } from '../services/world/posts';
import type { Post, World } from '../services/world/types';
import { launchBrowser, openPhone, readMetrics, type Phone } from './lib/browser';
import { build, gate, givenBuild, run } from './lib/run';
import { measureScroll, SLOW_FRAME_MS } from './lib/scroll';

const ROWS = 1000;
const MAX_SLOW_PERCENT = 5;
const MAX_BLANK_PERCENT = 1;
/** From a hundred rows to a thousand only their records are added; a view for each would be ten times as much. */
const MAX_GROWTH = 2;
const MINUTE = 60_000;

interface Subject {
  name: string;
  testId: string;
  open: (page: Page) => Promise<unknown>;
}

/** Repeats the seeded posts, older each time, until there are enough. */
function repeat(world: World, seeded: Post[]): void {
  const oldest = Math.min(...seeded.map(({ ts }) => ts));
  for (let i = 0; seeded.length + i < ROWS; i += 1) {
    const { message_id: _id, config_server: _counters, ...post } = seeded[i % seeded.length];
    addPost(world, { ...post, ts: oldest - (i + 1) * MINUTE });
  }
}

const colouredBoxes = `<meta name="viewport" content="width=device-width">
  <body style="margin:0;height:100vh;overflow:hidden">
  <div style="height:100%;overflow-y:scroll">${Array.from(
    { length: ROWS },
    (_, i) =>
      `<div data-testid="box" style="height:${120 + ((i * 97) % 420)}px;background:hsl(${i * 47} 40% 30%)">${i}</div>`,
  ).join('')}</div>`;

/** Not gated: the cost of scrolling and measuring without the app. It is too light to reveal every slow machine. */
async function measureMachine(browser: Browser): Promise<void> {
  const phone = await openPhone(browser);
  await phone.page.goto('about:blank');
  await phone.page.setContent(colouredBoxes);
  const { busyMs, slowPercent } = await measureScroll(phone, 'box');
  console.log(
    `Plain boxes: ${busyMs.toFixed(1)} ms of work a frame, ${slowPercent} % of frames over ${SLOW_FRAME_MS} ms`,
  );
  await phone.page.close();
}

async function measureSize(phone: Phone, testId: string) {
  await phone.cdp.send('HeapProfiler.collectGarbage');
  const { Nodes, JSHeapUsedSize } = await readMetrics(phone);
  return {
    rows: await phone.page.getByTestId(testId).count(),
    nodes: Nodes,
    'MB of heap': Math.round(JSHeapUsedSize / 1e6),
  };
}

async function measureList(browser: Browser, { name, testId, open }: Subject): Promise<void> {
  const phone = await openPhone(browser);
  const { page } = phone;
  await open(page);
  const scroller = await page
    .getByTestId(testId)
    .first()
    .evaluateHandle((row) => {
      let element = row.parentElement!;
      while (!/auto|scroll/.test(getComputedStyle(element).overflowY)) {
        element = element.parentElement!;
      }
      return element;
    });
  /** Keeps the list at its end until it is that high or has no more pages. */
  const loadUpTo = (height: number) =>
    page.waitForFunction(
      ([list, wanted]) => {
        list.scrollTop = list.scrollHeight;
        return list.scrollHeight > wanted || list.textContent.includes('没有更多数据了');
      },
      [scroller, height] as const,
      { polling: 100, timeout: 5 * MINUTE },
    );

  // About a hundred rows.
  await loadUpTo(33_000);
  const early = await measureSize(phone, testId);
  await loadUpTo(Infinity);
  await scroller.evaluate((list) => (list.scrollTop = 0));
  await page.waitForTimeout(1500);
  const { frames, longest, busyMs, slowPercent, blankPercent } = await measureScroll(phone, testId);
  const late = await measureSize(phone, testId);
  await page.close();

  console.log(
    `${name}: ${frames} frames, ${busyMs.toFixed(1)} ms of work each, the longest ${longest.toFixed(0)} ms`,
  );
  gate(`frames over ${SLOW_FRAME_MS} ms`, slowPercent, MAX_SLOW_PERCENT, ' %');
  gate('frames with a blank area', blankPercent, MAX_BLANK_PERCENT, ' %');
  for (const size of ['rows', 'nodes', 'MB of heap'] as const) {
    gate(
      `growth from ${early[size]} to ${late[size]} ${size}`,
      late[size] / early[size],
      MAX_GROWTH,
    );
  }
}

run(async () => {
  const services = await startServices({ dist: givenBuild ?? build('web') });
  const { world, url } = services;
  const seeded = [...world.posts.values()];
  const builds = seeded.filter(({ category }) => category === 'build');
  const maker = builds[0].aid;
  for (const post of builds) post.aid = maker;
  repeat(world, builds);
  repeat(
    world,
    seeded.filter(({ category }) => category === 'community'),
  );

  const browser = await launchBrowser();
  try {
    await measureMachine(browser);
    await measureList(browser, {
      name: 'Community feed',
      testId: 'post',
      open: (page) => page.goto(`${url}/news`),
    });
    await measureList(browser, {
      name: "A player's builds, under a collapsing header",
      testId: 'build',
      open: async (page) => {
        await page.goto(`${url}/person/center/${maker}`);
        await page.getByRole('tab', { name: '配装' }).tap();
      },
    });
  } finally {
    await browser.close();
    await services.close();
  }
});
