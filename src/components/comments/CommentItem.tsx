import { memo, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';

import { authorProps, nameOf } from '@/components/comments/authorProps';
import { CommentFooter } from '@/components/comments/CommentFooter';
import { CommentReplyList } from '@/components/comments/CommentReplyList';
import { TargetHighlight } from '@/components/comments/TargetHighlight';
import { MoreLessTruncated } from '@/components/MoreLessTruncated';
import { BadPost } from '@/components/post/BadPost';
import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { AuthorInfo } from '@/components/user/AuthorInfo';
import type { CommentFrom, CommentRecord } from '@/core/records/social';
import type { ThreadRouteName } from '@/core/routeParams';
import { ws } from '@/core/scale';
import { useAppDispatch } from '@/store/hooks';
import { setCommentActionSheet, setCurOperateComment } from '@/store/slices/comments';

/** The screens whose comments show their first replies, and where a press on those leads. */
const DETAIL_PAGES: Partial<Record<CommentFrom, ThreadRouteName>> = {
  articleDetail: 'articleCommentDetailScreen',
  newDetail: 'newsCommentsScreen',
  bdDetail: 'bdCommentsScreen',
};

/** The parent comment is shown above its replies. */
export const HEAD_INDEX = -1;

interface CommentItemProps {
  item: CommentRecord;
  index: number;
  /** The screen whose operations sheet a long press opens; none without it. */
  from?: CommentFrom;
  showReplyList?: boolean;
  hideReplyIcon?: boolean;
  toUser?: boolean;
  threadId?: string;
}

function BaseCommentItem(props: CommentItemProps) {
  return (
    // Its region and author decoration come from the author's client: bad data must not crash the post.
    <ErrorBoundary fallback={<BadPost />} resetKey={props.item.comment_id}>
      <Row {...props} />
    </ErrorBoundary>
  );
}

function Row({
  item,
  index,
  from,
  showReplyList = true,
  hideReplyIcon,
  toUser,
  threadId,
}: CommentItemProps) {
  const dispatch = useAppDispatch();
  const [isHeld, setIsHeld] = useState(false);
  const commentDetailPage = showReplyList && from ? DETAIL_PAGES[from] : undefined;

  const operate = () => {
    Keyboard.dismiss();
    setIsHeld(true);
    dispatch(setCurOperateComment({ index, item }));
    dispatch(setCommentActionSheet({ show: true, from: from! }));
  };

  return (
    <Pressable
      role="article"
      // As one element it would hide its buttons from a screen reader.
      accessible={false}
      // The row consumes the tap that would otherwise have closed the editor.
      onPress={Keyboard.dismiss}
      onLongPress={from && operate}
      onPressOut={() => setIsHeld(false)}
      // A browser would treat the release as a click on the sheet that opened under the finger.
      onTouchEnd={(event) => isHeld && event.preventDefault()}
      style={[styles.row, isHeld && styles.held]}
    >
      {item.isTarget && index !== HEAD_INDEX && <TargetHighlight />}
      <AuthorInfo {...authorProps(item.user)} />
      <View style={styles.body}>
        {item.reply_to_user ? (
          <Text style={styles.text}>
            回复{nameOf(item.reply_to_user)}：{item.content}
          </Text>
        ) : (
          <MoreLessTruncated text={item.content} linesToTruncate={5} style={styles.text} />
        )}
        <CommentFooter
          item={item}
          toUser={toUser}
          hideReplyIcon={hideReplyIcon}
          threadId={threadId}
        />
        {commentDetailPage && !!item.reply_comments?.length && (
          <CommentReplyList comment={item} commentDetailPage={commentDetailPage} />
        )}
      </View>
    </Pressable>
  );
}

/** One comment: who, what, its footer, its first replies. */
export const CommentItem = memo(BaseCommentItem);

const styles = StyleSheet.create({
  row: { paddingVertical: ws(12), paddingHorizontal: styleConfig.$appPaddingX },
  held: { backgroundColor: 'rgb(38,32,28)' },
  body: { marginLeft: ws(52) },
  text: { fontSize: ws(14), lineHeight: ws(21) },
});
