import { fireEvent, screen } from '@testing-library/react-native';

import { SocialApi } from '@/data/social/socialApi';
import { getUnReadNotifyCountInfo, setUnReadNotifyCountInfo } from '@/store/slices/notify';
import { store } from '@/store/store';
import { fakeServer, ok } from '@/testing/fakeServer';
import { makeProfile, makeUser } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { NotifyFollowScreen, NotifyLikeScreen } from './NotifyListScreens';

const counts = () => getUnReadNotifyCountInfo(store.getState());

test('a failed load offers a retry and keeps the unread count until it succeeds', async () => {
  const server = fakeServer();
  store.dispatch(setUnReadNotifyCountInfo({ like: 3, comment: 2 }));
  renderApp(<NotifyLikeScreen />, { user: makeProfile() });
  await screen.findByText('加载失败');
  expect(counts().like).toBe(3);

  server.social[SocialApi.GetNotifyV2] = { data: { notifies: null } };
  fireEvent.press(screen.getByText(/重/));
  await screen.findByText('您还没有收到消息哦');
  expect(counts()).toMatchObject({ like: 0, comment: 2 });
});

test('each follower has one row, named by the id when there is no nickname', async () => {
  const notifies = ['8', '9', '8', undefined].map((aid, notify_id) => ({
    notify_id,
    user: aid && makeUser({ aid }),
  }));
  fakeServer(
    { user_otherinfo: ({ appuid }) => ok({ userinfo: makeProfile({ appuid, nickname: '' }) }) },
    {
      [SocialApi.GetNotifyV2]: { data: { notifies } },
      [SocialApi.GetUser]: ({ aid }) => ({ data: { relation: aid === '8' ? '2' : '3' } }),
    },
  );
  renderApp(<NotifyFollowScreen />, { user: makeProfile() });
  await screen.findByText('已互关');
  const rows = screen.getAllByTestId('follow-row');
  expect(rows).toHaveLength(2);
  expect(rows[0]).toHaveTextContent('8这个人什么也没说+ 回关');
});
