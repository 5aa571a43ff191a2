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

/** A picked file, or one that a link brought; its upload may run, have failed or be done. */
export interface GalleryEntry extends TimelineMedia {
  status: 'loading' | 'done' | 'error';
  isOverSize: boolean;
}

interface Draft {
  /** What ends late, an upload or a posting, finds its draft by this number wherever that is by then. */
  draftId: number;
  /** What the composer was opened with: the id of the post to repost, or the text of other parameters. */
  openedWith: string;
  newsInfo: NewsInfo;
  /** Everything that was picked; `medias` holds what has been uploaded. */
  gallery: GalleryEntry[];
  isPosting: boolean;
  /** Open in the composer, or last seen by a guest: it belongs to whoever logs in next. */
  isAtHand: boolean;
  actInfo: ActInfo;
  inviteDetail: InviteDetail;
  newServerTeamDetail: NewServerTeamDetail;
}

interface NewsCreateState extends Draft {
  /** Drafts that the player left for another one. */
  waitingDrafts: Draft[];
  lastDraftId: number;
  /** Which of the user's roles invites. */
  currentRoleIndex: number;
}

const emptyInvite = (): InviteDetail => ({
  roleName: '',
  playTime: playTimeOptions.slice(0, 1),
  playMode: playModes.slice(0, 1),
  inviteCode: '',
  serverName: '',
});

const emptyDraft = (draftId: number, openedWith = ''): Draft => ({
  draftId,
  openedWith,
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
  gallery: [],
  isPosting: false,
  isAtHand: false,
  actInfo: { actId: '' },
  inviteDetail: emptyInvite(),
  newServerTeamDetail: { teamId: '', shareName: '', invite: '' },
});

const draftOf = (draft: Draft): Draft => ({
  draftId: draft.draftId,
  openedWith: draft.openedWith,
  newsInfo: draft.newsInfo,
  gallery: draft.gallery,
  isPosting: draft.isPosting,
  isAtHand: draft.isAtHand,
  actInfo: draft.actInfo,
  inviteDetail: draft.inviteDetail,
  newServerTeamDetail: draft.newServerTeamDetail,
});

const isEmpty = ({ newsInfo, gallery, actInfo }: Draft) =>
  !newsInfo.content &&
  !newsInfo.topics.length &&
  !newsInfo.medias.length &&
  !gallery.length &&
  !actInfo.actType;

const findDraft = (state: NewsCreateState, draftId = state.draftId): Draft | undefined =>
  draftId === state.draftId
    ? state
    : state.waitingDrafts.find((draft) => draft.draftId === draftId);

function setAside(state: NewsCreateState) {
  if (!isEmpty(state)) state.waitingDrafts.push(draftOf(state));
}

function beginDraft(state: NewsCreateState, openedWith?: string) {
  state.lastDraftId += 1;
  Object.assign(state, emptyDraft(state.lastDraftId, openedWith));
}

/** Where the draft waits that a composer opened in this way goes on with. */
function findWaiting(state: NewsCreateState, openedWith: string) {
  const { waitingDrafts, newsInfo } = state;
  if (openedWith) return waitingDrafts.findIndex((draft) => draft.openedWith === openedWith);
  const isFree = isEmpty(state);
  if (!isFree && !newsInfo.replyedTimeline) return -1;
  const post = waitingDrafts.findLastIndex((draft) => !draft.newsInfo.replyedTimeline);
  return post < 0 && isFree ? waitingDrafts.length - 1 : post;
}

function takeUp(state: NewsCreateState, place: number) {
  if (place < 0) return;
  const [resumed] = state.waitingDrafts.splice(place, 1);
  setAside(state);
  Object.assign(state, resumed);
}

/** For a change that may come after its draft has left the composer. */
const forDraft = <Payload>(payload: Payload, draftId?: number) => ({ payload, meta: { draftId } });
type DraftAction<Payload> = PayloadAction<Payload, string, { draftId?: number }>;

const newsCreateSlice = createSlice({
  name: 'newsCreate',
  initialState: (): NewsCreateState => ({
    ...emptyDraft(0),
    waitingDrafts: [],
    lastDraftId: 0,
    currentRoleIndex: 0,
  }),
  reducers: {
    updateNewsInfo(state, { payload }: PayloadAction<Partial<NewsInfo>>) {
      Object.assign(state.newsInfo, payload);
    },
    pushNewsInfoMedias: {
      reducer(state, { payload, meta }: DraftAction<TimelineMedia>) {
        findDraft(state, meta.draftId)?.newsInfo.medias.push(payload);
      },
      prepare: forDraft<TimelineMedia>,
    },
    setGallery(state, { payload }: PayloadAction<GalleryEntry[]>) {
      state.gallery = payload;
    },
    setUploadStatus: {
      reducer(
        state,
        { payload, meta }: DraftAction<{ name: string; status: GalleryEntry['status'] }>,
      ) {
        const entry = findDraft(state, meta.draftId)?.gallery.find(
          ({ name }) => name === payload.name,
        );
        if (entry) entry.status = payload.status;
      },
      prepare: forDraft<{ name: string; status: GalleryEntry['status'] }>,
    },
    setPosting: {
      reducer(state, { payload, meta }: DraftAction<boolean>) {
        const draft = findDraft(state, meta.draftId);
        if (draft) draft.isPosting = payload;
      },
      prepare: forDraft<boolean>,
    },
    /** For a composer that opens with something prepared; what was written before waits until `resumeDraft`. */
    startDraft(state, { payload }: PayloadAction<string>) {
      setAside(state);
      beginDraft(state, payload);
    },
    /** Starts the draft of a repost. */
    updateReplyedTimeLine(state, { payload }: PayloadAction<TimelineItem>) {
      setAside(state);
      beginDraft(state, payload.message_id);
      state.newsInfo.replyedTimeline = JSON.parse(JSON.stringify(payload));
      state.newsInfo.content = '转发动态';
    },
    /** Brings back what was begun with the same parameters; without any, a kept post, else a kept repost. */
    resumeDraft(state, { payload: openedWith = '' }: PayloadAction<string | undefined>) {
      takeUp(state, findWaiting(state, openedWith));
    },
    /** Brings back the draft with the given number, if that still waits. */
    returnToDraft(state, { payload }: PayloadAction<number>) {
      takeUp(
        state,
        state.waitingDrafts.findIndex(({ draftId }) => draftId === payload),
      );
    },
    setAtHand(state, { payload }: PayloadAction<boolean>) {
      state.isAtHand = payload;
    },
    updateActInfo(state, { payload }: PayloadAction<Partial<ActInfo>>) {
      Object.assign(state.actInfo, payload);
    },
    updateInviteDetail(state, { payload }: PayloadAction<Partial<InviteDetail>>) {
      Object.assign(state.inviteDetail, payload);
    },
    resetInviteDetail(state) {
      state.inviteDetail = emptyInvite();
    },
    updateNewServerTeamDetail(state, { payload }: PayloadAction<Partial<NewServerTeamDetail>>) {
      Object.assign(state.newServerTeamDetail, payload);
    },
    setCurrentRoleIndex(state, { payload }: PayloadAction<number>) {
      state.currentRoleIndex = payload;
    },
    /** Drops the draft in the composer, or the one with the given number. */
    resetNewsInfo(state, { payload: draftId = state.draftId }: PayloadAction<number | undefined>) {
      if (draftId === state.draftId) beginDraft(state);
      else state.waitingDrafts = state.waitingDrafts.filter((draft) => draft.draftId !== draftId);
    },
    /** For the login of another account. */
    dropAccountDrafts(state) {
      state.waitingDrafts = state.waitingDrafts.filter(({ isAtHand }) => isAtHand);
      if (!state.isAtHand) beginDraft(state);
      for (const draft of [state, ...state.waitingDrafts]) draft.isAtHand = false;
    },
  },
  selectors: {
    getDraftId: (state) => state.draftId,
    getOpenedWith: (state) => state.openedWith,
    getCreateNewsInfo: (state) => state.newsInfo,
    getGallery: (state) => state.gallery,
    findUpload: (state, draftId: number, name: string) =>
      findDraft(state, draftId)?.gallery.find((entry) => entry.name === name),
    getIsPosting: (state) => state.isPosting,
    getActInfo: (state) => state.actInfo,
    getInviteDetail: (state) => state.inviteDetail,
    getNewServerTeamDetail: (state) => state.newServerTeamDetail,
    getCurrentRoleIndex: (state) => state.currentRoleIndex,
  },
});

export const {
  updateNewsInfo,
  pushNewsInfoMedias,
  setGallery,
  setUploadStatus,
  setPosting,
  startDraft,
  updateReplyedTimeLine,
  resumeDraft,
  returnToDraft,
  setAtHand,
  updateActInfo,
  updateInviteDetail,
  resetInviteDetail,
  updateNewServerTeamDetail,
  setCurrentRoleIndex,
  resetNewsInfo,
  dropAccountDrafts,
} = newsCreateSlice.actions;
export const {
  getDraftId,
  getOpenedWith,
  getCreateNewsInfo,
  getGallery,
  findUpload,
  getIsPosting,
  getActInfo,
  getInviteDetail,
  getNewServerTeamDetail,
  getCurrentRoleIndex,
} = newsCreateSlice.selectors;
export default newsCreateSlice.reducer;
