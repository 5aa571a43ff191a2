import type { UnknownAction } from '@reduxjs/toolkit';

import type { CommentFrom, TimelineItem } from '@/core/records/social';
import { changePostEverywhere } from '@/data/timeline/patch';
import * as articleDetail from '@/store/slices/articleDetail';
import * as bdDetail from '@/store/slices/bdDetail';
import * as mijiDetail from '@/store/slices/mijiDetail';
import * as newsDetail from '@/store/slices/newsDetail';
import { store, type RootState } from '@/store/store';

interface OpenItem {
  getDetail: (state: RootState) => TimelineItem | null;
  changeCommentNum: (change: number) => UnknownAction;
}

const ARTICLE: OpenItem = {
  getDetail: articleDetail.getArticleDetail,
  changeCommentNum: articleDetail.changeCommentNum,
};
const NEWS: OpenItem = {
  getDetail: newsDetail.getNewsDetail,
  changeCommentNum: newsDetail.changeCommentNum,
};
const BD: OpenItem = {
  getDetail: bdDetail.getBdDetail,
  changeCommentNum: bdDetail.changeCommentNum,
};
const MIJI: OpenItem = {
  getDetail: mijiDetail.getMijiDetail,
  changeCommentNum: mijiDetail.changeCommentNum,
};

/** The store slice of the open item whose comments a screen shows. */
const OPEN_ITEMS: Record<CommentFrom, OpenItem> = {
  articleDetail: ARTICLE,
  articleCommentDetail: ARTICLE,
  newDetail: NEWS,
  newComment: NEWS,
  bdDetail: BD,
  bdComment: BD,
  mijiDetail: MIJI,
};

/** Counts a written or removed comment on the open item, and in every list that shows the item. */
export function changeCommentCount(from: CommentFrom, messageId: string, change: number): void {
  const { getDetail, changeCommentNum } = OPEN_ITEMS[from];
  const getOpenItem = () => getDetail(store.getState());
  // The player may have left by now, and a screen that a notification opened can be stacked over another item.
  const isOpen = String(getOpenItem()?.message_id) === messageId;
  if (isOpen) store.dispatch(changeCommentNum(change));
  // The open item was fetched later than the lists.
  const known = isOpen ? getOpenItem()?.comment_count : undefined;
  changePostEverywhere(messageId, ({ comment_count }) => ({
    comment_count: known ?? (comment_count ?? 0) + change,
  }));
}
