import { act, fireEvent, screen } from '@testing-library/react-native';

import { LikeButton } from '@/components/user/LikeButton';
import { SocialApi } from '@/data/social/socialApi';
import { fakeServer, lateReply, ok } from '@/testing/fakeServer';
import { makeProfile } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { PersonCenterScreen } from './PersonCenterScreen';

const open = (params?: object) =>
  renderApp(<PersonCenterScreen />, { route: 'personCenterScreen', params, user: makeProfile() });

test("a late profile does not appear on the next player's page", async () => {
  const late = lateReply();
  const profile = (appuid: number) => ok({ userinfo: makeProfile({ appuid }) });
  fakeServer({ user_otherinfo: ({ appuid }) => (appuid === 8 ? late.promise : profile(appuid)) });
  const { navigation } = open({ appuid: '8' });
  await act(async () => navigation.setParams({ appuid: '9' }));
  await screen.findByText('UID: 9');
  await act(async () => late.resolve(profile(8)));
  expect(screen.getByText('UID: 9')).toBeOnTheScreen();
});

test('a profile that failed to load says so, and loads again', async () => {
  const replies = [{ code: 500 }, ok({ userinfo: makeProfile({ appuid: 9 }) })];
  fakeServer({ user_otherinfo: () => replies.shift()! });
  open({ appuid: '9' });
  fireEvent.press(await screen.findByText('加载失败，点击重试'));
  await screen.findByText('UID: 9');
});

test('a player just followed is still followed when the page opens again, even offline', async () => {
  const server = fakeServer(
    { user_otherinfo: ({ appuid }) => ok({ userinfo: makeProfile({ appuid }) }) },
    { [SocialApi.GetUser]: { data: { relation: '2' } }, [SocialApi.FollowUser]: {} },
  );
  const { navigation } = open({ appuid: '9' });
  const follow = await screen.findByText('+ 回关');
  delete server.social[SocialApi.GetUser];
  fireEvent.press(follow);
  await screen.findByText('已互关');
  await act(async () => navigation.setParams({ appuid: '8' }));
  await screen.findByText('UID: 8');
  await act(async () => navigation.setParams({ appuid: '9' }));
  expect(await screen.findByText('已互关')).toBeOnTheScreen();
});

test("a follow shows in the player's own count", async () => {
  const counts = { follow_count: 3 };
  const follow = () => ({ code: 200, count: ++counts.follow_count });
  fakeServer(
    {},
    { [SocialApi.GetUser]: () => ({ data: { ...counts } }), [SocialApi.FollowUser]: follow },
  );
  renderApp(
    <>
      <PersonCenterScreen />
      <LikeButton target="9" />
    </>,
    { route: 'personCenterScreen', user: makeProfile() },
  );
  await screen.findByLabelText('关注 3');
  fireEvent.press(screen.getByText('+ 关注'));
  expect(await screen.findByLabelText('关注 4')).toBeOnTheScreen();
});

test("a link without an id opens the user's page", async () => {
  const server = fakeServer({}, { [SocialApi.GetUser]: { data: { fan_count: 3 } } });
  open();
  await screen.findByLabelText('粉丝 3');
  expect(screen.getByText('编辑资料')).toBeOnTheScreen();
  expect(screen.queryByTestId('record-card')).toBeNull();
  expect(server.sent('user_otherinfo')).toEqual([]);
});

test('a record card that failed to load does not claim that there is no role', async () => {
  const replies = [{ code: 500 }, { code: 701 }];
  fakeServer({
    user_otherinfo: ok({ userinfo: makeProfile({ appuid: 9 }) }),
    avatar_other_latest_role: () => replies.shift()!,
  });
  open({ appuid: '9' });
  const retry = await screen.findByText('加载失败，点击重试');
  expect(screen.queryByText('无角色')).toBeNull();
  fireEvent.press(retry);
  await screen.findByText('无角色');
});
