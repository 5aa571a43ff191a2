import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { authorProps } from '@/components/comments/authorProps';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { AuthorInfo } from '@/components/user/AuthorInfo';
import type { TimelineItem } from '@/core/records/social';
import type { DetailRouteName } from '@/core/routeParams';
import { ws } from '@/core/scale';
import { usePush } from '@/hooks/usePush';

interface CommentRepostItemProps {
  item: TimelineItem;
  repostRowScreen: DetailRouteName;
}

/** One repost in the list of reposts; a press opens it. */
export const CommentRepostItem = memo(function CommentRepostItem({
  item,
  repostRowScreen,
}: CommentRepostItemProps) {
  const push = usePush();
  return (
    <Touchable
      role="article"
      onPress={() => push(repostRowScreen, { id: item.message_id })}
      style={styles.row}
    >
      <AuthorInfo {...authorProps(item.user)} />
      <Text numberOfLines={2} ellipsizeMode="tail" style={styles.text}>
        {item.content}
      </Text>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: { paddingVertical: ws(12), paddingHorizontal: styleConfig.$appPaddingX },
  text: { marginLeft: ws(52), fontSize: ws(14), lineHeight: ws(21) },
});
