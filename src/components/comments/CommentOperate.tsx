import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { nameOf } from '@/components/comments/authorProps';
import { DeleteCommentModal } from '@/components/comments/DeleteCommentModal';
import { OperationsSheet } from '@/components/overlay/OperationsSheet';
import { copyText } from '@/core/copyText';
import type { CommentFrom, CommentRecord } from '@/core/records/social';
import { ws } from '@/core/scale';
import { operateComment } from '@/data/comments/operateComment';
import { useGuest } from '@/hooks/useGuest';
import { useNavigationGoBack } from '@/hooks/useNavigationGoBack';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getCurOperateComment,
  getShowCommentActionSheet,
  hideCommentActionSheet,
} from '@/store/slices/comments';
import { getAppUid } from '@/store/slices/user';

interface CommentOperateProps {
  from: CommentFrom;
  /** The comment whose replies the screen shows. */
  defaultComment?: CommentRecord;
}

/** What a long press on a comment offers. Every screen with comments has one; it opens for its own `from` only. */
export function CommentOperate({ from, defaultComment }: CommentOperateProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { navigationGoBack } = useNavigationGoBack();
  // The screens of two posts can be stacked, with the same `from`.
  const isFocused = useIsFocused();
  const comment = useAppSelector(getCurOperateComment)?.item;
  const sheet = useAppSelector(getShowCommentActionSheet);
  const appuid = useAppSelector(getAppUid);
  const { loginPressIntercept } = useGuest();
  const [isDeleting, setIsDeleting] = useState(false);
  const { shield, report, remove } = operateComment({
    defaultComment,
    onRemoved: ({ comment_id, isTarget }) => {
      if (comment_id === defaultComment?.comment_id) {
        // The player may have left the thread before a late reply.
        if (navigation.isFocused()) navigationGoBack();
      } else if (isTarget) {
        // The route itself put this one into the list.
        navigation.setParams({ targetComment: undefined } as object);
      }
    },
  });

  // Left open, it would appear on the next screen of this kind, for a comment that isn't there.
  useEffect(() => {
    if (isFocused) return () => void dispatch(hideCommentActionSheet());
  }, [dispatch, isFocused]);

  if (!comment) return null;
  const isOwn = !!appuid && comment.user?.aid === String(appuid);
  const close = () => dispatch(hideCommentActionSheet());
  const closeAnd = (action: () => unknown) => () => {
    close();
    void action();
  };

  return (
    <>
      <OperationsSheet
        isOpen={isFocused && !!sheet?.show && sheet.from === from}
        onClose={close}
        title={`${nameOf(comment.user)}：${comment.content}`}
        operations={[
          { label: '复制', onPress: closeAnd(() => copyText(comment.content)) },
          { label: '屏蔽', onPress: closeAnd(() => shield(comment)) },
          { label: '举报', onPress: () => loginPressIntercept(closeAnd(() => report(comment))) },
        ]}
        onDelete={isOwn ? closeAnd(() => setIsDeleting(true)) : undefined}
        titleStyle={styles.title}
        cancelStyle={styles.cancel}
      />
      <DeleteCommentModal
        isOpen={isDeleting}
        onClose={() => setIsDeleting(false)}
        onDelete={() => remove(comment)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center' },
  cancel: { marginTop: ws(8) },
});
