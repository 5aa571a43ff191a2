import { FooterOperation } from '@/components/comments/FooterOperation';
import { BaseBottomReply } from '@/components/comments/reply/BaseBottomReply';
import type { CommentRecord, TimelineItem } from '@/core/records/social';
import { changeCommentCount } from '@/data/comments/commentedItem';
import { useLikeArticle } from '@/data/timeline/useLikeArticle';
import { useLikeNews } from '@/data/timeline/useLikeNews';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getArticleDetail } from '@/store/slices/articleDetail';
import { showModal } from '@/store/slices/modal';
import { getNewsDetail } from '@/store/slices/newsDetail';

interface CommentReplyProps {
  /** The id of the article or post. */
  id?: string;
  /** The comment whose replies the screen shows. */
  defaultComment?: CommentRecord;
  onScrollToComment?: () => void;
  /** Hides the counters. */
  hideRight?: boolean;
  showShare?: boolean;
}

type OperationProps = Pick<CommentReplyProps, 'id' | 'onScrollToComment' | 'showShare'>;

const onlyOwn = (detail: TimelineItem | null, id?: string) =>
  detail && String(detail.message_id) === String(id) ? detail : null;

function ArticleOperation({ id, onScrollToComment, showShare }: OperationProps) {
  const dispatch = useAppDispatch();
  const detail = onlyOwn(useAppSelector(getArticleDetail), id);
  const { onPressLike } = useLikeArticle();
  return (
    <FooterOperation
      detail={detail}
      showShare={showShare}
      onPressLike={onPressLike}
      onPressComment={onScrollToComment}
      onPressShare={(article) =>
        article && dispatch(showModal({ modalName: 'ShareArticle', payload: { article } }))
      }
    />
  );
}

function NewsOperation({ id, onScrollToComment, showShare }: OperationProps) {
  const dispatch = useAppDispatch();
  const detail = onlyOwn(useAppSelector(getNewsDetail), id);
  const { onPressLike } = useLikeNews();
  const repost = (post: TimelineItem) =>
    showModal({
      modalName: 'RepostNews',
      payload: { repostNews: { ...post }, repostNewsFrom: 'newsDetail' },
    });
  return (
    <FooterOperation
      detail={detail}
      showShare={showShare}
      onPressLike={onPressLike}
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
      afterComment={() => changeCommentCount('articleDetail', String(props.id), 1)}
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
      afterComment={() => changeCommentCount('newDetail', String(props.id), 1)}
      right={!hideRight && <NewsOperation {...props} />}
    />
  );
}
