import type { Locator, Page } from '@playwright/test';

import { addComment } from '../services/world/comments';
import { findPosts } from '../services/world/posts';
import type { World } from '../services/world/types';
import { tab as subTabOf } from './locators';
import { expect, test, type Phone } from './phone';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const text = (page: Page, shown: string | RegExp) =>
  page.getByText(shown).filter({ visible: true });

async function openSubTab(page: Page, name: string) {
  const subTab = subTabOf(page, name).filter({ visible: true }).last();
  await subTab.tap();
  await expect(subTab).toHaveAttribute('aria-selected', 'true');
}

test('a notification leads to a build, its author, their records and a battle, and back again', async ({
  phone,
  services: { world },
}) => {
  const { page } = phone;
  const [build] = findPosts(world, { category: 'build', authors: ['10002'] });
  const { message_id } = build;
  const asked = addComment(world, { aid: '10001', message_id, content: '护身符怎么选' })!;
  addComment(world, {
    aid: '10002',
    message_id,
    content: '先堆冷却',
    replyToComment: asked.comment_id,
  });
  await phone.startAs(0, '/news');

  await button(page, /^消息/).tap();
  await button(page, /^评论转发/).tap();
  await text(page, '先堆冷却').tap();
  await page.getByRole('link', { name: '查看原文' }).tap();
  await expect(heading(page, '配装详情')).toBeVisible();
  await button(page, '赤砂旅团长的主页').first().tap();
  await expect(text(page, 'UID: 10002')).toBeVisible();
  await page.getByTestId('record-card').getByText('更多').tap();
  await openSubTab(page, '战绩');
  await openSubTab(page, '副本');
  const run = button(page, /地狱-/).first();
  await run.tap();
  await button(page, '赤砂的伤害明细').tap();
  await expect(button(page, '赤砂的伤害明细')).toHaveAttribute('aria-expanded', 'true');

  await phone.goBack();
  await expect(run).toBeInViewport();
  await expect(page.getByRole('tab', { name: '副本' })).toHaveAttribute('aria-selected', 'true');
  for (const earlier of [
    text(page, 'UID: 10002'),
    heading(page, '配装详情'),
    heading(page, '评论详情'),
    heading(page, '评论转发'),
    heading(page, '消息中心'),
    button(page, '发布动态'),
  ]) {
    await phone.goBack();
    await expect(earlier).toBeVisible();
  }
});

test('the second tap of a double tap does not act on the screen that the first one opened', async ({
  phone,
}) => {
  const { page } = phone;
  const doubleTap = async (target: Locator, opened: Locator) => {
    await target.tap({ trial: true });
    const { x, y, width, height } = (await target.boundingBox())!;
    // The clock stands still, so that a busy machine doesn't turn it into two taps.
    await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
    await page.touchscreen.tap(x + width / 2, y + height / 2);
    await page.clock.runFor(100);
    await expect(opened).toBeVisible();
    await page.touchscreen.tap(x + width / 2, y + height / 2);
    await page.clock.resume();
    await page.clock.runFor(1000);
    await expect(opened).toBeVisible();
  };
  await page.clock.install();
  await phone.startAs(0, '/news');
  await button(page, /^消息/).tap();
  await button(page, /^收到的赞/).tap();
  await expect(heading(page, '收到的赞')).toBeVisible();
  // Both screens have their back button in the same place.
  await doubleTap(button(page, '返回'), heading(page, '消息中心'));
});

const [POST_DRAFT, BUILD_DRAFT, COMMENT_DRAFT] = ['没写完的动态', '没写完的配装', '没写完的评论'];
const TABS = {
  资讯: ['攻略', '推荐'],
  社区: ['最热', '最新'],
  配装: ['推荐', '我的', '我的收藏', '保存历史', '我的发布', '排行'],
  福利: [],
  战绩: ['战绩', '藏品', '角色'],
};

async function visitTabs(phone: Phone, hasRole = true, check?: (tab: string) => Promise<void>) {
  for (const [tab, subTabs] of Object.entries(TABS)) {
    await phone.openTab(tab);
    for (const name of tab === '战绩' && !hasRole ? [] : subTabs) {
      await openSubTab(phone.page, name);
    }
    await check?.(tab);
  }
}

/** Leaves a kept post, a kept build and another role chosen, after a visit to every tab. */
async function playFirstAccount(phone: Phone) {
  const { page } = phone;
  await phone.startAs(0, '/news');
  await phone.write(POST_DRAFT);
  await phone.goBack();
  await button(page, '保留').tap();
  await visitTabs(phone);
  await button(page, '切换角色').first().tap();
  await page.getByRole('radio', { name: /岑夜/ }).tap();
  await button(page, '确定').tap();
  await phone.openTab('配装');
  await openSubTab(page, '我的');
  await button(page, '发布配装').last().tap();
  await page.getByPlaceholder('请输入标题').fill(BUILD_DRAFT);
  await phone.goBack();
  await button(page, '保留').tap();
}

/** Logs in on the open login page, and checks that nothing of account 10001 shows or is sent. */
async function takeOver(phone: Phone, place: 1 | 2) {
  const { page } = phone;
  const { control, players } = phone.services.world;
  const hasRole = place === 1;
  await phone.pickAccount(place);
  await visitTabs(phone, hasRole, async (tab) => {
    // This account has not read the welfare tab's notice yet.
    if (tab === '福利' && hasRole) await button(page, '关闭').tap();
    if (tab === '战绩' && hasRole) await expect(heading(page, '我的装备')).toBeVisible();
    await expect(text(page, /^(岑灯|岑夜)$/)).toHaveCount(0);
  });
  await phone.openTab('配装');
  await openSubTab(page, '我的');
  if (hasRole) {
    await button(page, '发布配装').last().tap();
    await expect(page.getByPlaceholder('请输入标题')).toHaveValue('');
    await expect(text(page, /^赤砂/).first()).toBeVisible();
    await phone.goBack();
  }
  await phone.openTab('社区');
  await button(page, '发布动态').tap();
  await expect(page.getByPlaceholder('分享此刻的想法...')).toHaveValue('');
  await phone.goBack();

  const journal = control.journal();
  const roleIds = players.get('10001')!.roles.map(({ uid }) => uid);
  const former = new RegExp([...roleIds, '没写完', '"(aid|appuid)":"?10001'].join('|'));
  const sinceLogin = journal.slice(journal.findLastIndex(({ name }) => name === 'user_login'));
  expect(sinceLogin.filter(({ body }) => former.test(JSON.stringify(body ?? '')))).toEqual([]);
}

async function logOut(phone: Phone) {
  const { page } = phone;
  await (await phone.openDrawer()).getByText('设置').tap();
  await text(page, '退出登录').tap();
  await button(page, '确定').tap();
  await expect(page.getByTestId('drawer').getByText('登录', { exact: true })).toBeAttached();
  await (await phone.openDrawer()).getByText('登录', { exact: true }).tap();
}

/** The next such request is refused, and the account SDK has no saved login to renew it with. */
async function expireLogin(
  { page, services }: Phone,
  fault: Parameters<World['control']['add']>[0],
) {
  await page.evaluate(() => localStorage.removeItem('tavkit.savedLogin'));
  services.world.control.add({ ...fault, times: 1 });
}

test.describe('nothing of the former account shows or is sent', () => {
  test.slow();

  test('after a logout', async ({ phone }) => {
    await playFirstAccount(phone);
    for (const place of [1, 2] as const) {
      await logOut(phone);
      await takeOver(phone, place);
    }
  });

  test('after a login that expired on a screen about its role', async ({ phone }) => {
    const { page } = phone;
    await playFirstAccount(phone);
    await phone.openTab('战绩');
    await openSubTab(page, '战绩');
    await expireLogin(phone, { target: 'statistics_daily_report', code: 401 });
    await button(page, '数据日报').tap();
    await takeOver(phone, 1);
  });

  test('after a login that expired while a comment was sent', async ({ phone }) => {
    const { page } = phone;
    await phone.startAs(0, '/article/detail/article19');
    await button(page, '请输入评论').tap();
    await page.getByRole('textbox').fill(COMMENT_DRAFT);
    await expireLogin(phone, { target: '3/11', code: 40011, inHeader: true });
    await phone.publish();
    await phone.pickAccount(1);
    await button(page, '请输入评论').tap();
    await expect(page.getByRole('textbox')).toHaveValue('');
  });
});
