import type { EventEmitter } from 'node:events';

import type { DressItem, GameRole, ServerEntry, UserProfile } from '../../src/core/records/account';
import type {
  CommentRecord,
  TimelineExtra,
  TimelineItem,
  TopicInfo,
} from '../../src/core/records/social';
import type { MailRecord } from '../../src/social/sdk/modules/chat/mailRecords';
import type { Control } from '../control/control';
import type { Random } from './random';

/** Everybody with an account: the ones a developer can log in as, and the players who only post. */
export interface Player {
  /** The account's number as text; `profile.appuid` is the same as a number. */
  aid: string;
  profile: UserProfile;
  region: string;
  /** Level that the community shows beside the name. */
  level: number;
  godLevel: number;
  roles: GameRole[];
  ornaments: DressItem[];
  /** Build counters of the makers' ranking, as text on the wire. */
  buildCount: number;
  buildHeat: number;
  /** Listed on the login page. */
  login?: { phone: string; note: string };
}

type ViewerFields =
  'user' | 'liked' | 'added_favourite' | 'reply_to_timeline' | 'extra' | 'comments';

/** A post, build or article without its per-viewer fields; `timelineItem` adds those. */
export interface Post extends Omit<TimelineItem, ViewerFields> {
  aid: string;
  extra: TimelineExtra;
  /** The root post that this one reposts. */
  replyTo?: string;
  /** The repost of that root which was reposted in its turn. */
  replyVia?: string;
  hot: number;
  likedBy: Set<string>;
  savedBy: Set<string>;
}

export interface Comment extends Omit<
  CommentRecord,
  'user' | 'liked' | 'reply_comments' | 'reply_to_user' | 'aid' | 'reply_to_comment_id'
> {
  aid: string;
  /** The top-level comment of the thread, "" when it is one itself. */
  threadId: string;
  replyToAid: string;
  likedBy: Set<string>;
}

/** Notification types of the social service. */
export const NOTIFY = {
  /** A comment on a post, or an answer to a comment. */
  comment: 1,
  like: 2,
  follow: 7,
  commentLike: 12,
  favourite: 14,
  repost: 16,
  /** A build was saved into the game. */
  buildSaved: 100,
} as const;

export interface Notice {
  id: string;
  type: number;
  ts: number;
  fromAid: string;
  /** The post concerned; of a repost, the repost itself. */
  messageId?: string;
  /** The new comment. */
  commentId?: string;
  /** Comment that was liked or answered. */
  targetCommentId?: string;
}

export interface Mail extends MailRecord {
  /** Receiver; "" is everybody with an account. */
  to: string;
  readBy: Set<string>;
}

export interface WorldData {
  startedAt: number;
  random: Random;
  players: Map<string, Player>;
  posts: Map<string, Post>;
  comments: Map<string, Comment>;
  topics: Map<string, TopicInfo>;
  /** aid -> the players that it follows. */
  follows: Map<string, Set<string>>;
  notices: Map<string, Notice[]>;
  /** aid -> when its notifications were read last. */
  noticesReadAt: Map<string, Map<number, number>>;
  mails: Mail[];
  servers: ServerEntry[];
  /** Roles of the game that nobody bound yet, by host number. */
  freeRoles: { host: number; role: GameRole; ownedBy?: 'other' | 'foreign' }[];
  /** `get_kv_config`: what the game's editors configure. */
  config: Record<string, unknown>;
  /** Data of a single domain (builds, records, welfare …), kept by its module under its own key. */
  domains: Map<string, unknown>;
  /** The remaining rows of each list being paged; a cursor is a 1-based index into this. */
  pagedLists: object[][];
  nextId: number;
}

export interface World extends WorldData {
  /** Base URL of the servers, without a trailing slash. */
  baseUrl: string;
  /**
   * `notice` (aid, Notice) and `mail` (aid or "", Mail) when somebody has news;
   * `push` ({aid?, main, cmd, payload}) and `close` (aid?) when a test asks for them.
   */
  events: EventEmitter;
  /** Injected faults and recorded calls. */
  control: Control;
  /** Resets the world to its seeded state. */
  reset: () => void;
}
