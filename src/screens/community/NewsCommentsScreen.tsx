import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BaseComments } from '@/components/comments/BaseComments';
import { CommentOperate } from '@/components/comments/CommentOperate';
import { CommentReply } from '@/components/comments/CommentReply';
import type { ThreadParams } from '@/components/comments/threadParams';
import { ErrorBoundary } from '@/components/ErrorBoundary';
import { styleConfig } from '@/components/theme/styleConfig';

export function NewsCommentsScreen() {
  return (
    <ErrorBoundary>
      <NewsComments />
    </ErrorBoundary>
  );
}

function NewsComments() {
  const { comment, messageId } = useRoute().params as ThreadParams;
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
