import { fireEvent, screen, within } from '@testing-library/react-native';

import { SocialApi } from '@/data/social/socialApi';
import { fakeServer, ok } from '@/testing/fakeServer';
import { makePost } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { RankTab } from './RankTab';

test('only a ranking that came back empty is said to be reset', async () => {
  const server = fakeServer();
  renderApp(<RankTab />);
  await screen.findByText('加载失败');
  expect(screen.queryByText(/已重置/)).toBeNull();

  server.social[SocialApi.GetCustomRank] = { data: null };
  fireEvent.press(screen.getByText('重试'));
  await screen.findByText(/^上周期数据已重置.*\d+(小时|分钟)后刷新$/);
});

test.each(['使魔', '使魔特性', '传奇装备', '套装', '技能', '传奇宝石', '宝石'])(
  'a card of %s opens from the row alone when the configuration fails',
  async (column) => {
    const timeline = {
      ...makePost({ content: '无名', extra: 'null' }),
      media_url: null,
      tags: null,
    };
    fakeServer({}, { [SocialApi.GetCustomRank]: { data: [{ timeline }] } });
    renderApp(<RankTab />);
    fireEvent.press(screen.getByText(column));
    fireEvent.press(await screen.findByLabelText('无名'));
    const card = within(await screen.findByTestId('rank-card'));
    await card.findByText(/无名/);
    expect(card.queryByText(/undefined|NaN/)).toBeNull();
  },
);

test('a card without the configuration can load it again', async () => {
  const timeline = makePost({ content: '冰箭', extra: '{"id":7}' });
  const server = fakeServer({}, { [SocialApi.GetCustomRank]: { data: [{ timeline }] } });
  renderApp(<RankTab />);
  fireEvent.press(screen.getByText('技能'));
  fireEvent.press(await screen.findByLabelText('冰箭'));
  const retry = await screen.findByText('加载失败，点击重试');
  const skill = { name: '冰箭', desc: '冻住敌人' };
  server.commands.get_kv_config = ok({ skill_cfg_for_bdrank: { cfg: { 7: skill } } });
  fireEvent.press(retry);
  await screen.findByText('冻住敌人');
});
