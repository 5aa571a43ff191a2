import { readFile } from 'node:fs/promises';

import type { Locator, Page } from '@playwright/test';

import { button, openTab } from './locators';
import { expect, test } from './phone';

const toggleOf = (player: Locator) => player.getByRole('button', { name: /的伤害明细$/ });
const result = (page: Page) => page.getByTestId('battle-headline');

const SHARE = /\(([\d.]+)%\)/g;
const AVERAGE = /(\d+)\/秒/g;
const OWN_MARK_OR_AVERAGE = /^\[我\]|\/秒$/;

async function figures(within: Locator, pattern: RegExp) {
  const text = (await within.allInnerTexts()).join();
  return [...text.matchAll(pattern)].map(([, figure]) => Number(figure));
}

/** Each share is rounded to a tenth. */
async function expectSharesToAddUp(within: Locator) {
  const shares = await figures(within, SHARE);
  const total = shares.reduce((sum, share) => sum + share, 0);
  expect(Math.abs(total - 100)).toBeLessThanOrEqual(shares.length * 0.06);
}

/** Saves the share picture, which must hold every player in the order on screen. */
async function savePoster(page: Page, rowId: string, sortText: string) {
  const onScreen = await page.getByTestId(rowId).getByText(OWN_MARK_OR_AVERAGE).allInnerTexts();
  await button(page, '分享').tap();
  const poster = page.getByTestId('battle-poster');
  await expect(poster).toContainText(sortText);
  await expect(toggleOf(poster)).toHaveCount(0);
  await expect(poster.getByTestId(rowId).getByText(OWN_MARK_OR_AVERAGE)).toHaveText(onScreen);

  const { width, height } = (await poster.boundingBox())!;
  const download = page.waitForEvent('download');
  await page.getByText('保存本地').tap();
  const png = await readFile(await (await download).path());
  expect(png.readUInt32BE(20) / png.readUInt32BE(16)).toBeGreaterThan(height / width);
  await expect(poster).toHaveCount(0);
}

test('a dungeon run opens with its time, sorts, unfolds and is shared', async ({ phone }) => {
  const { page } = phone;
  await phone.startAs(0, '/score');
  await openTab(page, '战绩');
  await openTab(page, '副本');
  const row = page.getByTestId('run').filter({ hasText: '4人' }).first();
  const time = await row.getByText(/^\d\d:\d\d$/).innerText();
  phone.services.world.control.add({ target: 'fuben_detail', mode: 'drop' });
  await row.getByText(time).tap();
  await expect(page.getByText('页面加载失败')).toBeVisible();
  phone.services.world.control.clearFaults();
  await button(page, /重试/).tap();
  await expect(result(page)).toContainText(time);
  // Checked before any tap, since a tap may scroll its target into view.
  const title = page.getByRole('heading', { name: '副本战绩详情' }).locator('..');
  await expect(title).toHaveCSS('opacity', '0');

  const players = page.getByTestId('run-player');
  await expect(players).toHaveCount(4);
  await expect(players.filter({ hasText: '[我] 岑灯' })).toHaveCount(1);
  await expectSharesToAddUp(players);
  const descending = await figures(players, AVERAGE);
  await button(page, '伤害占比降序').tap();
  await page.getByText('平均伤害升序').tap();
  await expect.poll(() => figures(players, AVERAGE)).toEqual(descending.sort((a, b) => a - b));

  await toggleOf(players.first()).tap();
  await expect(page.getByTestId('damage-breakdown')).toBeInViewport({ ratio: 0.9 });
  await expectSharesToAddUp(page.getByTestId('damage-breakdown'));
  await button(page, '其他伤害说明').tap();
  await expect(page.getByText(/^除普攻/)).toBeInViewport({ ratio: 1 });
  await page.touchscreen.tap(187, 150);

  await page.mouse.move(187, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(title).toHaveCSS('opacity', '1', { timeout: 500 });
  }).toPass();
  await expect(title).toBeInViewport();
  await savePoster(page, 'run-player', '平均伤害升序');
});

const MATCHES = [
  { tab: '圣迹战歌', findRow: async (page: Page) => page.getByTestId('match').first() },
  {
    tab: '工会战',
    findRow: async (page: Page) => {
      await button(page, /^第4周/).tap();
      await expect(page.getByTestId('opponent')).toHaveCount(0);
      await button(page, /^第3周/).tap();
      await page.getByTestId('opponent').first().tap();
      return page.getByTestId('war-battle').first();
    },
  },
  {
    tab: '决胜灾厄之塔',
    findRow: async (page: Page) => {
      await button(page, /^第3周/).tap();
      return page.getByTestId('opponent').first();
    },
  },
];

for (const { tab, findRow } of MATCHES) {
  test(`a match of ${tab} opens with its row's result, unfolds and is shared`, async ({
    phone,
  }) => {
    const { page } = phone;
    await phone.startAs(0, '/score');
    await openTab(page, '战绩');
    await openTab(page, tab);
    const row = await findRow(page);
    const isWin = (await row.innerText()).includes('胜');
    await row.tap();
    await expect(result(page)).toContainText(isWin ? '胜利' : '失败');
    await expect(page.getByLabel(isWin ? /^己方.*获胜$/ : /^敌方.*获胜$/)).toBeVisible();
    await expectSharesToAddUp(page.getByTestId('own-player'));
    await expectSharesToAddUp(page.getByTestId('enemy-player'));

    await toggleOf(page.getByTestId('enemy-player').first()).tap();
    await expect(page.getByTestId('damage-breakdown')).toBeInViewport();
    await expectSharesToAddUp(page.getByTestId('damage-breakdown'));
    await savePoster(page, 'own-player', '伤害占比降序');
  });
}
