import type { CommentRecord } from '@/core/records/social';

/** Makes a page of comments ready for its cached list; every comment learns its place there. */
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
