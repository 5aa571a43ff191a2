import {
  BaseCommentFooter,
  type CommentFooterProps,
} from '@/components/comments/BaseCommentFooter';
import { likeComment } from '@/data/comments/likeComment';
import { useAppDispatch } from '@/store/hooks';
import { setCurrentReplyComment, showReplyInput } from '@/store/slices/comments';

interface Props extends CommentFooterProps {
  /** The thread that lists the comment; without it the one of the comment that it answers. */
  threadId?: string;
}

/** The footer of a comment, with its like and its reply button. */
export function CommentFooter({ threadId, ...props }: Props) {
  const dispatch = useAppDispatch();
  const { item } = props;
  return (
    <BaseCommentFooter
      {...props}
      location={item.location}
      timeStamp={item.ts}
      onPressLike={() => void likeComment(item, threadId ?? item.reply_to_comment_id)}
      onPressReply={(comment, toUser) => {
        dispatch(setCurrentReplyComment({ ...comment, toUser }));
        dispatch(showReplyInput());
      }}
    />
  );
}
