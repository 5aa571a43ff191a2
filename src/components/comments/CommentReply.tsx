import { FooterOperation } from '@/components/comments/FooterOperation';
import { BaseBottomReply } from '@/components/comments/reply/BaseBottomReply';
import type { BottomComment } from '@/components/comments/reply/useBottomComment';
import type { TimelineItem } from '@/core/records/social';
import { useAppDispatch } from '@/store/hooks';
import { showModal } from '@/store/slices/modal';

interface CommentReplyProps extends Pick<BottomComment, 'id' | 'defaultComment'> {
  /** The article or post itself, for the counters; none while it loads. */
  detail?: TimelineItem | null;
  onScrollToComment?: () => void;
  /** Hides the counters. */
  hideRight?: boolean;
}

interface ReplyBarProps extends CommentReplyProps, Pick<BottomComment, 'variant'> {
  toShare: (post: TimelineItem) => ReturnType<typeof showModal>;
}

function ReplyBar({
  detail = null,
  onScrollToComment,
  hideRight,
  toShare,
  ...comment
}: ReplyBarProps) {
  const dispatch = useAppDispatch();
  return (
    <BaseBottomReply
      {...comment}
      right={
        !hideRight && (
          <FooterOperation
            detail={detail}
            onPressComment={onScrollToComment}
            onPressShare={(post) => post && dispatch(toShare(post))}
          />
        )
      }
    />
  );
}

const toShareArticle = (article: TimelineItem) =>
  showModal({ modalName: 'ShareArticle', payload: { article } });

const toRepost = (post: TimelineItem) =>
  showModal({
    modalName: 'RepostNews',
    payload: { repostNews: post, repostNewsFrom: 'newsDetail' },
  });

/** The reply bar of an article, and of the replies to one of its comments. */
export const ArticleCommentReply = (props: CommentReplyProps) => (
  <ReplyBar {...props} variant="article" toShare={toShareArticle} />
);

/** The reply bar of a community post, and of the replies to one of its comments. */
export const CommentReply = (props: CommentReplyProps) => (
  <ReplyBar {...props} variant="community" toShare={toRepost} />
);
