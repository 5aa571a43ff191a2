import type { InfiniteData, QueryKey } from '@tanstack/react-query';

import { findPlace } from '@/core/pagedRows';
import { succeed } from '@/core/patchedPages';
import { queryClient } from '@/core/queries';
import type { CommentRecord } from '@/core/records/social';
import { formatCommentsPage } from '@/data/comments/format';
import { commentsKey, type CommentsPage } from '@/data/comments/queries';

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
    // Writing the same list again would wipe out a failure.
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

/** Puts a reply first into the preview under the comment that it answers, whose place it carries. */
function addReply(key: QueryKey, reply: CommentRecord): void {
  changePage(key, (list) => {
    const place = placeOf(list, reply.reply_to_comment_id ?? '', reply.page, reply.index);
    if (!place) return undefined;
    const [page, index] = place;
    const comments = [...list.pages[page].comments];
    const parent = comments[index];
    comments[index] = {
      ...parent,
      refreshTime: Date.now(),
      reply_comments: [reply, ...(parent.reply_comments ?? [])],
    };
    return [page, comments];
  });
}

/** Changes a comment in its list; one that no list gave a place, such as a notification's, has none there. */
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
 * `onDeleteComment` on the thread of the comment named by `threadId`.
 */
export const commentsPatchers = (threadId?: string) => ({
  onAdd(comment: CommentRecord) {
    const key = commentsKey(comment.message_id);
    if (comment.reply_to_comment_id) addReply(key, comment);
    else addOnTop(key, { ...comment, refreshTime: Date.now() });
  },
  onDelete: (comment: CommentRecord) => remove(commentsKey(comment.message_id), comment),
  onAddComment: (comment: CommentRecord) =>
    addOnTop(commentsKey(comment.message_id, threadId), comment),
  onDeleteComment: (comment: CommentRecord) =>
    remove(commentsKey(comment.message_id, threadId), comment),
});

/** The name by which components know them. */
export const useUpdateCommentsList = commentsPatchers;
