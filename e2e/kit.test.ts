import { readFile } from 'node:fs/promises';

import type { Locator } from '@playwright/test';

import { fingersOn, type Point } from './fingers';
import { expect, test } from './phone';

test.use({ env: 'test' });

/** Top edge of the element on the visible page, not on a neighbouring one. */
const topOf = (elements: Locator) =>
  elements.evaluateAll(
    (all) =>
      all
        .map((element) => element.getBoundingClientRect())
        .find(({ left }) => left >= 0 && left < innerWidth)?.top ?? NaN,
  );

test('the header scrolls with the list, and each page begins below it', async ({ phone }) => {
  const { page } = phone;
  await phone.start('/?gallery=Tabs');
  const bar = page.getByRole('tablist');
  const firstRow = page.getByText('第 1 行', { exact: true });
  await expect(firstRow).toBeVisible();
  const fingers = await fingersOn(page);
  const open = await topOf(bar);
  const gap = (await topOf(firstRow)) - open;
  const expectRowBelowBar = () =>
    expect
      .poll(async () => Math.abs((await topOf(firstRow)) - (await topOf(bar)) - gap))
      .toBeLessThan(2);

  await fingers.down([180, 600]);
  await fingers.moveTo([180, 500]);
  await expect.poll(() => topOf(bar)).toBeLessThan(open - 70);
  await expectRowBelowBar();
  await fingers.moveTo([180, 200]);
  await fingers.up();
  const isCollapsed = async () => Math.abs(open - 170 - (await topOf(bar))) < 2;
  await expect.poll(isCollapsed).toBe(true);

  // A tap on a list that still moves only stops it.
  const row = await page.getByText('第 12 行', { exact: true }).elementHandle();
  await row!.waitForElementState('stable');
  await expect(async () => {
    await page.getByRole('tab', { name: '藏品' }).tap();
    await expect(page.getByRole('tab', { selected: true })).toHaveText('藏品', { timeout: 2000 });
  }).toPass();
  await expectRowBelowBar();
  expect(await isCollapsed()).toBe(true);

  // The header can be pulled out by itself, too. Pages that were scrolled away come back to their first row then.
  await fingers.slide([[180, 110]], [[180, 400]]);
  await expect.poll(() => topOf(bar)).toBe(open);
  await expectRowBelowBar();
  const shortPage = page.getByText('一页短文。');
  for (const left of [0, 375]) {
    await fingers.slide([[60, 600]], [[320, 600]]);
    await expect.poll(async () => (await shortPage.boundingBox())?.x).toBe(left);
  }
  await expectRowBelowBar();
  expect(await topOf(bar)).toBe(open);
});

test('dragging causes no re-render', async ({ phone }) => {
  const { page } = phone;
  await page.addInitScript(() => {
    const count = { drawings: 0 };
    const onCommitFiberRoot = () => void count.drawings++;
    // React reports every commit to its developer tools hook.
    const tools = { supportsFiber: true, inject: () => 1, onCommitFiberRoot };
    Object.assign(window, { __REACT_DEVTOOLS_GLOBAL_HOOK__: tools, count });
  });
  const drawings = () => page.evaluate('count.drawings');
  await phone.start('/?gallery=Tabs');
  const bar = page.getByRole('tablist');
  await expect(page.getByText('第 12 行', { exact: true })).toBeVisible();
  await expect(page.getByRole('tab', { selected: true })).toBeVisible();
  await page.evaluate('document.fonts.ready');
  const fingers = await fingersOn(page);
  const open = await topOf(bar);
  const before = await drawings();

  await fingers.down([180, 200]);
  await fingers.moveTo([180, 120]);
  await expect.poll(() => topOf(bar)).toBeLessThan(open - 50);
  await fingers.moveTo([180, 200]);
  await fingers.up();
  await expect.poll(() => topOf(bar)).toBe(open);

  const { x } = (await page.getByText('第 5 行', { exact: true }).boundingBox())!;
  await fingers.down([300, 500]);
  await fingers.moveTo([180, 500]);
  await expect
    .poll(async () => (await page.getByText('第 5 行', { exact: true }).boundingBox())!.x)
    .toBeLessThan(x - 80);
  expect(await drawings()).toBe(before);
  await fingers.up();
});

test('the selected tab glows, and its long list keeps only the rows near the screen', async ({
  phone,
}) => {
  const { page } = phone;
  await phone.start('/?gallery=Tabs');
  const label = (text: string) => page.getByRole('tab').getByText(text);
  const glow = /rgb\(181, 50, 5\)/;
  await expect(label('角色')).toHaveCSS('text-shadow', glow);
  const rows = page.getByText(/^第 \d+ 行$/);
  await page.getByText('第 8 行', { exact: true }).hover();
  await page.mouse.wheel(0, 10_000);
  await expect(rows.getByText(/^第 \d{3} 行$/).first()).toBeAttached();
  expect(await rows.count()).toBeLessThan(50);

  await label('战绩').tap();
  await expect(label('战绩')).toHaveCSS('text-shadow', glow);
  await expect(label('角色')).not.toHaveCSS('text-shadow', glow);
});

test('a row starts exactly where the one above ends, so it hides no hairline', async ({
  phone,
}) => {
  await phone.start('/?gallery=List');
  const cell = (id: number) =>
    phone.page
      .getByText(`夜巡者 ${id}`, { exact: true })
      .locator('xpath=ancestor::div[contains(@style, "position: absolute")][1]')
      .boundingBox();
  await expect(async () => {
    const [above, below] = [(await cell(1))!, (await cell(2))!];
    expect(above.height % 1, 'a whole height would prove nothing').toBeGreaterThan(0.1);
    expect(below.y).toBeCloseTo(above.y + above.height, 1);
  }).toPass();
});

test('prepended rows show at the top of a list, and do not shift a scrolled one', async ({
  phone,
}) => {
  const { page } = phone;
  await phone.start('/?gallery=List');
  const row = (id: number) => page.getByText(`夜巡者 ${id}`, { exact: true });
  const putOnTop = () => page.getByRole('button', { name: '上面加五行' }).tap();
  await row(0).hover();
  // The font arrives after the first rows, and moves them.
  await page.waitForFunction(() => localStorage.loadedFont);
  const first = await topOf(row(0));
  await putOnTop();
  await expect.poll(() => topOf(row(-5))).toBe(first);

  await page.mouse.wheel(0, 2000);
  await expect(row(-5)).toHaveCount(0);
  await row(11).hover();
  const later = await topOf(row(11));
  await putOnTop();
  await expect.poll(() => topOf(row(11))).toBeCloseTo(later, -1);
});

test('a sheet is dragged by its edge, and closes once dragged far enough', async ({ phone }) => {
  const { page } = phone;
  await phone.start('/?gallery=DActionsheet');
  await page.getByRole('button', { name: '更多操作' }).tap();
  const row = page.getByRole('button', { name: '屏蔽' });
  await (await row.elementHandle())!.waitForElementState('stable');
  const open = await topOf(row);
  const fingers = await fingersOn(page);
  // Any nearer to the row, and the browser takes the touch for one on the row.
  const edge: Point = [180, open - 20];

  await fingers.down(edge);
  await fingers.moveTo([180, open + 40]);
  await expect.poll(() => topOf(row)).toBeGreaterThan(open + 20);
  await fingers.moveTo([180, open - 10]);
  await fingers.up();
  await expect.poll(() => topOf(row)).toBeCloseTo(open);

  await fingers.slide([edge], [[180, open + 150]]);
  await expect(row).toHaveCount(0);
});

for (const place of ['below its header', 'turned to full screen']) {
  test(`a video ${place} seeks by dragging`, async ({ phone }) => {
    const { page } = phone;
    await phone.start('/?gallery=VideoPlayer');
    const video = page.locator('video');
    const readShare = () =>
      video.evaluate(({ currentTime, duration }: HTMLVideoElement) => currentTime / duration);
    await expect.poll(readShare).toBeGreaterThan(0);
    const controls = page.getByTestId('controls');
    await controls.tap();
    await page.getByRole('button', { name: '暂停' }).tap();
    const isTurned = place.startsWith('turned');
    if (isTurned) {
      await page.getByRole('button', { name: '全屏', exact: true }).tap();
      await expect.poll(() => video.boundingBox()).toEqual({ x: 0, y: 0, width: 375, height: 812 });
      await controls.tap();
    }

    const { x, y, width, height } = (await page.getByLabel('播放进度').boundingBox())!;
    const at = (share: number): Point =>
      isTurned ? [x + width / 2, y + height * share] : [x + width * share, y + height / 2];
    const fingers = await fingersOn(page);
    await fingers.slide([at(0.1)], [at(0.8)]);
    await expect.poll(async () => Math.abs((await readShare()) - 0.8)).toBeLessThan(0.05);
  });
}

test('a list in a tab page has its lead, whose second part stays below the tab bar', async ({
  phone,
}) => {
  const { page } = phone;
  await phone.start('/?gallery=PinnedTabs');
  await expect(page.getByText('第 1 场')).toBeVisible();
  await expect(page.getByText('本周共 60 场')).toBeVisible();
  const back = page.getByRole('button', { name: '返回' }).last();
  const backAtRest = await topOf(back);

  const fingers = await fingersOn(page);
  await fingers.slide([[180, 760]], [[180, 200]]);
  await expect
    .poll(async () => (await page.getByTestId('scrolled').boundingBox())?.width)
    .toBeGreaterThan(40);
  const gap = async () =>
    (await topOf(page.getByText('最近战绩'))) - (await topOf(page.getByRole('tablist')));
  await expect.poll(async () => Math.abs((await gap()) - 56)).toBeLessThan(2);
  expect(await topOf(back)).toBeCloseTo(backAtRest, 0);
});

test('a pager in a pager hands a swipe beyond its first page outwards', async ({ phone }) => {
  const { page } = phone;
  await phone.start('/?gallery=PinnedTabs');
  const tab = (name: string) => page.getByRole('tab', { name });
  await tab('藏品').tap();
  const scene = page.getByText('还没有武器');
  await expect(scene).toBeInViewport({ ratio: 0.99 });
  await (await scene.elementHandle())!.waitForElementState('stable');
  const fingers = await fingersOn(page);
  await fingers.slide([[60, 600]], [[340, 600]]);
  await expect(tab('战绩')).toHaveAttribute('aria-selected', 'true');
});

test("a popover opens at its trigger inside a modal, with the page's contexts", async ({
  phone,
}) => {
  const { page } = phone;
  await phone.start('/?gallery=Overlays');
  await page.getByRole('button', { name: '卡片' }).tap();
  const trigger = page.getByRole('button', { name: 'bottom left' });
  await trigger.tap();
  const popover = page.getByRole('dialog');
  await expect(popover).toContainText('岑灯的加成效果');
  const { x, y, height } = (await trigger.boundingBox())!;
  await expect
    .poll(() => popover.boundingBox())
    .toMatchObject({ x: expect.closeTo(x, -0.5), y: expect.closeTo(y + height + 6, -0.5) });

  await page.touchscreen.tap(20, 400);
  await expect(popover).toHaveCount(0);
  await expect(trigger).toBeVisible();
});

test.describe('a poster', () => {
  test.beforeEach(async ({ phone }) => {
    await phone.start('/?gallery=Overlays');
    await phone.page.getByRole('button', { name: '海报' }).tap();
  });

  test("is laid out at the screen's width and shown smaller", async ({ phone: { page } }) => {
    await expect(page.getByText('图片宽 375')).toBeVisible();
    expect((await page.locator('svg:has(image)').boundingBox())?.width).toBeCloseTo(0.9 * 375, 0);
  });

  test('is saved with the pictures inside its drawings', async ({ phone: { page } }) => {
    const download = page.waitForEvent('download');
    await page.getByText(/保存/).tap();
    const file = await readFile(await (await download).path(), 'base64');
    const [red, , blue] = await page.evaluate(async (png) => {
      const picture = await createImageBitmap(
        await (await fetch(`data:image/png;base64,${png}`)).blob(),
      );
      const canvas = new OffscreenCanvas(1, 1).getContext('2d')!;
      // The sky at the right of the drawing.
      canvas.drawImage(picture, -0.8 * picture.width, -0.2 * picture.width);
      return [...canvas.getImageData(0, 0, 1, 1).data];
    }, file);
    expect(red - blue).toBeGreaterThan(30);
  });
});
