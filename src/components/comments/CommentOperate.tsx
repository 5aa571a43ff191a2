import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { nameOf } from '@/components/comments/authorProps';
import { DeleteCommentModal } from '@/components/comments/DeleteCommentModal';
import { DActionsheet } from '@/components/DActionsheet';
import { DButton } from '@/components/DButton';
import { Divider } from '@/components/Divider';
import { DList } from '@/components/DList';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { copyText } from '@/core/copyText';
import type { CommentFrom, CommentRecord } from '@/core/records/social';
import { ws } from '@/core/scale';
import { operateComment } from '@/data/comments/operateComment';
import { useGuest } from '@/hooks/useGuest';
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
  // The screens of two posts can lie over one another, with the same `from`.
  const isFocused = useIsFocused();
  const comment = useAppSelector(getCurOperateComment)?.item;
  const sheet = useAppSelector(getShowCommentActionSheet);
  const appuid = useAppSelector(getAppUid);
  const { loginPressIntercept } = useGuest();
  const [isDeleting, setIsDeleting] = useState(false);
  const { shield, report, remove } = operateComment({
    from,
    defaultComment,
    onRemoved: ({ comment_id, isTarget }) => {
      if (comment_id === defaultComment?.comment_id) navigation.goBack();
      // The route itself put this one into the list.
      else if (isTarget) navigation.setParams({ targetComment: undefined } as object);
    },
  });

  // Left open, it would come up on the next screen of this kind, for a comment that isn't there.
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

  const copy = () => copyText(comment.content);

  return (
    <>
      <DActionsheet
        isOpen={isFocused && !!sheet?.show && sheet.from === from}
        onClose={close}
        contentChildren={
          <>
            <Text numberOfLines={1} ellipsizeMode="tail" style={styles.title}>
              {nameOf(comment.user)}：{comment.content}
            </Text>
            <Divider type="gradient" />
            <DList>
              <DList.Item _press={{ onPress: closeAnd(copy) }}>复制</DList.Item>
              <DList.Item _press={{ onPress: closeAnd(() => shield(comment)) }}>屏蔽</DList.Item>
              <DList.Item
                _press={{ onPress: () => loginPressIntercept(closeAnd(() => report(comment))) }}
              >
                举报
              </DList.Item>
              {isOwn && (
                <DList.Item
                  _text={{ style: styles.delete }}
                  _press={{ onPress: closeAnd(() => setIsDeleting(true)) }}
                >
                  删除
                </DList.Item>
              )}
            </DList>
            <DButton type="cancel" bgSize="l" wrapperStyle={styles.cancel} onPress={close}>
              取消
            </DButton>
          </>
        }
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
  title: {
    paddingBottom: ws(14),
    textAlign: 'center',
    color: styleConfig.text.color.$black,
    fontSize: ws(13),
  },
  cancel: { marginTop: ws(8) },
  delete: { color: '#7a1f0c' },
});
