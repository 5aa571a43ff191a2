import { StyleSheet, View } from 'react-native';

import { BaseComments } from '@/components/comments/BaseComments';
import { CommentOperate } from '@/components/comments/CommentOperate';
import { ArticleCommentReply } from '@/components/comments/CommentReply';
import { styleConfig } from '@/components/theme/styleConfig';
import { useRouteParams } from '@/hooks/useRouteParams';

/** One comment on an article, with all its replies. */
export function ArticleCommentDetailScreen() {
  const { comment, messageId } = useRouteParams<'articleCommentDetailScreen'>();
  return (
    <View style={styles.screen}>
      <BaseComments from="articleCommentDetail" />
      <ArticleCommentReply id={messageId} defaultComment={comment} hideRight />
      <CommentOperate from="articleCommentDetail" defaultComment={comment} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
});
