/*
 * Turns community actions into numbered commands and hands back the reply's payload, or null,
 * unread. Apart from `getNoteList`, the methods add the `aid` of the token given to `init`, which
 * has to run first because `send` rejects without a client. In the other direction, push 52
 * becomes its own event with the whole payload, and other pushes go out as `EXTEND_MESSAGE` with
 * their command number first.
 */
import { MainCmd } from '../codes';
import { makeSdkLogger } from '../logger';
import { PushModule } from './SocialModule';

export const RqSocialEvent = {
  GET_NOTIFY_STATE_RESPONSE: 'get_notify_state_response',
  EXTEND_MESSAGE: 'extend_message',
} as const;
/**
 * Shares its name with the object above, so one import serves both as the values and as the union
 * of their strings.
 */
export type RqSocialEvent = (typeof RqSocialEvent)[keyof typeof RqSocialEvent];

const logger = makeSdkLogger('rq-social');

/** Follows, posts, comments and notes of the community. */
export class RqSocial extends PushModule<RqSocialEvent> {
  constructor() {
    // The cast keeps this a one-element tuple; as a plain `string[]` it wouldn't fit `PushTable`.
    const pushTable = { 52: ['get_notify_state_response'] as [RqSocialEvent] };
    super(MainCmd.RQ_SOCIAL, pushTable, logger, RqSocialEvent.EXTEND_MESSAGE);
    logger.log('new rq-social');
  }

  followUser(target: string) {
    return this.send(3, { target, aid: this.aid });
  }

  unFollowUser(target: string) {
    return this.send(5, { target, aid: this.aid });
  }

  getFollowUser(cursor = 0, limit = 20) {
    return this.send(43, { cursor, limit, aid: this.aid });
  }

  getFansUser(cursor = 0, limit = 20) {
    return this.send(47, { cursor, limit, aid: this.aid });
  }

  getTimeline(message_id: string) {
    return this.send(41, { aid: this.aid, message_id });
  }

  getTimelineList(before_time?: number, limit?: number, author_aid?: string | null) {
    return this.send(23, { aid: this.aid, before_time, limit, author_aid });
  }

  /**
   * To reach a later argument, pass undefined for the ones before it; those fields then stay out
   * of the request.
   */
  postTimeline(
    content: string,
    media_type?: number,
    fans_only?: boolean,
    sync_to_god?: boolean,
    media_url?: unknown,
    location?: string,
    reply_to_timeline?: string,
    at_aids?: string[],
    extra?: string,
  ) {
    return this.send(7, {
      aid: this.aid,
      content,
      media_type,
      fans_only,
      sync_to_god,
      media_url,
      location,
      reply_to_timeline,
      at_aids,
      extra,
    });
  }

  deleteTimeline(message_id: string) {
    return this.send(9, { aid: this.aid, message_id, delete: true });
  }

  postLikeTimeline(message_id: string) {
    return this.send(15, { aid: this.aid, message_id });
  }

  deleteLikeTimeline(message_id: string) {
    return this.send(17, { aid: this.aid, message_id });
  }

  getCommentList(message_id: string, cursor?: number, limit?: number) {
    return this.send(31, { aid: this.aid, message_id, cursor, limit });
  }

  /**
   * `reply_to_user` stands before the required `content`, so it must be passed even when it is
   * undefined.
   */
  postComment(message_id: string, reply_to_user: string | undefined, content: string) {
    return this.send(11, { aid: this.aid, message_id, reply_to_user, content });
  }

  deleteComment(message_id: string, comment_id: string) {
    return this.send(13, { aid: this.aid, message_id, comment_id });
  }

  postLikeComment(message_id: string, comment_id: string) {
    return this.send(19, { aid: this.aid, message_id, comment_id });
  }

  /**
   * Its number lies outside the 11 to 19 of the neighbouring comment and like commands, so it
   * can't be derived from them.
   */
  deleteLikeComment(message_id: string, comment_id: string) {
    return this.send(107, { aid: this.aid, message_id, comment_id });
  }

  /**
   * Two ids travel here: `aid` is the token's user, `zone_aid` the owner of the zone.
   */
  postNote(content: string, zone_aid: string, reply_note_id?: string) {
    return this.send(87, { aid: this.aid, content, zone_aid, reply_note_id });
  }

  deleteNote(zone_aid: string, note_id: string) {
    return this.send(89, { aid: this.aid, zone_aid, note_id });
  }

  /** `aid` is the zone's owner. */
  getNoteList(aid: string, before_time?: number, limit?: number) {
    return this.send(91, { aid, before_time, limit });
  }
}
