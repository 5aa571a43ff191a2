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

interface NewsCreateState {
  newsInfo: NewsInfo;
  actInfo: ActInfo;
  inviteDetail: InviteDetail;
  newServerTeamDetail: NewServerTeamDetail;
  /** Which of the user's roles invites. */
  currentRoleIndex: number;
}

const emptyDraft = (): Omit<NewsCreateState, 'currentRoleIndex'> => ({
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

const newsCreateSlice = createSlice({
  name: 'newsCreate',
  initialState: (): NewsCreateState => ({ ...emptyDraft(), currentRoleIndex: 0 }),
  reducers: {
    updateNewsInfo(state, { payload }: PayloadAction<Partial<NewsInfo>>) {
      Object.assign(state.newsInfo, payload);
    },
    pushNewsInfoMedias(state, { payload }: PayloadAction<TimelineMedia>) {
      state.newsInfo.medias.push(payload);
    },
    updateReplyedTimeLine(state, { payload }: PayloadAction<TimelineItem>) {
      Object.assign(state.newsInfo, {
        replyedTimeline: JSON.parse(JSON.stringify(payload)),
        content: '转发动态',
      });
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
    resetNewsInfo: (state) => ({ ...emptyDraft(), currentRoleIndex: state.currentRoleIndex }),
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
