import { useState } from 'react';

import {
  BaseCommentFooter,
  type CommentFooterProps,
} from '@/components/comments/BaseCommentFooter';
import type { CommentRecord } from '@/core/records/social';
import { likeComment, withLike } from '@/data/comments/likeComment';
import { useAppDispatch } from '@/store/hooks';
import { setCurrentReplyComment, showReplyInput } from '@/store/slices/comments';

interface Props extends CommentFooterProps {
  /** The thread that lists the comment; without it the one of the comment that it answers. */
  threadId?: string;
  /** No cached list updates this comment, so its like state is local. */
  isOwnCopy?: boolean;
}

/** The footer of a comment, with its like and its reply button. */
export function CommentFooter({ item: given, threadId, isOwnCopy, ...props }: Props) {
  const dispatch = useAppDispatch();
  const [copy, setCopy] = useState<CommentRecord>();
  const item = copy ?? given;
  const onPressLike = (comment: CommentRecord) =>
    likeComment(comment, {
      commentId: threadId ?? item.reply_to_comment_id,
      afterLike: isOwnCopy ? (liked) => setCopy(withLike(comment, liked)) : undefined,
    });

  return (
    <BaseCommentFooter
      {...props}
      item={item}
      location={item.location}
      timeStamp={item.ts}
      onPressLike={onPressLike}
      onPressReply={(comment, toUser) => {
        dispatch(setCurrentReplyComment({ ...comment, toUser }));
        dispatch(showReplyInput());
      }}
    />
  );
}
