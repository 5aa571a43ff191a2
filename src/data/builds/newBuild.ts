import { useQuery } from '@tanstack/react-query';

import { AccountChanged } from '@/core/activeLogin';
import { BD_SORT_TYPE } from '@/core/enums/bdSortType';
import { CAREER_ALL } from '@/core/enums/career';
import { CATEGORY, MEDIA_TYPE } from '@/core/enums/content';
import { BUS_EVENT_LOGOUT, EventBus } from '@/core/eventBus';
import { listOf } from '@/core/listOf';
import { log } from '@/core/log';
import { toPublishedMedias } from '@/core/mediaFile';
import { queryClient } from '@/core/queries';
import type { GameRole } from '@/core/records/account';
import type { BuildPostRecord } from '@/core/records/builds';
import { writeStorage } from '@/core/storage';
import { STORAGE_KEY_BD_CREATE_TIME } from '@/core/storageKeys';
import { showToast } from '@/core/toast';
import { getTimeLine } from '@/data/social/commands';
import { IContentInfoType } from '@/data/social/contentInfoType';
import { sendOnce } from '@/data/social/sendOnce';
import { isTooEarly } from '@/data/timeline/isTooEarly';
import { addToTimeline } from '@/data/timeline/patch';
import { findPosted, urlsOf } from '@/data/timeline/postOnce';
import { SocialErrorCode } from '@/social/sdk/codes';
import { getFilterCareerId, type CreatedBdInfo } from '@/store/slices/bd';
import { getIpInfo } from '@/store/slices/runtime';
import { getAppUid } from '@/store/slices/user';
import { store } from '@/store/store';

import { avatarBuildPost, getBdTag } from './commands';
import { insertTitle, insertTopic } from './content';
import { timelineByColumnKey } from './queries';
import { userTimelineKey } from './userTimelines';

export interface NewBuild {
  draft: CreatedBdInfo;
  /** The uploaded picture of the snapshot's card. */
  card: BuildPostRecord['media_url'][number];
  snapshotid: string;
  /** Whose equipment the snapshot holds, and from which library. */
  role?: Pick<GameRole, 'uid' | 'careerId'>;
  gameIndex?: number;
}

export const useRecommendedTopics = () =>
  useQuery({
    queryKey: ['bd_bdtag_get'],
    queryFn: async () => listOf((await getBdTag()).data?.rows),
  }).data ?? [];

function toRecord({ draft, card, snapshotid }: NewBuild): BuildPostRecord {
  const { title, content, topics, medias } = draft;
  const contentInfo = [
    { type: IContentInfoType.TITLE, text: title },
    ...topics.map(({ name, id }) => ({ type: IContentInfoType.TOPIC, text: name, params: { id } })),
    { type: IContentInfoType.TEXT, text: content },
  ];
  return {
    content: insertTitle(title, insertTopic(topics, content)),
    media_type: MEDIA_TYPE.PICTURE,
    media_url: [card, ...toPublishedMedias(medias).map(({ url, extra }) => ({ url, extra }))],
    extra: { contentInfo, bdId: '', ipInfo: getIpInfo(store.getState()) ?? undefined },
    snapshotid,
    others: {
      title,
      topics: topics.slice(1).map(({ name, id }) => name || id || ''),
      media: card.url,
    },
  };
}

/** Resolves to the post's id. A retry after a lost reply finds the post in place of sending it again. */
function send(build: NewBuild) {
  const record = toRecord(build);
  const author = { aid: String(getAppUid(store.getState())), category: CATEGORY.BD };
  // Not the card or the snapshot's id: a retry of the same draft can have new ones.
  const describe = ({
    content,
    media_url,
  }: {
    content?: string;
    media_url?: { url: string }[] | null;
  }) => `${content?.trim()} ${urlsOf(media_url?.slice(1))}`;
  return sendOnce({
    key: JSON.stringify([author.aid, build.role?.uid, build.gameIndex, describe(record)]),
    send: async () => {
      const { code, message, data } = (await avatarBuildPost(record)) ?? {};
      if (!data?.message_id) throw Object.assign(new Error(message), { code });
      return data.message_id;
    },
    findCopies: () => findPosted(author, (post) => describe(post) === describe(record)),
  });
}

function showFailure(error: Error & { code?: number }) {
  if (error instanceof AccountChanged) return;
  const { code, message = '' } = error;
  log.info('build not published', code, message);
  if (code !== SocialErrorCode.UNAUTHORIZED) return showToast('配装发布失败');
  const reason = message.includes('forbidden to login') ? '账号异常' : '登录过期';
  showToast(`${reason}，配装发布失败，请重新登录`);
  EventBus.emit(BUS_EVENT_LOGOUT);
}

/** Never fails: the post exists by now, whatever becomes of the lists. */
async function showInLists(message_id: string, careerId?: number) {
  const state = store.getState();
  const ownKey = userTimelineKey(String(getAppUid(state)), CATEGORY.BD);
  void queryClient.invalidateQueries({ queryKey: ownKey });
  const filter = getFilterCareerId(state);
  if (filter !== CAREER_ALL && filter !== careerId) return;

  const cacheKey = timelineByColumnKey(filter, CATEGORY.BD, BD_SORT_TYPE.LASTEST);
  const newItem = await getTimeLine({ message_id }).catch(() => null);
  if (newItem?.message_id) addToTimeline(cacheKey, newItem);
  else void queryClient.invalidateQueries({ queryKey: cacheKey });
  showToast('配装推荐发布成功');
}

/** Reports whether the build was published; a failure has shown its toast. */
export async function createBd(build: NewBuild): Promise<boolean> {
  if (await isTooEarly(STORAGE_KEY_BD_CREATE_TIME)) {
    showToast('发布内容太频繁，请休息一会儿再发布！');
    return false;
  }
  const messageId = await send(build).catch((error: Error) => void showFailure(error));
  if (!messageId) return false;
  writeStorage(STORAGE_KEY_BD_CREATE_TIME, String(Date.now())).catch((error: unknown) =>
    log.error('store the time of a build', error),
  );
  await showInLists(messageId, build.role?.careerId);
  return true;
}
