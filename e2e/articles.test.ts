import type { Page } from '@playwright/test';

import type { Services } from '../services/startServices';
import { fingersOn } from './fingers';
import { button, shown } from './locators';
import { expect, test } from './phone';

const PINNED = '烬月前瞻：第二位王将醒来';
const VIDEO = '烬月将至：赛季影像公开';

const column = (page: Page, name: string) => page.getByRole('tab', { name });
const articleOf = ({ world }: Services, id: string) => world.posts.get(id)!;

async function scrollTo(page: Page, text: string) {
  await page.mouse.move(187, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    await expect(page.getByText(text).first()).toBeInViewport({ timeout: 300 });
  }).toPass({ intervals: [0] });
}

test.describe('with an activity to advertise', () => {
  test.use({ popup: true });

  test('a cold start ends on the articles, whose columns page and swipe', async ({ phone }) => {
    const { page } = phone;
    await phone.start();
    const poster = page.getByRole('link', { name: '烬月前夜祭' });
    await expect(poster).toBeVisible();
    await button(page, '关闭').tap();
    await expect(poster).toHaveCount(0);

    await expect(page.locator('img[src*="/banner/"]').first()).toBeVisible();
    await expect(page.getByRole('link', { name: '新服预约' })).toContainText(/\d+天.*\d+人关注/);
    await expect(page.getByRole('link', { name: '双节同庆' })).toHaveCount(0);
    const topOf = async (title: string) => (await page.getByText(title).boundingBox())!.y;
    expect(await topOf(PINNED)).toBeLessThan(await topOf(VIDEO));

    await scrollTo(page, '没有更多数据了');
    await expect(page.getByText(/^雾林深处/)).toBeInViewport();
    await (await fingersOn(page)).slide([[340, 400]], [[30, 400]]);
    await expect(column(page, '更新')).toHaveAttribute('aria-selected', 'true');
    await expect(page.getByText('圣迹战歌匹配调整说明')).toBeInViewport();

    await column(page, '赛季日历').tap();
    await expect(page.frameLocator('iframe').getByText(/烬月升起/)).toBeInViewport();

    // Closing is not remembered.
    await phone.start();
    await poster.tap();
    await expect(page.frameLocator('iframe').getByText('去发布动态')).toBeVisible();
    await phone.goBack();
    await expect(shown(page, PINNED)).toBeVisible();
    await expect(poster).toHaveCount(0);
  });
});

test("an article's pictures, links and tags lead where they say", async ({ phone }) => {
  const { page } = phone;
  await phone.start();
  // Twice: the second tag is the same as the first.
  for (const round of [1, 2]) {
    await column(page, '推荐').tap();
    await page.getByText(PINNED).first().tap();
    if (round === 1) {
      await expect(button(page, '查看图片')).toHaveCount(3);
      await button(page, '查看图片').nth(1).tap();
      await expect(page.getByText('2/3')).toBeVisible();
      await page.goBack();
      await page.getByRole('link', { name: '烬月前夜祭' }).tap();
      await expect(page.frameLocator('iframe').getByText('去发布动态')).toBeVisible();
      await phone.goBack();
    }
    // Until the article is open, the last tag is one of the list's.
    await expect(page.getByRole('heading', { name: PINNED })).toBeVisible();
    await shown(page, /^故事$/)
      .last()
      .tap();
    await expect(column(page, '故事')).toHaveAttribute('aria-selected', 'true');
    await expect(page.getByText('矮人为什么从不给剑起名字').last()).toBeInViewport();
  }

  await column(page, '推荐').tap();
  await page.getByText(VIDEO).tap();
  const isPaused = () => page.locator('video').evaluate((video: HTMLVideoElement) => video.paused);
  await expect.poll(isPaused).toBe(false);
  await page.evaluate("appNavigation.navigate('settingScreen')");
  await expect.poll(isPaused).toBe(true);
});

test('an article keeps its counts and its place while a second one covers it', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  const { comment_count, like_count } = articleOf(services, 'article19');
  await phone.startAs(0);
  await page.getByText(PINNED).tap();
  const like = page
    .getByRole('button', { name: '点赞' })
    .filter({ hasText: new RegExp(`^(${like_count}|${like_count + 1})$`) });
  await like.last().tap();
  await expect(like.last()).toHaveText(String(like_count + 1));

  await button(page, '请输入评论').tap();
  await page.getByRole('textbox').fill('我坐左边');
  await phone.publish();
  await expect(page.getByText('我坐左边')).toBeInViewport();

  await scrollTo(page, '同问，蹲一个。');
  await page.getByText('同问，蹲一个。').tap();
  await expect(page.getByText('评论详情')).toBeVisible();
  await button(page, '回复').first().tap();
  await page.getByRole('textbox').fill('椅子留给我');
  await phone.publish();
  await expect(shown(page, '椅子留给我').last()).toBeVisible();
  await phone.goBack();
  await expect(shown(page, `评论 ${comment_count + 2}`)).toBeVisible();

  const link = page.getByRole('link', { name: '这些装备先别分解' });
  await link.tap();
  await expect(page.getByRole('heading', { name: '可以放心分解的' })).toBeVisible();
  await phone.goBack();
  await expect(link).toBeInViewport();
  await expect(shown(page, `评论 ${comment_count + 2}`)).toBeVisible();
  await like.last().tap();
  await expect.poll(() => articleOf(services, 'article19').like_count).toBe(like_count);
});

test('a report distinguishes success from failure, and a blocked article stays hidden', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  const { control } = services.world;
  const choose = async (operation: string) => {
    await button(page, '更多操作').first().tap();
    const option = page.getByText(operation, { exact: true });
    await option.tap();
    await expect(option).toHaveCount(0);
  };
  await phone.startAs(0);
  await expect(page.getByText(`置顶 ${PINNED}`)).toBeVisible();

  control.add({ target: 'user_report', code: 900, times: 1 });
  await choose('举报');
  await expect(page.getByText('举报失败，请重试')).toBeVisible();
  await choose('举报: 包含未成年人有害信息');
  await expect(page.getByText('举报成功')).toBeVisible();
  expect(control.journal('report')).toMatchObject([{ body: { message_id: 'article19' } }]);

  await choose('屏蔽');
  await expect(page.getByText(PINNED)).toHaveCount(0);
  await phone.start();
  await expect(page.getByText(VIDEO)).toBeVisible();
  await expect(page.getByText(PINNED)).toHaveCount(0);
});

test('hostile markup does no harm, and a third-party host learns nothing', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  const foreign = 'https://stranger.example';
  const run = 'window.harmed = true';
  articleOf(services, 'article19').extra.contentInfo![1].text =
    `<script>${run}</script><style>*{display:none}</style><iframe src="${foreign}/frame"></iframe>` +
    `<p onclick="${run}">点我</p><img src="x" onerror="${run}"><img src="${foreign}/a.png">` +
    `<p><a href="javascript:${run}">陷阱</a> <a href="${foreign}/page">站外</a><p><strong>没有结尾`;
  const asked: string[] = [];
  await page.route(`${foreign}/**`, (call) => {
    asked.push(JSON.stringify([call.request().url(), call.request().headers()]));
    // The code with which our own server bans an account.
    const json = { code: 603, size: [2, 1] };
    return call.fulfill({ json, headers: { 'access-control-allow-origin': '*' } });
  });

  await phone.startAs(0, '/article/detail/article19');
  await expect(page.getByText('没有结尾')).toBeVisible();
  await expect(button(page, '查看图片')).toHaveCount(1);
  for (const text of ['点我', '陷阱', '站外']) await page.getByText(text).tap();
  await expect.poll(() => asked.join()).toContain('/page');

  expect(await page.evaluate('window.harmed')).toBeUndefined();
  expect(await page.evaluate('localStorage.appuid')).toBe('10001');
  expect(asked.join()).not.toMatch(/token|appuid|\/frame/i);
});

test('whatever failed to load can be retried', async ({ phone, services }) => {
  const { page } = phone;
  const { control } = services.world;
  const retry = page.getByRole('button', { name: /重试|重新/ });
  control.add({ target: 'information_get_all_tabs', code: 500 });
  await phone.start();
  await expect(retry).toBeVisible();

  control.clearFaults();
  control.add({ target: '3/205', code: 50000 });
  await retry.tap();
  await expect(page.getByText('加载失败', { exact: true })).toBeVisible();

  control.clearFaults();
  await retry.tap();
  await expect(page.getByText(PINNED)).toBeVisible();
  control.add({ target: '3/41', code: 50000, times: 1 });
  await page.getByText(PINNED).tap();
  await retry.tap();
  await expect(page.getByRole('heading', { name: PINNED })).toBeVisible();

  await phone.start('/article/detail/gone');
  await expect(page.getByText('文章不存在')).toBeVisible();
});
