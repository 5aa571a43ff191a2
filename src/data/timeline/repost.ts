import type { InfiniteData } from '@tanstack/react-query';

import { queryClient } from '@/core/queries';
import type { TimelineItem } from '@/core/records/social';
import { textForPlayer } from '@/core/textForPlayer';
import { showToast } from '@/core/toast';
import { toLocalComment } from '@/data/comments/newComment';
import { commentsPatchers } from '@/data/comments/patch';
import { CacheKey } from '@/data/social/cacheKey';
import { postComment } from '@/data/social/commands';
import {
  toRepostedPost,
  toSyncedComment,
  type Author,
  type PostDraft,
} from '@/data/timeline/newPost';
import type { CachedPage } from '@/data/timeline/pages';
import { updateTimeline } from '@/data/timeline/patch';
import { changeCommentNum, changeReplyCount, getCurNewsId } from '@/store/slices/newsDetail';
import { store } from '@/store/store';

const isOpen = ({ message_id }: TimelineItem) => getCurNewsId(store.getState()) === message_id;

/** A saved draft's copy of the post has stale like and comment counts. */
export function asListedNow(post: TimelineItem) {
  const list = post.cacheKey && queryClient.getQueryData<InfiniteData<CachedPage>>(post.cacheKey);
  const rows = list?.pages.flatMap(({ data }) => data);
  return rows?.find(({ message_id }) => message_id === post.message_id) ?? post;
}

/** Increments the repost count of the quoted post if it is open, and refetches its reposts. */
export function countRepost(replyed: TimelineItem, isCommented: boolean) {
  void queryClient.invalidateQueries({
    queryKey: [CacheKey.GetReplyRecords + replyed.message_id],
    exact: true,
  });
  if (!isOpen(replyed)) return;
  store.dispatch(changeReplyCount(1));
  if (isCommented) store.dispatch(changeCommentNum(1));
}

/** Leaves a repost's text as a comment, too. It has been counted as one by then. */
export async function syncToComment(
  draft: PostDraft,
  replyed: TimelineItem,
  author: Author,
  extra: string,
) {
  const sent = toSyncedComment(draft, replyed, author);
  try {
    const comment_id = (await postComment(sent))?.data?.comment_id;
    if (!comment_id) throw new Error();
    const written = { user: author.user, target: {} };
    commentsPatchers().onAdd(toLocalComment(sent, written, { comment_id, extra }));
  } catch (error) {
    const reason = textForPlayer(error);
    showToast(reason ? `同步到评论失败:${reason}` : '同步到评论失败');
    updateTimeline({ modifyItem: toRepostedPost(replyed, false) });
    if (isOpen(replyed)) store.dispatch(changeCommentNum(-1));
  }
}
