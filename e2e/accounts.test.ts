import { button, text } from './locators';
import { expect, test, type Phone } from './phone';

declare const tavkitRecord: { notify(text: string): void };

async function bind({ page }: Phone, server: string, roleId: string) {
  await page.getByText('你还没有绑定角色，点击绑定').tap();
  await page.getByText('请选择服务器', { exact: true }).tap();
  await page.getByText(server, { exact: true }).tap();
  await page.getByPlaceholder('请输入角色ID').fill(roleId);
  // A press right after the screen has opened counts as a double tap.
  const sent = page.getByText('邮件已发送，请前往游戏查看');
  await expect(async () => {
    if (!(await sent.isVisible()))
      await page.getByText('发送邮件到游戏内确认').tap({ timeout: 2000 });
    await expect(sent).toBeVisible({ timeout: 500 });
  }).toPass();
}

async function logOut(phone: Phone) {
  const { page } = phone;
  await (await phone.openDrawer()).getByText('设置').tap();
  await page.getByText('退出登录').tap();
  await page.getByText('确定', { exact: true }).tap();
  await expect(page.getByTestId('drawer').getByText('登录', { exact: true })).toBeAttached();
}

for (const os of ['ios', 'android'] as const) {
  test.describe(os, () => {
    test.use({ os });

    test('two players share a phone, and neither sees the other', async ({ phone, services }) => {
      const { page } = phone;
      await phone.start();
      await phone.openTab('社区');
      await (await phone.openDrawer()).getByText('登录', { exact: true }).tap();
      await phone.pickAccount(2);

      // The login leads back to the community.
      await (await phone.openDrawer()).getByText('我的角色').tap();
      await bind(phone, '烬月一区', '70010001');
      await phone.goBack();
      await expect(page.getByText('初雪未消')).toBeVisible();
      await page.getByText('解绑当前全部角色').tap();
      await page.getByText('确定', { exact: true }).tap();
      await expect(page.getByText('解绑成功')).toBeVisible();
      await bind(phone, '烬月二区', '70010002');
      await phone.goBack();
      await expect(page.getByText('磨刀霍霍')).toBeVisible();
      await expect(page.getByText('初雪未消')).toHaveCount(0);

      const post = [...services.world.posts.values()].find(({ content }) =>
        content.includes('霜喉峡谷第三层的暗门'),
      )!;
      const link = `/community/detail/${post.message_id}`;
      await phone.start(link);
      const like = page.getByRole('button', { name: '点赞' }).last();
      await like.tap();
      await expect(like).toHaveText('943');
      await expect(like).toHaveAttribute('aria-pressed', 'true');

      await phone.goBack();
      await logOut(phone);
      await page.evaluate(
        (path) => tavkitRecord.notify(JSON.stringify({ path })),
        `vor://page${link}`,
      );
      await expect(like).toHaveText('943');
      await expect(like).toHaveAttribute('aria-pressed', 'false');
      await like.tap();
      await phone.pickAccount(1);
      await expect(like).toHaveText('943');
      await like.tap();
      await expect(like).toHaveText('944');
      await phone.goBack();
      await phone.openTab('社区');
      const menu = await phone.openDrawer();
      await expect(menu.getByText('赤砂旅团长')).toBeVisible();
      await menu.getByText('我的角色').tap();
      await expect(page.getByText('赤砂的账房')).toBeVisible();
      await expect(page.getByText('磨刀霍霍')).toHaveCount(0);
    });
  });
}

test("a login that ends on an account's screen leaves a prompt, and the next login returns there", async ({
  phone,
  services,
}) => {
  await phone.startAs(0);
  const target = 'ornaments_get_user_all_ornaments';
  services.world.control.add({ target, code: 603, data: { banType: 2 }, times: 1 });
  await (await phone.openDrawer()).getByText('个性装扮').tap();
  await button(phone, '立即登录').tap();
  await phone.pickAccount(1);
  await expect(text(phone, '荆棘冠').first()).toBeVisible();
});

/** Scrolls the community's feed to a post and likes it, which opens the login. */
async function likeAsGuest(phone: Phone, content: string) {
  const { page } = phone;
  await phone.start();
  await phone.openTab('社区');
  await page.getByLabel('挚友召募').waitFor();
  const post = page.getByTestId('post').filter({ hasText: content });
  const like = post.getByRole('button', { name: '点赞' });
  await expect(async () => {
    await page.mouse.move(187, 500);
    await page.mouse.wheel(0, 600);
    await expect(like).toBeInViewport({ timeout: 300 });
  }).toPass();
  await like.tap();
  return post;
}

for (const [place, content] of [
  ['a little way down', '烛光这张可以再拍一次'],
  ['far down', '凌晨两点的挑战秘境'],
]) {
  test(`a guest who likes a post ${place} the feed finds it in its place after the login`, async ({
    phone,
  }) => {
    const post = await likeAsGuest(phone, content);
    const top = async () => (await post.boundingBox())?.y ?? NaN;
    const before = await top();
    await phone.pickAccount(0);
    await expect.poll(async () => Math.abs((await top()) - before)).toBeLessThan(5);
  });
}

test('after a login, a list whose next page is late stays where the player sends it', async ({
  phone,
  services: { world },
}) => {
  const { page } = phone;
  // The last post of the first page: what is below it comes with the next one.
  const last = await likeAsGuest(phone, '下班第一件事');
  world.control.add({ target: '3/219', delay: 2500 });
  world.control.add({ target: '3/219', times: 1 });
  await phone.pickAccount(0);
  await expect(last).toBeInViewport();
  await page.getByTestId('tab-bar').getByRole('tab', { name: '社区' }).dblclick();
  const first = page.getByTestId('post').filter({ hasText: '置顶' }).first();
  await expect(first).toBeInViewport();
  await page.waitForTimeout(3000);
  await expect(first).toBeInViewport();
});
