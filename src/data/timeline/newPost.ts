import { CATEGORY, MEDIA_TYPE } from '@/core/enums/content';
import { fileOf, toPublishedMedias } from '@/core/mediaFile';
import type { UserProfile } from '@/core/records/account';
import type { ActInfo, IpInfo, TimelineItem, TimelineMedia } from '@/core/records/social';
import type { NewComment, NewServerTimeline, NewTimeline } from '@/data/social/commands';
import type { NewsInfo } from '@/store/slices/newsCreate';

/** What a post is made of; a one-tap repost has no draft in the composer. */
export type PostDraft = Omit<NewsInfo, 'message_id' | 'columns'> & { columns?: string[] };

export interface Author {
  user: UserProfile;
  ipInfo: IpInfo | null;
}

const placeOf = ({ ipInfo }: Author) => JSON.stringify(ipInfo ?? {});

/** The lists strip the topics by their length, so nothing may come between them and the text. */
const withTopics = ({ topics, content }: PostDraft) =>
  topics.map(({ name }) => `#${name}#`).join(' ') + content;

/** The post that a repost quotes; for the repost of a repost, the one at the root. */
const rootOf = (replyed: TimelineItem) => replyed.reply_to_timeline ?? replyed;

const commonFields = (draft: PostDraft, author: Author) => ({
  category: draft.category,
  aid: String(author.user.appuid),
  content: withTopics(draft),
  media_type: draft.newsType,
  media_url: toPublishedMedias(draft.medias),
  location: placeOf(author),
});

export function toNewTimeline(draft: PostDraft, author: Author): NewTimeline {
  const { topics, replyedTimeline: replyed } = draft;
  return {
    ...commonFields(draft, author),
    reply_to_timeline: replyed ? rootOf(replyed).message_id : '',
    reply_to_direct_timeline: replyed?.reply_to_timeline ? replyed.message_id : '',
    extra: JSON.stringify({ topics, ipInfo: author.ipInfo }),
  };
}

export const toEventTimeline = (
  draft: PostDraft,
  author: Author,
  actInfo: ActInfo,
): NewServerTimeline => ({
  ...commonFields(draft, author),
  columns: draft.columns ?? [],
  extra: { topics: draft.topics, ipInfo: author.ipInfo, actInfo },
});

export const toSyncedComment = (
  { content }: PostDraft,
  replyed: TimelineItem,
  author: Author,
): NewComment => ({
  aid: String(author.user.appuid),
  message_id: replyed.message_id,
  content,
  media_type: MEDIA_TYPE.WORD,
  location: placeOf(author),
});

/** The picked file shows at once, while the service still reviews its copy. */
function fromPhone(media: TimelineMedia): TimelineMedia {
  const file = fileOf(media);
  return file ? { ...media, url: file.uri } : media;
}

/** The sent post as the cached lists show it until they are fetched again. */
export const toLocalPost = (
  sent: NewTimeline,
  { medias, replyedTimeline }: PostDraft,
  { user }: Author,
  { message_id, extra }: { message_id: string; extra: string },
): TimelineItem => ({
  message_id,
  category: CATEGORY.NEWS,
  content: sent.content,
  media_type: sent.media_type,
  media_url: medias.map(fromPhone),
  location: sent.location,
  extra: sent.extra,
  reply_to_timeline: replyedTimeline ? rootOf(replyedTimeline) : undefined,
  user: {
    aid: sent.aid,
    name: user.nickname,
    gender: user.gender,
    icon: user.headurl,
    extra,
  },
  ts: Date.now(),
  like_count: 0,
  comment_count: 0,
  reply_count: 0,
  hot_count: 0,
  gift_count: 0,
  liked: false,
  title: '',
  columns: [],
  comments: [],
  like_by_friends: [],
  at_aids: [],
});
