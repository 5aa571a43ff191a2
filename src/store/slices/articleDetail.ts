import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ColumnTab } from '@/core/records/config';
import type { TimelineItem } from '@/core/records/social';
import { addToCount, setLiked } from '@/store/heldPost';

interface ArticleDetailState {
  articleDetail: TimelineItem | null;
  /** The columns of the articles tab, in their order. */
  tagList: ColumnTab[];
}

const initialState: ArticleDetailState = { articleDetail: null, tagList: [] };

const articleDetailSlice = createSlice({
  name: 'articleDetail',
  initialState,
  reducers: {
    setArticleDetail: (state, { payload }: PayloadAction<TimelineItem | null | undefined>) => ({
      ...state,
      articleDetail: payload ?? null,
    }),
    setTagList(state, { payload }: PayloadAction<ColumnTab[]>) {
      state.tagList = [...payload];
    },
    changeCommentNum(state, { payload }: PayloadAction<number>) {
      addToCount(state.articleDetail, 'comment_count', payload);
    },
    changeReplyCount(state, { payload }: PayloadAction<number>) {
      addToCount(state.articleDetail, 'reply_count', payload);
    },
    setUserLikedState(state, { payload }: PayloadAction<boolean>) {
      setLiked(state.articleDetail, payload);
    },
  },
  selectors: {
    getArticleDetail: (state) => state.articleDetail,
    getTagList: (state) => state.tagList,
  },
});

export const {
  setArticleDetail,
  setTagList,
  changeCommentNum,
  changeReplyCount,
  setUserLikedState,
} = articleDetailSlice.actions;
export const { getArticleDetail, getTagList } = articleDetailSlice.selectors;
export default articleDetailSlice.reducer;
