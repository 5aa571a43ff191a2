import { CommentRepostItem } from '@/components/comments/CommentRepostItem';
import { ListStatusRow } from '@/components/comments/ListStatusRow';
import { pagingProps } from '@/components/comments/pagingProps';
import { toSections, type ListRowProps } from '@/components/comments/sections';
import type { TimelineItem } from '@/core/records/social';
import type { DetailRouteName } from '@/core/routeParams';
import { useReplyList } from '@/data/timeline/queries';

/** The reposts of an item, as `CommentsSectionList` takes them. A row opens `repostRowScreen`. */
export function useReplyListTab({ id }: { id?: string }, repostRowScreen: DetailRouteName) {
  const replyState = useReplyList({ message_id: String(id ?? '') });
  const { posts } = replyState;

  const listProps: ListRowProps<TimelineItem> = {
    keyExtractor: (row) => (typeof row === 'number' ? String(row) : row.message_id),
    renderItem: ({ item }) =>
      typeof item === 'number' ? (
        <ListStatusRow query={replyState} emptyText="暂无转发记录" />
      ) : (
        <CommentRepostItem item={item} repostRowScreen={repostRowScreen} />
      ),
  };
  return {
    relySections: toSections(posts),
    replyState,
    listProps,
    ...pagingProps(replyState, posts),
  };
}
