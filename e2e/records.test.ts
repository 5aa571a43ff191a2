import type { Page } from '@playwright/test';

import { battlesOf } from '../services/world/game/battles';
import { sampleOtherPlayer, sampleOwnRole } from '../services/world/game/samples';
import { fingersOn } from './fingers';
import { openTab, tab } from './locators';
import { expect, test } from './phone';

const replyTo = (page: Page, command: string) =>
  page.waitForResponse(
    (reply) => reply.url().endsWith(`/${command}`) && reply.request().method() === 'POST',
  );

const dataOf = async (reply: ReturnType<typeof replyTo>) => (await (await reply).json()).data;

async function scrollUntil(page: Page, step: number, text: string) {
  await page.mouse.move(187, 600);
  await expect(async () => {
    await page.mouse.wheel(0, step);
    await expect(page.getByText(text, { exact: true })).toBeInViewport({ timeout: 300 });
  }).toPass();
}

const KINDS = [
  { name: '挑战魔王', command: 'fuben_hellfire_list', row: 'run', battles: 'boss' },
  { name: '副本', command: 'fuben_list', row: 'run', battles: 'dungeon' },
  { name: '决胜灾厄之塔', command: 'score_curse_tower_info', row: 'week' },
  { name: '工会战', command: 'clan_clan_battle_info', row: 'week' },
  {
    name: '圣迹战歌',
    command: 'score_my_daily_battle_record_list',
    row: 'match',
    battles: 'match',
  },
  { name: '挑战秘境', command: 'score_my_pinnacle_creater_rift_record', row: 'rift-standing' },
] as const;

test('each kind of record refreshes, and the three lists page to their end', async ({
  phone,
  services: { world },
}) => {
  test.slow();
  const { page } = phone;
  const fingers = await fingersOn(page);
  await phone.startAs(0, '/score');
  await openTab(page, '战绩');

  for (const kind of KINDS) {
    await openTab(page, kind.name);
    await expect(page.getByTestId(kind.row).first()).toBeAttached();

    if ('battles' in kind) {
      const nextPage = replyTo(page, kind.command);
      await scrollUntil(page, 1500, '没有更多数据了');
      const { fubens, items } = await dataOf(nextPage);
      const all = battlesOf(world, sampleOwnRole(world), kind.battles);
      expect(fubens ?? items).toHaveLength(Math.min(all.length - 20, 20));
    }

    await scrollUntil(page, -9000, '启动游戏');
    const reloaded = [kind.command, 'score_my_explore_collection_statistics'].map((command) =>
      replyTo(page, command),
    );
    await fingers.slide([[187, 420]], [[187, 700]]);
    await Promise.all(reloaded);
  }
});

test('a run opens its drops, and a guild week unfolds to its battles', async ({ phone }) => {
  const { page } = phone;
  await phone.startAs(0, '/score');
  await openTab(page, '战绩');

  const runs = replyTo(page, 'fuben_list');
  await openTab(page, '副本');
  const drops = (await dataOf(runs)).fubens
    .map((run: { drop_inventory_list: unknown[] }) => run.drop_inventory_list.length)
    .find((count: number) => count > 3);
  await page.getByRole('button', { name: '全部掉落' }).first().tap();
  const modal = page.getByTestId('all-drops');
  await expect(modal).toBeVisible();
  const counts = await modal.getByText(/^x\d+$/).allInnerTexts();
  expect(counts.reduce((sum, text) => sum + Number(text.slice(1)), 0)).toBe(drops);
  await page.touchscreen.tap(187, 200);
  await expect(modal).toHaveCount(0);

  await scrollUntil(page, -9000, '启动游戏');
  await openTab(page, '工会战');
  await page.getByRole('button', { name: /^灾厄之塔/ }).tap();
  await expect(page.getByRole('dialog', { name: '加成效果' })).toBeInViewport({ ratio: 1 });
  await page.touchscreen.tap(20, 200);

  await page.getByRole('button', { name: /^第4周/ }).tap();
  await expect(page.getByTestId('opponent')).toHaveCount(0);
  await page.getByRole('button', { name: /^第3周/ }).tap();
  await page.getByTestId('opponent').first().tap();
  const detail = replyTo(page, 'clan_clan_battle_detail');
  await page.getByTestId('war-battle').first().tap();
  expect(await dataOf(detail)).toBeTruthy();
});

test("another player's runs fail with a retry, and then are that player's", async ({
  phone,
  services: { world },
}) => {
  const { page } = phone;
  const { appuid, role } = sampleOtherPlayer(world);
  const params = { appuid, uid: role.uid, career: role.careerId };
  await phone.startAs(0, '/score');
  await expect(tab(page, '战绩')).toBeVisible();
  await page.evaluate(`appNavigation.navigate('otherUserScoreScreen', ${JSON.stringify(params)})`);
  await expect(page.getByText(role.name).first()).toBeVisible();
  world.control.add({ target: 'fuben_hellfire_list', mode: 'drop' });
  await openTab(page, '战绩');
  await expect(page.getByText('加载失败')).toBeVisible();
  await expect(page.getByRole('button', { name: /数据日报|排行榜/ })).toHaveCount(0);

  world.control.clearFaults();
  const runs = replyTo(page, 'fuben_hellfire_list');
  await page.getByRole('button', { name: '重试' }).tap();
  const [newest] = (await dataOf(runs)).fubens;
  expect(newest._id).toBe(battlesOf(world, role, 'boss')[0].id);
  await expect(page.getByTestId('run').first()).toContainText(newest.dungeon_name);
});
