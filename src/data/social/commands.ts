import { asActiveAccount, insteadOfFailure } from '@/core/activeLogin';
import type { BD_SORT_TYPE } from '@/core/enums/bdSortType';
import { ECode } from '@/core/enums/replyCode';
import type { SocialUser, TimelineItem, TimelineMedia } from '@/core/records/social';
import { basePost } from '@/core/request';
import { ensureSocial } from '@/data/social/connection';
import { BUILD_MAKER_RANK, buildRankByCount, hotBuildRank } from '@/data/social/rankNames';
import type {
  CommentPage,
  FollowPage,
  NotifyPage,
  NotifyStateReply,
  RankPage,
  ServiceUserReply,
  SmartSearchReply,
  TimelinePage,
  TopicPage,
  TopicTimelinePage,
  UserPage,
  UserReply,
  Wrapped,
} from '@/data/social/replies';
import { RQ_SOCIAL_CMD, SocialApi } from '@/data/social/socialApi';
import { MainCmd } from '@/social/sdk/codes';
import { zelkorSDK } from '@/social/zelkorSDK';

const GET_SERVICE_USER = 7;

/** Rejects when not connected, on a timeout, or with the service's own error. */
const send = <Reply>(command: number, payload: object, mainCmd: number = RQ_SOCIAL_CMD) =>
  asActiveAccount(async (check) => {
    await ensureSocial();
    check();
    return zelkorSDK.extendSendData<Reply>(mainCmd, command, payload);
  });

/** For fire-and-forget calls: a failure is a reply without data. */
const sendOrNothing = <Reply>(command: SocialApi, payload: object) =>
  send<Wrapped<Reply>>(command, payload).catch(insteadOfFailure<Wrapped<Reply>>({ data: null }));

type Aid = string | number;

interface ByTime {
  /** The `ts` of the last post shown; 0 for the first page. */
  before_time: number;
  limit: number;
}

interface ByCursor {
  cursor: number;
  limit: number;
}

// People

export const followUser = (ownAid: Aid, target: Aid) =>
  send(SocialApi.FollowUser, { aid: String(ownAid), target });

export const unFollowUser = (ownAid: Aid, target: Aid) =>
  send(SocialApi.UnfollowUser, { aid: String(ownAid), target });

export const GetFollowUidOnly = (aid: Aid) =>
  send(SocialApi.GetFollowUidOnly, { aid: String(aid) });

export const getUser = (aid: Aid) =>
  send<UserReply>(SocialApi.GetUser, { aid: String(aid), with_relation: true });

/** The user's type flags. */
export const getSVAndRqUser = (aid: Aid) =>
  send<ServiceUserReply>(GET_SERVICE_USER, { aid }, MainCmd.SERVICE_USER);

export const getFollowV2 = (record: ByCursor & { aid: Aid }) =>
  send<FollowPage>(SocialApi.GetFollowV2, record);

export const getFansV2 = (record: ByCursor & { aid: Aid }) =>
  send<FollowPage>(SocialApi.GetFansV2, record);

export const getHotUser = (record: object) => send(SocialApi.GetHotCharacters, record);

export const searchUser = (record: ByCursor & { fuzzy_name: string; with_relation: true }) =>
  send<UserPage>(SocialApi.SearchUser, record);

// Posts

/** One post; the reply is the post itself. */
export const getTimeLine = (record: {
  message_id: string;
  with_relation?: boolean;
  aid?: string;
}) => send<TimelineItem>(SocialApi.GetTimeline, record);

export interface NewTimeline {
  category: string;
  aid: string;
  content: string;
  media_type: number;
  media_url: TimelineMedia[];
  reply_to_timeline: string;
  reply_to_direct_timeline: string;
  /** JSON text. */
  extra: string;
  /** JSON text. */
  location: string;
}

export const postTimeLine = (record: NewTimeline) =>
  send<Wrapped<{ message_id?: string }>>(SocialApi.PostTimeline, record);

export interface NewServerTimeline extends Pick<
  NewTimeline,
  'category' | 'aid' | 'content' | 'media_type' | 'media_url' | 'location'
> {
  columns: string[];
  extra: object;
}

/** Posts for an event: through the app server, which refuses an empty text. */
export const postTimeLineByServer = (record: NewServerTimeline) =>
  basePost<{ message_id?: string }>({
    url: 'avatar_send_rq_message',
    data: { ...record, content: record.content || ' ' },
  });

export const deleteTimeLine = (record: { message_id: string }) =>
  send(SocialApi.DeleteTimeline, record);

/** The posts of one author; with null, of all whom the caller follows. */
export const getTimeLineList = (record: ByTime & { author_aid: Aid | null; category: string }) =>
  send<TimelinePage>(SocialApi.GetTimelineList, record);

export const getTimeLineListByTime = (record: ByTime & { category: string }) =>
  send<TimelinePage>(SocialApi.GetFullServerTimeline, record);

export const getTopHotTimeLine = (record: ByTime & { category: string }) =>
  send<TimelinePage>(SocialApi.GetTopHotTimeLine, record);

export const getTimeLineByColumn = (
  record: ByCursor & { column: string; category: string; option?: number },
) => send<TimelinePage>(SocialApi.ScanColumn, record);

export const getFavoriteTimeline = (record: ByCursor & { aid: Aid; category: string }) =>
  send<TimelinePage>(SocialApi.GetFavoriteTimeline, record);

/** The reposts of a post. */
export const getReplyRecords = (record: ByTime & { message_id: string }) =>
  send<TimelinePage>(SocialApi.GetReplyRecords, record);

export const searchTimeline = (record: ByCursor & { text: string; category: string }) =>
  send<TimelinePage>(SocialApi.SearchTimeline, record);

export const postLikeMessage = (record: { message_id: string }) =>
  send<Wrapped<{ like_message_id?: string }>>(SocialApi.PostLikeMessage, record);

export const deleteLikeMessage = (record: { message_id: string }) =>
  send<Wrapped<{ deleted?: unknown }>>(SocialApi.DeleteLikeMessage, record);

export const addOrRemoveMessageToFavorite = (record: {
  message_id: string;
  category: string;
  delete: boolean;
}) => send(SocialApi.AddOrRemoveMessageToFavorite, record);

// Comments

export const getComments = (
  record: ByCursor & {
    message_id: string;
    /** '' for the comments on the post itself. */
    comment_id: string;
    sort_by: 'ts' | 'hot';
  },
) => send<CommentPage>(SocialApi.GetComment, record);

export const getOneComment = (record: object) => send(SocialApi.GetOneComment, record);

export interface NewComment {
  message_id: string;
  media_type: number;
  content: string;
  aid: string;
  /** '' when nobody in particular is answered. */
  reply_to_user?: string;
  page?: number;
  /** JSON text. */
  location?: string;
  reply_to_comment_id?: string;
}

export const postComment = (record: NewComment) =>
  send<Wrapped<{ comment_id?: string }>>(SocialApi.PostComment, record);

type CommentId = { comment_id: string; message_id: string };

export const deleteComment = (record: CommentId) =>
  send<Wrapped<{ comment_id?: string }>>(SocialApi.DeleteComment, record);

export const postLikeComment = (record: CommentId) =>
  send<Wrapped<{ like_comment_id?: string }>>(SocialApi.PostLikeComment, record);

export const deleteLikeComment = (record: CommentId) =>
  send<Wrapped<{ like_comment_id?: string }>>(SocialApi.DeleteLikeComment, record);

// Topics and searches

export const getHotTopic = (record: { category: string }) =>
  send<TopicPage>(SocialApi.GetHotTopic, record);

export const getTopicTimeline = (
  record: ByCursor & { topic_name: string; option: number; category: string },
) => send<TopicTimelinePage>(SocialApi.GetTopicTimeline, record);

export const topicSearch = (record: ByCursor & { text: string; category: string }) =>
  send<TopicPage>(SocialApi.SearchTopic, record);

export const smartSearch = (record: ByCursor & { text: string; with_relation: true }) =>
  send<SmartSearchReply>(SocialApi.SmartSearch, record);

// Rankings

export const getBDRank = (record: ByCursor & { careerId: number }) =>
  send<RankPage>(SocialApi.GetCustomRank, { ...record, rank_name: hotBuildRank(record.careerId) });

/** The players whose builds are the most popular. */
export const getBDSerRank = (record: ByCursor) =>
  send<RankPage<{ user: SocialUser }>>(SocialApi.GetCustomRank, {
    ...record,
    rank_name: BUILD_MAKER_RANK,
  });

export const getBDMultiRank = ({
  option,
  column,
  ...record
}: ByCursor & { option: BD_SORT_TYPE; column: string; category: string }) =>
  send<RankPage>(SocialApi.GetCustomRank, {
    ...record,
    rank_name: buildRankByCount(option, column),
  });

/** One of the build leaderboards, narrowed to the rows that carry `find_tags`. */
export const getCustomRank = (record: ByCursor & { rank_name: string; find_tags: string[] }) =>
  send<RankPage>(SocialApi.GetCustomRank, record);

// Notifications

export const getNotify = ({ beforeTime, limit }: { beforeTime: number; limit: number }) =>
  sendOrNothing(SocialApi.GetNotify, { before_time: beforeTime, limit });

export const getNotifyState = (): Promise<NotifyStateReply | null> =>
  sendOrNothing(SocialApi.GetNotifyState, {});

export const getNotifyV2 = ({
  beforeTime,
  limit,
  notifyList,
}: {
  beforeTime: number;
  limit: number;
  notifyList: readonly number[];
}): Promise<NotifyPage | null> =>
  sendOrNothing(SocialApi.GetNotifyV2, {
    before_time: beforeTime,
    limit,
    notify_type_list: notifyList,
  });

/** Whether a text may be published. Only the service's own refusal blocks it. */
export const doEnvSDK = (record: { text: string }) =>
  send<{ code?: number }>(SocialApi.DoEnvSDK, record).then(
    (reply) => reply?.code === ECode.OK,
    insteadOfFailure(true),
  );
