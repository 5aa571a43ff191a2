import { useState } from 'react';

import {
  BaseCommentFooter,
  type CommentFooterProps,
} from '@/components/comments/BaseCommentFooter';
import type { CommentRecord } from '@/core/records/social';
import { useLikeComment, withLike } from '@/data/comments/useLikeComment';
import { useAppDispatch } from '@/store/hooks';
import { setCurrentReplyComment, showReplyInput } from '@/store/slices/comments';

interface Props extends CommentFooterProps {
  /** The thread that lists the comment; without it the one of the comment that it answers. */
  threadId?: string;
}

/** The footer of a listed comment. */
export function CommentFooter({ item: listed, threadId, ...props }: Props) {
  const dispatch = useAppDispatch();
  // A comment that a notification brought stands in no cached list; its like lives here.
  const [ownCopy, setOwnCopy] = useState<CommentRecord>();
  const isCached = listed.page !== undefined;
  const item = isCached ? listed : (ownCopy ?? listed);

  const { onPressLike } = useLikeComment({
    commentId: threadId ?? item.reply_to_comment_id,
    afterLike: (liked, comment) => {
      if (!isCached) setOwnCopy(withLike(comment, liked));
    },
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
