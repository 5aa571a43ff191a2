import { addPost } from '../services/world/posts';
import { fingersOn } from './fingers';
import { expect, test } from './phone';

test('a failed feed can be asked for again, and a pull brings what is new', async ({
  phone,
  services: { world },
}) => {
  const { page } = phone;
  world.control.add({ target: '3/219', code: 500 });
  await phone.start('/news');
  await expect(page.getByText('加载失败')).toBeVisible();
  await expect(page.getByText('没有更多数据了')).toHaveCount(0);
  world.control.clearFaults();
  await page.getByRole('button', { name: '重试' }).tap();
  await expect(page.getByTestId('post').first()).toBeVisible();
  expect((await phone.readPosts())[0]).toContain('置顶');

  const [{ aid }] = world.players.values();
  const text = '刚刚写下的一句话';
  const extra = { topics: [] };
  addPost(world, {
    aid,
    category: 'community',
    content: text,
    media_type: 1,
    media_url: [],
    extra,
  });
  const fingers = await fingersOn(page);
  await fingers.slide([[180, 300]], [[180, 640]]);
  await expect(page.getByTestId('post').filter({ hasText: text })).toBeVisible();
});

test('a hidden post stays away, and the tab leads back to the first post', async ({ phone }) => {
  const { page } = phone;
  await phone.start('/news');
  const hidden = page.getByTestId('post').filter({ hasText: '铁砧与麦酒' }).first();
  await hidden.getByRole('button', { name: '更多' }).tap();
  await page.getByText('屏蔽', { exact: true }).tap();
  await expect(page.getByText('屏蔽成功')).toBeVisible();
  await expect(hidden).toHaveCount(0);

  const [pinned] = await phone.readPosts();
  await page.getByRole('tab', { name: '最热' }).tap();
  await expect.poll(async () => (await phone.readPosts())[1]).not.toContain('铁砧与麦酒');
  await page.getByRole('tab', { name: '最新' }).tap();
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 3000);
  await expect(page.getByText(pinned.slice(0, 5))).not.toBeInViewport();
  const tab = page.getByTestId('tab-bar').getByRole('button', { name: '社区' });
  await tab.dblclick();
  await expect(page.getByText(pinned.slice(0, 5))).toBeInViewport();
});

test('a topic shows its posts to the end', async ({ phone }) => {
  const { page } = phone;
  await phone.start('/news');
  await page.getByText('#霜喉峡谷攻略#').first().tap();
  await expect(page.getByText(/^动态 \d/)).toBeVisible();
  await page.mouse.move(180, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(page.getByText('没有更多数据了').last()).toBeInViewport({ timeout: 300 });
  }).toPass();
});
