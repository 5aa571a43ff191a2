import type { DressItem } from './account';

/** The caller's relation to another player, as the social service writes it. */
export type SocialRelation = '0' | '1' | '2' | '3';

export interface SocialUser {
  /** The same number as the app server's `appuid`, as text. */
  aid: string;
  name: string;
  icon: string;
  intro?: string;
  gender?: string;
  /** JSON text of a SocialUserExtra. */
  extra?: string;
  /** User-type flags (value "1"), and counters as text on the build makers' ranking. */
  config_server?: Record<string, string>;
  runtime_kv?: { rqsocial_relation?: SocialRelation };
  followed?: boolean;
}

export interface SocialUserExtra {
  headPhotoFrame?: Partial<DressItem>;
  tailIcon?: Partial<DressItem>;
  roleLevel?: number;
  roleGodLevel?: number;
}

export interface TopicInfo {
  name: string;
  total_hot_count: number;
}

export interface TimelineMedia {
  url: string;
  name: string;
  extra?: {
    /** Pixel sizes, usually as text. */
    w?: string | number;
    h?: string | number;
    videoCover?: string;
    /** JSON text of the local file that the composer uploaded. */
    media?: string;
  };
  video_size?: number;
}

/** Where the poster was, as the login reply reports it. */
export interface IpInfo {
  subdivisions?: string;
  [field: string]: unknown;
}

export interface ContentInfo {
  type: string;
  text: string;
  params?: Record<string, unknown>;
}

export interface InviteDetail {
  roleName: string;
  playTime: string[];
  playMode: string[];
  inviteCode: string;
  serverName: string;
  roleId?: string | number;
  inviteCodeFromContent?: string;
}

export interface NewServerTeamDetail {
  teamId: string;
  shareName: string;
  invite: string;
}

export interface ActInfo {
  actId: string;
  actType?: string;
  inviteDetail?: InviteDetail;
  newServerTeamDetail?: NewServerTeamDetail;
}

/** The parsed `extra` of a timeline item. */
export interface TimelineExtra {
  topics?: TopicInfo[];
  ipInfo?: IpInfo;
  content?: string;
  contentInfo?: ContentInfo[];
  actLink?: string;
  actInfo?: ActInfo;
  skillInfo?: { icon?: string; desc?: string; name?: string };
  buildid?: string;
  career?: number;
  bdId?: string;
  [field: string]: unknown;
}

/** One post, shared build or article of the social service. */
export interface TimelineItem {
  message_id: string;
  category: string;
  columns: string[];
  content: string;
  title?: string;
  media_type: number;
  media_url: TimelineMedia[];
  /** JSON text of a TimelineExtra. */
  extra: string;
  user: SocialUser;
  /** Milliseconds; also the paging cursor of time lines. */
  ts: number;
  /** JSON text of an IpInfo. */
  location?: string;
  like_count: number;
  comment_count: number;
  reply_count: number;
  liked?: boolean;
  reply_to_timeline?: TimelineItem | null;
  comments?: CommentRecord[];
  /** Counters, as text when the service sent them. */
  config_server?: Record<string, string | number>;
  added_favourite?: boolean;
  favourite_count?: number;
  tags?: string[];
  // Only in the posts that the app builds itself until the list is loaded again.
  like_by_friends?: unknown[];
  at_aids?: string[];
  hot_count?: number;
  gift_count?: number;

  // Added by the app when a page is formatted or patched.
  showContent?: string;
  topics?: TopicInfo[];
  ipInfo?: IpInfo;
  isSetTopByAdmin?: boolean;
}

export interface CommentRecord {
  comment_id: string;
  message_id: string;
  content: string;
  media_type: number;
  aid?: string;
  user: SocialUser;
  ts: number;
  /** JSON text of an IpInfo. */
  location?: string;
  like_count: number;
  liked?: boolean;
  reply_count: number;
  reply_comments?: CommentRecord[];
  /** "" for a top-level comment. */
  reply_to_comment_id?: string;
  reply_to_direct_comment_id?: string;
  reply_to_user?: SocialUser | null;
  reply_comment_author?: string;

  // Added by the app.
  /** The page of the list that it came with, which an answer to it names. */
  page?: number;
  isTarget?: boolean;
  /** Written in the reply bar, and not fetched since. */
  isNew?: boolean;
  /** True on the comment being answered when the reply names its author. */
  toUser?: boolean;
}

/** The screen that a comment list, its operations sheet and its reply bar belong to. */
export type CommentFrom =
  | 'articleDetail'
  | 'articleCommentDetail'
  | 'newDetail'
  | 'newComment'
  | 'bdDetail'
  | 'bdComment'
  | 'mijiDetail';
