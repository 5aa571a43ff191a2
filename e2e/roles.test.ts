import { expect, test, type Phone } from './phone';

/** A press right after the one before, or after the screen has opened, counts as a double one. */
const send = ({ page }: Phone, answer: string | RegExp) =>
  expect(async () => {
    await page.getByText('发送邮件到游戏内确认').tap({ timeout: 500 });
    await expect(page.getByText(answer).first()).toBeVisible({ timeout: 500 });
  }).toPass();

test('a player without a role is led to bind one, and finds it among the own roles', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  await phone.start('/bd/create');
  await phone.pickAccount(2);
  await expect(page.getByText('绑定提示')).toBeVisible();

  await page.getByText('请选择服务器', { exact: true }).tap();
  await page.getByPlaceholder('请输入搜索关键词').fill('jinyue');
  await expect(page.getByText('余烬之巅')).toBeHidden();
  await page.getByText('烬月一区').tap();

  const id = page.getByPlaceholder('请输入角色ID');
  await id.fill('70010003');
  await send(phone, /已被其他Corvane通行证绑定/);
  await id.fill('7001 0001');
  await send(phone, '邮件已发送，请前往游戏查看');
  expect(services.world.players.get('10003')!.roles).toHaveLength(1);

  await page.evaluate(() =>
    (
      globalThis as unknown as { appNavigation: { navigate: (screen: string) => void } }
    ).appNavigation.navigate('myAvatarScreen'),
  );
  await expect(page.getByText('初雪未消')).toBeVisible();
  await expect(page.getByText('默认角色', { exact: true })).toBeVisible();
});
