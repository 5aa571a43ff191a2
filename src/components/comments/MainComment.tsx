import { StyleSheet } from 'react-native';

import { CommentItem, HEAD_INDEX } from '@/components/comments/CommentItem';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { CommentFrom } from '@/core/records/social';
import type { DetailRouteName, ThreadRouteName } from '@/core/routeParams';
import { ws } from '@/core/scale';
import { asTargetComment, useTargetComment } from '@/data/comments/targetComment';
import { usePush } from '@/hooks/usePush';
import { useRouteParams } from '@/hooks/useRouteParams';

/** The screens on which a long press on the head comment opens the operations sheet. */
const HEAD_COMMENT_SHEET: readonly CommentFrom[] = ['articleCommentDetail'];

const ITEM_SCREENS: Partial<Record<CommentFrom, DetailRouteName>> = {
  newDetail: 'newsDetailScreen',
  newComment: 'newsDetailScreen',
  bdDetail: 'bdDetailScreen',
  bdComment: 'bdDetailScreen',
  articleDetail: 'articleDetailScreen',
  articleCommentDetail: 'articleDetailScreen',
};

/** The comment whose replies are listed below it. */
export function MainComment({ from }: { from: CommentFrom }) {
  const { comment, messageId, targetComment } = useRouteParams<ThreadRouteName>();
  // Removed, it stays until the screen has closed.
  const head = useTargetComment(comment) ?? comment;
  const push = usePush();
  const itemScreen = ITEM_SCREENS[from];
  return (
    <>
      <CommentItem
        item={head}
        index={HEAD_INDEX}
        from={HEAD_COMMENT_SHEET.includes(from) ? from : undefined}
        showReplyList={false}
        // The item's own list has it, under no thread.
        threadId=""
      />
      {asTargetComment(targetComment) && itemScreen && (
        <Touchable
          accessibilityRole="link"
          hitSlop={12}
          onPress={() => push(itemScreen, { id: messageId })}
          style={styles.link}
        >
          <Text.Main style={styles.linkText}>查看原文</Text.Main>
        </Touchable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  link: {
    alignSelf: 'flex-start',
    marginLeft: styleConfig.$appPaddingX + ws(52),
    marginBottom: ws(12),
  },
  linkText: { fontSize: ws(13) },
});
