import { NavigationContainerRefContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { CATEGORY, MEDIA_TYPE } from '@/core/enums/content';
import { BUS_EVENT_LOGOUT, EventBus } from '@/core/eventBus';
import type { TimelineItem } from '@/core/records/social';
import { showToast } from '@/core/toast';
import { doEnvSDK, postComment, postTimeLine, postTimeLineByServer } from '@/data/social/commands';
import { addToTimeline, changeCommentCount, changePostEverywhere } from '@/data/timeline/patch';
import { SocialRequestError } from '@/social/sdk/errors';
import {
  dropAccountDrafts,
  getCreateNewsInfo,
  getIsPosting,
  resetNewsInfo,
  resumeDraft,
  updateActInfo,
  updateInviteDetail,
  updateNewsInfo,
  updateReplyedTimeLine,
} from '@/store/slices/newsCreate';
import { setUserInfo } from '@/store/slices/user';
import { store } from '@/store/store';

import { usePostTimeline } from './usePostTimeline';

const mockNavigation = { canGoBack: () => true, goBack: jest.fn() };
const mockLinkTo = jest.fn();

jest.mock('@/core/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/data/social/commands');
jest.mock('@/data/timeline/patch');
jest.mock('@/hooks/useLinkToScreen', () => ({ useLinkToScreen: () => mockLinkTo }));
jest.mock('@/data/specialTopics/queries', () => ({
  SPECIAL_TOPIC_LIST_KEY: 'list',
  useSpecialPageConfig: () => ({
    config: { column: '301', category: 'gamespecial', actType: '3' },
  }),
  useSpecialConfigList: () => ({}),
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));

const route = { key: 'composer', name: 'addNewsScreen' };
const container = { getRootState: () => ({ index: 0, routes: [{ ...route }] }) };
const wrapper = ({ children }: { children: ReactNode }) => (
  <NavigationContainerRefContext value={container as any}>
    <Provider store={store}>{children}</Provider>
  </NavigationContainerRefContext>
);

const toasts = () => jest.mocked(showToast).mock.calls.map(([text]) => text);
const draft = () => getCreateNewsInfo(store.getState());
const post = async (sent = draft()) => {
  const { result } = renderHook(() => usePostTimeline(), { wrapper });
  await act(() => result.current.createTimeLine(sent).catch(() => {}));
};
const repostOf = (quoted: Partial<TimelineItem>) =>
  store.dispatch(updateReplyedTimeLine(quoted as TimelineItem));

beforeEach(() => {
  jest.clearAllMocks();
  Object.assign(route, { key: 'composer', name: 'addNewsScreen' });
  jest.mocked(doEnvSDK).mockResolvedValue(true);
  jest.mocked(postTimeLine).mockResolvedValue({ data: { message_id: 'new' } });
  store.dispatch(setUserInfo({ appuid: 7, nickname: '岑', headurl: '' }));
  store.dispatch(dropAccountDrafts());
  store.dispatch(updateNewsInfo({ content: '正文' }));
});

test('local file details are shown in the list but never sent', async () => {
  const media = JSON.stringify({ uri: 'file:///a.png', fileName: 'a.png', exif: { gps: 1 } });
  const medias = [{ url: 'https://files.test/a', name: 'a.png', extra: { w: '9', media } }];
  const topics = ['甲', '乙'].map((name) => ({ name, total_hot_count: 1 }));
  store.dispatch(updateNewsInfo({ topics, medias, newsType: MEDIA_TYPE.PICTURE }));
  await post();

  const [sent] = jest.mocked(postTimeLine).mock.calls[0];
  expect(sent).toMatchObject({ content: '#甲# #乙#正文', aid: '7', reply_to_timeline: '' });
  expect(JSON.stringify(sent)).not.toMatch(/file:|gps/);
  const [, newItem] = jest.mocked(addToTimeline).mock.calls[0];
  expect(newItem).toMatchObject({ message_id: 'new', media_url: [{ url: 'file:///a.png' }] });
  expect(draft().content).toBe('');
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});

test('the repost of a repost names both, and comments on the nearer one', async () => {
  repostOf({ message_id: 'near', reply_to_timeline: { message_id: 'root' } as TimelineItem });
  store.dispatch(updateNewsInfo({ isSyncToComment: true }));
  jest.mocked(postComment).mockRejectedValue(new SocialRequestError('no', 40037));
  await post();
  expect(jest.mocked(postTimeLine).mock.calls[0][0]).toMatchObject({
    reply_to_timeline: 'root',
    reply_to_direct_timeline: 'near',
  });
  expect(jest.mocked(postComment).mock.calls[0][0]).toMatchObject({ message_id: 'near' });
  expect(jest.mocked(addToTimeline).mock.calls[0][1]).toMatchObject({
    reply_to_timeline: { message_id: 'root' },
  });
  const [id, count] = jest.mocked(changePostEverywhere).mock.calls[0];
  expect(id).toBe('near');
  expect(count({ reply_count: 5 } as TimelineItem)).toEqual({ reply_count: 6, comment_count: 1 });
  expect(toasts()).toEqual(['转发动态成功', '同步到评论失败']);
  expect(changeCommentCount).toHaveBeenCalledWith('near', -1);
  store.dispatch(resumeDraft());
  expect(draft().content).toBe('正文');
});

test('a one-tap repost leaves the saved repost draft of the same post alone', async () => {
  repostOf({ message_id: 'm' });
  store.dispatch(updateNewsInfo({ content: '想了很久的话' }));
  await post({ ...draft(), content: '转发动态' });
  expect(toasts()).toEqual(['转发动态成功']);
  expect(draft().content).toBe('想了很久的话');
});

test.each([
  ['no answer', new SocialRequestError('Request Timeout', 408), '动态发布失败'],
  ['a refused login', new SocialRequestError('no', 40003), '登录过期，动态发布失败，请重新登录'],
  [
    'a blocked account',
    new SocialRequestError('forbidden to login', 40003),
    '账号异常，动态发布失败，请重新登录',
  ],
])('after %s the draft is still there', async (_case, error, toast) => {
  const logout = jest.fn();
  EventBus.once(BUS_EVENT_LOGOUT, logout);
  jest.mocked(postTimeLine).mockRejectedValue(error);
  await post();
  expect(toasts()).toEqual([toast]);
  expect(logout).toHaveBeenCalledTimes(error.code === 40003 ? 1 : 0);
  expect([draft().content, getIsPosting(store.getState())]).toEqual(['正文', false]);
  expect(mockNavigation.goBack).not.toHaveBeenCalled();
  EventBus.removeAllListeners(BUS_EVENT_LOGOUT);
});

test('refused words are not sent', async () => {
  jest.mocked(doEnvSDK).mockResolvedValue(false);
  await post();
  expect(toasts()).toEqual(['内容包含敏感词，无法发布，请修改后重新发布']);
  expect(postTimeLine).not.toHaveBeenCalled();
});

test('a late reply drops its own draft and leaves the player where they are', async () => {
  jest.mocked(postTimeLine).mockImplementation(async () => {
    route.key = 'elsewhere';
    repostOf({ message_id: 'm' });
    return { data: { message_id: 'new' } };
  });
  await post();
  expect(mockNavigation.goBack).not.toHaveBeenCalled();
  expect(draft().content).toBe('转发动态');
  store.dispatch(resetNewsInfo());
  store.dispatch(resumeDraft());
  expect(draft().content).toBe('');
});

describe('for an event', () => {
  beforeEach(() => {
    store.dispatch(updateNewsInfo({ category: CATEGORY.GAMESPECIAL, columns: ['301'] }));
    store.dispatch(updateActInfo({ actId: '301', actType: '3' }));
  });

  test('an invitation needs its code', async () => {
    await post();
    expect(toasts()).toEqual(['未获取到邀请码，请使用角色""登录游戏，并生成邀请码']);
    expect(postTimeLineByServer).not.toHaveBeenCalled();
  });

  test.each([
    ['a code', { data: { message_id: 'new' } }, '动态发布成功', 1],
    ['no id in the reply', { data: {} }, '动态发布失败', 0],
  ])('with %s', async (_case, reply, toast, pages) => {
    store.dispatch(updateInviteDetail({ inviteCode: 'AB12' }));
    jest.mocked(postTimeLineByServer).mockResolvedValue(reply as any);
    await post();
    expect(jest.mocked(postTimeLineByServer).mock.calls[0][0]).toMatchObject({
      columns: ['301'],
      extra: { actInfo: { actType: '3', inviteDetail: { inviteCode: 'AB12' } } },
    });
    expect(toasts()).toEqual([toast]);
    expect(mockLinkTo).toHaveBeenCalledTimes(pages);
  });
});
