import type { Page } from '@playwright/test';

import { button, openTab } from './locators';
import { expect, test, type Phone } from './phone';

const cursorsSent = (phone: Phone, command: string) =>
  phone.sent(command).map((body) => (body as { cursor: number }).cursor);

async function scrollUntil(page: Page, text: string) {
  await page.mouse.move(187, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(page.getByText(text).last()).toBeInViewport({ timeout: 300 });
  }).toPass();
}

test('the daily board opens once sharing is switched on', async ({ phone }) => {
  const { page } = phone;
  await phone.startAs(0, '/score');
  await openTab(page, '战绩');
  await button(page, /数据日报/).tap();
  await button(page, '查看排行榜').tap();
  await expect(page.getByText('需要开启排行榜数据共享权限')).toBeVisible();
  await expect(page.getByTestId('rank-row')).toHaveCount(0);

  await button(page, '前往设置').tap();
  await page.getByRole('switch', { name: '开启今日数据排行榜' }).tap();
  await page.getByRole('checkbox', { name: '岑灯' }).tap();
  await button(page, '确定').tap();
  await expect(page.getByRole('switch', { name: '装备掉落' })).toBeChecked();
  await phone.goBack();

  await expect(page.getByTestId('own-rank')).toContainText('岑灯');
  await openTab(page, '套装装备');
  await scrollUntil(page, '无更多数据');
  await button(page, 'Tarnel排行榜').tap();
  await page.getByText('工会排行榜').tap();
  await expect(
    page.getByTestId('rank-row').getByText('1', { exact: true }).first(),
  ).toBeInViewport();
});

test("a rank board pages past 50 over the user's band, and reopens at its first page", async ({
  phone,
}) => {
  const { page } = phone;
  const command = 'score_my_pinnacle_creater_rift_rank';
  await phone.startAs(0, '/score');
  await openTab(page, '战绩');
  await openTab(page, '挑战秘境');
  await button(page, '排行榜').tap();
  await expect(page.getByTestId('own-rank')).toContainText('岑灯');
  await scrollUntil(page, '没有更多数据了');
  await expect(page.getByTestId('rank-row').filter({ hasText: /^60/ })).toBeInViewport();
  await expect(page.getByTestId('own-rank')).toBeInViewport();

  await phone.goBack();
  await expect(page.getByTestId('own-rank')).toHaveCount(0);
  await button(page, '排行榜').tap();
  await expect(page.getByTestId('own-rank')).toBeVisible();
  await expect.poll(() => cursorsSent(phone, command)).toEqual([0, 50, 0]);
});

test('exploration and first clears open from the records', async ({ phone }) => {
  const { page } = phone;
  await phone.startAs(0, '/score');
  await openTab(page, '战绩');
  const tile = button(page, /^怪物图鉴\s*[1-9]/);
  const percent = await tile.getByText(/%$/).innerText();
  await tile.tap();
  await expect(page.getByRole('button', { expanded: true })).toHaveText(`怪物图鉴(${percent})`);
  await expect(page.getByRole('progressbar')).toHaveCount(3);
  await button(page, /^地图探索/).tap();
  await expect(page.getByRole('button', { expanded: true })).toContainText('地图探索');
  await expect(page.getByRole('progressbar', { name: '灰港' })).toBeInViewport();
  await phone.goBack();

  await page.getByText('查看全部首通记录').tap();
  await button(page, '地狱-3').tap();
  await page.getByText('地狱-4').last().tap();
  await expect(page.getByText('未解锁该难度')).toBeVisible();
  const records = page.waitForRequest('**/score_my_hellfire_reliquary_record');
  await page.getByText('地狱-1', { exact: true }).last().tap();
  expect((await records).postDataJSON()).toMatchObject({ level: 1 });
  await expect(page.getByText('切换地狱模式')).toHaveCount(0);
  await button(page, '排行榜').tap();
  await expect(page.getByTestId('own-rank')).toContainText('屠龙小分队');
});
