import type { CommentRecord } from '../../src/core/records/social';
import { indexed } from './indexed';
import { newId } from './newId';
import { addNotice } from './notices';
import { socialUser } from './players';
import { NOTIFY, type Comment, type World } from './types';

/** With more replies than these, the app shows their number. */
const PREVIEW = 3;

export function commentRecord(world: World, comment: Comment, viewer = ''): CommentRecord {
  const { comment_id, threadId, replyToAid } = comment;
  const replies = threadId ? [] : repliesOf(world, comment_id).slice(0, PREVIEW);
  return {
    comment_id,
    message_id: comment.message_id,
    content: comment.content,
    media_type: comment.media_type,
    aid: comment.aid,
    user: socialUser(world, comment.aid, viewer),
    ts: comment.ts,
    location: comment.location,
    like_count: comment.like_count,
    liked: comment.likedBy.has(viewer),
    reply_count: comment.reply_count,
    reply_to_comment_id: threadId,
    reply_to_user: replyToAid ? socialUser(world, replyToAid, viewer) : null,
    reply_comments: replies.map((reply) => commentRecord(world, reply, viewer)),
  };
}

interface NewComment {
  aid: string;
  message_id: string;
  content: string;
  location?: string;
  /** Comment that is answered, the head of a thread or a reply in it. */
  replyToComment?: string;
  /** Player whom the reply names, "" when nobody. */
  replyToAid?: string;
  ts?: number;
  like_count?: number;
}

export function addComment(world: World, input: NewComment): Comment | undefined {
  const post = world.posts.get(input.message_id);
  if (!post) return undefined;
  const answered = input.replyToComment ? world.comments.get(input.replyToComment) : undefined;
  const threadId = answered ? answered.threadId || answered.comment_id : '';
  const comment: Comment = {
    comment_id: newId(world, 'c'),
    message_id: input.message_id,
    content: input.content,
    media_type: 1,
    aid: input.aid,
    ts: input.ts ?? Date.now(),
    location: input.location ?? '{}',
    like_count: input.like_count ?? 0,
    reply_count: 0,
    threadId,
    replyToAid: input.replyToAid ?? '',
    likedBy: new Set(),
  };
  world.comments.set(comment.comment_id, comment);
  post.comment_count += 1;
  const head = world.comments.get(threadId);
  if (head) head.reply_count += 1;
  addNotice(world, answered?.aid ?? post.aid, {
    type: NOTIFY.comment,
    fromAid: input.aid,
    messageId: input.message_id,
    commentId: comment.comment_id,
    targetCommentId: answered?.comment_id,
    ts: comment.ts,
  });
  return comment;
}

/** Allowed for the comment's author and the post's author; replies are deleted with their parent. */
export function deleteComment(world: World, aid: string, commentId: string): boolean {
  const comment = world.comments.get(commentId);
  const post = comment && world.posts.get(comment.message_id);
  if (!comment || (comment.aid !== aid && post?.aid !== aid)) return false;
  const gone = [commentId, ...repliesOf(world, commentId).map((reply) => reply.comment_id)];
  for (const id of gone) world.comments.delete(id);
  if (post) post.comment_count = Math.max(0, post.comment_count - gone.length);
  const head = world.comments.get(comment.threadId);
  if (head) head.reply_count -= 1;
  return true;
}

/** False when the comment is in that state already. */
export function setCommentLike(
  world: World,
  aid: string,
  commentId: string,
  liked: boolean,
): boolean {
  const comment = world.comments.get(commentId);
  if (!comment || comment.likedBy.has(aid) === liked) return false;
  if (liked) {
    comment.likedBy.add(aid);
    addNotice(world, comment.aid, {
      type: NOTIFY.commentLike,
      fromAid: aid,
      messageId: comment.message_id,
      targetCommentId: commentId,
    });
  } else comment.likedBy.delete(aid);
  comment.like_count += liked ? 1 : -1;
  return true;
}

/** Comments grouped by post or thread, oldest first. */
const byPlace = (world: World) =>
  indexed(world, world.comments, 'place', (all) => {
    const places = new Map<string, Comment[]>();
    for (const comment of all.sort((a, b) => a.ts - b.ts)) {
      const place = comment.threadId || comment.message_id;
      const list = places.get(place);
      if (list) list.push(comment);
      else places.set(place, [comment]);
    }
    return places;
  });

/** Top-level comments of a post, newest or hottest first. */
export function commentsOf(world: World, messageId: string, sortBy: 'ts' | 'hot'): Comment[] {
  const newest = [...(byPlace(world).get(messageId) ?? [])].reverse();
  if (sortBy === 'ts') return newest;
  const heat = (comment: Comment) => comment.like_count + comment.reply_count * 2;
  return newest.sort((a, b) => heat(b) - heat(a));
}

/** Replies of a thread in the order in which they were written. */
export function repliesOf(world: World, threadId: string): readonly Comment[] {
  return byPlace(world).get(threadId) ?? [];
}
