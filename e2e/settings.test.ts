import { IDENTITY } from '../services/world/deletions';
import { isRoleShared } from '../services/world/sharing';
import { SocialApi } from '../src/data/social/socialApi';
import { button } from './locators';
import { expect, test, type Phone } from './phone';

declare const appNavigation: { navigate(name: string, params?: object): void };

const storage = ({ page }: Phone) => page.evaluate(() => JSON.stringify({ ...localStorage }));

async function expectGuestAtHome(phone: Phone) {
  await expect.poll(() => phone.page.evaluate(() => localStorage.loginToken)).toBeUndefined();
  await expect(phone.page.getByTestId('drawer').getByText('登录', { exact: true })).toBeAttached();
  await expect(phone.page.getByTestId('tab-bar')).toBeVisible();
  await expect.poll(() => storage(phone)).not.toMatch(/守灯人岑|岑灯|58210031/);
}

test('privacy switches outlast a restart, and two roles share their data', async ({ phone }) => {
  const { page } = phone;
  const { world } = phone.services;
  const toggle = (name: string) => page.getByRole('switch', { name, exact: true });
  await phone.startAs(0, '/setting');
  await button(phone, '隐私设置').tap();
  await toggle('我关注的人可见').tap();
  await toggle('仅自己可见').tap();
  await toggle('我发布的内容不可被评论').tap();

  await toggle('开启今日数据排行榜').tap();
  await button(phone, '确定').tap();
  await expect(page.getByText('还没选择任何角色')).toBeVisible();
  await page.getByRole('checkbox', { name: '岑灯' }).tap();
  await page.getByRole('checkbox', { name: '岑夜' }).tap();
  await button(phone, '确定').tap();
  await expect(toggle('装备掉落')).toBeChecked();
  const { roles } = world.players.get('10001')!;
  const shared = roles.filter(({ uid }) => isRoleShared(world, uid)).map(({ name }) => name);
  expect(shared).toEqual(['岑灯', '岑夜']);

  world.control.add({ target: 'privacy_set_daily_report_rank_switch', code: 700, times: 1 });
  await toggle('开启今日数据排行榜').tap();
  await expect(page.getByText('设置失败，请重试')).toBeVisible();
  await expect(toggle('开启今日数据排行榜')).toBeChecked();
  await toggle('副本数据').tap();
  await expect(toggle('副本数据')).not.toBeChecked();

  await phone.goBack();
  await expect.poll(() => storage(phone)).toContain('canNotReply');
  await phone.start('/setting');
  await button(phone, '隐私设置').tap();
  await expect(toggle('仅自己可见')).toBeChecked();
  await expect(toggle('我关注的人可见')).not.toBeChecked();
  await expect(toggle('我发布的内容不可被评论')).toBeChecked();
  await expect(toggle('装备掉落')).toBeChecked();
  await expect(toggle('副本数据')).not.toBeChecked();
});

test('feedback is checked and sent once; rule pages show both sources', async ({ phone }) => {
  const { page } = phone;
  const { control } = phone.services.world;
  await phone.startAs(0);
  await (await phone.openDrawer()).getByText('意见反馈').tap();
  await page.getByText('对ZantheTarnel的反馈').tap();
  const text = page.getByPlaceholder('你的想法会帮助我们');
  const contact = page.getByPlaceholder('请输入您的手机号/邮箱');

  await text.fill('  太短了  ');
  await phone.publish();
  await expect(page.getByText('请您详细一点描述，至少5个字')).toBeVisible();
  await text.fill('希望配装可以按职业收藏');
  await contact.fill('12800000000');
  await phone.publish();
  await expect(page.getByText('请输入正确的手机号码或者邮箱地址')).toBeVisible();

  await contact.fill('13800000000');
  control.add({ target: 'user_feedback', mode: 'notJson', times: 1 });
  await phone.publish();
  await expect(page.getByText('提交失败')).toBeVisible();
  await expect.poll(() => JSON.stringify(control.journal('log'))).toContain('user_feedback');
  expect(JSON.stringify(control.journal('log'))).not.toContain('13800000000');

  control.add({ target: '3/253', delay: 300 });
  await button(phone, '发布').dblclick();
  await expect(page.getByText('提交成功，感谢您的反馈')).toBeVisible();
  await expect(text).toHaveCount(0);
  await expect(page.getByText('对游戏本地的反馈')).toBeVisible();
  expect(control.journal('feedback').map(({ body }) => body)).toMatchObject([
    { uid: 58210031, msg: '希望配装可以按职业收藏', phone: '13800000000', mail: '' },
  ]);

  await page.evaluate(() =>
    appNavigation.navigate('ruleScreen', {
      ruleKey: 'act_check_in_card_desc',
      rules: [{ title: '补充说明', desc: ['以游戏内为准'] }],
    }),
  );
  await expect(page.getByRole('heading')).toHaveText([
    '说明',
    '如何获得积分',
    '如何使用积分',
    '补充说明',
  ]);
  await expect(page.getByText('1. 以游戏内为准')).toBeVisible();
});

test.describe('android', () => {
  test.use({ os: 'android' });

  test('offers no deletion, and a logout leaves nothing of the account', async ({ phone }) => {
    const { page } = phone;
    phone.services.world.config.accountdel_open = true;
    await phone.startAs(0);
    await phone.openTab('社区');
    await phone.write('还没写完的草稿');
    await phone.goBack();
    await button(phone, '保留').tap();
    await page.getByRole('button', { name: /^消息/ }).tap();
    await expect(page.getByText('余烬宝匣还没有领取')).toBeVisible();
    await page.getByText('收到的赞').tap();
    await expect(page.getByTestId('notification').first()).toBeVisible();
    await phone.goBack();
    await phone.goBack();

    await (await phone.openDrawer()).getByText('设置').tap();
    await button(phone, '退出登录').tap();
    await expect(page.getByText('账号注销')).toHaveCount(0);
    await button(phone, '确定').tap();
    await expectGuestAtHome(phone);
    expect(phone.sent('accountdel_open_check')).toEqual([]);

    await page.evaluate(() => appNavigation.navigate('notifyHomeScreen'));
    await expect(page.getByText('暂无最新官方消息')).toBeVisible();
    // Without a reply, only the cache could fill the list.
    phone.services.world.control.add({ target: `3/${SocialApi.GetNotifyV2}`, mode: 'silent' });
    await page.getByText('收到的赞').tap();
    await expect(page.getByText('数据加载中').filter({ visible: true })).toBeVisible();
    await expect(page.getByTestId('notification')).toHaveCount(0);

    await page.evaluate(() => appNavigation.navigate('addNewsScreen'));
    await expect(page.getByPlaceholder('分享此刻的想法...')).toHaveValue('');
  });
});

test('an account is deleted in five steps, and is then refused', async ({ phone }) => {
  const { page } = phone;
  const { control, config } = phone.services.world;
  await phone.startAs(0);
  config.accountdel_open = true;
  await phone.openTab('社区');
  await (await phone.openDrawer()).getByText('设置').tap();
  await button(phone, '账号注销').tap();

  const next = button(phone, '请完整阅读完并确认本页内容');
  await expect(next).toBeDisabled();
  await page.getByRole('checkbox').tap();
  await next.tap();
  await page.getByText('《VorhalZantheTarnel帐号注销协议》').tap();
  await expect(page.getByText('第一条 注销的后果')).toBeVisible();
  await phone.goBack();
  await expect(next).toBeDisabled();
  await page.getByRole('checkbox').tap({ position: { x: 6, y: 10 } });
  await next.tap();

  await page.getByPlaceholder('请输入您的真实姓名').fill('别的人');
  await page.getByPlaceholder('请输入您的身份证号码').fill(IDENTITY.shenfenzheng);
  await button(phone, '提交注销申请').tap();
  await expect(page.getByText('身份证信息验证失败')).toBeVisible();
  await page.getByPlaceholder('请输入您的真实姓名').fill(IDENTITY.name);
  control.add({ target: 'accountdel_authentication', mode: 'notJson', times: 1 });
  await button(phone, '提交注销申请').tap();
  await expect.poll(() => JSON.stringify(control.journal('log'))).toContain('accountdel_auth');
  await button(phone, '提交注销申请').tap();

  control.add({ target: 'accountdel_delete', delay: 300 });
  await button(phone, '我同意接受犹豫期').dblclick();
  await expect(page.getByText(/进入 15 天犹豫期/)).toBeVisible();
  expect(phone.sent('accountdel_delete')).toEqual([{ action: 1 }]);
  const traces = JSON.stringify([control.journal('log'), control.journal('report')]);
  expect(traces + (await storage(phone))).not.toMatch(
    new RegExp(Object.values(IDENTITY).join('|')),
  );

  await button(phone, '完成').tap();
  await expectGuestAtHome(phone);
  await expect(page.getByTestId('tab-bar').getByLabel('资讯')).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await (await phone.openDrawer()).getByText('登录', { exact: true }).tap();
  await page.frameLocator('[data-testid="account-login"]').locator('[data-ticket]').first().tap();
  await expect(page.getByText('账号注销犹豫期中，无法登录！请联系客服咨询')).toBeVisible();
});
