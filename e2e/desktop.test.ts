import type { Locator, Page } from '@playwright/test';

import { addPost } from '../services/world/posts';
import type { Point } from './fingers';
import { expect, test } from './phone';

test.use({ viewport: { width: 1280, height: 900 }, isMobile: false, hasTouch: false });

const appIn = (page: Page) => page.getByTitle('Tarnel').contentFrame();
const topOf = async (target: Locator) => (await target.boundingBox())!.y;

/** Drags from the middle of an element. The events carry their own times, so a busy machine doesn't slow a flick. */
async function drag(from: Locator, [dx, dy]: Point, ms = 3000) {
  await from.hover();
  const box = (await from.boundingBox())!;
  const browser = await from.page().context().newCDPSession(from.page());
  const [start, steps] = [Date.now(), 12];
  const send = (type: 'mousePressed' | 'mouseMoved' | 'mouseReleased', done: number) =>
    browser.send('Input.dispatchMouseEvent', {
      type,
      x: box.x + box.width / 2 + dx * done,
      y: box.y + box.height / 2 + dy * done,
      button: 'left',
      clickCount: 1,
      timestamp: (start + ms * done) / 1000,
    });
  await send('mousePressed', 0);
  for (let step = 1; step <= steps; step++) await send('mouseMoved', step / steps);
  await send('mouseReleased', 1);
}

test('a desktop shows the app in a phone, and a reload keeps its place', async ({
  page,
  services,
}) => {
  await page.goto(`${services.url}/news`);
  const frame = page.getByTitle('Tarnel');
  const app = frame.contentFrame();
  await app.getByText(/霜喉峡谷第三层的暗门找到了/).click();
  expect(await frame.boundingBox()).toMatchObject({ width: 375, height: 812 });
  await expect(page).toHaveURL(/#\/community\/detail\//);
  await page.reload();
  await expect(app.getByRole('button', { name: '请输入评论' })).toBeVisible();
});

test('the mouse pulls, scrolls and flings a feed, and opens nothing', async ({ phone }) => {
  const { page, services } = phone;
  const app = appIn(page);
  await phone.start('/news');
  const post = app.getByText(/霜喉峡谷第三层的暗门找到了/);
  await post.hover();
  const top = await topOf(post);

  const content = '刚刚发布的动态';
  addPost(services.world, {
    aid: '20001',
    category: 'community',
    content,
    media_type: 1,
    media_url: [],
    extra: { contentInfo: [{ type: 'text', text: content }] },
  });
  await drag(post, [0, 220]);
  await expect(app.getByText(content)).toBeAttached();

  await drag(post, [0, -100]);
  await expect.poll(() => topOf(post)).toBeCloseTo(top - 100, -1);
  expect(await post.evaluate(() => String(getSelection()))).toBe('');

  await drag(app.getByText('Tarnel广场'), [0, -60]);
  await expect.poll(() => topOf(post)).toBeLessThan(top - 130);

  await drag(post, [0, -60], 40);
  await expect(post).not.toBeInViewport();
  await expect(page).toHaveURL(/#\/news$/);
});

test('the mouse swipes pages, and still selects in a text field', async ({ phone }) => {
  const app = appIn(phone.page);
  await phone.start('/article');
  const tab = (name: string) => app.getByRole('tab', { name, exact: true });
  const article = app.getByText(/第二位王将醒来/).first();
  await article.hover();
  const { x } = (await article.boundingBox())!;

  await drag(article, [-60, 0]);
  await expect.poll(async () => (await article.boundingBox())!.x).toBe(x);
  await drag(article, [-60, 0], 40);
  await expect(tab('更新')).toHaveAttribute('aria-selected', 'true');

  await app.getByText('请输入搜索关键词').click();
  const field = app.getByRole('textbox').or(app.getByRole('searchbox'));
  await field.fill('霜喉');
  await drag(field, [-140, 0]);
  await phone.page.keyboard.type('abc');
  await expect(field).toHaveValue('abc');
});
