import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { CommentFrom, CommentRecord } from '@/core/records/social';

interface CommentsState {
  replyInputShow: boolean;
  /** None = the reply goes to the post itself. */
  curReplyComment: CommentRecord | null;
  curOperateComment: { index: number; item: CommentRecord } | null;
  showCommentActionSheet: { show: boolean; from: CommentFrom } | null;
}

const initialState: CommentsState = {
  replyInputShow: false,
  curReplyComment: null,
  curOperateComment: null,
  showCommentActionSheet: null,
};

const commentsSlice = createSlice({
  name: 'comments',
  initialState,
  reducers: {
    showReplyInput(state) {
      state.replyInputShow = true;
    },
    hideReplyInput(state) {
      state.replyInputShow = false;
      state.curReplyComment = null;
    },
    setCurrentReplyComment(state, { payload }: PayloadAction<CommentRecord | null | undefined>) {
      state.curReplyComment = payload ?? null;
    },
    setCurOperateComment(state, { payload }: PayloadAction<CommentsState['curOperateComment']>) {
      state.curOperateComment = payload;
    },
    /** Ignored while no comment is set to operate on. */
    setCommentActionSheet(
      state,
      { payload }: PayloadAction<CommentsState['showCommentActionSheet']>,
    ) {
      if (state.curOperateComment) state.showCommentActionSheet = payload;
    },
    hideCommentActionSheet(state) {
      state.showCommentActionSheet = null;
    },
  },
  selectors: {
    getReplyInputShow: (state) => state.replyInputShow,
    getCurReplyComment: (state) => state.curReplyComment,
    getCurOperateComment: (state) => state.curOperateComment,
    getShowCommentActionSheet: (state) => state.showCommentActionSheet,
  },
});

export const {
  showReplyInput,
  hideReplyInput,
  setCurrentReplyComment,
  setCurOperateComment,
  setCommentActionSheet,
  hideCommentActionSheet,
} = commentsSlice.actions;
export const {
  getReplyInputShow,
  getCurReplyComment,
  getCurOperateComment,
  getShowCommentActionSheet,
} = commentsSlice.selectors;
export default commentsSlice.reducer;
