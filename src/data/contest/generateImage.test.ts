import { MakeImgStatus } from '@/core/enums/contest';
import { fakeServer, lateReply, ok } from '@/testing/fakeServer';

import { generateImage } from './generateImage';

const ORDER = { career: 'Mirendel', skill: '速射', type: '爆发', effect: '烈焰' };
const TOKEN = ok({ token: 't' });
const { done, error, timeout } = MakeImgStatus;

function start(commands: Parameters<typeof fakeServer>[0]) {
  const server = fakeServer({ bdcompetition_atv_makeimg: TOKEN, ...commands });
  const onEnd = jest.fn();
  const cancel = generateImage(ORDER, onEnd);
  return { onEnd, cancel, polls: () => server.sent('image').length };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['a refused order', { bdcompetition_atv_makeimg: { code: 701, message: '维护中' } }, '维护中', 0],
  ['no token', { bdcompetition_atv_makeimg: ok(null) }, '接口错误，请稍候再试', 0],
  ['a failed picture', { image: { status: -1 } }, 'AI图片生成出现错误，请稍候再试', 1],
  ['done without a picture', { image: { status: done } }, 'AI图片生成出现错误，请稍候再试', 1],
  ['a lost poll', {}, undefined, 1],
])('%s ends in an error and stops polling', async (_, commands, message, count) => {
  const { onEnd, polls } = start(commands);
  await jest.advanceTimersByTimeAsync(5000);
  expect(onEnd.mock.calls).toEqual([[{ status: error, message }]]);
  expect(polls()).toBe(count);
});

test('a picture that never ends times out after 1200 polls', async () => {
  const { onEnd, polls } = start({ image: { status: 0 } });
  await jest.advanceTimersByTimeAsync(600_000);
  expect(onEnd).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(5000);
  expect(onEnd.mock.calls).toEqual([[{ status: timeout }]]);
  expect(polls()).toBe(1200);
});

test('a slow poll that fails after the picture is done changes nothing', async () => {
  const slow = lateReply();
  const replies = [slow.promise, { status: 1, image_urls: ['a.jpg'] }];
  const { onEnd } = start({ image: () => replies.shift() });
  await jest.advanceTimersByTimeAsync(1200);
  slow.reject(new Error('lost'));
  await jest.advanceTimersByTimeAsync(2000);
  expect(onEnd.mock.calls).toEqual([[{ status: done, urls: ['a.jpg'] }]]);
});

test('a token that arrives after cancelling starts no polling', async () => {
  const token = lateReply();
  const { onEnd, cancel, polls } = start({ bdcompetition_atv_makeimg: () => token.promise });
  cancel();
  token.resolve(TOKEN);
  await jest.advanceTimersByTimeAsync(2000);
  expect(polls()).toBe(0);
  expect(onEnd).not.toHaveBeenCalled();
});
