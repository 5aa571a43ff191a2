import { CATEGORY } from '@/core/enums/content';
import { ECode } from '@/core/enums/replyCode';
import { BUS_EVENT_POST_DELETE, EventBus } from '@/core/eventBus';
import type { SaveHistoryRow } from '@/core/records/builds';
import type { TimelineItem } from '@/core/records/social';
import { addOrRemoveMessageToFavorite, deleteTimeLine } from '@/data/social/commands';
import {
  changePostEverywhere,
  removeOneTimeline,
  removePostEverywhere,
} from '@/data/timeline/patch';
import type { ShareBDPayload } from '@/store/slices/modal';

import { deleteSaveBdRecord, getSimpleBuildInfoByBuildId } from './commands';
import { formatContentInfo, readExtra } from './content';
import { removeOneSaveItem } from './saveHistory';

// What a player does to the entries of their own lists. Each reports whether the entry is gone.

export async function deleteBuild(post: TimelineItem): Promise<boolean> {
  if (!(await deleteTimeLine({ message_id: post.message_id }))) return false;
  removePostEverywhere(post);
  EventBus.emit(BUS_EVENT_POST_DELETE, post.message_id);
  return true;
}

export async function removeFavorite(post: TimelineItem): Promise<boolean> {
  const { message_id } = post;
  const request = { message_id, delete: true, category: CATEGORY.BD };
  if (!(await addOrRemoveMessageToFavorite(request))) return false;
  removeOneTimeline({ deleteItem: post });
  const favourite_count = Math.max(0, (Number(post.config_server?.favourite_count) || 0) - 1);
  changePostEverywhere(message_id, ({ config_server }) => ({
    added_favourite: false,
    config_server: { ...config_server, favourite_count },
  }));
  return true;
}

export async function deleteSaveRecord(record: SaveHistoryRow): Promise<boolean> {
  const { code } = await deleteSaveBdRecord({ id: record.id });
  if (code !== ECode.OK) return false;
  await removeOneSaveItem(record);
  return true;
}

/** What the share picture of a build shows. */
export async function loadSharePayload(post: TimelineItem): Promise<ShareBDPayload> {
  const { buildid, contentInfo } = readExtra(post);
  const { user, message_id: messageId = '', category = '' } = post;
  const { data, message } = await getSimpleBuildInfoByBuildId({ buildid, messageId });
  if (!data) throw new Error(message);
  return {
    buildInfo: data,
    contentInfo: formatContentInfo(contentInfo),
    curBDDetail: { user, buildId: buildid ?? '', messageId, category },
  };
}
