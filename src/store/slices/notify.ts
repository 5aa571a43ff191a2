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
  /** The latest unread official mail. */
  systemNotifiers: MailRecord[];
}

const noneUnread: UnReadNotifyCountInfo = { comment: 0, like: 0, follow: 0, bd: 0, system: 0 };

const initialState: NotifyState = {
  unReadNotifyCountInfo: noneUnread,
  systemNotifiers: [],
};

const notifySlice = createSlice({
  name: 'notify',
  initialState,
  reducers: {
    setUnReadNotifyCountInfo(state, { payload }: PayloadAction<Partial<UnReadNotifyCountInfo>>) {
      Object.assign(state.unReadNotifyCountInfo, payload);
    },
    setSystemNotifiers(state, { payload }: PayloadAction<MailRecord[]>) {
      state.systemNotifiers = payload;
    },
  },
  selectors: {
    getUnReadNotifyCountInfo: (state) => state.unReadNotifyCountInfo,
    getSystemNotifiers: (state) => state.systemNotifiers,
  },
});

export const { setUnReadNotifyCountInfo, setSystemNotifiers } = notifySlice.actions;
export const { getUnReadNotifyCountInfo, getSystemNotifiers } = notifySlice.selectors;
export default notifySlice.reducer;
