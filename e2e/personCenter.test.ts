import path from 'node:path';

import type { Page } from '@playwright/test';

import { findPosts } from '../services/world/posts';
import { button, shown } from './locators';
import { expect, test } from './phone';

const picture = (page: Page, address: string) =>
  page.locator(`img[src*="${address}"]`).filter({ visible: true });

test("a changed profile shows on the user's page and in the drawer", async ({
  phone,
  services,
}) => {
  const { page } = phone;
  const { world } = services;
  const save = async (text: string) => {
    await page.getByRole('textbox').fill(text);
    await button(page, '保存').tap();
  };
  await phone.startAs(0, '/news');
  await (await phone.openDrawer()).getByText('个人主页').tap();
  await button(page, '编辑资料').tap();

  await button(page, /^昵称/).tap();
  await save('提灯 夜行');
  await expect(page.getByText('昵称不能包含空格等非法字符')).toBeVisible();
  await save('专业代练');
  await expect(page.getByText(/内容包含敏感词/)).toBeVisible();
  world.control.add({ target: 'user_update_info', delay: 500, times: 1 });
  await page.getByRole('textbox').fill('提灯夜行');
  await button(page, '保存').dblclick();
  await expect(button(page, /^昵称/)).toContainText('提灯夜行');
  expect(
    world.control.journal('command').filter(({ name }) => name === 'user_update_info'),
  ).toHaveLength(1);

  await button(page, /^个性签名/).tap();
  world.control.add({ target: 'user_update_info', mode: 'notJson', times: 1 });
  await save('天亮之前不下线');
  await expect(page.getByText('保存失败')).toBeVisible();
  await button(page, '保存').tap();
  await button(page, /^性别/).tap();
  await page.getByRole('radio', { name: '保密' }).tap();
  await button(page, '保存').tap();
  await expect(button(page, /^性别/)).toContainText('保密');

  await button(page, /^头像/).tap();
  const choosing = page.waitForEvent('filechooser');
  await page.getByText('从手机相册选择').tap();
  await (await choosing).setFiles(path.join(__dirname, '../services/media/files/frost-moon.jpg'));
  const headurl = () => world.players.get('10001')!.profile.headurl;
  await expect.poll(headurl).not.toContain('archer');

  await phone.goBack();
  await expect(shown(page, '天亮之前不下线')).toBeVisible();
  await expect(button(page, '头像').locator(`img[src^="${headurl()}"]`)).toBeVisible();
  await phone.goBack();
  const drawer = page.getByTestId('drawer');
  await expect(drawer).toContainText('提灯夜行');
  await expect(drawer.locator(`img[src^="${headurl()}"]`)).toHaveCount(1);
});

test('dress items are worn, seen and taken off; locked and expired ones are not', async ({
  phone,
}) => {
  const { page } = phone;
  const choose = async (tab: string, name: string) => {
    await page.getByRole('tab', { name: tab }).tap();
    const item = page.getByRole('radiogroup', { name: tab }).getByRole('radio', { name });
    await item.tap();
    return item;
  };
  const wear = async (tab: string, name: string) => {
    const item = await choose(tab, name);
    await button(page, '立即装扮').tap();
    await expect(item).toHaveAccessibleName(`${name}，使用中`);
    await expect(button(page, '立即装扮')).toHaveCount(0);
  };
  const openDressUp = async () => {
    await button(page, '主页背景').tap({ position: { x: 250, y: 130 } });
    await page.getByText('设置主页背景').tap();
  };
  const outfit = [
    ['主页背景', '雾林', 'ground/moss'],
    ['动态背景', '残月', 'tail/moon'],
    ['头像挂件', '烬月之环', 'frame/season'],
  ];

  await phone.startAs(0, '/person/center/10001');
  await openDressUp();
  await expect(page.getByRole('tab', { name: '主页背景' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  for (const name of ['王庭金冠', '雾林藤环']) {
    await choose('头像挂件', name);
    await expect(button(page, '未解锁')).toBeDisabled();
  }
  for (const [tab, name] of outfit) await wear(tab, name);
  await phone.goBack();
  for (const [, , address] of outfit) await expect(picture(page, address).first()).toBeVisible();

  await openDressUp();
  for (const [tab] of outfit) await wear(tab, '默认');
  await phone.goBack();
  await expect(button(page, '编辑资料')).toBeVisible();
  for (const [, , address] of outfit) await expect(picture(page, address)).toHaveCount(0);
});

test("another player's page has a follow button, fans, both tabs and the record card", async ({
  phone,
  services: { world },
}) => {
  const { page } = phone;
  const { aid } = findPosts(world, { category: 'build' }).find(
    (build) => Number(build.aid) > 20000 && !world.follows.get('10001')!.has(build.aid),
  )!;
  await phone.startAs(0, `/person/center/${aid}`);
  await expect(page.getByTestId('record-card')).toContainText(/战斗等级\d+/);
  await expect(button(page, /^粉丝 [1-9]/)).toBeVisible();
  await page.getByRole('tab', { name: '配装' }).tap();
  await expect(page.getByTestId('build').first()).toBeInViewport();
  // The header comes last in the document, after the posts' own buttons.
  await button(page, /^\+ (关注|回关)$/)
    .last()
    .tap();
  await expect(button(page, /^已(关注|互关)$/).last()).toBeVisible();

  await button(page, /^粉丝 /).tap();
  await expect(page.getByRole('tab', { name: /[他她]的粉丝/ })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  const ownRow = page.getByTestId('follow-row').filter({ hasText: '守灯人岑' });
  await expect(ownRow.getByRole('button')).toHaveCount(1);
  await phone.goBack();
  await page.getByTestId('record-card').getByText('更多').tap();
  await expect(page.getByTestId('record-card')).toBeHidden();
});

test('an official account has no record card and keeps its back arrow', async ({ phone }) => {
  const { page } = phone;
  await phone.start('/person/center/9001');
  await expect(page.getByText('UID: 9001')).toBeVisible();
  await expect(page.getByTestId('record-card')).toHaveCount(0);
  const arrow = await button(page, '返回').boundingBox();
  await page.getByTestId('post').first().hover();
  await page.mouse.wheel(0, 2000);
  const tab = page.getByRole('tab', { name: '动态' });
  await expect.poll(async () => (await tab.boundingBox())!.y).toBeLessThan(arrow!.y + 60);
  expect((await button(page, '返回').boundingBox())!.y).toBeCloseTo(arrow!.y, 0);
});

test('我的发布 deletes a build and, with the hidden switch, opens an article awaiting review', async ({
  phone,
  services: { world },
}) => {
  const { page } = phone;
  const [newest] = findPosts(world, { category: 'build', authors: ['10001'] });
  const title = newest.extra.contentInfo!.find(({ type }) => type === 'title')!.text;
  const drawer = page.getByTestId('drawer');
  await phone.startAs(0, '/news');
  await phone.openDrawer();
  await drawer.getByText('我的发布').tap();
  await page.getByRole('tab', { name: '配装' }).tap();
  await expect(page.getByRole('tab', { name: '待审核资讯' })).toHaveCount(0);
  const build = page.getByTestId('build').filter({ hasText: title });
  await build.getByRole('button', { name: '更多' }).tap();
  await button(page, '删除').tap();
  await button(page, '确定').tap();
  await expect(build).toHaveCount(0);
  expect(world.posts.has(newest.message_id)).toBe(false);

  await phone.goBack();
  await drawer.getByText('设置', { exact: true }).tap();
  for (let tap = 0; tap < 5; tap++) await page.getByRole('heading', { name: '设置' }).tap();
  await page.getByRole('switch', { name: '展示资讯审核列表' }).tap();
  await button(page, '关闭弹窗').tap();
  await phone.goBack();
  await drawer.getByText('我的发布').tap();
  await page.getByRole('tab', { name: '待审核资讯' }).tap();
  await page.getByText(/霜喉峡谷三层速通/).tap();
  await expect(page.getByText(/进门先点左侧火盆/)).toBeVisible();
});
