import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { BUS_EVENT_NEWS_CREATE_SUCCESS, EventBus } from '@/core/eventBus';
import { SocialApi } from '@/data/social/socialApi';
import { fakeServer, ok } from '@/testing/fakeServer';
import { makePost } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { ZyzmScreen } from './SpecialPage';

const PARAMS = { configKey: 'event', category: 'gamespecial', column: '301', actType: '3' };

function open(config: object, articles = 0, params: object = PARAMS) {
  const list = Array.from({ length: articles }, (_, i) => makePost({ message_id: `a${i}` }));
  const server = fakeServer(
    { get_kv_config: config },
    {
      [SocialApi.ScanColumn]: ({ category }) => ({
        data: category === 'information' ? list : null,
      }),
    },
  );
  renderApp(<ZyzmScreen />, { route: 'zyzmScreen', params });
  return server;
}

test.each([
  { code: 701 },
  ok(null),
  ok({ event: { rules: null, rewards: null, tags: null } }),
  ok({ event: { rules: 'x', rewards: {}, tags: [null] } }),
])('the configuration %j costs only its own boxes', async (config) => {
  open(config);
  await screen.findByText('暂无更多动态');
  expect(screen.queryByText(/活动奖励预览|相关资讯/)).toBeNull();
});

test('a retry loads the whole page, not only its posts', async () => {
  const server = fakeServer();
  renderApp(<ZyzmScreen />, { route: 'zyzmScreen', params: PARAMS });
  const retry = await screen.findByText('重试');
  server.commands.get_kv_config = ok({ event: { rules: [{ title: '组队规则' }] } });
  server.social[SocialApi.ScanColumn] = { data: null };
  fireEvent.press(retry);
  await screen.findByText('组队规则');
  expect(screen.getByText('暂无更多动态')).toBeOnTheScreen();
});

test.each([
  [3, false],
  [4, true],
])('with %i articles there is a link to more: %s', async (count, hasLink) => {
  open(ok({ event: { tags: [{ _id: 'news' }] } }), count);
  await screen.findByText('相关资讯');
  expect(!!screen.queryByText('更多')).toBe(hasLink);
});

test("only a post of the page's own event reloads it", async () => {
  const server = open(ok({}));
  await screen.findByText('暂无更多动态');
  await act(async () => EventBus.emit(BUS_EVENT_NEWS_CREATE_SUCCESS, { actType: '10' }));
  expect(server.sent(SocialApi.ScanColumn)).toHaveLength(1);
  await act(async () => EventBus.emit(BUS_EVENT_NEWS_CREATE_SUCCESS, { actType: '3' }));
  await waitFor(() => expect(server.sent(SocialApi.ScanColumn)).toHaveLength(2));
});

test('a page without a configuration key says so, and can still be posted to', async () => {
  open(ok({}), 0, {});
  await screen.findByText('专题页不存在');
  expect(screen.getByLabelText('发布动态')).toBeOnTheScreen();
  expect(screen.queryByLabelText('我的小队')).toBeNull();
});
