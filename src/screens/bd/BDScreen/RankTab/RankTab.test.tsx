import { fireEvent, screen, within } from '@testing-library/react-native';

import { SocialApi } from '@/data/social/socialApi';
import { fakeServer } from '@/testing/fakeServer';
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
    expect(card.getByText(/无名/)).toBeTruthy();
    expect(card.queryByText(/undefined|NaN/)).toBeNull();
  },
);
