import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { TimelineItem } from '@/core/records/social';
import { addToCount, setLiked } from '@/store/heldPost';

interface NewsDetailState {
  newsDetail: TimelineItem | null;
}

const initialState: NewsDetailState = { newsDetail: null };

const newsDetailSlice = createSlice({
  name: 'newsDetail',
  initialState,
  reducers: {
    setNewsDetail: (_state, { payload }: PayloadAction<TimelineItem | null | undefined>) => ({
      newsDetail: payload ?? null,
    }),
    changeCommentNum(state, { payload }: PayloadAction<number>) {
      addToCount(state.newsDetail, 'comment_count', payload);
    },
    changeReplyCount(state, { payload }: PayloadAction<number>) {
      addToCount(state.newsDetail, 'reply_count', payload);
    },
    setUserLikedState(state, { payload }: PayloadAction<boolean>) {
      setLiked(state.newsDetail, payload);
    },
  },
  selectors: {
    getNewsDetail: (state) => state.newsDetail,
    getCurNewsId: (state) => state.newsDetail?.message_id,
  },
});

export const { setNewsDetail, changeCommentNum, changeReplyCount, setUserLikedState } =
  newsDetailSlice.actions;
export const { getNewsDetail, getCurNewsId } = newsDetailSlice.selectors;
export default newsDetailSlice.reducer;
