import type { CommentRecord } from '@/core/records/social';

/** Puts the comment that a notification names first; its copy in the list goes. */
export const setTargetCommentTop = (list: CommentRecord[], target?: CommentRecord) =>
  target ? [target, ...list.filter(({ comment_id }) => comment_id !== target.comment_id)] : list;

/** A link can bring anything under the route parameter's name. */
export const asTargetComment = (value: unknown) =>
  value && typeof value === 'object' && (value as CommentRecord).comment_id
    ? (value as CommentRecord)
    : undefined;
