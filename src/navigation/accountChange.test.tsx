import { act, fireEvent, screen } from '@testing-library/react-native';

import { useBottomComment } from '@/components/comments/reply/useBottomComment';
import { setActiveAccount } from '@/core/activeLogin';
import { BUS_EVENT_LOGOUT, EventBus } from '@/core/eventBus';
import { queryClient } from '@/core/queries';
import { getFeedbackUrl } from '@/core/settings';
import { writeStorage } from '@/core/storage';
import { STORAGE_KEY_CLIENTSN, STORAGE_KEY_TOKEN } from '@/core/storageKeys';
import { getToasts } from '@/core/toast';
import { DeleteAccountAction } from '@/data/account/deletion';
import { createBd } from '@/data/builds/newBuild';
import { operateComment } from '@/data/comments/operateComment';
import { NOTHING_SHARED, useSetDailyRankSwitch } from '@/data/records/sharing';
import { SocialApi } from '@/data/social/socialApi';
import { sendAppFeedback } from '@/data/support/sendFeedback';
import { useLinkParse } from '@/hooks/useLinkParse';
import { usePostTimeline } from '@/screens/community/usePostTimeline';
import { PersonNickEditScreen } from '@/screens/personCenter/profile/PersonNickEditScreen';
import { useSetDefaultRole } from '@/screens/role/MyAvatarScreen/useSetDefaultRole';
import { useDeletion } from '@/screens/settings/DeleteAccountScreen/useDeletion';
import { useCheckInAct } from '@/screens/tool/shared/useCheckInAct';
import { updateNewsInfo } from '@/store/slices/newsCreate';
import { store } from '@/store/store';
import { fakeServer, lateReply, ok } from '@/testing/fakeServer';
import { makeComment, makeProfile } from '@/testing/records';
import { renderApp, renderAppHook } from '@/testing/renderApp';

jest.mock('@/platform/secureStore', () => ({
  secureStore: require('@/platform/keyValueStorage').keyValueStorage,
}));

const mockLinkToScreen = jest.fn();
jest.mock('@/hooks/useLinkToScreen', () => ({ useLinkToScreen: () => mockLinkToScreen }));

const player = { user: makeProfile({ appuid: 7 }) };
const SENT = ok({
  message_id: '1',
  comment_id: '1',
  userinfo: player.user,
  token: 'for 7',
  rewards: [{ items: [] }],
});

type Server = ReturnType<typeof fakeServer>;

interface Action {
  /** The command whose reply comes after the change. */
  late: string | SocialApi;
  start: (server: Server) => unknown;
  /** What the reply must not do to another account. */
  hasEffect: (server: Server) => unknown;
}

const renderHookOf = <Result,>(hook: () => Result) => renderAppHook(hook, player).result.current;

function startPost() {
  store.dispatch(updateNewsInfo({ content: '今晚开荒' }));
  const { createTimeLine } = renderHookOf(usePostTimeline);
  act(() => void createTimeLine(store.getState().newsCreate.newsInfo).catch(() => {}));
}

const onLogout = jest.fn();
const ACTIONS: Record<string, Action> = {
  'a nickname during its word check': {
    late: SocialApi.DoEnvSDK,
    start: () => {
      renderApp(<PersonNickEditScreen />, player);
      fireEvent.changeText(screen.getByLabelText('昵称'), '新名字');
      fireEvent.press(screen.getByLabelText('保存'));
    },
    hasEffect: (server) => server.sent('user_update_info').length,
  },
  'a post during its word check': {
    late: SocialApi.DoEnvSDK,
    start: startPost,
    hasEffect: (server) => server.sent(SocialApi.PostTimeline).length,
  },
  'a post that has been sent': {
    late: SocialApi.PostTimeline,
    start: startPost,
    hasEffect: () => getToasts().length,
  },
  'a post while its lost copy is looked for': {
    late: SocialApi.GetTimelineList,
    start: async ({ social }) => {
      social[SocialApi.PostTimeline] = () =>
        Promise.reject(new TypeError('Network request failed'));
      store.dispatch(updateNewsInfo({ content: '再发一次' }));
      const { createTimeLine } = renderHookOf(usePostTimeline);
      const draft = store.getState().newsCreate.newsInfo;
      await act(() => createTimeLine(draft));
      social[SocialApi.PostTimeline] = SENT;
      act(() => void createTimeLine(draft).catch(() => {}));
    },
    hasEffect: (server) => server.sent(SocialApi.PostTimeline).length > 1,
  },
  'a build': {
    late: 'build_post',
    start: () => {
      const draft = { title: '速刷', content: '', topics: [], medias: [] };
      const card = { url: 'card.png', extra: { w: '646', h: '232' } };
      void createBd({ draft, card, snapshotid: '1' });
    },
    hasEffect: () => getToasts().length,
  },
  'a comment': {
    late: SocialApi.PostComment,
    start: () => {
      const { result } = renderAppHook(
        () => useBottomComment({ variant: 'community', id: '1' }),
        player,
      );
      act(() => result.current.changeText('门开了'));
      act(() => void result.current.publish());
    },
    hasEffect: () => getToasts().length,
  },
  'the deletion of a comment': {
    late: SocialApi.DeleteComment,
    start: () => void operateComment({ onRemoved() {} }).remove(makeComment()),
    hasEffect: () => getToasts().length,
  },
  'feedback during its word check': {
    late: SocialApi.DoEnvSDK,
    start: () => void sendAppFeedback({ uid: 1, msg: '图标太小' }, '').catch(() => {}),
    hasEffect: (server) => server.sent('user_feedback').length,
  },
  'the deletion of the account': {
    late: 'accountdel_delete',
    start: () => {
      EventBus.on(BUS_EVENT_LOGOUT, onLogout);
      const { result, navigation } = renderAppHook(useDeletion, {
        ...player,
        route: 'deleteAccountScreen',
      });
      result.current.requestDeletion(DeleteAccountAction.AT_ONCE).catch(() => {});
      act(() => navigation.goBack());
    },
    hasEffect: () => onLogout.mock.calls.length + getToasts().length,
  },
  'the choice of a default role': {
    late: 'user_set_default_role',
    start: () => {
      const setDefault = renderHookOf(useSetDefaultRole);
      act(() => void setDefault(701));
    },
    hasEffect: () => getToasts().length,
  },
  'a page that opens with a token': {
    late: 'user_get_login_token_for_activity',
    start: async () => {
      await writeStorage(STORAGE_KEY_CLIENTSN, 'serial');
      await writeStorage(STORAGE_KEY_TOKEN, 'login of 7');
      void renderHookOf(useLinkParse)(getFeedbackUrl());
    },
    hasEffect: () => mockLinkToScreen.mock.calls.length,
  },
  'a change of the shared data': {
    late: 'privacy_set_daily_report_rank_switch',
    start: () => {
      queryClient.setQueryData(['getDailyRankSwitch'], NOTHING_SHARED);
      const { mutateAsync } = renderHookOf(useSetDailyRankSwitch);
      act(() => void mutateAsync({ ...NOTHING_SHARED, uids: [701] }).catch(() => {}));
    },
    hasEffect: () =>
      queryClient.getQueryData<typeof NOTHING_SHARED>(['getDailyRankSwitch'])?.uids?.length,
  },
  'a purchase': {
    late: 'checkin_atv_buy',
    start: () => {
      const { onBuy } = renderHookOf(() => useCheckInAct(2026, 6));
      act(() => void onBuy({ id: 1 } as never));
    },
    hasEffect: () => screen.queryByText('兑换成功'),
  },
};

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

// A purchase without a reply waits for its booking for a minute, and would keep Jest running.
jest.useFakeTimers({ advanceTimers: true });
beforeEach(() => {
  jest.clearAllMocks();
  setActiveAccount('7');
});
afterEach(() => {
  EventBus.removeAllListeners(BUS_EVENT_LOGOUT);
  setActiveAccount('');
});

describe.each(Object.entries(ACTIONS))('%s', (_name, { late, start, hasEffect }) => {
  test.each([
    ['goes on for its own player', '7', true],
    ['ends when another account logs in', '8', false],
  ])('%s', async (_case, account, goesOn) => {
    const reply = lateReply();
    const server = fakeServer(
      { user_update_info: SENT, user_feedback: SENT },
      { [SocialApi.DoEnvSDK]: { code: 200 }, [SocialApi.PostTimeline]: SENT },
    );
    Object.assign(typeof late === 'string' ? server.commands : server.social, {
      [late]: () => reply.promise,
    });
    await start(server);
    await settle();
    expect(server.sent(late)).toHaveLength(1);
    expect(hasEffect(server)).toBeFalsy();

    setActiveAccount(account);
    reply.resolve(SENT);
    await settle();
    expect(!!hasEffect(server)).toBe(goesOn);
  });
});
