import { StyleSheet, View } from 'react-native';

import { BaseComments } from '@/components/comments/BaseComments';
import { CommentOperate } from '@/components/comments/CommentOperate';
import { CommentReply } from '@/components/comments/CommentReply';
import { styleConfig } from '@/components/theme/styleConfig';
import { useRouteParams } from '@/hooks/useRouteParams';

export function NewsCommentsScreen() {
  const { comment, messageId } = useRouteParams<'newsCommentsScreen'>();
  return (
    <View style={styles.screen}>
      <BaseComments from="newComment" />
      <CommentReply id={messageId} defaultComment={comment} hideRight />
      <CommentOperate from="newComment" defaultComment={comment} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
});
