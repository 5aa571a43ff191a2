/*
 * Tests commenting on one seeded post, with the stress on not losing or doubling what the player
 * wrote. Before each test a guest opens the post, logs in and opens the comment field, so the
 * tests start by typing. They then cause a refusal, a silent server, a dropped connection, an
 * expired login or a deleted post, and check the field, the list and the post's count.
 */
import type { Services } from '../services/startServices';
import { commentsOf } from '../services/world/comments';
import { deletePost } from '../services/world/posts';
import { expect, test } from './phone';

/** A post with pictures, many comments, and a thread among them. */
const findPost = ({ world }: Services) =>
  [...world.posts.values()].find(({ content }) => content.includes('霜喉峡谷第三层的暗门找到了'))!;

test.beforeEach(async ({ phone, services }) => {
  const { page } = phone;
  await phone.start(`/community/detail/${findPost(services).message_id}`);
  // Only players can comment; the login leads back to the post.
  await page.getByText('请输入评论').first().tap();
  await phone.pickAccount(0);
  await expect(page.getByText(/^评论 \d/)).toBeVisible();
  // The login returns to the post but not to the field, so the field is opened a second time.
  await page.getByText('请输入评论').first().tap();
});

test('a comment survives a refusal and a lost connection, and is posted once', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  const field = page.getByRole('textbox');
  // The number is taken now because the post in the world counts up when the comment arrives.
  const before = findPost(services).comment_count;

  await field.fill('外挂');
  await phone.publish();
  await expect(page.getByText(/内容包含敏感词/)).toBeVisible();
  await expect(field).toHaveValue('外挂');

  // One request gets no answer, so the app has to give up by itself, show the error and keep the
  // text.
  services.world.control.add({ target: '3/11', mode: 'silent', times: 1 });
  await field.fill('蜡烛我带了');
  await phone.publish();
  await expect(page.getByText('评论发布失败，请重试')).toBeVisible();
  await expect(field).toHaveValue('蜡烛我带了');

  await phone.publish();
  // A count of exactly one: sending again after the failure must not leave two copies.
  await expect(page.getByText('蜡烛我带了')).toHaveCount(1);
  await expect(page.getByText(`评论 ${before + 1}`)).toBeVisible();
});

test('neither a lost connection nor an expired login loses a comment', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  const field = page.getByRole('textbox');
  for (const text of ['第一句', '第二句']) {
    // Emitted before the text is sent, so publishing has to cope with a connection that has just
    // gone. It is done twice, to show that recovery works more than once.
    services.world.events.emit('close');
    await field.fill(text);
    await phone.publish();
    // Three seconds bound the recovery, so a slow reconnect fails too.
    await expect(page.getByText(text)).toBeVisible({ timeout: 3000 });
    await page.getByText('请输入评论').first().tap();
  }

  // The code is put in the reply's header and used once, so the same comment passes after the new
  // login.
  services.world.control.add({ target: '3/11', code: 40011, inHeader: true, times: 1 });
  await field.fill('第三句');
  await phone.publish();
  await expect(page.getByText('登录过期，请重新登录')).toBeVisible();
  await expect(page.getByText(/^评论 \d/)).toBeVisible();
  await page.getByText('请输入评论').first().tap();
  // The unsent text must still be there after the login and the way back to the post.
  await expect(field).toHaveValue('第三句');
  await phone.publish();
  await expect(page.getByText('评论成功').last()).toBeVisible();
  await expect(page.getByText('第三句')).toBeVisible();
});

test('a reply in a thread names whom it answers, and the post counts it', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  // A reply counts as a comment of the post, so the total must be one higher on return.
  const before = findPost(services).comment_count;
  await page.getByText('最热').tap();
  // Twice, before the thread has opened.
  await page.getByText(/条回复 >/).evaluate((line: HTMLElement) => {
    line.click();
    line.click();
  });
  await expect(page.getByText('评论详情')).toHaveCount(1);
  const answers = page.getByRole('button', { name: '回复' });
  // The first one answers the thread's head, which is there before the replies.
  await expect(answers.nth(1)).toBeVisible();
  // The last button belongs to a reply and not to the thread's head, which is why the answer must
  // name someone.
  await answers.last().tap();
  await expect(page.getByPlaceholder(/^回复: /)).toBeFocused();
  await page.keyboard.type('多谢');
  await phone.publish();
  await expect(page.getByText(/^回复.+：多谢$/)).toBeVisible();
  await page.getByRole('button', { name: '返回' }).last().tap();
  await expect(page.getByText(`评论 ${before + 1}`)).toBeVisible();
});

test('a post that its author deletes stays readable, and takes no comment', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  const post = findPost(services);
  // Deleted directly in the world, behind the open page, which still shows the post until it is
  // loaded again.
  deletePost(services.world, post.aid, post.message_id);
  const field = page.getByRole('textbox');
  await field.fill('蜡烛我带了');
  await phone.publish();
  await expect(page.getByText('评论发布失败，请重试')).toBeVisible();
  await expect(field).toHaveValue('蜡烛我带了');
  await expect(page.getByText(/霜喉峡谷第三层的暗门/)).toBeVisible();

  await page.reload();
  await expect(page.getByText('动态不存在或已被删除')).toBeVisible();
});

test('changing the sort order or opening the reposts scrolls to the first row', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  const { message_id } = findPost(services);
  const [newest] = commentsOf(services.world, message_id, 'ts');
  const [hottest] = commentsOf(services.world, message_id, 'hot');
  // Scrolls until the given row has left the screen; without that, seeing the first row later
  // would prove nothing.
  const readOn = async (first: string) => {
    await page.mouse.move(180, 500);
    await page.mouse.wheel(0, 1200);
    await expect(page.getByText(first)).not.toBeInViewport();
  };
  await readOn(newest.content);
  await page.getByText('最热').tap();
  await expect(page.getByText(hottest.content)).toBeInViewport();
  await page.getByText('最新').tap();
  await expect(page.getByText(newest.content)).toBeInViewport();
  // Scrolls away again, as the change of order has just brought the list back to its top.
  await readOn(newest.content);
  await page.getByText(/^转发 \d/).tap();
  await expect(page.getByText('重点是蓝瓶子')).toBeInViewport();
});
