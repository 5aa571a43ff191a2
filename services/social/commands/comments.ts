/*
 * Answers the comment commands of the social service by translating the call's fields into
 * operations on the world's comments. Changes require a player and report failure as a Refusal,
 * whereas reading is open to guests.
 */
import { SocialApi } from '../../../src/data/social/socialApi';
import {
  addComment,
  commentRecord,
  commentsOf,
  deleteComment,
  repliesOf,
  setCommentLike,
} from '../../world/comments';
import { CODE, Refusal, type Call, type CommandTable } from '../call';
import { checkContent } from './posts';

function setLike(call: Call, liked: boolean) {
  call.mustBePlayer();
  const id = call.text('comment_id');
  // Checked first, so that a false from setCommentLike can be reported as a like already in the
  // wanted state.
  if (!call.world.comments.has(id)) throw new Refusal(CODE.alreadyDone, 'comment not found');
  if (!setCommentLike(call.world, call.aid, id, liked))
    throw new Refusal(liked ? CODE.alreadyLiked : CODE.notLiked, 'like already in this state');
  return { data: { like_comment_id: `${id}-${call.aid}`, deleted: !liked } };
}

export const commentCommands: CommandTable = {
  [SocialApi.PostComment]: (call) => {
    // Guests are turned away before the content is checked, so they get the login error whatever
    // they wrote.
    call.mustBePlayer();
    checkContent(call.text('content'));
    const comment = addComment(call.world, {
      aid: call.aid,
      message_id: call.text('message_id'),
      content: call.text('content'),
      location: call.text('location') || undefined,
      replyToComment: call.text('reply_to_comment_id') || undefined,
      replyToAid: call.text('reply_to_user'),
    });
    if (!comment) throw new Refusal(CODE.alreadyDone, 'message not found');
    return { data: { comment_id: comment.comment_id } };
  },
  [SocialApi.DeleteComment]: (call) => {
    call.mustBePlayer();
    const comment_id = call.text('comment_id');
    // The caller's id goes along with the comment's, and any false result is reported as a comment
    // not found.
    if (!deleteComment(call.world, call.aid, comment_id))
      throw new Refusal(CODE.alreadyDone, 'comment not found');
    return { data: { comment_id } };
  },
  [SocialApi.PostLikeComment]: (call) => setLike(call, true),
  [SocialApi.DeleteLikeComment]: (call) => setLike(call, false),
  // With a comment id: its thread. A reply's id resolves to the thread that contains it.
  [SocialApi.GetComment]: (call) => {
    const asked = call.text('comment_id');
    // A comment without a threadId is taken as the head of its own thread, and an unknown id is
    // passed on unchanged.
    const all = asked
      ? repliesOf(call.world, call.world.comments.get(asked)?.threadId || asked)
      : commentsOf(
          call.world,
          call.text('message_id'),
          call.text('sort_by') === 'hot' ? 'hot' : 'ts',
        );
    // Comments may come and go between two requests, so the cursor stands for the remaining rows
    // instead of a position. The total below is the current length of the whole list.
    const { rows, next_cursor } = call.pageOfChanging(all);
    return {
      data: {
        comments: rows.map((comment) => commentRecord(call.world, comment, call.aid)),
        next_cursor,
        total: all.length,
      },
    };
  },
  [SocialApi.GetOneComment]: (call) => {
    // An unknown id gives null data here, not a refusal.
    const comment = call.world.comments.get(call.text('comment_id'));
    return { data: comment ? commentRecord(call.world, comment, call.aid) : null };
  },
};
