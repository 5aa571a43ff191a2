import { CATEGORY } from '@/core/enums/content';
import { ECode } from '@/core/enums/replyCode';
import { BUS_EVENT_POST_DELETE, EventBus } from '@/core/eventBus';
import type { SaveHistoryRow } from '@/core/records/builds';
import type { TimelineItem } from '@/core/records/social';
import { addOrRemoveMessageToFavorite, deleteTimeLine } from '@/data/social/commands';
import { needReply } from '@/data/timeline/pages';
import {
  changePostEverywhere,
  removeOneTimeline,
  removePostEverywhere,
} from '@/data/timeline/patch';
import type { ShareBDPayload } from '@/store/slices/modal';

import { deleteSaveBdRecord, getSimpleBuildInfoByBuildId } from './commands';
import { formatContentInfo, readExtra } from './content';
import { removeOneSaveItem } from './saveHistory';

// What a player does to the entries of their own lists. Each rejects unless the server has done it.

export async function deleteBuild(post: TimelineItem): Promise<void> {
  needReply(await deleteTimeLine({ message_id: post.message_id }));
  removePostEverywhere(post);
  EventBus.emit(BUS_EVENT_POST_DELETE, post.message_id);
}

export async function removeFavorite(post: TimelineItem): Promise<void> {
  const { message_id } = post;
  needReply(
    await addOrRemoveMessageToFavorite({ message_id, delete: true, category: CATEGORY.BD }),
  );
  removeOneTimeline({ deleteItem: post });
  const favourite_count = Math.max(0, (Number(post.config_server?.favourite_count) || 0) - 1);
  changePostEverywhere(message_id, ({ config_server }) => ({
    added_favourite: false,
    config_server: { ...config_server, favourite_count },
  }));
}

export async function deleteSaveRecord(record: SaveHistoryRow): Promise<void> {
  const { code, message } = await deleteSaveBdRecord({ id: record.id });
  if (code !== ECode.OK) throw new Error(message);
  await removeOneSaveItem(record);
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
