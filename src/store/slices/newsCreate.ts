import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { CATEGORY, MEDIA_TYPE } from '@/core/enums/content';
import type {
  ActInfo,
  InviteDetail,
  NewServerTeamDetail,
  TimelineItem,
  TimelineMedia,
  TopicInfo,
} from '@/core/records/social';

/** The choices of a post that looks for team mates. */
export const playTimeOptions = ['上午', '下午', '晚间', '深夜'];
export const playModes = ['PVP', 'PVE'];

export interface NewsInfo {
  category: string;
  message_id: string;
  content: string;
  topics: TopicInfo[];
  medias: TimelineMedia[];
  columns: string[];
  newsType: MEDIA_TYPE;
  /** A repost also leaves its text as a comment. */
  isSyncToComment: boolean;
  replyedTimeline: TimelineItem | null;
}

interface Draft {
  newsInfo: NewsInfo;
  actInfo: ActInfo;
  inviteDetail: InviteDetail;
  newServerTeamDetail: NewServerTeamDetail;
}

interface NewsCreateState extends Draft {
  /** The post's draft while a repost is written, or a kept repost's while a post is. */
  otherDraft: Draft | null;
  /** Which of the user's roles invites. */
  currentRoleIndex: number;
}

const emptyDraft = (): Draft => ({
  newsInfo: {
    category: CATEGORY.NEWS,
    message_id: '',
    content: '',
    topics: [],
    medias: [],
    columns: [],
    newsType: MEDIA_TYPE.WORD,
    isSyncToComment: false,
    replyedTimeline: null,
  },
  actInfo: { actId: '' },
  inviteDetail: {
    roleName: '',
    playTime: playTimeOptions.slice(0, 1),
    playMode: playModes.slice(0, 1),
    inviteCode: '',
    serverName: '',
  },
  newServerTeamDetail: { teamId: '', shareName: '', invite: '' },
});

const draftOf = ({ newsInfo, actInfo, inviteDetail, newServerTeamDetail }: Draft): Draft => ({
  newsInfo,
  actInfo,
  inviteDetail,
  newServerTeamDetail,
});

const isEmpty = ({ newsInfo, actInfo }: Draft) =>
  !newsInfo.content && !newsInfo.topics.length && !newsInfo.medias.length && !actInfo.actType;

const newsCreateSlice = createSlice({
  name: 'newsCreate',
  initialState: (): NewsCreateState => ({
    ...emptyDraft(),
    otherDraft: null,
    currentRoleIndex: 0,
  }),
  reducers: {
    updateNewsInfo(state, { payload }: PayloadAction<Partial<NewsInfo>>) {
      Object.assign(state.newsInfo, payload);
    },
    pushNewsInfoMedias(state, { payload }: PayloadAction<TimelineMedia>) {
      state.newsInfo.medias.push(payload);
    },
    /** Starts the draft of a repost; the draft of a post waits until `resumeDraft`. */
    updateReplyedTimeLine(state, { payload }: PayloadAction<TimelineItem>) {
      const { newsInfo, ...draft } = emptyDraft();
      const isPost = !state.newsInfo.replyedTimeline && !isEmpty(state);
      Object.assign(state, draft, {
        otherDraft: isPost ? draftOf(state) : state.otherDraft,
        newsInfo: {
          ...newsInfo,
          replyedTimeline: JSON.parse(JSON.stringify(payload)),
          content: '转发动态',
        },
      });
    },
    /** For a composer that opens without a post to repost: the draft that was kept for it. */
    resumeDraft(state) {
      const { otherDraft } = state;
      if (!otherDraft || !(state.newsInfo.replyedTimeline || isEmpty(state))) return;
      Object.assign(state, otherDraft, { otherDraft: isEmpty(state) ? null : draftOf(state) });
    },
    updateActInfo(state, { payload }: PayloadAction<Partial<ActInfo>>) {
      Object.assign(state.actInfo, payload);
    },
    updateInviteDetail(state, { payload }: PayloadAction<Partial<InviteDetail>>) {
      Object.assign(state.inviteDetail, payload);
    },
    updateNewServerTeamDetail(state, { payload }: PayloadAction<Partial<NewServerTeamDetail>>) {
      Object.assign(state.newServerTeamDetail, payload);
    },
    setCurrentRoleIndex(state, { payload }: PayloadAction<number>) {
      state.currentRoleIndex = payload;
    },
    resetNewsInfo: (state) => ({ ...state, ...emptyDraft() }),
  },
  selectors: {
    getCreateNewsInfo: (state) => state.newsInfo,
    getActInfo: (state) => state.actInfo,
    getInviteDetail: (state) => state.inviteDetail,
    getNewServerTeamDetail: (state) => state.newServerTeamDetail,
    getCurrentRoleIndex: (state) => state.currentRoleIndex,
  },
});

export const {
  updateNewsInfo,
  pushNewsInfoMedias,
  updateReplyedTimeLine,
  resumeDraft,
  updateActInfo,
  updateInviteDetail,
  updateNewServerTeamDetail,
  setCurrentRoleIndex,
  resetNewsInfo,
} = newsCreateSlice.actions;
export const {
  getCreateNewsInfo,
  getActInfo,
  getInviteDetail,
  getNewServerTeamDetail,
  getCurrentRoleIndex,
} = newsCreateSlice.selectors;
export default newsCreateSlice.reducer;
