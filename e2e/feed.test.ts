import { addPost } from '../services/world/posts';
import type { World } from '../services/world/types';
import type { TimelineExtra } from '../src/core/records/social';
import { fingersOn } from './fingers';
import { expect, test, type Phone } from './phone';

/** Puts a post of the first account on top of the latest feed. */
function write(world: World, content: string, extra: TimelineExtra = {}) {
  const [{ aid }] = world.players.values();
  return addPost(world, {
    aid,
    category: 'community',
    content,
    media_type: 1,
    media_url: [],
    extra,
  });
}

const postWith = ({ page }: Phone, text: string) =>
  page.getByTestId('post').filter({ hasText: text });

async function operate(phone: Phone, text: string, entry: string) {
  // The previous sheet may still be closing.
  await expect(phone.page.getByText('屏蔽', { exact: true })).toHaveCount(0);
  await postWith(phone, text).getByRole('button', { name: '更多' }).tap();
  await phone.page.getByText(entry, { exact: true }).tap();
}

test('a failed feed can be retried, and a pull loads new posts', async ({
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

  const text = '刚刚写下的一句话';
  write(world, text);
  const fingers = await fingersOn(page);
  await fingers.slide([[180, 300]], [[180, 640]]);
  await expect(postWith(phone, text)).toBeVisible();
});

test('a failed refresh or next page shows an error and keeps the posts', async ({
  phone,
  services: { world },
}) => {
  const { page } = phone;
  await phone.start('/news');
  await expect(postWith(phone, '置顶')).toBeVisible();
  world.control.add({ target: '3/219', code: 500 });
  await (await fingersOn(page)).slide([[180, 300]], [[180, 640]]);
  await expect(page.getByText('刷新失败，请重试')).toBeVisible();

  const retry = page.getByText('加载失败，点击重试');
  await page.mouse.move(180, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(retry).toBeInViewport({ ratio: 0.9, timeout: 300 });
  }).toPass();
  world.control.clearFaults();
  await retry.tap();
  await expect(postWith(phone, '带小石头去了它出生的山洞')).toBeVisible();
});

test('a hidden post stays hidden, and the tab scrolls back to the first post', async ({
  phone,
}) => {
  const { page } = phone;
  await phone.start('/news');
  const hidden = page.getByTestId('post').filter({ hasText: '铁砧与麦酒' }).first();
  await hidden.getByRole('button', { name: '更多' }).tap();
  await page.getByText('屏蔽', { exact: true }).tap();
  await expect(page.getByText('屏蔽成功')).toBeVisible();
  await expect(hidden).toHaveCount(0);

  await page.getByRole('tab', { name: '最热' }).tap();
  await expect.poll(async () => (await phone.readPosts())[1]).not.toContain('铁砧与麦酒');
  await page.getByRole('tab', { name: '最新' }).tap();
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 3000);
  const pinned = postWith(phone, '置顶');
  await expect(pinned).not.toBeInViewport();
  const tab = page.getByTestId('tab-bar').getByRole('tab', { name: '社区' });
  await tab.dblclick();
  await expect(pinned).toBeInViewport();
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

test('a report shows its result, and a failed delete can be retried', async ({
  phone,
  services: { world },
}) => {
  const { page } = phone;
  const text = '写错了的一句话';
  write(world, text);
  await phone.startAs(0, '/news');

  world.control.add({ target: 'user_report', code: 900, times: 1 });
  await operate(phone, text, '举报');
  await expect(page.getByText('举报失败，请重试')).toBeVisible();
  await expect(page.getByText('举报成功')).toHaveCount(0);
  await operate(phone, text, '举报：包含未成年人有害信息');
  await expect(page.getByText('举报成功')).toBeVisible();

  world.control.add({ target: '3/9', code: 500, times: 1 });
  await operate(phone, text, '删除');
  await page.getByRole('button', { name: '确定' }).tap();
  await expect(page.getByText('删除失败')).toBeVisible();
  await page.getByRole('button', { name: '确定' }).tap();
  await expect(page.getByText('已删除')).toBeVisible();
  await expect(postWith(phone, text)).toHaveCount(0);
});

test('a guest can delete nothing, and logs in to report', async ({ phone }) => {
  const { page } = phone;
  await phone.start('/news');
  await operate(phone, '暗门找到了', '举报');
  await expect(page.getByTestId('account-login')).toBeVisible();
  await expect(page.getByText('删除', { exact: true })).toHaveCount(0);
  await expect(page.getByText('举报成功')).toHaveCount(0);
});

test('a post that fails to render does not break the others', async ({
  phone,
  services: { world },
}) => {
  write(world, '怪', JSON.parse('{"actInfo":{"inviteDetail":{"serverName":{"id":1}}}}'));
  await phone.start('/news');
  await expect(phone.page.getByText('错误的数据')).toBeVisible();
  await expect(postWith(phone, '画了三个晚上')).toBeVisible();
});

for (const os of ['ios', 'android'] as const) {
  test.describe(os, () => {
    test.use({ os });

    test('a long post is truncated, also when it is pinned late', async ({
      phone,
      services: { world },
    }) => {
      const { message_id } = write(world, [...'甲乙丙丁戊己庚辛'].join('行\n'));
      world.config.top_news_list = { data: [{ message_id }] };
      // The pinned posts are fetched one by one, here after the feed.
      world.control.add({ target: '3/41', delay: 800 });
      await phone.start('/news');
      const post = postWith(phone, '甲行');
      await expect(post).toContainText(/置顶\s+甲行/);
      await expect(post).toContainText(/己行.*全文/s);
      await post.getByText('全文').tap();
      await expect(phone.page.getByText(/庚行\s辛/).last()).toBeVisible();
    });
  });
}
