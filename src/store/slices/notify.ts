import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { MailRecord } from '@/social/sdk/modules/chat/mailRecords';

interface UnReadNotifyCountInfo {
  comment: number;
  like: number;
  follow: number;
  /** How often the user's builds were saved or marked as favourites. */
  bd: number;
  /** Official mail. */
  system: number;
}

interface NotifyState {
  unReadNotifyCountInfo: UnReadNotifyCountInfo;
  lastReadTs: number;
  /** The latest unread official mail. */
  systemNotifiers: MailRecord[];
  commentNotifiers: unknown[];
  likeNotifiers: unknown[];
  followNotifiers: unknown[];
}

const noneUnread: UnReadNotifyCountInfo = { comment: 0, like: 0, follow: 0, bd: 0, system: 0 };

const initialState: NotifyState = {
  unReadNotifyCountInfo: noneUnread,
  lastReadTs: 0,
  systemNotifiers: [],
  commentNotifiers: [],
  likeNotifiers: [],
  followNotifiers: [],
};

const notifySlice = createSlice({
  name: 'notify',
  initialState,
  reducers: {
    setUnReadNotifyCountInfo(state, { payload }: PayloadAction<Partial<UnReadNotifyCountInfo>>) {
      Object.assign(state.unReadNotifyCountInfo, payload);
    },
    setLastReadTs(state, { payload }: PayloadAction<number>) {
      state.lastReadTs = payload;
    },
    setSystemNotifiers(state, { payload }: PayloadAction<MailRecord[]>) {
      state.systemNotifiers = payload;
    },
    setCommentNotifiers(state, { payload }: PayloadAction<unknown[]>) {
      state.commentNotifiers = payload;
    },
    setLikeNotifiers(state, { payload }: PayloadAction<unknown[]>) {
      state.likeNotifiers = payload;
    },
    setFollowNotifiers(state, { payload }: PayloadAction<unknown[]>) {
      state.followNotifiers = payload;
    },
  },
  selectors: {
    getUnReadNotifyCountInfo: (state) => state.unReadNotifyCountInfo,
    getLastReadTs: (state) => state.lastReadTs,
    getSystemNotifiers: (state) => state.systemNotifiers,
    getCommentNotifiers: (state) => state.commentNotifiers,
    getLikeNotifiers: (state) => state.likeNotifiers,
    getFollowNotifiers: (state) => state.followNotifiers,
  },
});

export const {
  setUnReadNotifyCountInfo,
  setLastReadTs,
  setSystemNotifiers,
  setCommentNotifiers,
  setLikeNotifiers,
  setFollowNotifiers,
} = notifySlice.actions;
export const {
  getUnReadNotifyCountInfo,
  getLastReadTs,
  getSystemNotifiers,
  getCommentNotifiers,
  getLikeNotifiers,
  getFollowNotifiers,
} = notifySlice.selectors;
export default notifySlice.reducer;
