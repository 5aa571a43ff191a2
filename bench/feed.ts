import { execFileSync } from 'node:child_process';
import { chromium, type CDPSession, type Page } from '@playwright/test';

import { startServices } from '../services/startServices';
import { addPost } from '../services/world/posts';
import type { World } from '../services/world/types';

const POSTS = 1000;
const DISTANCE = 60_000;
/** Points a second: a quick thumb. */
const SPEED = 3000;
const LONG_MS = 50;
/** Targets, against a plain page that scrolls as many coloured boxes. */
const MAX_MEDIAN_RATIO = 1.5;
/** From a hundred posts to a thousand only their records are added; a row for each would be ten times as much. */
const MAX_GROWTH = 2;

const MINUTE = 60_000;

/** Repeats the seeded posts, older each time, until there are enough. */
function fillWorld(world: World) {
  const seeded = [...world.posts.values()].filter(({ category }) => category === 'community');
  const oldest = Math.min(...seeded.map(({ ts }) => ts));
  for (let i = 0; seeded.length + i < POSTS; i += 1) {
    const { message_id: _id, config_server: _counters, ...post } = seeded[i % seeded.length];
    addPost(world, { ...post, ts: oldest - (i + 1) * MINUTE });
  }
}

const colouredBoxes = `<meta name="viewport" content="width=device-width">
  <body style="margin:0;height:100vh;overflow:hidden">
  <div id="list" style="height:100%;overflow-y:scroll"></div>
  <script>
    for (let i = 0; i < ${POSTS}; i += 1) {
      const box = document.createElement('div');
      box.style = 'height:' + (120 + (i * 97) % 420) + 'px;background:hsl(' + i * 47 + ' 40% 30%)';
      list.append(box);
    }
  </script>`;

/** Scrolls down as a finger does and gives the time of each frame. */
async function measureFrames(page: Page, cdp: CDPSession) {
  await page.evaluate(() => {
    const frames: number[] = [];
    let last = performance.now();
    const next = (now: number) => {
      frames.push(now - last);
      last = now;
      requestAnimationFrame(next);
    };
    requestAnimationFrame(next);
    Object.assign(window, { frames });
  });
  await cdp.send('Input.synthesizeScrollGesture', {
    x: 180,
    y: 500,
    yDistance: -DISTANCE,
    speed: SPEED,
    gestureSourceType: 'mouse',
    preventFling: true,
  });
  const { frames, way } = await page.evaluate(() => ({
    frames: (window as unknown as { frames: number[] }).frames,
    way: Math.max(...[...document.querySelectorAll('div')].map(({ scrollTop }) => scrollTop)),
  }));
  if (way < DISTANCE) throw new Error(`The page was scrolled by ${way} points only.`);
  const sorted = frames.slice(2).sort((a, b) => a - b);
  return {
    median: sorted[sorted.length >> 1],
    long: sorted.filter((time) => time > LONG_MS).length,
    worst: sorted.at(-1)!,
    count: sorted.length,
  };
}

async function measureSize(page: Page, cdp: CDPSession) {
  await cdp.send('HeapProfiler.collectGarbage');
  const { metrics } = await cdp.send('Performance.getMetrics');
  const metric = (wanted: string) => metrics.find(({ name }) => name === wanted)!.value;
  return {
    rows: await page.getByLabel('点赞').count(),
    nodes: metric('Nodes'),
    heapMb: metric('JSHeapUsedSize') / 1e6,
  };
}

/** Loads the feed page by page, as far as asked. */
const loadFeed = (page: Page, posts: number) =>
  page.evaluate(async (wanted) => {
    const scroller = [...document.querySelectorAll('div')].find(
      ({ scrollHeight, clientHeight, style }) =>
        scrollHeight > clientHeight + 1000 && style.overflow !== 'hidden',
    )!;
    const isLoaded = () => document.body.innerText.includes('没有更多数据了');
    for (let height = 0, quiet = 0; quiet < 40 && !isLoaded(); quiet += 1) {
      if (scroller.scrollHeight > wanted * 330) break;
      if (scroller.scrollHeight !== height) quiet = 0;
      height = scroller.scrollHeight;
      scroller.scrollTop = height;
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
  }, posts);

const toTop = (page: Page) =>
  page.evaluate(async () => {
    for (const element of document.querySelectorAll('div')) {
      if (element.scrollTop > 0) element.scrollTop = 0;
    }
    await new Promise((resolve) => setTimeout(resolve, 1500));
  });

type Frames = Awaited<ReturnType<typeof measureFrames>>;
const tell = (name: string, { median, long, worst, count }: Frames) =>
  console.log(
    `${name}: ${long} of ${count} frames over ${LONG_MS} ms, median ${median.toFixed(1)} ms, ` +
      `longest ${worst.toFixed(0)} ms`,
  );

async function main() {
  const [, , option, folder] = process.argv;
  const dist = option === '--dist' ? folder : 'dist/web';
  if (option !== '--dist') {
    execFileSync('node', ['scripts/build.mjs', 'web', dist]);
  }
  const services = await startServices({ dist });
  fillWorld(services.world);
  const browser = await chromium.launch({ executablePath: process.env.BROWSER_PATH });
  try {
    const context = await browser.newContext({
      viewport: { width: 375, height: 812 },
      hasTouch: true,
      isMobile: true,
    });
    // The compiler wraps named functions, those of the page too.
    await context.addInitScript('window.__name = (code) => code');
    const plain = await context.newPage();
    await plain.goto('about:blank');
    await plain.setContent(colouredBoxes);
    const boxes = await measureFrames(plain, await context.newCDPSession(plain));
    await plain.close();

    const page = await context.newPage();
    const cdp = await context.newCDPSession(page);
    await cdp.send('Performance.enable');
    await page.goto(`${services.url}/news`);
    await page.getByLabel('点赞').first().waitFor();
    await loadFeed(page, 100);
    const early = await measureSize(page, cdp);
    await loadFeed(page, Infinity);
    await page.getByText('没有更多数据了').waitFor();
    await toTop(page);
    const feed = await measureFrames(page, cdp);
    const late = await measureSize(page, cdp);

    tell('Coloured boxes', boxes);
    tell('Feed          ', feed);
    for (const [posts, { rows, nodes, heapMb }] of [
      [100, early],
      [POSTS, late],
    ] as const) {
      console.log(
        `After ${posts} posts: ${rows} rows mounted, ${nodes} nodes, ${heapMb.toFixed(1)} MB of heap`,
      );
    }
    const isGood =
      feed.median <= boxes.median * MAX_MEDIAN_RATIO &&
      feed.long <= boxes.long + 1 &&
      (['rows', 'nodes', 'heapMb'] as const).every(
        (size) => late[size] <= early[size] * MAX_GROWTH,
      );
    if (!isGood) throw new Error('A target is missed.');
  } finally {
    await browser.close();
    await services.close();
  }
}

main().then(
  () => process.exit(0),
  (error: unknown) => {
    console.error(error instanceof Error ? error.message : error);
    process.exit(1);
  },
);
