import { ECode } from '@/core/enums/replyCode';
import { BUS_EVENT_POST_DELETE, EventBus } from '@/core/eventBus';
import { addToIdList } from '@/core/idList';
import type { TimelineItem } from '@/core/records/social';
import { reportLog } from '@/core/reportLog';
import { SHIELD_TIMELINE_LIST_KEY } from '@/core/storageKeys';
import { showToast } from '@/core/toast';
import { userReport } from '@/data/config/commands';
import { deleteTimeLine } from '@/data/social/commands';
import { removePostEverywhere } from '@/data/timeline/patch';

/** Hides a post on this phone, for good. */
export async function shieldPost(post: TimelineItem): Promise<void> {
  await addToIdList(SHIELD_TIMELINE_LIST_KEY, post.message_id);
  removePostEverywhere(post);
  showToast('屏蔽成功');
}

export async function reportPost({ message_id }: TimelineItem): Promise<void> {
  if (!message_id) return;
  try {
    const { code } = await userReport({ message_id });
    showToast(code === ECode.OK ? '举报成功' : '举报失败，请重试');
  } catch (error) {
    showToast('举报失败，请重试');
    void reportLog({ type: 'requestError', error, rest: { errorMsg: '举报异常' } });
  }
}

/** Gives whether the post is gone. */
export async function deletePost(post: TimelineItem): Promise<boolean> {
  try {
    const reply = await deleteTimeLine({ message_id: post.message_id });
    if (!reply) return false;
  } catch {
    showToast('删除失败');
    return false;
  }
  removePostEverywhere(post);
  EventBus.emit(BUS_EVENT_POST_DELETE, post.message_id);
  showToast('已删除');
  return true;
}
