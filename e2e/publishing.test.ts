import { expect, test } from './phone';

test.beforeEach(({ phone }) => phone.startAs(0, '/news'));

test('four pictures and a topic are found in the feed, the topic and the search', async ({
  phone,
}) => {
  const { page } = phone;
  await phone.write('秘境第九层的四张截图');
  await phone.attach('frost-moon.jpg', 'ember-march.jpg', 'forge-sparks.jpg');
  // A second file of the same name is a picture of its own.
  await phone.attach('frost-moon.jpg');
  await page.getByRole('button', { name: /添加话题 \(/ }).tap();
  await page.getByRole('button', { name: /冷知识/ }).tap();
  await phone.publish();

  const post = page.getByTestId('post').filter({ hasText: '秘境第九层' });
  await expect.poll(async () => (await phone.readPosts())[0]).toContain('秘境第九层的四张截图');
  await expect(post.getByLabel('查看图片')).toHaveCount(4);
  await post.getByText('#冷知识#').tap();
  await expect(page.getByRole('heading', { name: /^动态 \d/ })).toBeVisible();
  await expect.poll(async () => (await phone.readPosts())[0]).toContain('秘境第九层的四张截图');
  await phone.goBack();
  await page.getByRole('search').tap();
  await page.getByRole('textbox').fill('第九层的四张');
  await page.getByRole('textbox').press('Enter');
  await expect(page.getByRole('heading', { name: '社区动态' })).toBeVisible();
  await expect.poll(async () => (await phone.readPosts())[0]).toContain('秘境第九层的四张截图');
});

test('a video that was posted from far down the feed is in sight, and can be played', async ({
  phone,
}) => {
  const { page } = phone;
  await page.getByTestId('post').first().hover();
  await page.mouse.wheel(0, 2000);
  await expect(page.getByText(/峡谷第三层的暗门找到了/)).not.toBeInViewport();
  await phone.write('余烬行军，开声音看');
  await phone.attach('ember-march.mp4');
  await phone.publish();
  await expect(page.getByTestId('post').getByText('余烬行军，开声音看')).toBeInViewport();
  await page.getByText('余烬行军，开声音看').tap();
  await expect(page.locator('video')).toBeVisible();
});

test('a connection that is lost while publishing loses nothing', async ({ phone, services }) => {
  const { page } = phone;
  await phone.write('桥上的灯还亮着吗');
  await phone.attach('frost-moon.jpg');
  services.world.control.add({ target: '3/7', mode: 'drop', times: 1 });
  await phone.publish();
  await expect(page.getByText('动态发布失败')).toBeVisible();
  await expect(page.getByPlaceholder('分享此刻的想法...')).toHaveValue('桥上的灯还亮着吗');
  await expect(page.getByLabel('frost-moon.jpg')).toBeVisible();

  await phone.publish();
  await expect(page.getByText('动态发布成功')).toBeVisible();
  await expect.poll(async () => (await phone.readPosts())[0]).toContain('桥上的灯还亮着吗');
  await expect(page.getByText('桥上的灯还亮着吗')).toHaveCount(1);
});

test('a repost leaves a saved draft alone', async ({ phone }) => {
  const { page } = phone;
  await phone.write('还没写完的守夜日记');
  await phone.attach('frost-moon.jpg');
  await phone.goBack();
  await page.getByText('保留', { exact: true }).tap();

  const post = page.getByTestId('post').filter({ hasText: '霜喉峡谷第三层的暗门' });
  await post.getByRole('button', { name: '转发' }).tap();
  await page.getByText('|转发动态').tap();
  const field = page.getByPlaceholder('分享此刻的想法...');
  await expect(field).toHaveValue('转发动态');
  await field.fill('今晚就去，蜡烛我带');
  await page.getByText('同时评论').tap();
  await phone.publish();
  await expect(page.getByText('转发动态成功')).toBeVisible();
  await expect.poll(async () => (await phone.readPosts())[0]).toContain('今晚就去，蜡烛我带');
  const original = page.getByTestId('post').filter({ hasText: '置顶' });
  await expect(original.getByRole('button', { name: '转发' })).toHaveText('13');
  await expect(original.getByRole('button', { name: '评论' })).toHaveText('21');

  await page.getByRole('button', { name: '发布动态' }).tap();
  await expect(field).toHaveValue('还没写完的守夜日记');
  await expect(page.getByLabel('frost-moon.jpg')).toBeVisible();
});

test('a draft that one account may not post carries over to another', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  await phone.write('换个账号也要说的话');
  services.world.control.add({ target: '3/7', code: 40003, times: 1 });
  await phone.publish();
  await expect(page.getByText('登录过期，动态发布失败，请重新登录')).toBeVisible();
  await expect(async () => {
    await phone.publish();
    await expect(page.getByTestId('account-login')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await phone.pickAccount(1);
  await expect(page.getByPlaceholder('分享此刻的想法...')).toHaveValue('换个账号也要说的话');
});
