import type { CommentRecord } from '@/core/records/social';
import { patchComment } from '@/data/comments/patch';
import { commentsKey } from '@/data/comments/queries';
import { deleteLikeComment, postLikeComment } from '@/data/social/commands';
import { isLikeDone } from '@/data/timeline/likePost';

async function sendLike({ comment_id, message_id, liked }: CommentRecord) {
  const send = liked ? deleteLikeComment : postLikeComment;
  try {
    const reply = await send({ message_id, comment_id });
    return !!reply?.data?.like_comment_id;
  } catch (error) {
    return isLikeDone(error);
  }
}

/**
 * Likes a comment, or takes the like back. Nothing changes before the service has confirmed it. `threadId` is the
 * comment whose replies list this one; none for an item's own list.
 */
export async function likeComment(comment: CommentRecord, threadId = ''): Promise<void> {
  if (!(await sendLike(comment))) return;
  const { comment_id, message_id } = comment;
  const liked = !comment.liked;
  const like_count = (comment.like_count ?? 0) + (liked ? 1 : -1);
  patchComment(commentsKey(message_id, threadId), comment_id, (entry) => ({
    ...entry,
    liked,
    like_count,
  }));
}
