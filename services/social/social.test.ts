/** @jest-environment node */
import { EventEmitter } from 'node:events';

import { WebSocket } from 'ws';

import type { CommentRecord, TimelineItem } from '../../src/core/records/social';
import { startServices, type Services } from '../startServices';
import { addMail } from '../world/mails';
import { Connection } from './connection';
import { Stream } from './stream';
import { makeSocialToken } from './token';

interface Reply {
  header: { rpcid: string; errorcode?: number; metaData?: Record<string, string> };
  body: { cmd: number; errorcode?: number };
  payload: any;
}

const MIRA = '10001';
const OTHER = '10002';

let services: Services;

const read = (message: string): Reply => {
  const frame = JSON.parse(message.slice(message.indexOf(',') + 1));
  const { payload } = frame.body;
  return {
    ...frame,
    payload: payload ? JSON.parse(Buffer.from(payload, 'base64').toString()) : null,
  };
};

const frameOf = (
  token: string,
  rpcid: number,
  main: number,
  cmd: number,
  payload: object,
  header = {},
) =>
  `${Buffer.from([main, 0, main === 1 ? 1 : 0]).toString('base64')},${JSON.stringify({
    header: { token, rpcid: String(rpcid), ...header },
    body: { cmd, payload: Buffer.from(JSON.stringify(payload)).toString('base64') },
  })}`;

/** Connects as a player, or with any token, and returns a function that sends one command. */
async function connect(aid: string, token = makeSocialToken(aid, 'any:1')) {
  const socket = new WebSocket(`${services.url.replace('http', 'ws')}/?type=script&retran=1`);
  await new Promise((resolve) => socket.on('open', resolve));
  let sent = 0;
  const call = (cmd: number, payload: object = {}, main = 3) =>
    new Promise<Reply>((resolve) => {
      const rpcid = ++sent;
      const listen = (data: unknown) => {
        const reply = read(String(data));
        if (reply.header.metaData?.retran || reply.header.rpcid !== String(rpcid)) return;
        socket.off('message', listen);
        resolve(reply);
      };
      socket.on('message', listen);
      socket.send(frameOf(token, rpcid, main, cmd, payload));
    });
  return { call, socket };
}

const newPost = (content: string, more = {}) => ({
  category: 'community',
  content,
  media_type: 1,
  media_url: [],
  reply_to_timeline: '',
  extra: JSON.stringify({ topics: [{ name: '测试', total_hot_count: 0 }] }),
  location: '{}',
  ...more,
});

beforeAll(async () => {
  services = await startServices();
});
beforeEach(() => services.world.reset());
// Closes even while clients are connected.
afterAll(() => services.close());

describe('who may do what', () => {
  it('lets a guest read, and asks for a login only where needed', async () => {
    const { call } = await connect('g1');
    const feed = await call(219, { before_time: 0, limit: 10, category: 'community' });
    expect(feed.payload.data).toHaveLength(10);
    const like = await call(15, { message_id: feed.payload.data[0].message_id });
    expect(like.header.errorcode).toBe(40003);
  });

  it('refuses a token that it did not issue', async () => {
    const forged = `${makeSocialToken(MIRA, 'any:1')}x`;
    const { call } = await connect(MIRA, forged);
    expect((await call(51)).header.errorcode).toBe(40011);
  });

  it('reports a repeated action in the body, without ending the login', async () => {
    const { call } = await connect(MIRA);
    const { message_id } = [...services.world.posts.values()].find((p) => !p.likedBy.has(MIRA))!;
    const before = services.world.posts.get(message_id)!.like_count;
    expect((await call(15, { message_id })).payload.data.like_message_id).toBeTruthy();
    const again = await call(15, { message_id });
    expect(again.body.errorcode).toBe(40034);
    expect(again.header.errorcode).toBeUndefined();
    expect((await call(41, { message_id })).payload).toMatchObject({
      liked: true,
      like_count: before + 1,
    });
    const { call: asOther } = await connect('g2');
    expect((await asOther(41, { message_id })).payload.liked).toBe(false);
  });
});

describe('feeds', () => {
  it.each([
    ['latest', 219],
    ['hottest', 99],
  ])('pages the %s feed by time, without repeats, until an empty page', async (_, cmd) => {
    const { call } = await connect('g3');
    const seen: TimelineItem[] = [];
    for (let pages = 0; pages < 200; pages++) {
      const before_time = seen.at(-1)?.ts ?? 0;
      const { payload } = await call(cmd, { before_time, limit: 10, category: 'community' });
      if (!payload.data.length) break;
      seen.push(...payload.data);
    }
    expect(seen.length).toBeGreaterThan(25);
    expect(new Set(seen.map((item) => item.message_id)).size).toBe(seen.length);
  });

  it('ends lists with a cursor of -1', async () => {
    const { call } = await connect('g4');
    const first = (await call(207, { fuzzy_name: '的', limit: 2, cursor: 0 })).payload;
    const rest = (await call(207, { fuzzy_name: '的', limit: 99, cursor: first.next_cursor }))
      .payload;
    expect(rest).toMatchObject({ next_cursor: -1, total: first.total });
    expect(first.users.length + rest.users.length).toBe(first.total);
  });

  it('puts a new post on top, under its topic, and a repost with its source', async () => {
    const { call } = await connect(MIRA);
    const { message_id } = (await call(7, newPost('#测试#第一次'))).payload.data;
    const latest = await call(219, { before_time: 0, limit: 10, category: 'community' });
    expect(latest.payload.data[0]).toMatchObject({ message_id, extra: expect.any(String) });
    const topic = { topic_name: '测试', limit: 10, cursor: 0, option: 0, category: 'community' };
    expect((await call(129, topic)).payload.timelines[0].message_id).toBe(message_id);

    const reposted = async () => (await call(51)).payload.data.news_map['16'] ?? 0;
    const before = await reposted();
    const { call: asOther } = await connect(OTHER);
    await asOther(7, newPost('转发', { reply_to_timeline: message_id }));
    const reposts = await call(177, { before_time: 0, message_id, limit: 10 });
    expect(reposts.payload.data[0].reply_to_timeline.message_id).toBe(message_id);
    expect(await reposted()).toBe(before + 1);
  });

  it('counts the repost of a repost on both, and quotes the first post', async () => {
    const { call } = await connect(MIRA);
    const post = async (reply_to_timeline = '', reply_to_direct_timeline = reply_to_timeline) =>
      (await call(7, newPost('转发', { reply_to_timeline, reply_to_direct_timeline }))).payload.data
        .message_id as string;
    const root = await post();
    const repost = await post(root);
    const again = await post(root, repost);
    expect((await call(177, { message_id: repost })).payload.data).toMatchObject([
      { message_id: again, reply_to_timeline: { message_id: root, reply_count: 2 } },
    ]);
    expect((await call(41, { message_id: repost })).payload.reply_count).toBe(1);
  });
});

describe('comments', () => {
  it('keeps a reply to a reply in the thread of its first comment', async () => {
    const { call } = await connect(MIRA);
    const { message_id } = (await call(7, newPost('话题'))).payload.data;
    const comment = async (content: string, reply_to_comment_id?: string) =>
      (await call(11, { message_id, content, reply_to_user: '', reply_to_comment_id })).payload.data
        .comment_id as string;
    const head = await comment('一楼');
    const answer = await comment('回复一楼', head);
    await comment('回复回复', answer);

    const thread = (await call(31, { message_id, comment_id: head, limit: 10, cursor: 0 })).payload;
    const replies = thread.data.comments as CommentRecord[];
    expect(replies.map((reply) => reply.reply_to_comment_id)).toEqual([head, head]);
    const top = (await call(31, { message_id, comment_id: '', limit: 10, sort_by: 'ts' })).payload;
    expect(top.data.comments).toMatchObject([{ comment_id: head, reply_count: 2 }]);
  });

  it('skips no comment when one is deleted between two pages', async () => {
    const { call } = await connect(MIRA);
    const { message_id } = (await call(7, newPost('话题'))).payload.data;
    for (const content of 'abcd') await call(11, { message_id, content });
    const page = async (cursor: number) =>
      (await call(31, { message_id, limit: 2, cursor, sort_by: 'ts' })).payload.data;
    const first = await page(0);
    await call(13, { message_id, comment_id: first.comments[0].comment_id });
    expect(await page(first.next_cursor)).toMatchObject({
      comments: [{ content: 'b' }, { content: 'a' }],
      next_cursor: -1,
    });
  });

  it('distinguishes clean text from blocked words', async () => {
    const { call } = await connect(MIRA);
    expect((await call(253, { text: '今晚组队吗' })).payload.code).toBe(200);
    expect((await call(253, { text: '出售外挂' })).payload.code).not.toBe(200);
  });
});

describe('a connection', () => {
  it('repeats a push until the client has acknowledged it', () => {
    jest.useFakeTimers();
    const socket = Object.assign(new EventEmitter(), { send: jest.fn(), terminate: jest.fn() });
    const stream = new Stream(MIRA);
    new Connection(services.world, socket as unknown as WebSocket, () => stream);
    socket.emit('message', frameOf('token', 1, 1, 0, {}));
    socket.send.mockClear();
    stream.push({ main: 3, cmd: 52 });
    jest.advanceTimersByTime(9000);
    const pushes = socket.send.mock.calls.map(([message]) => read(message).header);
    expect(pushes.length).toBe(3);
    expect(new Set(pushes.map(({ rpcid }) => rpcid)).size).toBe(1);

    const metaData = { 'retran-ack': String(pushes[0]!.rpcid) };
    socket.emit('message', frameOf('token', 2, 1, 0, {}, { metaData }));
    socket.send.mockClear();
    jest.advanceTimersByTime(9000);
    expect(socket.send).not.toHaveBeenCalled();
    jest.useRealTimers();
  });

  it('announces new mail to its receiver and counts it until it was read', async () => {
    const { call, socket } = await connect(MIRA);
    const unread = (await call(331, {}, 0)).payload.unread_num;
    const pushed = new Promise<Reply>((resolve) =>
      socket.on('message', (data) => resolve(read(String(data)))),
    );
    const mail = addMail(services.world, MIRA, { title: '补偿', content: '已发放' });
    expect((await pushed).payload).toMatchObject({ mailId: mail.mailId, title: '补偿' });
    expect((await call(331, {}, 0)).payload.unread_num).toBe(unread + 1);
    await call(329, { mails: [{ mailId: mail.mailId, states: ['read'] }] }, 0);
    expect((await call(331, {}, 0)).payload.unread_num).toBe(unread);
  });

  it('keeps the pushes of a lost socket for the next one of that login', async () => {
    const token = makeSocialToken(MIRA, 'any:1');
    const lost = await connect(MIRA, token);
    await lost.call(51);
    addMail(services.world, MIRA, { title: '未确认', content: '' });
    services.world.events.emit('close', MIRA);
    addMail(services.world, MIRA, { title: '断线时', content: '' });

    const { call, socket } = await connect(MIRA, token);
    const titles: string[] = [];
    socket.on('message', (data) => {
      const { header, payload } = read(String(data));
      if (header.metaData?.retran) titles.push(payload.title);
    });
    await call(51);
    expect(titles).toEqual(['未确认', '断线时']);
  });

  it('applies injected faults', async () => {
    const { call, socket } = await connect(MIRA);
    const fail = (order: object) =>
      services.world.control.add({ target: '3/51', times: 1, ...order });
    fail({ code: 40011, inHeader: true });
    expect((await call(51)).header.errorcode).toBe(40011);

    fail({ mode: 'twice' });
    const replies = jest.fn();
    socket.on('message', replies);
    await call(51);
    await call(51);
    expect(replies).toHaveBeenCalledTimes(3);

    fail({ mode: 'drop' });
    const closed = new Promise((resolve) => socket.on('close', resolve));
    void call(51);
    expect(await closed).toBe(1006);
  });
});
