import { CATEGORY } from '@/core/enums/content';
import { ECode } from '@/core/enums/replyCode';
import { log } from '@/core/log';
import { queryClient } from '@/core/queries';
import type { SaveHistoryRow } from '@/core/records/builds';
import type { BuildInfo } from '@/core/records/equipment';
import type { TimelineItem } from '@/core/records/social';
import { requiredData } from '@/core/replyData';
import { showToast } from '@/core/toast';
import { addOrRemoveMessageToFavorite, deleteTimeLine } from '@/data/social/commands';
import {
  changePostEverywhere,
  removeOneTimeline,
  removePostEverywhere,
} from '@/data/timeline/patch';
import { SocialErrorCode } from '@/social/sdk/codes';
import type { ShareBDPayload } from '@/store/slices/modal';
import { getAppUid } from '@/store/slices/user';
import { store } from '@/store/store';

import { deleteSaveBdRecord, getSimpleBuildInfoByBuildId } from './commands';
import { formatContentInfo, readExtra } from './content';
import { removeOneSaveItem } from './saveHistory';
import { favoriteTimelineKey } from './userTimelines';

// What a player does to the entries of their own lists. Each reports whether the entry is gone.

export async function deleteBuild(post: TimelineItem): Promise<boolean> {
  if (!(await deleteTimeLine({ message_id: post.message_id }))) return false;
  removePostEverywhere(post);
  return true;
}

/** Reports whether the service made the change; the cached lists follow it. */
async function changeFavorite(post: TimelineItem, isFavorite: boolean): Promise<boolean> {
  const { message_id } = post;
  const request = { message_id, delete: !isFavorite, category: CATEGORY.BD };
  if (!(await addOrRemoveMessageToFavorite(request))) return false;
  const before = Number(post.config_server?.favourite_count) || 0;
  const favourite_count = Math.max(0, before + (isFavorite ? 1 : -1));
  changePostEverywhere(message_id, ({ config_server }) => ({
    added_favourite: isFavorite,
    favourite_count,
    config_server: { ...config_server, favourite_count },
  }));
  return true;
}

/** The favourite button of a detail screen. */
export async function toggleFavorite(post: TimelineItem): Promise<void> {
  try {
    if (!(await changeFavorite(post, !post.added_favourite))) return;
  } catch (error) {
    const isDoneBefore = (error as { code?: number }).code === SocialErrorCode.BAD_REQUEST;
    if (isDoneBefore) showToast('已经操作过了');
    else log.info('favourite failed', error);
    return;
  }
  const aid = String(getAppUid(store.getState()));
  void queryClient.invalidateQueries({ queryKey: favoriteTimelineKey(aid, CATEGORY.BD) });
}

export async function removeFavorite(post: TimelineItem): Promise<boolean> {
  if (!(await changeFavorite(post, false))) return false;
  removeOneTimeline({ deleteItem: post });
  return true;
}

export async function deleteSaveRecord(record: SaveHistoryRow): Promise<boolean> {
  const { code } = await deleteSaveBdRecord({ id: record.id });
  if (code !== ECode.OK) return false;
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
