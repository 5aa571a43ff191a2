import { NavigationContainerRefContext } from '@react-navigation/native';
import { useContext, useState } from 'react';

import { ActType } from '@/core/enums/actType';
import { CATEGORY } from '@/core/enums/content';
import { BUS_EVENT_LOGOUT, BUS_EVENT_NEWS_CREATE_SUCCESS, EventBus } from '@/core/eventBus';
import { log } from '@/core/log';
import type { ActInfo } from '@/core/records/social';
import { setStorageItem } from '@/core/storage';
import { STORAGE_KEY_NEWS_CREATE_TIME } from '@/core/storageKeys';
import { textForPlayer } from '@/core/textForPlayer';
import { showToast } from '@/core/toast';
import { CacheKey } from '@/data/social/cacheKey';
import { doEnvSDK, postTimeLine, postTimeLineByServer } from '@/data/social/commands';
import { REFUSED_WORDS } from '@/data/social/refusedWords';
import {
  toEventTimeline,
  toLocalPost,
  toNewTimeline,
  type Author,
  type PostDraft,
} from '@/data/timeline/newPost';
import { addToTimeline } from '@/data/timeline/patch';
import { postOnce } from '@/data/timeline/postOnce';
import { countRepost, syncToComment } from '@/data/timeline/repost';
import { usePostSuccess } from '@/data/timeline/usePostSuccess';
import { useLinkToScreen } from '@/hooks/useLinkToScreen';
import { useNavigationGoBack } from '@/hooks/useNavigationGoBack';
import { useUserExtra } from '@/hooks/useUserExtra';
import { SocialErrorCode } from '@/social/sdk/codes';
import { getCurrentRole } from '@/store/currentRole';
import { resetNewsInfo, setPosting } from '@/store/slices/newsCreate';
import { store } from '@/store/store';

const FAILED = '动态发布失败';
const LATEST_FEED = [CacheKey.GetTimeLineListByTime, CATEGORY.NEWS];

type State = ReturnType<typeof store.getState>;

function authorOf({ user, runtime }: State): Author {
  if (!user.userInfo) throw new Error(FAILED);
  return { user: user.userInfo, ipInfo: runtime.ipInfo };
}

/** Posts through the social service, and shows the post in the lists at once. */
async function postToCommunity(draft: PostDraft, author: Author, extra: string) {
  const { replyedTimeline, isSyncToComment } = draft;
  const sent = toNewTimeline(draft, author);
  const message_id = await postOnce(sent, postTimeLine);
  if (!message_id) throw new Error(FAILED);
  addToTimeline(LATEST_FEED, toLocalPost(sent, draft, author, { message_id, extra }));
  showToast(replyedTimeline ? '转发动态成功' : '动态发布成功');
  if (!replyedTimeline) return;
  countRepost(replyedTimeline, isSyncToComment);
  if (isSyncToComment) await syncToComment(draft, replyedTimeline, author, extra);
}

/** What an event's post carries besides its text; fails while that is missing. */
function eventInfo(state: State): ActInfo {
  const { actInfo, inviteDetail, newServerTeamDetail } = state.newsCreate;
  if (actInfo.actType === ActType.INVITE && !inviteDetail.inviteCode) {
    const role = getCurrentRole(state, 'communityCreate')?.name ?? '';
    throw new Error(`未获取到邀请码，请使用角色"${role}"登录游戏，并生成邀请码`);
  }
  if (actInfo.actType === ActType.NEW_SERVER_ORDER && !newServerTeamDetail.teamId) {
    throw new Error('未获取到队伍id，请检查内容里的url地址是否正确');
  }
  return {
    ...actInfo,
    inviteDetail: inviteDetail.inviteCode ? inviteDetail : undefined,
    newServerTeamDetail: newServerTeamDetail.teamId ? newServerTeamDetail : undefined,
  };
}

async function postToEvent(draft: PostDraft, author: Author, actInfo: ActInfo) {
  const message_id = await postOnce(toEventTimeline(draft, author, actInfo), postTimeLineByServer);
  if (!message_id) throw new Error(FAILED);
  showToast('动态发布成功');
  EventBus.emit(BUS_EVENT_NEWS_CREATE_SUCCESS, { actType: actInfo.actType });
}

function tellFailure(error: { message?: string; code?: number }) {
  const { message = '', code } = error;
  log.error('动态发布失败:', message);
  if (code === SocialErrorCode.UNAUTHORIZED) {
    const reason = message.includes('forbidden to login') ? '账号异常' : '登录过期';
    showToast(`${reason}，动态发布失败，请重新登录`);
    EventBus.emit(BUS_EVENT_LOGOUT);
    return;
  }
  showToast(textForPlayer(error) || FAILED);
}

/** The draft in the composer, when that is what is posted; a one-tap repost has none. */
const draftIdOf = ({ newsCreate }: State, draft: PostDraft) =>
  draft === newsCreate.newsInfo ? newsCreate.draftId : undefined;

/** Returns the event that was posted for, if any; nothing after a failure, which it has already shown. */
async function publish(draft: PostDraft, state: State, extra: string) {
  if (!(await doEnvSDK({ text: draft.content }))) {
    showToast(REFUSED_WORDS);
    throw new Error(REFUSED_WORDS);
  }
  const isCommunity = draft.category === CATEGORY.NEWS;
  try {
    const author = authorOf(state);
    if (isCommunity) await postToCommunity(draft, author, extra);
    else await postToEvent(draft, author, eventInfo(state));
  } catch (error) {
    tellFailure(error as Error);
    return undefined;
  }
  void setStorageItem(STORAGE_KEY_NEWS_CREATE_TIME, Date.now());
  return { actType: isCommunity ? undefined : state.newsCreate.actInfo.actType };
}

type FrontRoute = { key: string; name: string } | undefined;

/** The player may be elsewhere by now; and from a bottom tab there is nothing to leave. */
const canLeave = (start: FrontRoute, front: FrontRoute) =>
  start?.key === front?.key && start?.name !== 'drawerScreen';

/** Publishes drafts, and leaves the screen that they were written on. */
export function usePostTimeline() {
  const [loading, setLoading] = useState(false);
  const extra = useUserExtra();
  const linkToScreen = useLinkToScreen();
  const { navigationGoBack } = useNavigationGoBack();
  const { getPostSuccessBackScreen } = usePostSuccess();
  const container = useContext(NavigationContainerRefContext);

  const frontRoute = () => {
    const state = container?.getRootState();
    return state?.routes[state.index];
  };

  const leave = (actType?: string) => {
    navigationGoBack('newsHomeScreen');
    const { screen, params } = getPostSuccessBackScreen(actType);
    if (screen && frontRoute()?.name !== screen) linkToScreen({ screen, params });
  };

  /**
   * Resolves when done, also after a failure, which it has already shown. Throws for blocked words, and once another
   * account is active.
   */
  const createTimeLine = async (draft: PostDraft) => {
    // A snapshot: the player may start another draft while this one is being sent.
    const state = store.getState();
    const draftId = draftIdOf(state, draft);
    const start = frontRoute();
    const setBusy = (isBusy: boolean) => {
      setLoading(isBusy);
      if (draftId !== undefined) store.dispatch(setPosting(isBusy, draftId));
    };
    setBusy(true);
    const published = await publish(draft, state, extra).finally(() => setBusy(false));
    if (!published) return;
    if (draftId !== undefined) store.dispatch(resetNewsInfo(draftId));
    if (canLeave(start, frontRoute())) leave(published.actType);
  };

  return { createTimeLine, loading };
}
