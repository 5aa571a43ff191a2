import { AccountChanged, insteadOfFailure } from '@/core/activeLogin';
import { CATEGORY } from '@/core/enums/content';
import { ECode } from '@/core/enums/replyCode';
import { log } from '@/core/log';
import { queryClient } from '@/core/queries';
import type { SaveHistoryRow } from '@/core/records/builds';
import type { BuildInfo } from '@/core/records/equipment';
import type { TimelineItem } from '@/core/records/social';
import { requiredData } from '@/core/replyData';
import { showToast } from '@/core/toast';
import { addOrRemoveMessageToFavorite } from '@/data/social/commands';
import { isDoneBefore, sendAgainIfLate } from '@/data/social/sendOnce';
import { changePostEverywhere, postKey, removeFromTimeline } from '@/data/timeline/patch';
import type { ShareBDPayload } from '@/store/slices/modal';
import { getAppUid } from '@/store/slices/user';
import { store } from '@/store/store';

import { deleteSaveBdRecord, getSimpleBuildInfoByBuildId } from './commands';
import { favouritesOf, formatContentInfo, readExtra } from './content';
import { isSaveGone, removeOneSaveItem } from './saveHistory';
import { favoriteTimelineKey } from './userTimelines';

/** Reports whether the service made the change; the cached lists follow it. */
async function changeFavorite(post: TimelineItem, isFavorite: boolean): Promise<boolean> {
  const { message_id } = post;
  const request = { message_id, delete: !isFavorite, category: CATEGORY.BD };
  if (!(await sendAgainIfLate(() => addOrRemoveMessageToFavorite(request)))) return false;
  const favourite_count = Math.max(0, favouritesOf(post) + (isFavorite ? 1 : -1));
  changePostEverywhere(message_id, ({ config_server }) => ({
    added_favourite: isFavorite,
    favourite_count,
    config_server: { ...config_server, favourite_count },
  }));
  return true;
}

const ownFavoritesKey = () => favoriteTimelineKey(String(getAppUid(store.getState())), CATEGORY.BD);

/** The favourite button of a detail screen. */
export async function toggleFavorite(post: TimelineItem): Promise<void> {
  try {
    if (!(await changeFavorite(post, !post.added_favourite))) return;
  } catch (error) {
    if (error instanceof AccountChanged) return;
    log.info('favourite failed', error);
    showToast(isDoneBefore(error) ? '已经操作过了' : '操作失败，请重试');
    // Lost or made before: either way the service knows better than this copy.
    void queryClient.invalidateQueries({ queryKey: postKey(post.message_id) });
  }
  void queryClient.invalidateQueries({ queryKey: ownFavoritesKey() });
}

// What a player removes from their own lists. Each reports whether the entry is gone; one that was removed before is.

export async function removeFavorite(post: TimelineItem): Promise<boolean> {
  const isGone = await changeFavorite(post, false).catch((error: unknown) => {
    if (isDoneBefore(error)) return true;
    throw error;
  });
  if (isGone) removeFromTimeline(ownFavoritesKey(), post);
  return isGone;
}

export async function deleteSaveRecord(record: SaveHistoryRow): Promise<boolean> {
  const reply = await deleteSaveBdRecord({ id: record.id }).catch(insteadOfFailure(null));
  if (reply?.code !== ECode.OK) return isSaveGone(record);
  await removeOneSaveItem(record);
  return true;
}

/** What the share picture of a build shows. */
export function toSharePayload(post: TimelineItem, buildInfo: BuildInfo): ShareBDPayload {
  const { buildid, contentInfo } = readExtra(post);
  const { user, message_id: messageId = '', category = '' } = post;
  return {
    buildInfo,
    contentInfo: formatContentInfo(contentInfo),
    curBDDetail: { user, buildId: buildid ?? '', messageId, category },
  };
}

export async function loadSharePayload(post: TimelineItem): Promise<ShareBDPayload> {
  const request = { buildid: readExtra(post).buildid, messageId: post.message_id };
  return toSharePayload(post, requiredData(await getSimpleBuildInfoByBuildId(request)));
}
