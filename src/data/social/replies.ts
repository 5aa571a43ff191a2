import type { NotifyItem } from '@/core/records/notify';
import type {
  CommentRecord,
  SocialRelation,
  SocialUser,
  TimelineItem,
  TopicInfo,
} from '@/core/records/social';

/** The replies of the community commands, with the fields that the app reads. */

interface Cursor {
  /** -1 after the last page. */
  next_cursor?: number;
  total?: number;
}

export interface TimelinePage extends Cursor {
  data?: TimelineItem[];
}

export interface TopicTimelinePage extends Cursor {
  timelines?: TimelineItem[];
}

export interface TopicPage extends Cursor {
  topic_infos?: TopicInfo[];
}

export interface UserPage extends Cursor {
  users?: SocialUser[];
}

export interface SmartSearchReply {
  topicResponse?: TopicPage;
  userResponse?: UserPage;
}

export interface RankRow {
  timeline: TimelineItem;
  [field: string]: unknown;
}

export interface RankPage<Row = RankRow> extends Cursor {
  data?: Row[];
}

/** A reply that wraps its payload in `data`. */
export interface Wrapped<Data> {
  data?: Data | null;
}

export type CommentPage = Wrapped<Cursor & { comments?: CommentRecord[] }>;
export type FollowPage = Wrapped<UserPage>;
export type UserReply = Wrapped<{
  relation?: SocialRelation;
  follow_count?: number;
  fan_count?: number;
}>;
export interface ServiceUserReply {
  client_info?: Pick<SocialUser, 'config_server'>;
}
export type NotifyStateReply = Wrapped<{
  /** Unread notifications by their type. */
  news_map?: Record<string, number>;
  last_read_ts?: number;
}>;
export type NotifyPage = Wrapped<{ notifies?: NotifyItem[]; next_ts?: number }>;
