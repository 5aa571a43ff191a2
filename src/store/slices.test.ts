import type { GameRole, UserProfile } from '@/core/records/account';
import type { TimelineItem } from '@/core/records/social';

import { pushBlockedArticleId } from './slices/appConfig';
import * as comments from './slices/comments';
import * as newsCreate from './slices/newsCreate';
import * as user from './slices/user';
import { createAppStore } from './store';

jest.mock('@/core/reportLog', () => ({ reportLog: jest.fn() }));

const post = (fields: Partial<TimelineItem>) => ({ message_id: '1', ...fields }) as TimelineItem;
let store: ReturnType<typeof createAppStore>;
beforeEach(() => {
  store = createAppStore();
});

describe('the default role', () => {
  const role = (name: string, defaultRole?: boolean, lastLoginTime?: number) =>
    ({ name, defaultRole, lastLoginTime }) as GameRole;

  test.each([
    ['the last one marked', [role('a', true), role('b', false, 9), role('c', true)], 'c'],
    [
      'the first of those played last',
      [role('a', false, 5), role('b', false, 9), role('c', false, 9)],
      'b',
    ],
    ['none when nothing tells', [role('a'), role('b', false, 0)], undefined],
    ['none of no roles', [], undefined],
  ])('is %s', (_case, avatars, name) => {
    store.dispatch(user.updateAvatars({ avatars }));
    expect(user.getDefaultRole(store.getState())?.name).toBe(name);
  });
});

test('an account without a number is a guest, and logging out keeps the role error', () => {
  store.dispatch(user.setUserInfo({ appuid: 0 } as UserProfile));
  expect(user.getAppUid(store.getState())).toBeUndefined();
  store.dispatch(user.updateAvatars({ avatars: [], error: 'busy' }));
  store.dispatch(user.clearUserInfo());
  expect(store.getState().user).toEqual({ avatars: [], avatarError: 'busy', userInfo: null });
});

test('an article is hidden once', () => {
  store.dispatch(pushBlockedArticleId(['y']));
  store.dispatch(pushBlockedArticleId(['x', 'y', 'x']));
  expect(store.getState().appConfig.blockedArticleIds).toEqual(['y', 'x']);
});

test('the comment sheet opens only for a comment', () => {
  const open = comments.setCommentActionSheet({ show: true, from: 'newDetail' });
  store.dispatch(open);
  expect(comments.getShowCommentActionSheet(store.getState())).toBeNull();
  store.dispatch(comments.setCurOperateComment({ index: 0, item: {} as never }));
  store.dispatch(open);
  expect(comments.getShowCommentActionSheet(store.getState())?.show).toBe(true);
});

describe('the composer', () => {
  const { updateNewsInfo, updateReplyedTimeLine, resumeDraft, resetNewsInfo } = newsCreate;
  const draft = () => newsCreate.getCreateNewsInfo(store.getState());

  test('a reset draft is new', () => {
    store.dispatch(newsCreate.updateActInfo({ actId: '7', actType: '3' }));
    store.dispatch(newsCreate.updateInviteDetail({ roleId: 4, playTime: ['深夜'] }));
    store.dispatch(newsCreate.pushNewsInfoMedias({ url: 'u', name: 'n' }));
    store.dispatch(resetNewsInfo());
    const { actInfo, inviteDetail, newsInfo } = store.getState().newsCreate;
    expect(actInfo).toEqual({ actId: '' });
    expect(inviteDetail).toMatchObject({ playTime: ['上午'], playMode: ['PVP'] });
    expect(inviteDetail).not.toHaveProperty('roleId');
    expect(newsInfo.medias).toEqual([]);
  });

  test('a repost leaves the saved draft of a post alone', () => {
    const medias = [{ url: 'u', name: 'n' }];
    store.dispatch(updateNewsInfo({ content: 'my post', medias }));
    const reposted = post({ content: 'before' });
    store.dispatch(updateReplyedTimeLine(reposted));
    reposted.content = 'after';
    expect(draft()).toMatchObject({
      content: '转发动态',
      medias: [],
      replyedTimeline: { content: 'before' },
    });

    store.dispatch(updateNewsInfo({ content: 'my repost' }));
    store.dispatch(resumeDraft());
    expect(draft()).toMatchObject({ content: 'my post', medias, replyedTimeline: null });

    store.dispatch(resetNewsInfo());
    store.dispatch(resumeDraft());
    expect(draft().content).toBe('my repost');
    store.dispatch(resetNewsInfo());
    store.dispatch(resumeDraft());
    expect(draft()).toMatchObject({ content: '', replyedTimeline: null });
  });
});
