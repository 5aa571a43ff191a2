import type { CommentRecord, SocialUser, TimelineItem } from './social';

/** One notification of the community. */
export interface NotifyItem {
  notify_id: string | number;
  notify_type: number;
  /** Milliseconds. */
  ts: number;
  /** Who reposted, marked as favourite, saved or followed. */
  user?: SocialUser;
  /** The post or build that it is about. */
  timeline?: TimelineItem;
  comment_response?: CommentRecord;
  like_message_response?: { user?: SocialUser };
  like_comment_response?: { user?: SocialUser };
}
