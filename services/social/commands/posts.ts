import type { TimelineExtra, TimelineMedia } from '../../../src/core/records/social';
import { SocialApi } from '../../../src/data/social/socialApi';
import { addPost, deletePost, setFavourite, setLike, timelineItem } from '../../world/posts';
import { isClean } from '../../world/words';
import { Refusal, CODE, type Call, type CommandTable } from '../call';

const parsed = (text: string): TimelineExtra => {
  try {
    return JSON.parse(text) as TimelineExtra;
  } catch {
    return {};
  }
};

export function checkContent(text: string): void {
  if (!isClean(text)) throw new Refusal(CODE.badContent, 'message content error');
}

function mustExist(call: Call): void {
  if (!call.world.posts.has(call.text('message_id')))
    throw new Refusal(CODE.alreadyDone, 'message not found');
}

export const postCommands: CommandTable = {
  [SocialApi.PostTimeline]: (call) => {
    call.mustBePlayer();
    checkContent(call.text('content'));
    const post = addPost(call.world, {
      aid: call.aid,
      category: call.text('category'),
      content: call.text('content'),
      media_type: call.number('media_type', 1),
      media_url: call.list<TimelineMedia>('media_url'),
      extra: parsed(call.text('extra')),
      location: call.text('location'),
      replyTo: call.text('reply_to_direct_timeline') || call.text('reply_to_timeline') || undefined,
    });
    return { data: { message_id: post.message_id } };
  },
  [SocialApi.DeleteTimeline]: (call) => {
    call.mustBePlayer();
    const message_id = call.text('message_id');
    if (!deletePost(call.world, call.aid, message_id))
      throw new Refusal(CODE.alreadyDone, 'message not found');
    return { data: { message_id } };
  },
  // The reply is the post itself; an empty one means that there is none.
  [SocialApi.GetTimeline]: (call) => {
    const post = call.world.posts.get(call.text('message_id'));
    return post ? timelineItem(call.world, post, call.aid) : {};
  },
  [SocialApi.PostLikeMessage]: (call) => {
    call.mustBePlayer();
    mustExist(call);
    const id = call.text('message_id');
    if (!setLike(call.world, call.aid, id, true))
      throw new Refusal(CODE.alreadyLiked, 'already liked');
    return { data: { like_message_id: `${id}-${call.aid}` } };
  },
  [SocialApi.DeleteLikeMessage]: (call) => {
    call.mustBePlayer();
    mustExist(call);
    if (!setLike(call.world, call.aid, call.text('message_id'), false))
      throw new Refusal(CODE.notLiked, 'like not found');
    return { data: { deleted: true } };
  },
  [SocialApi.AddOrRemoveMessageToFavorite]: (call) => {
    call.mustBePlayer();
    mustExist(call);
    const id = call.text('message_id');
    if (!setFavourite(call.world, call.aid, id, !call.payload.delete))
      throw new Refusal(CODE.alreadyDone, 'favourite already in this state');
    return { data: { message_id: id } };
  },
  [SocialApi.DoEnvSDK]: (call) => ({ code: isClean(call.text('text')) ? 200 : 202 }),
};
