import { queryClient } from '@/core/queries';
import type { TimelineItem } from '@/core/records/social';
import { textForPlayer } from '@/core/textForPlayer';
import { showToast } from '@/core/toast';
import { toLocalComment } from '@/data/comments/newComment';
import { commentsPatchers } from '@/data/comments/patch';
import { CacheKey } from '@/data/social/cacheKey';
import { postComment } from '@/data/social/commands';
import { toSyncedComment, type Author, type PostDraft } from '@/data/timeline/newPost';
import { changeCommentCount, changePostEverywhere } from '@/data/timeline/patch';

/** Counts a repost on the quoted post, and refetches its reposts. */
export function countRepost({ message_id }: TimelineItem, isCommented: boolean) {
  void queryClient.invalidateQueries({
    queryKey: [CacheKey.GetReplyRecords + message_id],
    exact: true,
  });
  changePostEverywhere(message_id, ({ reply_count, comment_count }) => ({
    reply_count: (reply_count ?? 0) + 1,
    comment_count: (comment_count ?? 0) + (isCommented ? 1 : 0),
  }));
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
    changeCommentCount(replyed.message_id, -1);
  }
}
