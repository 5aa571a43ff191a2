import { CommentItem } from '@/components/comments/CommentItem';
import { ListStatusRow } from '@/components/comments/ListStatusRow';
import { toSections, type ListRowProps } from '@/components/comments/sections';
import { useComments } from '@/components/comments/useComments';
import { SORT_TABS_INDEX } from '@/core/enums/content';
import type { CommentFrom, CommentRecord } from '@/core/records/social';
import { setTargetCommentTop, useTargetComment } from '@/data/comments/targetComment';

interface CommentsListTab {
  id?: string;
  sortType: SORT_TABS_INDEX;
  from: CommentFrom;
  targetComment?: CommentRecord;
}

/** The comments on an item, as `CommentsSectionList` takes them under its detail. */
export function useCommentsListTab({ id, sortType, from, targetComment }: CommentsListTab) {
  const sortBy = sortType === SORT_TABS_INDEX.HOT ? 'hot' : 'ts';
  const { commentState, commentsList, ...paging } = useComments({ id, sortBy });
  const target = useTargetComment(targetComment);

  const listProps: ListRowProps<CommentRecord> = {
    keyExtractor: (row) => (typeof row === 'number' ? String(row) : row.comment_id),
    renderItem: ({ item, index }) =>
      typeof item === 'number' ? (
        <ListStatusRow query={commentState} emptyText="暂无评论记录" />
      ) : (
        <CommentItem
          item={item}
          index={index}
          from={from}
          // No screen shows the replies under a secret-skill set.
          hideReplyIcon={from === 'mijiDetail'}
        />
      ),
  };
  return {
    commentSections: toSections(setTargetCommentTop(commentsList, target)),
    commentState,
    listProps,
    ...paging,
  };
}
