import type { Page } from '@playwright/test';

import { collectionSummary } from '../services/world/game/collections';
import { sampleOtherPlayer, sampleOwnRole } from '../services/world/game/samples';
import { fingersOn } from './fingers';
import { button, openTab } from './locators';
import { expect, test } from './phone';

const rating = (page: Page) => page.getByText(/^战斗等级评分/).filter({ visible: true });

/** The `data` of a command's next reply. */
const replyTo = async (page: Page, command: string) => {
  const response = await page.waitForResponse(
    (reply) => reply.url().endsWith(command) && reply.request().method() === 'POST',
  );
  return (await response.json()).data;
};

/** The text is on the card in the middle of the screen; a tap beside the card closes it. */
async function expectCard(page: Page, text: string) {
  const title = page.getByText(text).first();
  await expect(title).toBeInViewport({ ratio: 1 });
  await page.touchscreen.tap(187, 30);
  await expect(title).toHaveCount(0);
}

async function switchRole(page: Page, name: string) {
  await button(page, '切换角色').first().tap();
  await page.getByText(name, { exact: true }).tap();
  await page.getByText('确定').tap();
  await expect(page.getByText('确定')).toHaveCount(0);
}

test('the role sheet opens its details, and a switch of role leaves nothing behind', async ({
  phone,
  services: { world },
}) => {
  const { page } = phone;
  const loading = replyTo(page, 'avatar_my_simple_info');
  await phone.startAs(0, '/score');
  const { avatarattr, ziTai } = await loading;
  await expect(rating(page)).toHaveText(`战斗等级评分：${avatarattr.attStr}`);

  world.control.add({ target: 'avatar_my_simple_info', code: 701, times: 1 });
  await (await fingersOn(page)).slide([[187, 380]], [[187, 720]]);
  await expect(page.getByText(/^刷新失败/)).toBeVisible();
  await expect(page.getByText(/^刷新失败/)).toHaveCount(0);

  const items = replyTo(page, 'avatar_my_inventory_detail');
  await button(page, '头').tap();
  const helmet = (await items).inventory_list.find(
    (item: { inventoryPosition: number }) => item.inventoryPosition === 1,
  );
  await expectCard(page, helmet.inventoryName);

  await button(page, /^共鸣度/).tap();
  await button(page, '头宝石').tap();
  await expectCard(page, helmet.legendGem.legendGemName);

  await button(page, /^姿态/).first().tap();
  await expectCard(page, ziTai[0].name);

  const skills = replyTo(page, 'avatar_my_skill_detail');
  await button(page, '技能').nth(3).tap();
  await expectCard(page, (await skills).skill_list[3].name);

  const box = replyTo(page, 'avatar_my_shiyuemoxia_detail');
  await button(page, '魔匣物品').nth(2).tap();
  await expectCard(page, (await box).shiyuemoxia.items[2].inventoryName);

  await button(page, '更多属性').tap();
  await expect(page.getByText('属性总览')).toBeVisible();
  await expect(
    page.getByLabel(`战斗等级 ${avatarattr.attStr}`).filter({ visible: true }),
  ).toHaveCount(2);
  await phone.goBack();

  await openTab(page, '藏品');
  const second = world.players.get('10001')!.roles[1];
  const switched = replyTo(page, 'avatar_my_simple_info');
  await switchRole(page, second.name);
  const { fashion, other } = collectionSummary(world, second);
  await expect(page.getByText(/^已收集/)).toHaveText(
    [...fashion!, ...other!].map(({ curNum, maxNum }) => `已收集 ${curNum}/${maxNum}`),
  );
  await openTab(page, '角色');
  await expect(rating(page)).toHaveText(`战斗等级评分：${(await switched).avatarattr.attStr}`);
  await expect(button(page, /^姿态/)).toHaveCount(0);

  await openTab(page, '战绩');
  await switchRole(page, '替补奶妈');
  await expect(page.getByText('暂无战绩，仅显示近300场战绩')).toBeVisible();
});

test('a collection has as many entries as its tile says, and each tab is saved as a picture', async ({
  phone,
  services: { world },
}, testInfo) => {
  const { page } = phone;
  const role = sampleOwnRole(world);
  const kind = collectionSummary(world, role).fashion![1];
  world.control.add({ target: 'avatar_my_simple_info', code: 701, times: 1 });
  await phone.startAs(0, '/score');
  // A failed tab has nothing to share.
  await button(page, '重试').tap({ trial: true });
  await expect(button(page, '分享')).toBeDisabled();
  await button(page, '重试').tap();

  for (const [tab, content] of [
    ['角色', '我的属性'],
    ['战绩', '探索收集'],
    ['藏品', kind.name],
  ]) {
    await openTab(page, tab);
    await expect(page.getByText(content, { exact: true })).toBeVisible();
    await button(page, '分享').tap();
    const poster = page.getByTestId('records-poster');
    await expect(poster).toContainText(content);
    await expect(poster).toContainText(role.name);
    await expect(poster).not.toContainText('更多');
    const saving = page.waitForEvent('download');
    await page.getByText('保存本地').tap();
    await (await saving).saveAs(testInfo.outputPath(`${tab}.png`));
    await expect(poster).toHaveCount(0);
  }

  await page.getByText(kind.name, { exact: true }).tap();
  const entries = button(page, /，.获得$/);
  await expect(entries).toHaveCount(kind.maxNum);
  await expect(button(page, /，已获得$/)).toHaveCount(kind.curNum);
  await entries.nth(3).tap();
  await expect(page.getByText(`4/${kind.maxNum}`, { exact: true })).toBeVisible();
  await (await fingersOn(page)).slide([[300, 400]], [[90, 400]]);
  await expect(page.getByText(`5/${kind.maxNum}`, { exact: true })).toBeVisible();
});

test('another player’s sheet never shows what the player before wears', async ({
  phone,
  services: { world },
}) => {
  const { page } = phone;
  const visit = async (appuid: number) => {
    await page.evaluate(`appNavigation.navigate('personCenterScreen', { appuid: '${appuid}' })`);
    await page.getByTestId('record-card').getByText('更多').tap();
  };
  const leave = async () => {
    await phone.goBack();
    await expect(page.getByRole('tab', { name: '藏品' })).toHaveCount(0);
    await phone.goBack();
  };
  await phone.startAs(0, '/news');
  await expect(page.getByTestId('post').first()).toBeVisible();

  let release!: () => void;
  const held = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/avatar_other_simple_info', (route) => held.then(() => route.continue()), {
    times: 1,
  });
  await visit(sampleOtherPlayer(world).appuid);
  await expect(page.getByText('数据加载中')).toBeVisible();
  await leave();

  world.control.add({ target: 'avatar_other_simple_info', code: 701, times: 1 });
  await visit(20017);
  await expect(page.getByText('加载失败')).toBeVisible();
  const late = replyTo(page, 'avatar_other_simple_info');
  release();
  await late;
  await expect(rating(page)).toHaveCount(0);

  const retried = replyTo(page, 'avatar_other_simple_info');
  await button(page, '重试').tap();
  await expect(rating(page)).toHaveText(`战斗等级评分：${(await retried).avatarattr.attStr}`);
  await expect(button(page, /^(分享|切换角色)$/)).toHaveCount(0);
});

test('a guest, a failed role load and an account without a role each get their own page', async ({
  phone,
  services: { world },
}) => {
  const { page } = phone;
  await phone.start('/score');
  await expect(page.getByText('登录后可查看角色资料')).toBeVisible();

  world.control.add({ target: 'avatar_my_roles', code: 500 });
  await page.getByText('立即登录').tap();
  await phone.pickAccount(2);
  await phone.openTab('战绩');
  await expect(page.getByText(/角色数据当前显示异常/).filter({ visible: true })).toBeVisible();

  world.control.clearFaults();
  await page.getByText('点此刷新试试').filter({ visible: true }).tap();
  await expect(page.getByText('如何绑定角色')).toBeVisible();
  await expect(page.getByText('无角色', { exact: true }).last()).toBeVisible();
  await expect(button(page, '分享')).toBeDisabled();
});
