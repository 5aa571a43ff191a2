import type { Locator } from '@playwright/test';
import dayjs, { type Dayjs } from 'dayjs';

import { fingersOn, type Point } from './fingers';
import { button, press, text } from './locators';
import { expect, test, type Phone } from './phone';

test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

const dayTile = (phone: Phone, day: Dayjs, state: string) =>
  button(phone, `${day.format('M/D')} ${state}`);
const balance = (phone: Phone) => text(phone, '已拥有:').locator('..');
const clipboard = ({ page }: Phone) => page.evaluate('navigator.clipboard.readText()');

async function centre(target: Locator): Promise<Point> {
  await target.tap({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  return [x + width / 2, y + height / 2];
}

/** Two taps before the command's reply. */
async function doubleTap(phone: Phone, target: Locator, command: string) {
  phone.services.world.control.add({ target: command, delay: 1500, times: 1 });
  const point = await centre(target);
  await phone.page.touchscreen.tap(...point);
  await phone.page.touchscreen.tap(...point);
}

/** Taps the row above or below the chosen one until the wheel shows `wanted`. */
async function turnWheel({ page }: Phone, name: string, wanted: number) {
  const wheel = page.getByRole('slider', { name });
  // Tapped while the sheet rises, a wheel is gone before the finger is up.
  await expect(button(page, '确定')).toBeInViewport({ ratio: 1 });
  await expect(async () => {
    const shown = parseInt((await wheel.getAttribute('aria-valuetext'))!, 10);
    if (shown !== wanted) await wheel.tap({ position: { x: 80, y: shown > wanted ? 60 : 140 } });
    expect(shown).toBe(wanted);
  }).toPass({ intervals: [300] });
}

async function pickMonth(phone: Phone, day: Dayjs) {
  await button(phone, /^\d+月$/).tap();
  await turnWheel(phone, '年份', day.year());
  await turnWheel(phone, '月份', day.month() + 1);
  await press(phone, '确定');
}

/** Drags a tracked row by its handle to the place of another. */
async function drag({ page }: Phone, title: string, target: string) {
  const other = page.getByLabel(`拖动${target}`);
  const from = await centre(page.getByLabel(`拖动${title}`));
  const to = await centre(other);
  const { y } = (await other.boundingBox())!;
  const finger = await fingersOn(page);
  await finger.down(from);
  await finger.moveTo(to);
  await expect.poll(async () => Math.abs((await other.boundingBox())!.y - y)).toBeGreaterThan(40);
  await finger.up();
}

test('a player claims today, makes up a missed day, claims the rest and a tier', async ({
  phone,
}) => {
  const { page } = phone;
  const today = dayjs();
  const missed = today.subtract(2, 'day');
  await phone.startAs(0, '/tool');
  await doubleTap(phone, dayTile(phone, today, '领取'), 'checkin_atv_reward');
  await expect(text(phone, '奖励领取成功')).toBeVisible();
  expect(phone.sent('checkin_atv_reward')).toHaveLength(1);
  await page.getByRole('checkbox', { name: '今日不再提醒' }).tap();
  await press(phone, '关闭');
  await expect(dayTile(phone, today, '已领取').getByTestId('reward-tick')).toBeVisible();

  await button(phone, '更多').tap();
  await expect(balance(phone)).toHaveText(/已拥有:(1280|1310|1340)$/);
  await button(phone, '展开日历').tap();
  const lastMonth = today.subtract(1, 'month').date(15);
  await pickMonth(phone, lastMonth);
  await expect(
    dayTile(phone, lastMonth, '补签').or(dayTile(phone, lastMonth, '已领取')),
  ).toBeVisible();
  await pickMonth(phone, missed);
  await dayTile(phone, missed, '补签').tap();
  await doubleTap(phone, button(phone, '确定'), 'checkin_atv_buqian');
  await expect(dayTile(phone, missed, '领取')).toBeVisible();
  await expect(text(phone, '补签卡:').locator('..')).toHaveText('补签卡:1');
  expect(phone.sent('checkin_atv_buqian')).toHaveLength(1);

  // No dialog is in the way of these: it is off for today.
  await button(phone, '一键领取奖励').tap();
  await expect(dayTile(phone, missed, '已领取')).toBeVisible();
  await expect(button(phone, '一键领取奖励')).toBeDisabled();
  await button(phone, '累签1天 领取').tap();
  await button(phone, '累签1天 已领取').tap();
  await expect(text(phone, '道具信息')).toBeVisible();
});

test('points buy a dress item once, and it is unlocked', async ({ phone }) => {
  const { page } = phone;
  const goods = (name: string) => page.getByTestId('goods').filter({ hasText: name });
  const buy = (name: string) => goods(name).getByRole('button', { name: '兑换', exact: true });
  await phone.startAs(0, '/checkIn');
  await expect(buy('旧王冠冕')).toBeDisabled();
  await buy('王庭金冠').tap();
  await expect(text(phone, '是否消耗880代币购买？')).toBeVisible();
  await doubleTap(phone, button(phone, '确定'), 'checkin_atv_buy');
  await expect(text(phone, '奖励兑换成功')).toBeVisible();
  await expect(balance(phone)).toHaveText('已拥有:380');
  await expect(goods('王庭金冠')).toContainText('限购(1/1)');
  expect(phone.sent('checkin_atv_buy')).toHaveLength(1);

  await press(phone, '前往装扮');
  await page.getByRole('radio', { name: /王庭金冠/ }).tap();
  await expect(button(phone, '立即装扮')).toBeEnabled();
  await phone.goBack();
  await expect(buy('王庭金冠')).toBeDisabled();

  // The result dialog's share button also works away from the welfare tab.
  await button(phone, '累签1天 领取').tap();
  await button(phone, '分享').tap();
  await text(phone, '微信好友').tap();
  await expect.poll(() => phone.sent('week_share_atv_finish')).toHaveLength(1);
});

test('a copied link completes the weekly task, which is claimed once', async ({
  phone,
  services,
}) => {
  await phone.startAs(0, '/tool');
  await button(phone, '前往分享').tap();
  await text(phone, '复制内容').tap();
  const reward = button(phone, '金币袋 领取');
  await expect(reward).toContainText('1万');
  expect(await clipboard(phone)).toMatch(/福利可领 +https:\/\/\S+$/);

  services.world.control.add({ target: 'week_share_atv_reward', code: 500, times: 1 });
  await reward.tap();
  await expect(text(phone, '领奖异常了，请重新试试')).toBeVisible();
  await doubleTap(phone, reward, 'week_share_atv_reward');
  await expect(text(phone, '分享奖励')).toBeVisible();
  await press(phone, '关闭');
  await button(phone, '金币袋 已领取').tap();
  await expect(text(phone, '道具信息')).toBeVisible();
  expect(phone.sent('week_share_atv_reward')).toHaveLength(2);
});

test('the memo follows the tracking settings of each role', async ({ phone }) => {
  const { page } = phone;
  const memo = page.getByTestId('memo-row');
  await phone.startAs(1, '/tool');
  await text(phone, '开发者的话').waitFor();
  await press(phone, '关闭');

  await button(phone, '设置奖励追踪项').tap();
  await drag(phone, '秘境挑战', '每日悬赏');
  await button(phone, '移除每日活跃').tap();
  await button(phone, '添加战场首胜').tap();
  await drag(phone, '秘境挑战', '每日悬赏');
  await drag(phone, '战场首胜', '高塔试炼');
  await button(phone, '应用').tap();
  await expect(memo).toHaveText([/每日悬赏/, /秘境首通/, /战场首胜/, /高塔试炼/]);

  await button(phone, '切换角色').tap();
  await page.getByRole('radio', { name: /赤砂的账房/ }).tap();
  await press(phone, '确定');
  await expect(memo).toHaveText([/每日悬赏/, /每日活跃/, /秘境首通/, /高塔试炼/]);
  await button(phone, '设置奖励追踪项').tap();
  await expect(button(phone, '添加战场首胜')).toBeVisible();
  expect(phone.sent('statistics_update_play_type_show_notify')).toHaveLength(1);
});

test("opening the new activities clears the tab's mark; the inviter sees the list", async ({
  phone,
}) => {
  const { page } = phone;
  const mark = page
    .getByTestId('tab-bar')
    .getByRole('tab', { name: '福利' })
    .getByTestId('tab-badge');
  await phone.startAs(0, '/tool');
  await button(phone, '前往装备百科').scrollIntoViewIfNeeded();
  await button(phone, '全部').tap();
  await text(phone, '仅Tarnel').tap();
  await expect(page.getByTestId('activity')).toHaveCount(4);
  await button(phone, '前往签到兑好礼').tap();
  await phone.goBack();
  await expect(mark).toBeVisible();

  await button(phone, '前往邀请好友').tap();
  await expect(text(phone, '610001')).toBeVisible();
  await button(phone, '复制').tap();
  await expect.poll(() => clipboard(phone)).toBe('610001');
  await button(phone, '邀请列表').tap();
  await expect(text(phone, '邀请成功')).toHaveCount(2);
  await phone.goBack();
  await expect(text(phone, '受邀人')).toHaveCount(0);
  await phone.goBack();
  await expect(button(phone, '前往邀请好友')).toBeVisible();
  await expect(mark).toHaveCount(0);
});

test('a guest is sent to the login, and accepts an invitation as a new player', async ({
  phone,
}) => {
  const { page } = phone;
  await phone.start('/tool');
  await expect(text(phone, '登录后可领取福利')).toBeVisible();
  await expect(text(phone, '奖励备忘')).toHaveCount(0);
  await button(phone, '前往邀请好友').tap();
  await expect(text(phone, '登录后查看')).toBeVisible();
  await button(phone, '复制').tap();
  await phone.pickAccount(2);

  await expect(button(phone, '确认')).toBeInViewport({ ratio: 1 });
  for (const [code, answer] of [
    ['61000', '邀请码错误'],
    ['610003', '不可输入自己的邀请码'],
    ['012345', '邀请码不存在'],
    ['610001', '接受邀请成功'],
    ['610002', '您的账号不满足新用户条件，无法接受邀请'],
  ]) {
    await page.getByPlaceholder('请输入对方的邀请码').fill(code);
    await button(phone, '确认').tap();
    await expect(text(phone, answer)).toBeVisible();
  }
});

test('a sheet whose choice redraws the screen closes downwards', async ({ phone }) => {
  const { page } = phone;
  await phone.startAs(0, '/checkIn');
  await button(phone, '展开日历').tap();
  await button(phone, /^\d+月$/).tap();
  await turnWheel(phone, '年份', dayjs().year() - 1);
  const wheel = page.getByRole('slider', { name: '年份' });
  const highest = wheel.evaluate(async (element) => {
    const tops: number[] = [];
    while (element.isConnected) {
      tops.push(element.getBoundingClientRect().top);
      await new Promise(requestAnimationFrame);
    }
    return Math.min(...tops);
  });
  const { y } = (await wheel.boundingBox())!;
  await press(phone, '确定');
  expect(await highest).toBeCloseTo(y, 0);
});
