import { AccountChanged } from '@/core/activeLogin';
import type { TimelineItem } from '@/core/records/social';
import { showToast } from '@/core/toast';
import { deleteLikeMessage, postLikeMessage } from '@/data/social/commands';
import { changePostEverywhere } from '@/data/timeline/patch';
import { getAppUid } from '@/store/slices/user';
import { store } from '@/store/store';

/** The service refuses a like that is in the requested state already, such as one whose reply was lost. */
export const isLikeDone = (error: unknown) =>
  [40034, 41004].includes((error as { code?: number }).code!);

/** The posts whose like is on its way: a second tap would send it again. */
const sending = new Set<string>();

async function sendLike({ message_id, liked }: TimelineItem): Promise<boolean> {
  try {
    if (liked) return !!(await deleteLikeMessage({ message_id }))!.data?.deleted;
    return !!(await postLikeMessage({ message_id }))!.data?.like_message_id;
  } catch (error) {
    if (isLikeDone(error)) return true;
    if (!(error instanceof AccountChanged)) showToast('点赞失败了');
    return false;
  }
}

/** Likes a post, build or article, or takes the like back, wherever it shows. */
export async function likePost(post: TimelineItem): Promise<void> {
  const { message_id } = post;
  if (!message_id || sending.has(message_id) || !getAppUid(store.getState())) return;
  sending.add(message_id);
  const isDone = await sendLike(post);
  sending.delete(message_id);
  if (!isDone) return;
  const liked = !post.liked;
  const like_count = (post.like_count ?? 0) + (liked ? 1 : -1);
  changePostEverywhere(message_id, () => ({ liked, like_count }));
}
