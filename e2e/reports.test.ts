import { readFile } from 'node:fs/promises';

import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import sharp from 'sharp';

import { battlesOf } from '../services/world/game/battles';
import { singleDay, TODAY, week, within } from '../services/world/game/calendar';
import { gemRewardsOf, normalGemsIn, topItemsOf } from '../services/world/game/drops';
import { weeklyGrowth, weeklySummary } from '../services/world/game/reports';
import { sampleOwnRole } from '../services/world/game/samples';
import { button, openTab } from './locators';
import { expect, test, type Phone } from './phone';

const dayOf = ({ ts }: { ts: number }) => dayjs.unix(ts).format('YYYY/MM/DD');

async function openRecords(phone: Phone) {
  await phone.startAs(0, '/score');
  await openTab(phone, '战绩');
}

/** Saves the open share sheet's picture. Its height is given in design points. */
async function savePicture(page: Page) {
  const saving = page.waitForEvent('download');
  await page.getByText('保存本地').tap();
  const file = await readFile(await (await saving).path());
  await expect(page.getByText('保存本地')).toHaveCount(0);
  const { width, height } = await sharp(file).metadata();
  return (height / width) * 375;
}

test("the daily report agrees with today's runs and leads to the drop chart", async ({ phone }) => {
  const { page } = phone;
  const { world } = phone.services;
  const role = sampleOwnRole(world);
  await openRecords(phone);
  await button(page, '数据日报').tap();

  const runs = within(battlesOf(world, role, 'dungeon'), TODAY);
  const fastest = new Date(1000 * Math.min(...runs.map(({ seconds }) => seconds)));
  await expect(page.getByTestId('play-row').first()).toContainText(
    `副本${runs.length}${fastest.toISOString().slice(14, 19)}`,
  );
  const gemsToday = normalGemsIn(role, singleDay(0));
  await button(page, `普通宝石 今日: ${gemsToday}个`).tap();

  const [tooltip, compare] = [page.getByTestId('chart-tooltip'), page.getByTestId('chart-compare')];
  await expect(tooltip).toContainText(`掉落数量：${gemsToday}个`);
  await expect(compare).toHaveText('相比前日-');

  await button(page, '每周').tap();
  const [before, chosen] = [normalGemsIn(role, week(3)), normalGemsIn(role, week(2))];
  await button(page, /^\d+\/\d+：\d+$/)
    .nth(3)
    .tap();
  await expect(tooltip).toContainText(`掉落数量：${chosen}个`);
  await expect(tooltip).toBeInViewport({ ratio: 1 });
  const change = `相比上周${((100 * (chosen - before)) / before).toFixed(0)}%`;
  await expect(compare).toHaveText(change);

  // A tap beside the points, on the axis values.
  const line = (await compare.boundingBox())!;
  await page.touchscreen.tap(line.x + 10, line.y + 100);
  await expect(tooltip).toHaveCount(0);
  await expect(compare).toHaveText(change);

  await button(page, '分享宝石掉落统计').tap();
  await expect(compare).toHaveText([change, change]);
  await expect(tooltip).toContainText(`掉落数量：${normalGemsIn(role, week(0))}个`);
  expect(await savePicture(page)).toBeGreaterThan(600);
});

test('the rewards of key stones page sideways and are filtered by kind', async ({ phone }) => {
  const { page } = phone;
  const { world } = phone.services;
  const rewards = gemRewardsOf(world, sampleOwnRole(world)).rewards.filter(
    ({ moduleId }) => moduleId === 1,
  );
  expect(rewards.length).toBeGreaterThan(120);
  await openRecords(phone);
  await button(page, '数据日报').tap();
  await button(page, /^传奇宝石/).tap();
  await button(page, /^Zanthe秘境: /).tap();

  const list = page.getByTestId('reward-records');
  const sources = list.getByRole('img', { name: /^源自/ });
  await list.scrollIntoViewIfNeeded();
  const oldest = dayOf(rewards.at(-1)!);
  await expect(async () => {
    await list.hover();
    await page.mouse.wheel(20_000, 0);
    await expect(list.getByText('无更多数据')).toBeInViewport({ timeout: 500 });
  }).toPass();
  await expect(list.getByText(oldest).last()).toBeVisible();
  expect(await sources.count()).toBeLessThan(30);

  await button(page, '全部钥石').tap();
  await page.getByText('Zanthe钥石', { exact: true }).tap();
  const newest = rewards.find(({ kind }) => kind === 0)!;
  await expect(list.getByText(dayOf(newest)).first()).toBeInViewport();
  await expect(list.getByRole('img', { name: /强化/ })).toHaveCount(0);
});

test('new 3+4 items are presented once, and their badge goes', async ({ phone }) => {
  const { page } = phone;
  const { world } = phone.services;
  const { rows } = topItemsOf(world, sampleOwnRole(world));
  const tile = button(page, /^3\+4传奇装备/);
  const presentation = page.getByText('你最近获取了新的极品装备');
  await openRecords(phone);
  await expect(tile).toContainText('新增装备');
  await tile.tap();
  await expect(presentation).toBeVisible();
  await button(page, '查看所有装备').tap();
  await expect.poll(() => rows.filter(({ status }) => status === 0)).toEqual([]);
  await expect(page.getByText('新增', { exact: true })).toHaveCount(0);

  await phone.goBack();
  await expect(tile).not.toContainText('新增装备');
  await tile.tap();
  await expect(page.getByText(`共 ${rows.length} 件`)).toBeVisible();
  await expect(presentation).toHaveCount(0);

  const title = page.getByRole('heading', { name: '3+4传奇装备' }).locator('..');
  await expect(title).toHaveCSS('opacity', '0');
  await page.mouse.move(187, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(page.getByText('无更多数据')).toBeInViewport({ timeout: 500 });
  }).toPass();
  await expect(title).toHaveCSS('opacity', '1');
});

test('the weekly report is saved whole, down to its radar', async ({ phone }) => {
  const { page } = phone;
  const { world } = phone.services;
  const role = sampleOwnRole(world);
  await openRecords(phone);
  await button(page, '数据周报').tap();

  const { resonance } = weeklyGrowth(world, role);
  await button(page, `共鸣度 ${resonance!.value}`).tap();
  await expect(page.getByTestId('chart-tooltip')).toContainText(`共鸣度:${resonance!.value}`);

  const axes = weeklySummary(world, role).radar!.map(({ name, value }) => `${name} ${value}`);
  await button(page, '分享数据周报').tap();
  await expect(page.getByLabel(axes.join('，'))).toHaveCount(2);
  expect(await savePicture(page)).toBeGreaterThan(2800);
});
