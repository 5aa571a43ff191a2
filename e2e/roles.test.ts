import type { Request } from '@playwright/test';

import { expect, test, type Phone } from './phone';

/** A press right after the one before, or after the screen has opened, counts as a double tap. */
const send = ({ page }: Phone, answer: string | RegExp) =>
  expect(async () => {
    await page.getByText('发送邮件到游戏内确认').tap({ timeout: 500 });
    await expect(page.getByText(answer).first()).toBeVisible({ timeout: 500 });
  }).toPass();

async function openMyRoles(phone: Phone) {
  await phone.openTab('社区');
  const drawer = await phone.openDrawer();
  await drawer.getByText('我的角色').tap();
}

test('a player without a role is led to bind one, and finds it among their roles', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  await phone.start('/bd/create');
  await phone.pickAccount(2);
  await expect(page.getByText('绑定提示')).toBeVisible();

  await page.getByText('请选择服务器', { exact: true }).tap();
  await page.getByPlaceholder('请输入搜索关键词').fill('jinyue');
  await expect(page.getByText('白骨荒原')).toBeHidden();
  await page.getByText('烬月一区').tap();

  const id = page.getByPlaceholder('请输入角色ID');
  await id.fill('70010003');
  await send(phone, /已被其他Corvane通行证绑定/);
  await id.fill('7001 0001');
  await send(phone, '邮件已发送，请前往游戏查看');
  expect(services.world.players.get('10003')!.roles).toHaveLength(1);

  await page.evaluate("appNavigation.navigate('myAvatarScreen')");
  await expect(page.getByText('初雪未消')).toBeVisible();
  await expect(page.getByText('默认角色', { exact: true })).toBeVisible();
});

test('a new default role writes the next post, until another one is picked for it', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  const defaultRole = () =>
    services.world.players.get('10001')!.roles.find((role) => role.defaultRole)?.name;
  await phone.startAs(0);
  await openMyRoles(phone);

  services.world.control.add({ target: 'user_set_default_role', code: 500, times: 1 });
  const setDefault = page.getByText('设为默认');
  await setDefault.first().tap();
  await expect(page.getByText('出了点小问题，请重新试试')).toBeVisible();
  expect(defaultRole()).toBe('岑灯');
  // Only one press in a second counts.
  await page.waitForTimeout(1000);
  await setDefault.first().tap();
  await expect(page.getByText('默认角色设置成功')).toBeVisible();
  expect(defaultRole()).toBe('灯下黑');
  await expect(page.getByTestId('role').filter({ hasText: '默认角色' })).toHaveText([/灯下黑/]);

  await phone.goBack();
  // The drawer is still open; a tap beside it closes it.
  await expect(page.getByTestId('drawer')).toBeVisible();
  await page.touchscreen.tap(360, 500);
  await phone.write('老朋友，回来吧');
  await page.getByText('切换到邀请模式').tap();
  const author = page.getByRole('button', { name: '切换角色' });
  await expect(author).toContainText('灯下黑');
  await author.tap();
  await expect(page.getByRole('radio', { checked: true, name: 'UID' })).toContainText('灯下黑');
  await page.getByRole('radio', { name: '岑夜' }).tap();
  await page.getByText('确定', { exact: true }).tap();
  await expect(author).toContainText('岑夜');
  expect(defaultRole()).toBe('灯下黑');
});

test('a failed role list and a refused unbinding can be retried', async ({ phone, services }) => {
  const { page } = phone;
  const { control } = services.world;
  control.add({ target: 'avatar_my_roles', mode: 'drop' });
  const loads = { sent: 0, failed: 0 };
  const isLoad = (request: Request) => request.url().endsWith('/avatar_my_roles');
  page.on('request', (request) => (loads.sent += Number(isLoad(request))));
  page.on('requestfailed', (request) => (loads.failed += Number(isLoad(request))));
  await phone.startAs(0);
  await openMyRoles(phone);
  await expect(page.getByText('角色数据当前显示异常')).toBeVisible();
  // The login, the screens and the connection each try it once. A later try would load the roles without a press.
  const areOver = async () => {
    const { sent } = loads;
    await page.waitForTimeout(1000);
    return sent > 1 && sent === loads.sent && sent === loads.failed;
  };
  await expect.poll(areOver).toBe(true);
  control.clearFaults();
  await page.getByText('点此刷新试试').tap();
  await expect(page.getByTestId('role')).toHaveCount(4);

  await page.getByText('想要绑定其他角色?').tap();
  await page.getByText('前往解绑').tap();
  control.add({ target: 'user_unbind', code: 500, times: 1 });
  await page.getByText('确定', { exact: true }).tap();
  await expect(page.getByText('解绑失败')).toBeVisible();
  await page.getByText('确定', { exact: true }).tap();
  await expect(page.getByText('你还没有绑定角色，点击绑定')).toBeVisible();
  expect(services.world.players.get('10001')!.roles).toEqual([]);
});
