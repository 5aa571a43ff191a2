import { expect, test } from './phone';

const PAGE_SIZE = 10;

test('the feed keeps its scroll position after a post on its third page is read', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  const feed = [...services.world.posts.values()]
    .filter(({ category }) => category === 'community')
    .sort((a, b) => b.ts - a.ts);
  const { content } = feed.slice(2 * PAGE_SIZE + 1).find((post) => !post.content.startsWith('#'))!;
  const text = page.getByTestId('post').getByText(content.slice(0, 12));
  await phone.start('/news');
  await expect(page.getByTestId('post').first()).toBeVisible();
  await page.mouse.move(180, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(text).toBeInViewport({ timeout: 300 });
  }).toPass({ intervals: [50] });
  const readTop = async () => (await text.boundingBox())?.y ?? NaN;
  const before = await readTop();
  const expectPlaceKept = () =>
    expect.poll(async () => Math.abs((await readTop()) - before)).toBeLessThan(10);
  await text.tap();
  await expect(page.getByRole('button', { name: '请输入评论' })).toBeVisible();
  await phone.goBack();
  await expectPlaceKept();
  await phone.openTab('福利');
  await phone.openTab('社区');
  await expectPlaceKept();
});

test('a player likes, comments, replies and deletes the comment', async ({ phone }) => {
  const { page } = phone;
  await phone.startAs(0, '/news');
  const post = page.getByTestId('post').filter({ hasText: '霜喉峡谷第三层的暗门' });
  await post.getByRole('button', { name: '点赞' }).tap();
  await expect(post.getByRole('button', { name: '点赞' })).toHaveText('943');

  // This entry point opens the keyboard at once.
  await post.getByRole('button', { name: '评论' }).tap();
  const field = page.getByRole('textbox');
  await expect(field).toBeFocused();
  await field.fill('蜡烛我带了');
  await phone.publish();
  const comment = page.getByText('蜡烛我带了', { exact: true });
  await expect(comment).toBeVisible();
  await expect(page.getByRole('tab', { name: '评论 21' })).toBeVisible();
  await page.getByRole('button', { name: '回复' }).first().tap();
  await expect(page.getByPlaceholder(/^回复/)).toBeFocused();
  await field.fill('火柴也带了');
  await phone.publish();
  await expect(page.getByText(/火柴也带了/)).toBeVisible();

  // Opened again, it begins with the post, not with the comment that was written last.
  await phone.goBack();
  await post.getByText(/霜喉峡谷第三层的暗门/).tap();
  await expect(comment).toBeVisible();
  // Leaves time for an unwanted scroll to happen.
  await page.waitForTimeout(1000);
  await expect(page.getByText(/霜喉峡谷第三层的暗门/).last()).toBeInViewport();

  await comment.click({ delay: 800 });
  await page.getByText('删除', { exact: true }).tap();
  await page.getByText('确定', { exact: true }).tap();
  await expect(comment).toHaveCount(0);
  await phone.goBack();
  await expect(post.getByRole('button', { name: '评论' })).toHaveText('21');
  await expect(post.getByRole('button', { name: '点赞' })).toHaveText('943');
});
