import { StyleSheet } from 'react-native';

import { nameOf } from '@/components/comments/authorProps';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { CommentRecord } from '@/core/records/social';
import type { ThreadRouteName } from '@/core/routeParams';
import { ws } from '@/core/scale';
import { usePush } from '@/hooks/usePush';

interface CommentReplyListProps {
  comment: CommentRecord;
  commentDetailPage: ThreadRouteName;
}

/** More replies than this have a line that counts them. */
const PREVIEWED = 3;

/** The first replies to a comment, inside its row; a press opens them all. */
export function CommentReplyList({ comment, commentDetailPage }: CommentReplyListProps) {
  const push = usePush();
  const open = () => push(commentDetailPage, { comment, messageId: comment.message_id });
  return (
    <Touchable onPress={open} style={styles.box}>
      {comment.reply_comments?.map((reply) => (
        <Text key={reply.comment_id} numberOfLines={2} ellipsizeMode="tail" style={styles.reply}>
          <Text.Main style={styles.name}>{nameOf(reply.user)}: </Text.Main>
          {reply.reply_to_user && `回复${nameOf(reply.reply_to_user)}：`}
          {reply.content}
        </Text>
      ))}
      {comment.reply_count > PREVIEWED && (
        <Text.Primary style={styles.name}>共{comment.reply_count}条回复 &gt;</Text.Primary>
      )}
    </Touchable>
  );
}

const fontSize = ws(13);

const styles = StyleSheet.create({
  box: {
    marginTop: ws(10),
    paddingVertical: ws(10),
    paddingHorizontal: ws(12),
    gap: ws(6),
    backgroundColor: styleConfig.background.$dark,
  },
  reply: { fontSize, lineHeight: ws(19) },
  name: { fontSize },
});
