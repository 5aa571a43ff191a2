/*
 * Drives the build screens under /bd as a player or a guest: rankings, recommendations, the
 * player's own lists and the login prompts. The helpers read what is on the phone's screen, and
 * the tests compare it with the `world` object that the services answer from, so an expected card
 * is computed from data and not written down. Because lists load late, most readings go through
 * `expect.poll`. Faults and delays are put into `world.control` before the tap that causes the
 * request.
 */
import type { Locator, Page } from '@playwright/test';

import { postedBuilds } from '../services/world/game/builds';
import { savedBuilds } from '../services/world/game/savedBuilds';
import { findPosts } from '../services/world/posts';
import type { Post } from '../services/world/types';
import { fingersOn } from './fingers';
import { openTab } from './locators';
import { expect, test } from './phone';

/**
 * Exact names keep '更多' from also finding '更多开发师', and the visibility filter drops buttons that
 * are mounted but hidden.
 */
const button = (within: Page | Locator, name: string) =>
  within.getByRole('button', { name, exact: true }).filter({ visible: true });

/**
 * A picker is found by the choice it shows now, so `current` has to follow earlier choices: after
 * 'Mirendel' becomes 'Karveth', the next call must start from 'Karveth'.
 */
async function choose(page: Page, current: string, wanted: string) {
  await button(page, current).last().tap();
  await page.getByRole('menuitem', { name: wanted }).tap();
  // Waits until the menu is gone, or the next tap could land on it.
  await expect(page.getByRole('menuitem')).toHaveCount(0);
}

/**
 * Relies on the title being the first entry of `contentInfo`, which must exist.
 */
const titleOf = (post: Post) => post.extra.contentInfo![0].text;

/** The pages of a tab view are side by side, all of them "visible", and a covered screen has no text. */
const readCards = (page: Page, testId = 'build') =>
  page.getByTestId(testId).evaluateAll((cards) =>
    cards
      .map((card) => ({ box: card.getBoundingClientRect(), text: (card as HTMLElement).innerText }))
      .filter(({ box, text }) => text && box.width > 0 && Math.abs(box.left) < 1)
      .sort((a, b) => a.box.top - b.box.top)
      .map(({ text }) => text),
  );
/**
 * An empty string stands for "no card yet", so polls have a string to match while the list loads.
 */
const firstCard = async (page: Page, testId?: string) => (await readCards(page, testId))[0] ?? '';

/**
 * Each turn of the wheel may only reach the end of the rows loaded so far, so it is repeated until
 * the end notice is on screen.
 */
async function scrollToEnd(page: Page) {
  // Wheel events go to whatever is under the mouse, so it must be over the list first.
  await page.mouse.move(180, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(page.getByText('没有更多数据了').last()).toBeInViewport({ timeout: 500 });
  }).toPass({ intervals: [50] });
}

async function pull(page: Page) {
  // A closing overlay still takes touches.
  await expect(page.getByTestId('backdrop')).toHaveCount(0);
  // One finger goes 380 pixels straight down from y 260 to 640, the gesture that refreshes a list.
  await (await fingersOn(page)).slide([[180, 260]], [[180, 640]]);
}

test("rankings open on the role's career, follow their filters and open their cards", async ({
  phone,
}) => {
  const { page } = phone;
  const card = page.getByTestId('rank-card');
  // A locator is resolved at each use, so this one finds the first row of whichever column is
  // open.
  const firstIcon = page.getByTestId('rank-row').first().getByRole('button');
  await phone.startAs(0, '/bd');

  await expect.poll(() => firstCard(page)).toMatch(/挑战秘境榜第1名上榜配装推荐\s+Mirendel/);
  await choose(page, '挑战秘境', '圣迹战歌');
  await choose(page, 'Mirendel', 'Karveth');
  await expect.poll(() => firstCard(page)).toMatch(/圣迹战歌榜第1名上榜配装推荐\s+Karveth/);

  await openTab(page, '巅峰秘技');
  await expect(button(page, 'Mirendel')).toBeVisible();
  await expect.poll(() => firstCard(page)).toContain('榜第1名上榜秘技推荐');

  for (const column of ['宝石', '传奇宝石', '技能', '套装', '使魔']) {
    await openTab(page, column);
    // '宝石' and '传奇宝石' both end in '宝石' and must show no career picker; the other three columns
    // keep theirs.
    await expect(button(page, 'Mirendel')).toHaveCount(column.endsWith('宝石') ? 0 : 1);
    const name = await firstIcon.getAttribute('aria-label');
    await firstIcon.tap();
    await expect(card).toContainText(name!);
    await expect(page.getByText('查看它的热门配装')).toHaveCount(column === '使魔' ? 0 : 1);
    if (column === '套装') await expect(card).toContainText('套装属性');
    // A tap near the left edge, outside the card, closes it. The card has to be gone before the
    // next column's tab can be tapped.
    await page.touchscreen.tap(8, 400);
    await expect(card).toHaveCount(0);
  }
  // The loop ended on '使魔', so these are one career's pets. The list for all careers must grow
  // longer than this.
  const ownPets = await readCards(page, 'rank-row');
  await choose(page, 'Mirendel', '全部职业');
  await expect
    .poll(async () => (await readCards(page, 'rank-row')).length)
    .toBeGreaterThan(ownPets.length);
});

test('a pet feature leads to its combinations, and an item to the builds that wear it', async ({
  phone,
  services: { world },
}) => {
  const { page } = phone;
  const firstIcon = page.getByTestId('rank-row').first().getByRole('button');
  await phone.startAs(0, '/bd');
  await expect(button(page, 'Mirendel')).toBeVisible();

  await openTab(page, '使魔特性');
  const feature = (await firstIcon.getAttribute('aria-label'))!;
  await firstIcon.tap();
  await button(page, '查看它的热门搭配').tap();
  const groups = page.getByTestId('feature-group');
  await expect(groups.first()).toContainText(feature);
  // No group may lack the feature: the first one containing it would not prove that the list is
  // filtered.
  await expect(groups.filter({ hasNotText: feature })).toHaveCount(0);
  await groups.first().tap();
  await expect(page.getByText('特性加成一览')).toBeVisible();
  await page.touchscreen.tap(8, 400);
  await phone.goBack();

  await openTab(page, '传奇装备');
  const item = await firstIcon.getAttribute('aria-label');
  await firstIcon.tap();
  await button(page, '查看它的热门配装').tap();
  await page.getByTestId('build').filter({ visible: true }).first().tap();
  // The expected build is the one with the most uses among those wearing the item. `filter` makes
  // a new array, so sorting it leaves the source's order alone.
  const [hottest] = postedBuilds(world)
    .filter(({ loadout }) => loadout.items.some(({ detail }) => detail.inventoryName === item))
    .sort((a, b) => b.uses - a.uses);
  // The `\b` ends the id, so that 12 would not match a path with 123.
  await expect(page).toHaveURL(new RegExp(`bd/detail/${hottest.post.message_id}\\b`));
});

test('recommendations are filtered, sorted, liked and paged', async ({
  phone,
  services: { world },
}) => {
  const { page } = phone;
  const builds = findPosts(world, { category: 'build' });
  const cardOf = (post: Post) => page.getByTestId('build').filter({ hasText: titleOf(post) });
  await phone.startAs(0, '/bd');
  await expect.poll(() => firstCard(page)).toContain('Mirendel');
  await openTab(page, '推荐');

  await expect(page.getByRole('heading', { name: '社区配装' })).toBeAttached();
  await scrollToEnd(page);
  // The last card on screen must be the last build of the unfiltered feed, which shows that paging
  // reached its end.
  expect((await readCards(page)).at(-1)).toContain(titleOf(builds.at(-1)!));

  // The filter bar has stayed at the top, and a choice leads back to the first build.
  await choose(page, '全部职业', 'Karveth');
  await choose(page, '最新', '最多点赞');
  await expect(page.getByRole('heading', { name: '大神配装' })).toBeInViewport();
  // The same filter and order as chosen on the page, applied to the world's posts; the career must
  // stay in step with the choice above.
  const [best] = builds
    .filter(({ extra }) => extra.career === 7)
    .sort((a, b) => b.like_count - a.like_count);
  // Index 2 is the third card from the top, so two cards must come before the community's most
  // liked build.
  await expect.poll(async () => (await readCards(page))[2]).toContain(titleOf(best));

  // It is a top build too: both of its cards count the like.
  const likes = best.like_count;
  await button(cardOf(best).first(), '点赞').tap();
  await expect(cardOf(best).filter({ hasText: String(likes + 1) })).toHaveCount(2);
  // `best` is the world's own post, not a copy, so its count shows that the like reached the
  // server and not just the cards.
  await expect.poll(() => best.like_count).toBe(likes + 1);
});

test('recommendations lead to the top makers, the smart match and the top builds', async ({
  phone,
}) => {
  const { page } = phone;
  await phone.startAs(0, '/bd');
  await expect(button(page, 'Mirendel')).toBeVisible();
  await openTab(page, '推荐');

  await expect(page.getByTestId('maker')).toHaveCount(4);
  await button(page, '更多开发师').tap();
  // The pattern wants a first digit from 1 to 9, so a maker with 0 saves fails.
  await expect.poll(() => firstCard(page, 'maker')).toMatch(/被保存至游戏累计\s+[1-9]\d*次/);
  await phone.goBack();

  await button(page, '智能匹配').tap();
  await expect(page.getByRole('heading', { name: '智能匹配' })).toBeVisible();
  await expect.poll(() => firstCard(page)).toContain('Mirendel');
  await phone.goBack();

  await choose(page, '全部职业', 'Karveth');
  await expect.poll(() => firstCard(page)).toContain('Karveth');
  await button(page, '查看更多').tap();
  await expect(page.getByTestId('tab-bar')).toBeHidden();
  // The full list must have taken over the career chosen before, as its picker is looked up by
  // 'Karveth'.
  await choose(page, 'Karveth', 'Quendir');
  await expect.poll(() => firstCard(page)).toContain('Quendir');
});

test('a removed favourite and a deleted save record stay gone after a refresh', async ({
  phone,
  services: { world },
}) => {
  const { page } = phone;
  const calls = (name: string) => world.control.journal().filter((entry) => entry.name === name);
  // Switches lists and waits for another first card. A blank reading counts as the old one, so the
  // wait goes on while the new list is empty; two lists that start with the same card would time
  // out.
  async function show(list: string) {
    const before = await firstCard(page);
    await page.getByText(list, { exact: true }).tap();
    await expect.poll(async () => (await firstCard(page)) || before).not.toBe(before);
  }
  // Removes the top card and checks that the second takes its place, also after a refresh. The
  // list needs at least two cards with different texts.
  async function removeFirst(entry: string, command: string, listCommand: string) {
    const [first, second] = await readCards(page);
    // The delay keeps the request open during the double tap below, which must still send the
    // command once.
    world.control.add({ target: command, delay: 300 });
    // Narrows the builds by each line of the card's text in turn: for "A\nB", those with A, then
    // those of them with B.
    const cards = first
      .split('\n')
      .reduce((found, hasText) => found.filter({ hasText }), page.getByTestId('build'));
    await button(cards.last(), '更多').tap();
    await page.getByText(entry, { exact: true }).tap();
    await button(page, '确定').dblclick();
    await expect.poll(() => firstCard(page)).toBe(second);
    await expect(button(page, '确定')).toHaveCount(0);
    expect(calls(command)).toHaveLength(1);

    // Counted before the pull, so the wait below ends on a new request and not on an earlier load.
    const loads = calls(listCommand).length;
    await pull(page);
    await expect.poll(() => calls(listCommand).length).toBeGreaterThan(loads);
    expect(await firstCard(page)).toBe(second);
  }

  await phone.startAs(0, '/bd');
  await expect.poll(() => firstCard(page)).toContain('Mirendel');
  await openTab(page, '我的');
  const [newest] = findPosts(world, { category: 'build' }).filter(({ aid }) => aid === '10001');
  await expect.poll(() => firstCard(page)).toContain(titleOf(newest));
  await show('我的关注');
  expect(await firstCard(page)).toContain('已关注');

  await show('我的收藏');
  await removeFirst('取消收藏', '3/251', '3/249');

  await show('保存历史');
  // The deleted record is picked before the removal, and the same array is checked afterwards, so
  // it has to be the world's own list and not a copy.
  const records = savedBuilds(world, '10001');
  const [deleted] = records;
  await removeFirst('删除保存记录', 'build_del_save_history', 'build_save_history');
  expect(records).not.toContain(deleted);
});

test('a guest sees all careers, can retry a failed feed, and is asked to log in for the rest', async ({
  phone,
  services: { world },
}) => {
  const { page } = phone;
  await phone.start('/bd');
  await expect(button(page, '全部职业')).toBeVisible();
  await openTab(page, '我的');
  await expect(page.getByText('请先登录')).toBeInViewport();

  // Fails one request only, so the first load shows the retry button and the tap on it succeeds.
  world.control.add({ target: '3/205', code: 500, times: 1 });
  await openTab(page, '推荐');
  await button(page, '重试').tap();
  await expect(page.getByRole('heading', { name: '社区配装' })).toBeAttached();

  await button(page, '智能匹配').tap();
  await expect(page.getByTestId('account-login')).toBeVisible();
});
