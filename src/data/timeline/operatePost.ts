import { insteadOfFailure } from '@/core/activeLogin';
import { addToIdList } from '@/core/idList';
import type { TimelineItem } from '@/core/records/social';
import { SHIELD_TIMELINE_LIST_KEY } from '@/core/storageKeys';
import { showToast } from '@/core/toast';
import { deleteTimeLine, getTimeLine } from '@/data/social/commands';
import { sendAgainIfLate } from '@/data/social/sendOnce';
import { removeFromLists, removePostEverywhere } from '@/data/timeline/patch';
import { reportContent } from '@/data/timeline/reportContent';

/** Hides a post permanently on this device. */
export async function shieldPost(post: TimelineItem): Promise<void> {
  await addToIdList(SHIELD_TIMELINE_LIST_KEY, post.message_id);
  removeFromLists(post);
  showToast('屏蔽成功');
}

export const reportPost = ({ message_id }: TimelineItem) => reportContent({ message_id });

/** Deletes a post or a build. Reports whether it is gone, and rejects if that can't be told. */
export async function removePost(post: TimelineItem): Promise<boolean> {
  const { message_id } = post;
  const isDeleted = await sendAgainIfLate(() => deleteTimeLine({ message_id })).catch(
    insteadOfFailure(null),
  );
  // A refusal may mean that it was deleted before: on another phone, or with a reply that was lost.
  const isGone = !!isDeleted || !(await getTimeLine({ message_id }))?.message_id;
  if (isGone) removePostEverywhere(post);
  return isGone;
}

/** The same with a toast about the outcome. */
export async function deletePost(post: TimelineItem): Promise<boolean> {
  const isGone = await removePost(post).catch(insteadOfFailure(false));
  showToast(isGone ? '已删除' : '删除失败');
  return isGone;
}
