import type { InfiniteData, QueryKey } from '@tanstack/react-query';

import { succeed } from '@/core/patchedPages';
import { queryClient } from '@/core/queries';
import type { CommentRecord } from '@/core/records/social';
import { commentsKey, type CommentsPage } from '@/data/comments/queries';
import { targetCommentKey } from '@/data/comments/targetComment';

type CommentList = InfiniteData<CommentsPage>;

const without = (comments: CommentRecord[], { comment_id }: CommentRecord) =>
  comments.filter((comment) => comment.comment_id !== comment_id);

function addOnTop(key: QueryKey, comment: CommentRecord): void {
  queryClient.setQueryData<CommentList>(key, (list) => {
    if (!list?.pages.length) return undefined;
    const [first, ...others] = list.pages;
    const comments = [{ ...comment, page: 0 }, ...without(first.comments, comment)];
    return { ...list, pages: [succeed(first, { ...first, comments }), ...others] };
  });
}

/** Changes a comment in a cached list and where its route has put it, or removes it from the list. */
export function patchComment(
  key: QueryKey,
  id: string,
  change: (comment: CommentRecord) => CommentRecord | undefined,
): void {
  const queryKey = targetCommentKey(id);
  // Without data the route's copy would show again.
  queryClient.setQueriesData<CommentRecord | null>(
    { queryKey },
    (one) => one && (change(one) ?? null),
  );
  const isMeant = ({ comment_id }: CommentRecord) => comment_id === id;
  queryClient.setQueryData<CommentList>(key, (list) => {
    // Writing the same list again would clear the query's error.
    if (!list?.pages.some(({ comments }) => comments.some(isMeant))) return undefined;
    const pages = list.pages.map((page) => {
      if (!page.comments.some(isMeant)) return page;
      const comments = page.comments.flatMap((one) => (isMeant(one) ? (change(one) ?? []) : one));
      return succeed(page, { ...page, comments });
    });
    return { ...list, pages };
  });
}

const remove = (key: QueryKey, { comment_id }: CommentRecord) =>
  patchComment(key, comment_id, () => undefined);

/** Changes the replies that a comment previews. */
function changePreview(
  messageId: string,
  parentId: string,
  change: (preview: CommentRecord[]) => CommentRecord[],
  countChange: number,
): void {
  patchComment(commentsKey(messageId), parentId, (parent) => ({
    ...parent,
    reply_count: Math.max(0, (parent.reply_count ?? 0) + countChange),
    reply_comments: change(parent.reply_comments ?? []),
  }));
}

const addReply = (parentId: string, reply: CommentRecord) =>
  changePreview(reply.message_id, parentId, (preview) => [reply, ...without(preview, reply)], 1);

const removeReply = (parentId: string, reply: CommentRecord) =>
  changePreview(reply.message_id, parentId, (preview) => without(preview, reply), -1);

/**
 * Patchers of the cached comments. `onAdd` and `onDelete` act on an item's own list, `onAddComment` and
 * `onDeleteComment` on the thread of the comment named by `threadId`, and on that comment's preview.
 */
export const commentsPatchers = (threadId = '') => ({
  onAdd(comment: CommentRecord) {
    if (comment.reply_to_comment_id) addReply(comment.reply_to_comment_id, comment);
    else addOnTop(commentsKey(comment.message_id), comment);
  },
  onDelete(comment: CommentRecord) {
    // A reply is here only because a notification put it first.
    if (comment.reply_to_comment_id) removeReply(comment.reply_to_comment_id, comment);
    else remove(commentsKey(comment.message_id), comment);
  },
  onAddComment(comment: CommentRecord) {
    addOnTop(commentsKey(comment.message_id, threadId), comment);
    addReply(threadId, comment);
  },
  onDeleteComment(comment: CommentRecord) {
    remove(commentsKey(comment.message_id, threadId), comment);
    removeReply(threadId, comment);
  },
});
