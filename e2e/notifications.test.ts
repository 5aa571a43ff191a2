import { addComment } from '../services/world/comments';
import { addNotice, markNoticesRead } from '../services/world/notices';
import { deletePost, findPosts, setFavourite, setLike } from '../services/world/posts';
import { follow, unfollow } from '../services/world/relations';
import { mailsOf, markMailRead } from '../services/world/mails';
import { NOTIFY } from '../services/world/types';
import { button } from './locators';
import { expect, test } from './phone';

const [ME, OTHER, OTHER_NAME] = ['10001', '10002', '赤砂旅团长'];

test("another player's deeds raise the badge, fill the lists and lead to their targets", async ({
  phone,
  services: { world },
}) => {
  const { page } = phone;
  markNoticesRead(world, ME, Object.values(NOTIFY));
  for (const { mailId } of mailsOf(world, ME)) markMailRead(world, ME, mailId);
  const [post, doomed] = findPosts(world, { category: 'community', authors: [ME] });
  const [build] = findPosts(world, { category: 'build', authors: [ME] });
  await phone.startAs(0, '/news');
  await expect(page.getByTestId('post').first()).toBeVisible();

  for (const { message_id } of [doomed, post]) {
    setLike(world, OTHER, message_id, false);
    setLike(world, OTHER, message_id, true);
  }
  deletePost(world, ME, doomed.message_id);
  addComment(world, { aid: OTHER, message_id: post.message_id, content: '这支蜡烛算我的' });
  setFavourite(world, OTHER, build.message_id, false);
  setFavourite(world, OTHER, build.message_id, true);
  addNotice(world, ME, { type: NOTIFY.buildSaved, fromAid: OTHER, messageId: build.message_id });
  unfollow(world, OTHER, ME);
  follow(world, OTHER, ME);
  await button(page, '消息，6条未读').tap();

  const row = (text: string) =>
    page
      .getByTestId('notification')
      .filter({ hasText: `${OTHER_NAME}${text}` })
      .first();
  const backToCentre = async () => {
    await phone.goBack();
    await expect(
      page.getByRole('heading', { name: /评论转发|收到的赞|配装热度|新增关注/ }),
    ).toBeVisible();
    await phone.goBack();
  };

  await button(page, '评论转发，1条未读').tap();
  await row('评论了我的动态').getByText('这支蜡烛算我的').tap();
  await expect(page).toHaveURL(new RegExp(`community/detail/${post.message_id}`));
  await expect(page.getByText('这支蜡烛算我的').filter({ visible: true })).toBeInViewport();
  await backToCentre();

  await button(page, '收到的赞，2条未读').tap();
  // The like of the deleted post has a row without a cite.
  await expect(button(page, '查看原文').first()).toBeVisible();
  await row('点赞了我的动态').getByRole('button').last().tap();
  await expect(page).toHaveURL(new RegExp(`community/detail/${post.message_id}`));
  await backToCentre();

  await button(page, '配装热度，2条未读').tap();
  await expect(row('收藏了我的配装')).toBeVisible();
  await row('保存了我的配装至游戏').getByRole('button').last().tap();
  await expect(page).toHaveURL(new RegExp(`/${build.message_id}`));
  await backToCentre();

  await button(page, '新增关注，1条未读').tap();
  await expect(page.getByTestId('follow-row').filter({ hasText: OTHER_NAME })).toContainText(
    '已互关',
  );
  await button(page, `${OTHER_NAME}的主页`).tap();
  await expect(page.getByText(`UID: ${OTHER}`)).toBeVisible();
  await backToCentre();

  await expect(button(page, '新增关注')).toBeVisible();
  await phone.goBack();
  await expect(button(page, '消息')).toBeVisible();
});

test('official messages open their targets, and stay read after a restart', async ({
  phone,
  services: { world },
}) => {
  const { page } = phone;
  const unread = mailsOf(world, ME, true);
  const article = unread.find(({ content }) => content.startsWith('{'))!;
  const mail = (text: string) => page.getByTestId('mail').filter({ hasText: text });
  const openCentre = () => button(page, /^消息，/).tap();
  await phone.startAs(0, '/news');
  await openCentre();
  await button(page, `官方消息，${unread.length}条未读`).tap();

  await mail(article.title).tap();
  await expect(page).toHaveURL(new RegExp(`/${JSON.parse(article.content).message_id}`));
  await phone.goBack();
  await mail('已保存至角色').tap();
  await expect(page.getByRole('heading', { name: '官方消息' })).toBeHidden();
  await phone.goBack();
  await phone.goBack();
  await button(page, `系统消息，${unread.length - 1}条未读`).tap();

  await button(page, '一键已读').tap();
  await button(page, '确定').tap();
  await expect(page.getByText('已全部设为已读')).toBeVisible();
  await expect(page.getByLabel('未读', { exact: true })).toHaveCount(0);
  await mail('余烬宝匣还没有领取').tap();
  await expect(page.getByTestId('tab-bar').getByRole('tab', { name: '福利' })).toHaveAttribute(
    'aria-selected',
    'true',
  );

  await phone.start('/news');
  await openCentre();
  await button(page, '官方消息').tap();
  await expect(mail('余烬宝匣还没有领取')).toBeVisible();
  await expect(page.getByLabel('未读', { exact: true })).toHaveCount(0);
});
