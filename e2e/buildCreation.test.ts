import type { Page } from '@playwright/test';

import { findBuild } from '../services/world/game/builds';
import { button } from './locators';
import { expect, test } from './phone';

const titleField = (page: Page) => page.getByPlaceholder('请输入标题');
const unfold = (page: Page) => page.getByText('添加信息，丰富配装介绍').tap();

async function openCreation(page: Page) {
  const create = button(page, '发布配装');
  // Tapped while its page slides in, it could be scrolled to in a way that leads to the next page.
  await expect(create).toBeInViewport({ ratio: 1 });
  // The button ignores a press that follows another closely.
  await expect(async () => {
    if (await create.isVisible()) await create.tap();
    await expect(titleField(page)).toBeVisible({ timeout: 2000 });
  }).toPass();
}

test("a library's build is published once, with its card, topics and pictures", async ({
  phone,
  services: { world },
}) => {
  const { page } = phone;
  await phone.startAs(0, '/bd');
  await page.getByRole('tab', { name: '推荐', exact: true }).tap();
  await openCreation(page);

  await button(page, '当前角色装备配装').tap();
  await page.getByRole('menuitem').nth(2).tap();
  await expect(page.getByText('该装备库里没有装备,无法分享')).toBeVisible();
  const snapshot = page.waitForResponse('**/build_snapshot');
  await page.getByRole('menuitem').nth(1).tap();
  await snapshot;
  await expect(page.getByTestId('snapshot-card')).not.toHaveText('');
  await button(page, '查看配装详情').tap();
  await expect(page.getByTestId('build-card')).toContainText('岑灯');
  await phone.goBack();

  await titleField(page).fill('守夜人速刷');
  await unfold(page);
  await button(page, '速刷').tap();
  await page.getByText('+ 添加自定义标签').tap();
  await page.getByPlaceholder('输入自定义标签').fill('夜班');
  await button(page, '确定').tap();
  await expect(page.getByText('推荐标签 (3/4)')).toBeVisible();
  await page.getByPlaceholder('添加配装描述...').fill('先聚怪再放箭');
  await phone.attach('frost-moon.jpg', 'forge-sparks.jpg');
  await page.getByLabel('frost-moon.jpg').tap();
  await button(page, '删除').tap();
  await button(page, '确定').tap();
  await phone.goBack();
  await expect(page.getByLabel(/\.jpg$/)).toHaveCount(1);

  world.control.add({ target: 'build_post', code: 701, times: 1 });
  await phone.publish();
  await expect(page.getByText('配装发布失败')).toBeVisible();
  await button(page, '发布').dblclick();
  await expect(page.getByText('配装推荐发布成功')).toBeVisible();

  const posts = [...world.posts.values()].filter(({ content }) => content.includes('守夜人速刷'));
  expect(posts.map(({ content }) => content)).toEqual([
    '%守夜人速刷% #Mirendel# #速刷# #夜班# 先聚怪再放箭',
  ]);
  expect(findBuild(world, posts[0].extra.buildid)?.variant).toBe(1);
  expect(posts[0].media_url).toHaveLength(2);
  expect(JSON.stringify(posts[0].media_url)).not.toContain('blob:');

  const card = page.getByTestId('build').filter({ hasText: '守夜人速刷' });
  await card.scrollIntoViewIfNeeded();
  await expect(card.locator(`img[src^="${posts[0].media_url[0].url}"]`)).toHaveCount(1);
  await card.getByText('守夜人速刷').tap();
  await expect(page.getByText('先聚怪再放箭')).toBeVisible();
  await expect(page.getByLabel('查看图片').filter({ visible: true })).toHaveCount(1);
});

test('保留 keeps the draft and 不保留 drops it', async ({ phone }) => {
  const { page } = phone;
  await phone.startAs(0, '/bd/create');
  await titleField(page).fill('还没写完');
  await unfold(page);
  await phone.attach('frost-moon.jpg');
  await phone.goBack();
  await button(page, '保留').tap();

  await page.getByRole('tab', { name: '推荐', exact: true }).tap();
  await openCreation(page);
  await expect(titleField(page)).toHaveValue('还没写完');
  await unfold(page);
  await expect(page.getByLabel('frost-moon.jpg')).toBeVisible();
  await phone.goBack();
  await button(page, '不保留').tap();

  await openCreation(page);
  await expect(titleField(page)).toHaveValue('');
});

test('an account without a role is sent to the binding', async ({ phone }) => {
  await phone.startAs(2, '/bd/create');
  await expect(phone.page.getByText('您还没有角色，无法创建配装，请先绑定角色')).toBeVisible();
  await expect
    .poll(() => phone.page.evaluate('appNavigation.getCurrentRoute().name'))
    .toBe('bindAvatarScreen');
});
