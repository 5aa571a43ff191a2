import type { UnknownAction } from '@reduxjs/toolkit';

import type { CommentFrom, TimelineItem } from '@/core/records/social';
import { updateTimeline } from '@/data/timeline/patch';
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

/** Where the item lies open whose comments a screen shows. */
const OPEN_ITEMS: Record<CommentFrom, OpenItem> = {
  articleDetail: ARTICLE,
  articleCommentDetail: ARTICLE,
  newDetail: NEWS,
  newComment: NEWS,
  bdDetail: BD,
  bdComment: BD,
  mijiDetail: MIJI,
};

/** Counts a written or removed comment on the open item, and in the list that it was opened from. */
export function changeCommentCount(from: CommentFrom, messageId: string, change: number): void {
  const { getDetail, changeCommentNum } = OPEN_ITEMS[from];
  const getOpenItem = () => getDetail(store.getState());
  // A screen that a notification opened can lie over the detail of another item.
  if (String(getOpenItem()?.message_id) !== messageId) return;
  store.dispatch(changeCommentNum(change));
  const item = getOpenItem();
  if (item?.cacheKey?.length) updateTimeline({ modifyItem: item });
}
