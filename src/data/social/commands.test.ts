import { basePost } from '@/core/request';
import { zelkorSDK } from '@/social/zelkorSDK';

import * as commands from './commands';
import { SocialApi } from './socialApi';

jest.mock('@/core/request', () => ({ basePost: jest.fn() }));
jest.mock('@/social/zelkorSDK', () => ({ zelkorSDK: { extendSendData: jest.fn() } }));
const send = jest.mocked(zelkorSDK.extendSendData);

const page = { cursor: 0, limit: 10 };
const HOT = 'r58_build_hot_timeline_rank';
const volume = { ...page, category: 'build', column: 'BUILD-CAREER-ALL' };

test.each([
  ['the own aid as text', () => commands.followUser(5, '7'), 3, { aid: '5', target: '7' }],
  ['the hot builds', () => commands.getBDRank({ ...page, careerId: -1 }), 255, { rank_name: HOT }],
  [
    'the hot builds of a career',
    () => commands.getBDRank({ ...page, careerId: 2 }),
    255,
    { careerId: 2, rank_name: `${HOT}_BUILD-CAREER-2` },
  ],
  [
    'the builds by favourites',
    () => commands.getBDMultiRank({ ...volume, option: 4 }),
    255,
    { rank_name: 'r58_build_volume_timeline_rank_favourite_BUILD-CAREER-ALL' },
  ],
])('asks for %s', async (_case, call, command, payload) => {
  send.mockResolvedValue({});
  await call();
  const [main, sent, record] = send.mock.lastCall!;
  expect([main, sent]).toEqual([3, command]);
  expect(record).toMatchObject(payload);
  expect(record).not.toHaveProperty('column');
});

test.each([
  ['passed', async () => ({ code: 200 }), true],
  ['refused', async () => ({ code: 500 }), false],
  ['not checked', () => Promise.reject(new Error('Websocket not connected')), true],
])('a text that was %s', async (_case, reply, publishable) => {
  send.mockImplementation(reply as never);
  expect(await commands.doEnvSDK({ text: 'x' })).toBe(publishable);
});

test('only notification calls may fail silently', async () => {
  send.mockRejectedValue(new Error('timeout'));
  const range = { beforeTime: 0, limit: 10, notifyList: [1] };
  expect(await commands.getNotifyV2(range)).toEqual({ data: null });
  expect(await commands.getNotifyState()).toEqual({ data: null });
  await expect(commands.getTimeLine({ message_id: '1' })).rejects.toThrow('timeout');
});

test('the app server gets no empty text', async () => {
  await commands.postTimeLineByServer({ content: '' } as never);
  expect(basePost).toHaveBeenCalledWith({
    url: 'avatar_send_rq_message',
    data: { content: ' ' },
  });
});

test('the number of two commands has the later name', () => {
  expect(SocialApi[23]).toBe('GetTimelineList');
});
