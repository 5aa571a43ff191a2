import { StyleSheet, View } from 'react-native';

import { BaseComments } from '@/components/comments/BaseComments';
import { CommentOperate } from '@/components/comments/CommentOperate';
import { BaseBottomReply } from '@/components/comments/reply/BaseBottomReply';
import { styleConfig } from '@/components/theme/styleConfig';
import { useRouteParams } from '@/hooks/useRouteParams';

/** One comment on a build, with its replies. */
export function BDCommentsScreen() {
  const { comment, messageId } = useRouteParams<'bdCommentsScreen'>();
  return (
    <View style={styles.screen}>
      <BaseComments from="bdComment" />
      <BaseBottomReply variant="community" id={messageId} defaultComment={comment} />
      <CommentOperate from="bdComment" defaultComment={comment} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
});
