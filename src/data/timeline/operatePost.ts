import { addToIdList } from '@/core/idList';
import type { TimelineItem } from '@/core/records/social';
import { SHIELD_TIMELINE_LIST_KEY } from '@/core/storageKeys';
import { showToast } from '@/core/toast';
import { deleteTimeLine } from '@/data/social/commands';
import { removeFromLists, removePostEverywhere } from '@/data/timeline/patch';
import { reportContent } from '@/data/timeline/reportContent';

/** Hides a post permanently on this device. */
export async function shieldPost(post: TimelineItem): Promise<void> {
  await addToIdList(SHIELD_TIMELINE_LIST_KEY, post.message_id);
  removeFromLists(post);
  showToast('屏蔽成功');
}

export const reportPost = ({ message_id }: TimelineItem) => reportContent({ message_id });

/** Returns whether the post is gone. */
export async function deletePost(post: TimelineItem): Promise<boolean> {
  try {
    const reply = await deleteTimeLine({ message_id: post.message_id });
    if (!reply) return false;
  } catch {
    showToast('删除失败');
    return false;
  }
  removePostEverywhere(post);
  showToast('已删除');
  return true;
}
