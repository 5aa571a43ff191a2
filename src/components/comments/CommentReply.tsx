import { FooterOperation } from '@/components/comments/FooterOperation';
import { BaseBottomReply } from '@/components/comments/reply/BaseBottomReply';
import type { CommentRecord, TimelineItem } from '@/core/records/social';
import { likePost } from '@/data/timeline/likePost';
import { changeCommentCount } from '@/data/timeline/patch';
import { useAppDispatch } from '@/store/hooks';
import { showModal } from '@/store/slices/modal';

interface CommentReplyProps {
  /** The id of the article or post. */
  id?: string;
  /** The article or post itself, for the counters; none while it loads. */
  detail?: TimelineItem | null;
  /** The comment whose replies the screen shows. */
  defaultComment?: CommentRecord;
  onScrollToComment?: () => void;
  /** Hides the counters. */
  hideRight?: boolean;
  showShare?: boolean;
}

type OperationProps = Pick<CommentReplyProps, 'detail' | 'onScrollToComment' | 'showShare'>;

function ArticleOperation({ detail = null, onScrollToComment, showShare }: OperationProps) {
  const dispatch = useAppDispatch();
  return (
    <FooterOperation
      detail={detail}
      showShare={showShare}
      onPressLike={(post) => void likePost(post)}
      onPressComment={onScrollToComment}
      onPressShare={(article) =>
        article && dispatch(showModal({ modalName: 'ShareArticle', payload: { article } }))
      }
    />
  );
}

function NewsOperation({ detail = null, onScrollToComment, showShare }: OperationProps) {
  const dispatch = useAppDispatch();
  const repost = (post: TimelineItem) =>
    showModal({
      modalName: 'RepostNews',
      payload: { repostNews: { ...post }, repostNewsFrom: 'newsDetail' },
    });
  return (
    <FooterOperation
      detail={detail}
      showShare={showShare}
      onPressLike={(post) => void likePost(post)}
      onPressComment={onScrollToComment}
      onPressShare={(post) => post && dispatch(repost(post))}
    />
  );
}

/** The reply bar of an article, and of the replies to one of its comments. */
export function ArticleCommentReply({ hideRight, ...props }: CommentReplyProps) {
  return (
    <BaseBottomReply
      variant="article"
      id={props.id}
      defaultComment={props.defaultComment}
      afterComment={() => changeCommentCount(String(props.id), 1)}
      right={!hideRight && <ArticleOperation {...props} />}
    />
  );
}

/** The reply bar of a community post, and of the replies to one of its comments. */
export function CommentReply({ hideRight, ...props }: CommentReplyProps) {
  return (
    <BaseBottomReply
      variant="community"
      id={props.id}
      defaultComment={props.defaultComment}
      afterComment={() => changeCommentCount(String(props.id), 1)}
      right={!hideRight && <NewsOperation {...props} />}
    />
  );
}
