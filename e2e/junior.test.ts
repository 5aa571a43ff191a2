import { expect, test } from './phone';

declare const tavkitRecord: { notify(text: string): void };

test('the junior mode holds from the PIN to the PIN', async ({ phone, services }) => {
  // It starts the app five times.
  test.slow();
  const { page } = phone;
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const typePin = (field: string, pin: string) => page.getByLabel(field).pressSequentially(pin);
  const notify = (path: string) =>
    page.evaluate((text) => tavkitRecord.notify(text), JSON.stringify({ path }));
  const expectJuniorHome = async () => {
    await expect(button('退出青少年模式')).toBeVisible();
    await expect(page.getByTestId('tab-bar').getByRole('tab')).toHaveText(['资讯', '福利']);
  };
  const posts = [...services.world.posts.values()];
  const post = posts.find(({ category }) => category === 'community')!;

  await phone.startAs(0);
  await (await phone.openDrawer()).getByText('青少年模式').tap();
  await button('开启青少年模式').tap();
  await typePin('设置密码', '25x80');
  await typePin('确认密码', '2581');
  await expect(page.getByText('与第一次输入的密码不一致')).toBeVisible();
  await typePin('确认密码', '25');
  // On the first box.
  await page.getByLabel('确认密码').tap({ position: { x: 105, y: 20 } });
  await typePin('确认密码', '80');
  await expectJuniorHome();

  await phone.start();
  await expectJuniorHome();
  await page.getByText('职业平衡调整').tap();
  await expect(page.getByText('这次只动两个职业')).toBeVisible();
  await expect(page.getByText(/评论/).filter({ visible: true })).toHaveCount(0);
  await phone.goBack();

  const refusal = page.getByText('青少年模式下无法使用该功能');
  for (const path of [`vor://page/community/detail/${post.message_id}`, services.foreignUrl]) {
    await notify(path);
    await expect(refusal).toBeVisible();
    await expectJuniorHome();
    await expect(refusal).toHaveCount(0);
  }
  for (const link of ['/news', `/community/detail/${post.message_id}`]) {
    await phone.start(link);
    await expectJuniorHome();
  }
  // The article screen opens, but shows no post, and its arrow has no screen beneath it.
  await phone.start(`/article/detail/${post.message_id}`);
  await expect(page.getByText('文章不存在')).toBeVisible();
  await phone.goBack();
  await expectJuniorHome();
  await phone.openTab('福利');
  await expect(button('菜单')).toHaveCount(0);

  await button('退出青少年模式').tap();
  await button('关闭青少年模式').tap();
  await typePin('关闭密码', '0000');
  await expect(page.getByText('密码错误,请重试')).toBeVisible();
  await typePin('关闭密码', '2580');
  await phone.openTab('社区');
  expect(await page.evaluate(() => localStorage.junior_protect_password)).toBeUndefined();
});
