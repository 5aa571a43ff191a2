import { readFileSync } from 'node:fs';

import type { Page } from '@playwright/test';

import { addComment } from '../services/world/comments';
import { findBuild } from '../services/world/game/builds';
import { sampleBuildPost } from '../services/world/game/samples';
import { buildInfo, inventoryDetail } from '../services/world/game/sheets';
import type { World } from '../services/world/types';
import { expect, test } from './phone';

const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

const navigate = (page: Page, name: string, params: object) =>
  page.evaluate(`appNavigation.navigate(${JSON.stringify(name)}, ${JSON.stringify(params)})`);

/** The seed favourites builds at random. */
const clearFavourites = (world: World) => world.posts.forEach((post) => post.savedBy.clear());

async function switchRole(page: Page, name: string) {
  await button(page, '切换角色').tap();
  await page.getByText(name, { exact: true }).last().tap();
  await button(page, '确定').tap();
}

/** Saves the open share picture and compares its shape with the card that it must hold. */
async function expectWholePicture(page: Page, testId: string, file: string) {
  const card = (await page.getByTestId(testId).last().boundingBox())!;
  const saving = page.waitForEvent('download');
  await page.getByText('保存本地').tap();
  await (await saving).saveAs(file);
  const png = readFileSync(file);
  expect(png.readUInt32BE(20) / png.readUInt32BE(16)).toBeGreaterThan(card.height / card.width);
  expect(png.length).toBeGreaterThan(100_000);
  await expect(page.getByText('保存本地')).toHaveCount(0);
}

test('likes, favourites and comments agree on detail and card, also under a second build', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  clearFavourites(services.world);
  await phone.startAs(0, '/bd');
  await page.getByRole('tab', { name: '推荐', exact: true }).tap();
  const card = page
    .getByTestId('build')
    .filter({ has: page.getByLabel('评论') })
    .first();
  await card.tap();
  await expect(page.getByTestId('build-card')).toBeVisible();
  const id = await page.evaluate<string>('appNavigation.getCurrentRoute().params.id');
  const post = services.world.posts.get(id)!;
  const comments = post.comment_count;
  const [like, favorite] = [button(page, '点赞'), button(page, '收藏')];

  await like.tap();
  await expect(like).toHaveAttribute('aria-pressed', 'true');
  await favorite.tap();
  await expect(favorite).toHaveAttribute('aria-pressed', 'true');
  await page.getByText('请输入评论').first().tap();
  await page.getByRole('textbox').fill('这套我抄了');
  await phone.publish();
  await expect(page.getByText(`全部评论 ${comments + 1}`)).toBeVisible();
  const counts = [await favorite.innerText(), String(comments + 1), await like.innerText()];

  await navigate(page, 'bdDetailScreen', { id: 'ranked701' });
  await expect(favorite).toHaveAttribute('aria-pressed', 'false');
  await phone.goBack();
  await expect(favorite).toHaveAttribute('aria-pressed', 'true');
  await expect(like).toHaveText(counts[2]);

  await phone.goBack();
  await expect.poll(async () => (await card.innerText()).split(/\s+/).slice(-3)).toEqual(counts);
});

test('each kind of tile opens its card, and a reply in a thread counts for the build', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  const { world } = services;
  const { message_id } = sampleBuildPost(world);
  const head = addComment(world, { message_id, aid: '20001', content: '腰带用什么' })!;
  addComment(world, { message_id, aid: '20002', content: '看图', replyToComment: head.comment_id });
  const { comment_count } = sampleBuildPost(world);
  await phone.startAs(0, `/bd/detail/${message_id}`);

  const build = findBuild(world, sampleBuildPost(world).extra.buildid)!;
  const { inventory_list, tailsman } = inventoryDetail(world, build);
  const shoulders = inventory_list!.find(({ inventoryPosition }) => inventoryPosition === 2)!;
  const skill = buildInfo(world, build).skill_list![2].name!;
  const tiles = page.getByTestId('build-card');
  for (const [tile, name] of [
    [tiles.getByLabel(skill), skill],
    [tiles.getByLabel('肩膀', { exact: true }).first(), shoulders.inventoryName!],
    [tiles.getByLabel(/宝石/).first(), inventory_list![0].legendGem!.legendGemName!],
    [tiles.getByLabel('护身符'), tailsman!.name!],
  ] as const) {
    await tile.tap();
    await expect(page.getByText(name).first()).toBeInViewport({ ratio: 1 });
    await page.touchscreen.tap(187, 20);
    await expect(page.getByText(name)).toHaveCount(0);
  }

  await button(page, '评论').tap();
  await page.getByText('看图').tap();
  await expect(page.getByText('评论详情')).toBeVisible();
  await page.getByText('请输入评论').filter({ visible: true }).first().tap();
  await page.getByRole('textbox').fill('同问');
  await phone.publish();
  await expect(page.getByText('评论成功')).toBeVisible();
  await phone.goBack();
  await expect(page.getByText(`全部评论 ${comment_count + 1}`)).toBeVisible();
});

test('a build is saved to a role of its career, and shared as a picture', async ({
  phone,
  services,
}, info) => {
  const { page } = phone;
  const post = sampleBuildPost(services.world);
  const title = post.extra.contentInfo![0].text;
  await phone.startAs(0, `/bd/detail/${post.message_id}`);
  await expect(page.getByText(title)).toBeVisible();

  await button(page, '保存至游戏').tap();
  await switchRole(page, '岑夜');
  await expect(page.getByLabel('未解锁的栏位')).toBeVisible();
  await button(page, '保存至游戏').tap();
  await expect(page.getByText('当前选择角色与配装职业不一致，请选择其他角色')).toBeVisible();

  await switchRole(page, '岑灯');
  await page.getByRole('radio').nth(3).tap();
  await button(page, '保存至游戏').tap();
  await expect(page.getByText('配装方案保存成功')).toBeVisible();
  await button(page, '留在社区').tap();
  await expect(page.getByText('配装方案保存成功')).toHaveCount(0);
  await button(page, '保存至游戏').tap();
  await expect(page.getByRole('radio').nth(3)).toHaveText(title);
  await button(page, '取消').tap();

  await button(page, '分享').tap();
  await expect(page.getByTestId('build-card')).toHaveCount(2);
  await expectWholePicture(page, 'build-card', info.outputPath('build.png'));

  await phone.goBack();
  await phone.openTab('配装');
  await page.getByRole('tab', { name: '我的', exact: true }).tap();
  await page.getByText('保存历史').tap();
  await expect(page.getByText(title).last()).toBeInViewport();
});

test('a secret-skill set is shared, saved, answered by mail and kept as a favourite', async ({
  phone,
  services: { world },
}, info) => {
  const { page } = phone;
  clearFavourites(world);
  await phone.startAs(0, '/miji/detail/miji1');
  await expect(page.getByText('特殊技能')).toBeVisible();

  await button(page, '分享').tap();
  await expect(page.getByTestId('miji-card')).toHaveCount(2);
  await expectWholePicture(page, 'miji-card', info.outputPath('set.png'));

  // The second click must not close the sheet that the first one opens.
  await button(page, '保存至游戏').dblclick();
  await expect(button(page, '切换角色')).toBeVisible();
  await button(page, '保存至游戏').tap();
  await button(page, '确定').tap();
  await expect(page.getByText('巅峰秘技方案保存成功')).toBeVisible();
  await button(page, '留在社区').tap();

  await navigate(page, 'notifySystemScreen', {});
  await expect(page.getByText('「余烬秘技」已保存至角色岑灯')).toBeVisible();

  await phone.goBack();
  await button(page, '收藏').tap();
  await expect(button(page, '收藏')).toHaveAttribute('aria-pressed', 'true');
  await phone.goBack();
  await phone.openTab('配装');
  await page.getByRole('tab', { name: '我的', exact: true }).tap();
  await page.getByText('我的收藏').tap();
  await page.getByText('余烬秘技').last().tap();
  await expect(page.getByText('巅峰秘技详情')).toBeVisible();
});
