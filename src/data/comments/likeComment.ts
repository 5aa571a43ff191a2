import type { CommentRecord } from '@/core/records/social';
import { patchComment } from '@/data/comments/patch';
import { commentsKey } from '@/data/comments/queries';
import { deleteLikeComment, postLikeComment } from '@/data/social/commands';

/** A comment after its like was given or taken back. */
export const withLike = (comment: CommentRecord, liked: boolean): CommentRecord => ({
  ...comment,
  liked,
  like_count: (comment.like_count ?? 0) + (liked ? 1 : -1),
});

async function sendLike({ comment_id, message_id, liked }: CommentRecord) {
  const send = liked ? deleteLikeComment : postLikeComment;
  try {
    const reply = await send({ message_id, comment_id });
    return !!reply?.data?.like_comment_id;
  } catch {
    return false;
  }
}

interface LikeComment {
  /** The thread whose cached list shows the comment; none for an item's own list. */
  commentId?: string;
  /** Called once the service has confirmed the change. */
  afterLike?: (liked: boolean, comment: CommentRecord) => void;
}

/** Likes a comment, or takes the like back. Nothing changes before the service has confirmed it. */
export async function likeComment(
  comment: CommentRecord,
  { commentId = '', afterLike }: LikeComment = {},
): Promise<void> {
  const liked = !comment.liked;
  if (!(await sendLike(comment))) return;
  const { like_count } = withLike(comment, liked);
  patchComment(commentsKey(comment.message_id, commentId), comment.comment_id, (entry) => ({
    ...entry,
    liked,
    like_count,
  }));
  afterLike?.(liked, comment);
}
