import { expect, test } from './phone';

test('a guest reads, logs in to take part, and posts a picture', async ({ phone }) => {
  const { page } = phone;
  await phone.start();
  // The font is held back at a first visit, but must follow.
  await page.waitForFunction(() => [...document.fonts].some(({ status }) => status === 'loaded'));
  await phone.openTab('社区');
  await page.getByText(/霜喉峡谷第三层的暗门找到了/).tap();

  // Reading is free; the first like asks who it is from, and the login leads back to the post.
  const like = page.getByRole('button', { name: '点赞' }).last();
  await expect(like).toHaveText('942');
  await like.tap();
  await phone.pickAccount(0);
  await expect(like).toHaveText('942');
  await like.tap();
  await expect(like).toHaveText('943');

  await page.getByRole('button', { name: '请输入评论' }).tap();
  await page.getByPlaceholder('请输入评论').fill('蜡烛我带了');
  await page.getByText('发布', { exact: true }).tap();
  await expect(page.getByText('蜡烛我带了')).toBeVisible();
  await expect(page.getByRole('tab', { name: '评论 21' })).toBeVisible();

  await phone.goBack();
  await phone.openTab('社区');
  await page.getByRole('button', { name: '发布动态' }).tap();
  await page.getByPlaceholder('分享此刻的想法...').fill('灯油添好了，今晚守桥');
  await phone.attach('frost-moon.jpg');
  await page.getByRole('button', { name: '发布', exact: true }).tap();
  await expect(page.getByText('动态发布成功')).toBeVisible();
  await expect.poll(async () => (await phone.readPosts())[0]).toContain('灯油添好了，今晚守桥');
  const post = page.getByTestId('post').filter({ hasText: '灯油添好了' });
  await expect(post.getByLabel('查看图片').locator('img')).toHaveJSProperty('naturalWidth', 480);
});
