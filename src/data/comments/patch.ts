import type { InfiniteData, QueryKey } from '@tanstack/react-query';

import { findPlace } from '@/core/pagedRows';
import { succeed } from '@/core/patchedPages';
import { queryClient } from '@/core/queries';
import type { CommentRecord } from '@/core/records/social';
import { formatCommentsPage } from '@/data/comments/format';
import { commentsKey, type CommentsPage } from '@/data/comments/queries';
import { targetCommentKey } from '@/data/comments/targetComment';

type CommentList = InfiniteData<CommentsPage>;

const placeOf = ({ pages }: CommentList, id: string, page?: number, index?: number) =>
  findPlace(
    pages.map(({ comments }) => comments),
    (comment) => comment.comment_id === id,
    page,
    index,
  );

function changePage(
  key: QueryKey,
  change: (list: CommentList) => [page: number, comments: CommentRecord[]] | undefined,
): void {
  queryClient.setQueryData(key, (list: CommentList | undefined) => {
    const changed = list?.pages?.length ? change(list) : undefined;
    // Writing the same list again would clear the query's error.
    if (!list || !changed) return undefined;
    const [place, comments] = changed;
    const pages = [...list.pages];
    pages[place] = succeed(pages[place], { ...pages[place], comments });
    return { ...list, pages };
  });
}

function addOnTop(key: QueryKey, comment: CommentRecord): void {
  changePage(key, ({ pages }) => {
    const others = pages[0].comments.filter(({ comment_id }) => comment_id !== comment.comment_id);
    return [0, formatCommentsPage([comment, ...others], 0)];
  });
}

function remove(key: QueryKey, { comment_id, page, index }: CommentRecord): void {
  changePage(key, (list) => {
    const place = placeOf(list, comment_id, page, index);
    if (!place) return undefined;
    const comments = list.pages[place[0]].comments.toSpliced(place[1], 1);
    return [place[0], formatCommentsPage(comments, place[0])];
  });
}

/** Changes the replies that a comment previews, in the item's list and where a notification put it first. */
function changePreview(
  messageId: string,
  parentId: string,
  change: (preview: CommentRecord[]) => CommentRecord[],
  countChange: number,
): void {
  const patch = (parent: CommentRecord) => ({
    ...parent,
    refreshTime: Date.now(),
    reply_count: Math.max(0, (parent.reply_count ?? 0) + countChange),
    reply_comments: change(parent.reply_comments ?? []),
  });
  queryClient.setQueryData<CommentRecord>(targetCommentKey(parentId), (one) => one && patch(one));
  changePage(commentsKey(messageId), (list) => {
    const place = placeOf(list, parentId, 0, 0);
    if (!place) return undefined;
    const { comments } = list.pages[place[0]];
    return [place[0], comments.with(place[1], patch(comments[place[1]]))];
  });
}

const without = (comments: CommentRecord[], { comment_id }: CommentRecord) =>
  comments.filter((comment) => comment.comment_id !== comment_id);

const addReply = (parentId: string, reply: CommentRecord) =>
  changePreview(reply.message_id, parentId, (preview) => [reply, ...without(preview, reply)], 1);

/** Updates a comment in its list; one without a position, such as a notification's, is not in any. */
export function patchComment(
  key: QueryKey,
  { comment_id, page, index }: CommentRecord,
  change: (entry: CommentRecord) => CommentRecord,
): void {
  changePage(key, (list) => {
    const place = placeOf(list, comment_id, page, index);
    if (!place) return undefined;
    const { comments } = list.pages[place[0]];
    return [place[0], comments.with(place[1], change(comments[place[1]]))];
  });
}

/**
 * Patchers of the cached comments. `onAdd` and `onDelete` act on an item's own list, `onAddComment` and
 * `onDeleteComment` on the thread of the comment named by `threadId`, and on that comment's preview.
 */
export const commentsPatchers = (threadId = '') => ({
  onAdd(comment: CommentRecord) {
    const key = commentsKey(comment.message_id);
    if (comment.reply_to_comment_id) addReply(comment.reply_to_comment_id, comment);
    else addOnTop(key, { ...comment, refreshTime: Date.now() });
  },
  onDelete: (comment: CommentRecord) => remove(commentsKey(comment.message_id), comment),
  onAddComment(comment: CommentRecord) {
    addOnTop(commentsKey(comment.message_id, threadId), comment);
    addReply(threadId, comment);
  },
  onDeleteComment(comment: CommentRecord) {
    remove(commentsKey(comment.message_id, threadId), comment);
    changePreview(comment.message_id, threadId, (preview) => without(preview, comment), -1);
  },
});
