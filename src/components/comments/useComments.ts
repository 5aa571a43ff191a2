import { pagingProps } from '@/components/comments/pagingProps';
import type { CommentRecord } from '@/core/records/social';
import { flattenComments, useCommentsList, type CommentSort } from '@/data/comments/queries';
import { setTargetCommentTop } from '@/data/comments/targetComment';

interface CommentsOf {
  /** The item's id. */
  id?: string;
  /** The comment whose replies are listed; none for the comments on the item. */
  commentId?: string;
  sortBy?: CommentSort;
  targetComment?: CommentRecord;
}

/** The comments of an item, or the replies to one of them, joined from their pages. */
export function useComments({ id, commentId = '', sortBy = 'hot', targetComment }: CommentsOf) {
  const commentState = useCommentsList({
    message_id: String(id ?? ''),
    commont_id: commentId,
    sort_by: sortBy,
  });
  const loaded = flattenComments(commentState.data?.pages);
  const commentsList = setTargetCommentTop(loaded, targetComment);
  const newestId = commentsList.find(({ isNew }) => isNew)?.comment_id;
  return {
    commentState,
    commentsList,
    newestId,
    ...pagingProps(commentState, commentsList),
  };
}
