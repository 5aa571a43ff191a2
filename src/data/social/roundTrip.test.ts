import { WebSocket } from 'ws';

import { ingamechatV4, zelkorSDK } from '@/social/zelkorSDK';

import { makeSocialToken } from '../../../services/social/token';
import { startServices, type Services } from '../../../services/startServices';
import * as social from './commands';
import { connectSocial } from './connection';

jest.mock('@/core/log');
zelkorSDK.useWebSocket((url) => new WebSocket(url) as never);

const ME = '10001';
const OTHER = '10002';
const page = { cursor: 0, limit: 10 };
const newest = { before_time: 0, limit: 10 };
const community = { category: 'community' };
const builds = { category: 'build', column: 'BUILD-CAREER-ALL' };

const text = expect.any(String);
const number = expect.any(Number);
const some = (fields: object) => expect.arrayContaining([expect.objectContaining(fields)]);
const posts = some({ message_id: text });
const users = some({ aid: text });
const topics = some({ name: text });
const ranked = { data: some({ timeline: expect.anything() }), next_cursor: number };
const mails = some({ mailId: text, title: text });

let services: Services;

beforeAll(async () => {
  services = await startServices();
  await connectSocial(makeSocialToken(ME, new URL(services.url).host));
});
afterAll(async () => {
  await zelkorSDK.disconnect();
  await services.close();
});

const reads: Record<string, [ask: () => Promise<unknown>, reply: object]> = {
  'latest posts': [
    () => social.getTimeLineListByTime({ ...newest, ...community }),
    { data: posts },
  ],
  'hot posts': [() => social.getTopHotTimeLine({ ...newest, ...community }), { data: posts }],
  'posts of the followed': [
    () => social.getTimeLineList({ ...newest, ...community, author_aid: null }),
    { data: posts },
  ],
  'a column': [
    () => social.getTimeLineByColumn({ ...page, ...builds }),
    { data: posts, next_cursor: number },
  ],
  'hot topics': [() => social.getHotTopic(community), { topic_infos: topics }],
  'found players': [
    () => social.searchUser({ ...page, fuzzy_name: '的', with_relation: true }),
    { users, total: number },
  ],
  follows: [() => social.getFollowV2({ ...page, aid: ME }), { data: { users } }],
  fans: [() => social.getFansV2({ ...page, aid: ME }), { data: { users } }],
  'a badge': [() => social.getSVAndRqUser(ME), { client_info: { config_server: {} } }],
  'hot builds': [() => social.getBDRank({ ...page, careerId: -1 }), ranked],
  'liked builds': [() => social.getBDMultiRank({ ...page, ...builds, option: 3 }), ranked],
  'build makers': [() => social.getBDSerRank(page), { data: some({ user: expect.anything() }) }],
  'unread news': [social.getNotifyState, { data: { news_map: { 1: number } } }],
  notifications: [
    () => social.getNotifyV2({ beforeTime: 0, limit: 10, notifyList: [7] }),
    { data: { notifies: some({ notify_type: 7 }) } },
  ],
  'the mail box': [() => ingamechatV4.getMailListV4(newest), { data: mails, count: number }],
};

test.each(Object.keys(reads))('the service answers for %s', async (name) => {
  const [ask, reply] = reads[name];
  expect(await ask()).toMatchObject(reply);
});

async function publish(content: string, reply_to_timeline = '') {
  const reply = await social.postTimeLine({
    ...community,
    aid: ME,
    content: `#试炼#${content}`,
    media_type: 1,
    media_url: [],
    reply_to_timeline,
    reply_to_direct_timeline: reply_to_timeline,
    extra: JSON.stringify({ topics: [{ name: '试炼' }] }),
    location: '{}',
  });
  return { message_id: reply!.data!.message_id! };
}

test('a post is found by its words, its topic and its source, until it is deleted', async () => {
  const post = await publish('独一无二');
  const search = { ...page, ...community, text: '试炼' };
  const topic = some({ name: '试炼' });
  expect(await social.searchTimeline({ ...search, text: '独一无二' })).toMatchObject({
    data: [post],
  });
  expect(await social.topicSearch(search)).toMatchObject({ topic_infos: topic });
  expect(await social.smartSearch({ ...search, with_relation: true })).toMatchObject({
    topicResponse: { topic_infos: topic },
  });
  expect(
    await social.getTopicTimeline({ ...page, ...community, topic_name: '试炼', option: 0 }),
  ).toMatchObject({ timelines: some(post) });
  const repost = await publish('转发', post.message_id);
  expect(await social.getReplyRecords({ ...newest, ...post })).toMatchObject({ data: [repost] });
  await social.deleteTimeLine(post);
  expect(await social.getTimeLine(post)).toEqual({});
});

test('a like and a favourite count once, and can be undone', async () => {
  const post = await publish('点赞');
  const favour = (isDelete: boolean) =>
    social.addOrRemoveMessageToFavorite({ ...post, ...community, delete: isDelete });
  const favourites = async () =>
    (await social.getFavoriteTimeline({ ...page, ...community, aid: ME }))?.data;
  await social.postLikeMessage(post);
  await favour(false);
  await expect(social.postLikeMessage(post)).rejects.toMatchObject({ code: 40034 });
  await expect(favour(false)).rejects.toMatchObject({ code: 40032 });
  expect(await favourites()).toEqual(some({ ...post, like_count: 1 }));
  expect(await social.deleteLikeMessage(post)).toEqual({ data: { deleted: true } });
  await expect(social.deleteLikeMessage(post)).rejects.toMatchObject({ code: 41004 });
  await favour(true);
  expect(await favourites()).not.toEqual(some(post));
});

test('a comment is checked, written, liked and deleted', async () => {
  const post = await publish('评论');
  const list = async () =>
    (await social.getComments({ ...page, ...post, comment_id: '', sort_by: 'ts' }))?.data?.comments;
  expect(await social.doEnvSDK({ text: '出售外挂' })).toBe(false);
  const reply = await social.postComment({ ...post, aid: ME, media_type: 1, content: '一楼' });
  const comment = { ...post, comment_id: reply!.data!.comment_id! };
  await social.postLikeComment(comment);
  expect(await list()).toMatchObject([{ ...comment, liked: true }]);
  await social.deleteLikeComment(comment);
  expect(await list()).toMatchObject([{ liked: false }]);
  await social.deleteComment(comment);
  expect(await list()).toEqual([]);
});

test('following changes the relation', async () => {
  const relation = async () => (await social.getUser(OTHER))?.data?.relation;
  await social.followUser(ME, OTHER);
  expect(['1', '3']).toContain(await relation());
  await social.unFollowUser(ME, OTHER);
  expect(['0', '2']).toContain(await relation());
});

test('the first unread mail is no longer counted once read', async () => {
  const unread = async () => (await ingamechatV4.getMailUnreadNumV4())!.unread_num!;
  const before = await unread();
  const first = await ingamechatV4.getMailListOnRangeV4({ excludeStates: ['read'], limit: 1 });
  await ingamechatV4.markReadMailV4({ mail_ids: first!.data!.map(({ mailId }) => ({ mailId })) });
  expect(await unread()).toBe(before - 1);
});
