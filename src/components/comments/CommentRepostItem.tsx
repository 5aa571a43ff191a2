import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { authorProps } from '@/components/comments/authorProps';
import { BadPost } from '@/components/post/BadPost';
import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { AuthorInfo } from '@/components/user/AuthorInfo';
import type { TimelineItem } from '@/core/records/social';
import type { DetailRouteName } from '@/core/routeParams';
import { ws } from '@/core/scale';
import { usePushStack } from '@/hooks/usePushStack';

interface CommentRepostItemProps {
  item: TimelineItem;
  repostRowScreen: DetailRouteName;
}

function BaseCommentRepostItem({ item, repostRowScreen }: CommentRepostItemProps) {
  const { pushStack } = usePushStack({
    screen: repostRowScreen,
    params: { id: item.message_id ?? '' },
  });
  return (
    <ErrorBoundary fallback={<BadPost />} resetKey={item.message_id}>
      <Touchable role="article" onPress={pushStack} style={styles.row}>
        <AuthorInfo {...authorProps(item.user)} />
        <Text numberOfLines={2} ellipsizeMode="tail" style={styles.text}>
          {item.content}
        </Text>
      </Touchable>
    </ErrorBoundary>
  );
}

/** One repost in the list of reposts; a press opens it. */
export const CommentRepostItem = memo(
  BaseCommentRepostItem,
  (a, b) => a.item.message_id === b.item.message_id,
);

const styles = StyleSheet.create({
  row: { paddingVertical: ws(12), paddingHorizontal: styleConfig.$appPaddingX },
  text: { marginLeft: ws(52), fontSize: ws(14), lineHeight: ws(21) },
});
