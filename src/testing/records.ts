import type { GameRole, UserProfile } from '@/core/records/account';
import type { CommentRecord, SocialUser, TimelineItem } from '@/core/records/social';

// Small valid records for tests; a test passes only the fields that it is about.

export const makeProfile = (fields?: Partial<UserProfile>): UserProfile => ({
  appuid: 7,
  nickname: '提灯人',
  headurl: '',
  ...fields,
});

export const makeRole = (fields?: Partial<GameRole>): GameRole => ({
  uid: 701,
  name: '岑灯',
  careerId: 1,
  lv: 60,
  godLv: 120,
  feature: '',
  hostName: '烬月一区',
  gender: '男',
  ...fields,
});

export const makeUser = (fields?: Partial<SocialUser>): SocialUser => ({
  aid: '8',
  name: '守夜人',
  icon: '',
  ...fields,
});

export const makePost = (fields?: Partial<TimelineItem>): TimelineItem => ({
  message_id: 'post-1',
  category: 'community',
  columns: [],
  content: '今晚的秘境有人一起吗',
  media_type: 0,
  media_url: [],
  extra: '{}',
  user: makeUser(),
  ts: Date.UTC(2026, 0, 1),
  like_count: 0,
  comment_count: 0,
  reply_count: 0,
  ...fields,
});

export const makeComment = (fields?: Partial<CommentRecord>): CommentRecord => ({
  comment_id: 'comment-1',
  message_id: 'post-1',
  content: '算我一个',
  media_type: 0,
  user: makeUser(),
  ts: Date.UTC(2026, 0, 1),
  like_count: 0,
  reply_count: 0,
  ...fields,
});
