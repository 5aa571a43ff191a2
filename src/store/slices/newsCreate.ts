import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { ActType } from '@/core/enums/actType';
import type {
  ActInfo,
  InviteDetail,
  NewServerTeamDetail,
  TimelineItem,
  TimelineMedia,
} from '@/core/records/social';
import {
  beginDraft,
  emptyDraft,
  emptyInvite,
  emptyTeam,
  findDraft,
  findEntry,
  findWaiting,
  setAside,
  takeUp,
  type GalleryEntry,
  type NewsCreateState,
  type NewsInfo,
} from '@/store/drafts';

export { playModes, playTimeOptions, type GalleryEntry, type NewsInfo } from '@/store/drafts';

/** For a change that may come after its draft has left the composer. */
const forDraft = <Payload>(payload: Payload, draftId?: number) => ({ payload, meta: { draftId } });
type DraftAction<Payload> = PayloadAction<Payload, string, { draftId?: number }>;

type UploadChange = Pick<GalleryEntry, 'name'> & Partial<GalleryEntry>;

const newsCreateSlice = createSlice({
  name: 'newsCreate',
  initialState: (): NewsCreateState => ({
    ...emptyDraft(0),
    waitingDrafts: [],
    lastDraftId: 0,
  }),
  reducers: {
    updateNewsInfo(state, { payload }: PayloadAction<Partial<NewsInfo>>) {
      Object.assign(state.newsInfo, payload);
    },
    pushNewsInfoMedias: {
      reducer(state, { payload, meta }: DraftAction<TimelineMedia>) {
        const draft = findDraft(state, meta.draftId);
        if (!draft) return;
        // Uploads end in any order; the post keeps that of the tiles.
        const names = draft.gallery.map(({ name }) => name);
        draft.newsInfo.medias.push(payload);
        draft.newsInfo.medias.sort((a, b) => names.indexOf(a.name) - names.indexOf(b.name));
      },
      prepare: forDraft<TimelineMedia>,
    },
    setGallery(state, { payload }: PayloadAction<GalleryEntry[]>) {
      state.gallery = payload;
    },
    updateUpload: {
      reducer(state, { payload, meta }: DraftAction<UploadChange>) {
        const entry = findEntry(state, meta.draftId, payload.name);
        if (entry) Object.assign(entry, payload);
      },
      prepare: forDraft<UploadChange>,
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
    /** Restores the draft begun with the same parameters; without any, a saved post, else a saved repost. */
    resumeDraft(state, { payload: openedWith = '' }: PayloadAction<string | undefined>) {
      takeUp(state, findWaiting(state, openedWith));
    },
    /** Restores the draft with the given number, if it still exists. */
    returnToDraft(state, { payload }: PayloadAction<number>) {
      takeUp(
        state,
        state.waitingDrafts.findIndex(({ draftId }) => draftId === payload),
      );
    },
    setAtHand(state, { payload }: PayloadAction<boolean>) {
      state.isAtHand = payload;
    },
    /** A mode's detail goes with the mode. */
    updateActInfo(state, { payload }: PayloadAction<Partial<ActInfo>>) {
      const left = state.actInfo.actType;
      Object.assign(state.actInfo, payload);
      if (left === state.actInfo.actType) return;
      if (left === ActType.INVITE) state.inviteDetail = emptyInvite();
      if (left === ActType.NEW_SERVER_ORDER) state.newServerTeamDetail = emptyTeam();
    },
    updateInviteDetail(state, { payload }: PayloadAction<Partial<InviteDetail>>) {
      Object.assign(state.inviteDetail, payload);
    },
    updateNewServerTeamDetail(state, { payload }: PayloadAction<Partial<NewServerTeamDetail>>) {
      Object.assign(state.newServerTeamDetail, payload);
    },
    /** Drops the draft in the composer, or the one with the given number. */
    resetNewsInfo(state, { payload: draftId = state.draftId }: PayloadAction<number | undefined>) {
      if (draftId === state.draftId) beginDraft(state);
      else state.waitingDrafts = state.waitingDrafts.filter((draft) => draft.draftId !== draftId);
    },
    dropAllDrafts(state) {
      state.waitingDrafts = [];
      beginDraft(state);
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
    findUpload: findEntry,
    getIsPosting: (state) => state.isPosting,
    getActInfo: (state) => state.actInfo,
    getInviteDetail: (state) => state.inviteDetail,
    getNewServerTeamDetail: (state) => state.newServerTeamDetail,
  },
});

export const {
  updateNewsInfo,
  pushNewsInfoMedias,
  setGallery,
  updateUpload,
  setPosting,
  startDraft,
  updateReplyedTimeLine,
  resumeDraft,
  returnToDraft,
  setAtHand,
  updateActInfo,
  updateInviteDetail,
  updateNewServerTeamDetail,
  resetNewsInfo,
  dropAccountDrafts,
  dropAllDrafts,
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
} = newsCreateSlice.selectors;
export default newsCreateSlice.reducer;
