import { AccountChanged } from '@/core/activeLogin';
import { addToIdList } from '@/core/idList';
import type { CommentRecord } from '@/core/records/social';
import { SHIELD_COMMENTS_LIST_KEY } from '@/core/storageKeys';
import { showToast } from '@/core/toast';
import { commentsPatchers } from '@/data/comments/patch';
import { deleteComment } from '@/data/social/commands';
import { isDoneBefore, sendAgainIfLate } from '@/data/social/sendOnce';
import { changeCommentCount } from '@/data/timeline/patch';
import { reportContent } from '@/data/timeline/reportContent';

interface OperateComment {
  /** The comment whose replies the screen shows; none on an item's own screen. */
  defaultComment?: CommentRecord;
  /** Called when a comment has gone from the cached lists. */
  onRemoved: (comment: CommentRecord) => void;
}

/** Reports whether the comment is gone. One that was deleted before is: elsewhere, or with a reply that was lost. */
async function isGone({ comment_id, message_id }: CommentRecord): Promise<boolean> {
  try {
    return !!(await deleteComment({ comment_id, message_id }))?.data?.comment_id;
  } catch (error) {
    if (isDoneBefore(error)) return true;
    throw error;
  }
}

/** What can be done to a comment, with its toasts. */
export function operateComment({ defaultComment, onRemoved }: OperateComment) {
  const { onDelete, onDeleteComment } = commentsPatchers(defaultComment?.comment_id);

  const removeFromView = (comment: CommentRecord, { isDeleted = false } = {}) => {
    // A thread's parent comment is in the item's list, not among its own replies.
    const isListed = !defaultComment || comment.comment_id === defaultComment.comment_id;
    if (isListed || isDeleted) changeCommentCount(comment.message_id, -1);
    if (isListed) onDelete(comment);
    else onDeleteComment(comment);
    onRemoved(comment);
  };

  return {
    shield: async (comment: CommentRecord) => {
      await addToIdList(SHIELD_COMMENTS_LIST_KEY, comment.comment_id);
      removeFromView(comment);
      showToast('屏蔽成功');
    },

    report: ({ message_id, comment_id }: CommentRecord) =>
      reportContent({ message_id, comment_id }),

    remove: async (comment: CommentRecord) => {
      try {
        if (!(await sendAgainIfLate(() => isGone(comment)))) {
          showToast('删除失败，请重试');
          return;
        }
        removeFromView(comment, { isDeleted: true });
        showToast('评论已删除');
      } catch (error) {
        if (!(error instanceof AccountChanged)) showToast('出错了，请重试');
      }
    },
  };
}
