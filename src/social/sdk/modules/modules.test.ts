/** @jest-environment node */
import { encodePayload } from '../frame';
import { SocialZelkorNet } from '../SocialZelkorNet';
import { TestClock } from '../testing/TestClock';
import type { ServerCall, WebsocketClient } from '../WebsocketClient';

let sdk: SocialZelkorNet;
let clock: TestClock;
let push: (mainCmd: number, cmd: number, payload: object | string) => void;
/** Main command, command, payload as JSON text, flag. */
let sent: [number, number, unknown, number][];
/** The service's replies in turn; the last one stays. */
let replies: unknown[];

beforeEach(() => {
  clock = new TestClock();
  sdk = new SocialZelkorNet();
  sdk.clock = clock;
  sent = [];
  replies = [null];
  const handlers: ((call: ServerCall) => void)[] = [];
  const client = {
    on: (_: string, handler: (call: ServerCall) => void) => handlers.push(handler),
    sendCmd: async (mainCmd: number, cmd: number, payload: object = {}, flag = 0) => {
      sent.push([mainCmd, cmd, JSON.parse(JSON.stringify(payload)), flag]);
      return replies.length > 1 ? replies.shift() : replies[0];
    },
  } as unknown as WebsocketClient;
  const tokenInfo = { aid: '12', websocket: { addr: 'host:1' } };
  const { inGameChat, socialAndFriends, rqSocial, svcUser, bemService } = sdk;
  for (const module of [inGameChat, socialAndFriends, rqSocial, svcUser, bemService]) {
    module.init(client, tokenInfo);
  }
  push = (mainCmd, cmd, payload) => {
    const text = typeof payload === 'string' ? payload : encodePayload(payload);
    handlers.forEach((handle) => handle({ mainCmd, responseBody: { cmd, payload: text } }));
  };
});

describe('pushes', () => {
  const events = {
    inGameChat: ['mail_received_V4', 'channel_unread', 'extend_message'],
    socialAndFriends: ['friend_add', 'extend_message'],
    rqSocial: ['get_notify_state_response', 'extend_message'],
    svcUser: ['user_update'],
  } as const;

  test.each([
    [0, 336, { title: 'a' }, ['inGameChat mail_received_V4', { title: 'a' }]],
    [0, 142, { fetchId: 1, infos: [2] }, ['inGameChat channel_unread', 1, [2], undefined]],
    [0, 999, { a: 1 }, ['inGameChat extend_message', 999, { a: 1 }]],
    [2, 46, { user: { aid: '3' } }, ['socialAndFriends friend_add', { aid: '3' }]],
    [3, 52, { a: 1 }, ['rqSocial get_notify_state_response', { a: 1 }]],
    [3, 53, { a: 1 }, ['rqSocial extend_message', 53, { a: 1 }]],
    [4, 18, { user: { aid: '3' } }, ['svcUser user_update', { aid: '3' }]],
    [4, 20, { user: {} }, undefined],
    [1, 0, {}, undefined],
    [3, 52, '', undefined],
  ])('%i/%i reaches its own listeners', (mainCmd, cmd, payload, expected) => {
    const heard: unknown[][] = [];
    for (const [module, names] of Object.entries(events)) {
      for (const name of names) {
        const { on } = sdk[module as 'rqSocial'];
        const listener = (...args: unknown[]) => heard.push([`${module} ${name}`, ...args]);
        on.call(sdk[module as 'rqSocial'], name as 'extend_message', listener);
      }
    }
    push(mainCmd, cmd, payload);
    expect(heard).toEqual(expected ? [expected] : []);
  });

  test('unsubscribing ends every subscription of that listener, and only of it', () => {
    const [listener, other] = [jest.fn(), jest.fn()];
    sdk.svcUser.on('user_update', listener);
    const stop = sdk.svcUser.on('user_update', listener);
    sdk.svcUser.on('user_update', other);
    push(4, 18, { user: 1 });
    stop();
    stop();
    push(4, 18, { user: 1 });
    expect(listener).toHaveBeenCalledTimes(2);
    expect(other).toHaveBeenCalledTimes(2);
  });
});

test('a module fails before the first set-up', async () => {
  await expect(new SocialZelkorNet().rqSocial.followUser('3')).rejects.toThrow('before a set-up');
});

test.each<[string, (sdk: SocialZelkorNet) => Promise<unknown>, unknown[]]>([
  [
    'enterChannel',
    (s) => s.inGameChat.enterChannel('c', ['3'], { p2p: true, x: 1 }),
    [0, 49, { p2p: false, x: 1, channelInfo: { channelId: 'c' }, targets: ['3'] }, 0],
  ],
  [
    'createChannel',
    (s) => s.inGameChat.createChannel(true, '3'),
    [0, 49, { targets: ['3'], p2p: true, channelName: '', extra: {} }, 0],
  ],
  [
    'sendMessage',
    (s) => s.inGameChat.sendMessage({ channelId: 'c', message: 'm' }),
    [
      0,
      55,
      {
        channelId: 'c',
        aid: '12',
        message: 'm',
        disable_push: false,
        push_title: '',
        push_content: '',
        push_ext: '',
      },
      0,
    ],
  ],
  [
    'sendWorldMessage',
    (s) => s.inGameChat.sendWorldMessage({ channelId: 'c', message: 'm', messageType: 2 }),
    [0, 169, { channelId: 'c', message: 'm', msgType: 2 }, 0],
  ],
  [
    'uploadVoice',
    (s) => s.inGameChat.uploadVoice({ aid: '9', x: 1 }),
    [0, 147, { aid: '12', x: 1 }, 0],
  ],
  [
    'fetchGroupApplication',
    (s) => s.inGameChat.fetchGroupApplication('c', { channelId: 'd' }),
    [0, 285, { channelId: 'd' }, 0],
  ],
  [
    'sendInvitation',
    (s) => s.socialAndFriends.sendInvitation('3', { relationship: 2 }),
    [2, 27, { target: '3', intimate_relationship: 2 }, 0],
  ],
  [
    'getFollowUser',
    (s) => s.rqSocial.getFollowUser(),
    [3, 43, { cursor: 0, limit: 20, aid: '12' }, 0],
  ],
  [
    'deleteTimeline',
    (s) => s.rqSocial.deleteTimeline('m'),
    [3, 9, { aid: '12', message_id: 'm', delete: true }, 0],
  ],
  [
    'getNoteList',
    (s) => s.rqSocial.getNoteList('3', 0, 10),
    [3, 91, { aid: '3', before_time: 0, limit: 10 }, 0],
  ],
  [
    'queryForbidCmdExpireAt',
    (s) => s.bemService.queryForbidCmdExpireAt('m', [1]),
    [1, 0, { module: 'm', forbids: [1] }, 6],
  ],
])('%s sends its command', async (_, call, expected) => {
  await call(sdk);
  expect(sent).toEqual([expected]);
});

describe('throttled methods', () => {
  const tooMany = { code: 40040, message: expect.stringContaining('TOO_MANY_REQUESTS ') };

  test('messages pass every 100 ms over all channels, also after a failed one', async () => {
    const send = (channelId: string) => sdk.inGameChat.sendMessage({ channelId, message: 'm' });
    await send('a');
    clock.turn(99);
    await expect(send('b')).rejects.toMatchObject(tooMany);
    clock.turn(1);
    await send('b');
    expect(sent).toHaveLength(2);
  });

  test('marks pass every ten seconds for each channel and each kind', async () => {
    const { inGameChat } = sdk;
    await inGameChat.markRead('a', 1);
    await inGameChat.markRead('b', 1);
    await inGameChat.markReceived('a', 1);
    clock.turn(9999);
    await expect(inGameChat.markRead('a', 2)).rejects.toMatchObject(tooMany);
    clock.turn(1);
    await inGameChat.markRead('a', 2);
    expect(sent).toHaveLength(4);
  });
});

describe('mail', () => {
  test('marks mails read, and sends nothing for an empty list', async () => {
    await sdk.inGameChat.markReadMailV4({ mail_ids: [] });
    expect(sent).toEqual([]);
    await sdk.inGameChat.markReadMailV4({ mail_ids: [{ mailId: '7' }] });
    expect(sent).toEqual([[0, 329, { mails: [{ mailId: '7', states: ['read'] }] }, 0]]);
  });

  test('counts 0 mails when the list has no count', async () => {
    replies = [{ data: [], nextCursor: -1 }];
    expect(await sdk.inGameChat.getMailListV4({})).toEqual({ data: [], nextCursor: -1, count: 0 });
    replies = [null];
    await expect(sdk.inGameChat.getMailListV4({})).rejects.toThrow();
  });

  const data = [
    { mailId: '1', states: ['read'] },
    { mailId: '2', states: ['expired'] },
    { mailId: '3', states: ['read', 'get'] },
    { mailId: '4', uniqueId: 'u', states: ['read', 'expired'] },
  ];

  test.each([
    [{}, {}, ['read', 'get', 'expired'], ['3', '4']],
    [{ beg_ts: 5, end_ts: 6 }, { beg_ts: 5, end_ts: 6 }, ['read', 'get', 'expired'], ['3', '4']],
    [{ mailIds: ['1', '4'] }, { beg_ts: 0, end_ts: 0 }, ['read', 'get', 'expired'], ['4']],
    [{ mailIds: ['1'] }, { beg_ts: 0, end_ts: 0 }, ['read', 'get', 'expired'], undefined],
    [{ extra_states: ['expired', 'read'] as const }, {}, ['read', 'expired'], ['1', '3', '4']],
  ])('deletes in a batch by %j', async (asked, bounds, includeStates, deleted) => {
    replies = [{ data }];
    await sdk.inGameChat.batchMailDelete(asked as object);
    const query = { ...bounds, includeStates, excludeStates: ['keep'], limit: 0 };
    const update = { mailIds: deleted, states: ['deleted'] };
    expect(sent).toEqual([[0, 261, query, 0], ...(deleted ? [[0, 265, update, 0]] : [])]);
  });

  test('names V4 mails by both ids', async () => {
    replies = [{ data }];
    const mail_ids = [{ mailId: '3' }, { mailId: '4' }];
    await sdk.inGameChat.batchMailDeleteV4({ mail_ids });
    expect(sent[1]).toEqual([0, 329, { mails: [{ mailId: '3', states: ['deleted'] }] }, 0]);
  });
});

describe('private messages', () => {
  const page = (uids: string[], nextCursor?: number) => ({
    channelInfo: [{ channelId: `of ${uids}`, uids }],
    nextCursor,
  });

  test('go to the shared channel, on whichever page it is', async () => {
    replies = [page(['12', '3', '4'], 1), page(['12', '5'], 2), page(['3', '12'], 3), null];
    await sdk.inGameChat.sendPrivateMessage('3', 'm', 1);
    expect(sent.map(([, cmd]) => cmd)).toEqual([53, 53, 53, 55]);
    expect(sent[3][2]).toMatchObject({ channelId: 'of 3,12', message: 'm', messageType: 1 });
  });

  test.each([-1, undefined])('open a channel when the list ends with %s', async (end) => {
    replies = [page(['12', '5'], end), { channelInfo: { channelId: 'new' } }, null];
    await sdk.inGameChat.sendPrivateMessage('3', 'm');
    expect(sent.map(([, cmd]) => cmd)).toEqual([53, 49, 55]);
    expect(sent[2][2]).toMatchObject({ channelId: 'new' });
  });
});

describe('friends', () => {
  test('an empty reply is an empty list', async () => {
    replies = [{}];
    expect(await sdk.socialAndFriends.listFriend()).toEqual({ total: 0, friends: [] });
  });

  test.each([[[100, 100, 50]], [[100, 0]], [[0]]])(
    'pending invitations are gathered from pages of %j',
    async (sizes) => {
      const pages = sizes.map((size, page) =>
        Array.from({ length: size }, (_, index) => ({ id: page * 100 + index, status: index % 3 })),
      );
      replies = pages.map((invitations) => ({ invitations }));
      const list = pages.flat().filter(({ status }) => status === 0);
      const all = await sdk.socialAndFriends.listAllPendingInvitation();
      expect(all).toEqual({ list, total: list.length });
      expect(sent.map(([, , payload]) => payload)).toEqual(
        sizes.map((_, cursor) => ({ cursor, limit: 100, received: true })),
      );
    },
  );

  test('recommended users get their extra fields', async () => {
    replies = [{ users: [{ a: 1, b: 1 }, { a: 2 }], custom_extra: [{ b: 3 }], x: 1 }];
    const merged = { users: [{ a: 1, b: 3 }, { a: 2 }], custom_extra: [{ b: 3 }], x: 1 };
    expect(await sdk.socialAndFriends.getRecommendFriends()).toEqual(merged);
    replies = [{ users: [{ a: 1 }] }];
    expect(await sdk.socialAndFriends.getRecommendFriends()).toEqual({ users: [{ a: 1 }] });
  });
});

describe('users', () => {
  test('an update sends the known fields alone', async () => {
    replies = [{ client_info: { name: 'a' } }];
    const record = { name: 'a', intro: '', config_server: {} };
    expect(await sdk.svcUser.updateUser(record)).toEqual({ name: 'a' });
    expect(sent).toEqual([[4, 5, { name: 'a', intro: '' }, 0]]);
  });

  test('a search is for the name given', async () => {
    replies = [{ users: [] }];
    expect(await sdk.svcUser.searchUser('a', { name: 'b', limit: 1 })).toEqual([]);
    expect(sent).toEqual([[4, 15, { name: 'a', limit: 1 }, 0]]);
  });
});

test.each([
  [{ text: '好' }, { url: 'u', post_body: encodePayload({ text: '好' }) }],
  ['', { url: 'u' }],
  [null, { url: 'u' }],
])('relays an HTTP request with the body %j', async (post_body, payload) => {
  replies = [{ status: 200, response_body: encodePayload({ answer: '好' }) }];
  const reply = await sdk.bemService.httpRequest({ url: 'u', post_body });
  expect(reply).toEqual({ status: 200, response_body: { answer: '好' } });
  expect(sent).toEqual([[1, 0, payload, 2]]);
});
