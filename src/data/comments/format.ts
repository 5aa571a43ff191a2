import type { CommentRecord } from '@/core/records/social';

/** Prepares a page of comments for the cache, recording each comment's position. */
export function formatCommentsPage(
  comments: CommentRecord[],
  page: number,
  shieldIds: readonly string[] = [],
): CommentRecord[] {
  const refreshTime = Date.now();
  return comments
    .filter((comment) => !shieldIds.includes(comment.comment_id))
    .map((comment, index) => ({ ...comment, page, index, refreshTime }));
}
