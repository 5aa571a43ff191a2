import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { ReplyEditor } from '@/components/comments/reply/ReplyEditor';
import { useBottomComment, type BottomComment } from '@/components/comments/reply/useBottomComment';
import { useOpenForComment } from '@/components/comments/reply/useOpenForComment';
import { DFastImage } from '@/components/DFastImage';
import { NewContentPrivacyModal } from '@/components/overlay/NewContentPrivacyModal';
import { Text } from '@/components/Text';
import type { TextInput } from '@/components/TextInput';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { useBarInset } from '@/hooks/useBarInset';
import { useGuest } from '@/hooks/useGuest';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getReplyInputShow, hideReplyInput, showReplyInput } from '@/store/slices/comments';

interface BaseBottomReplyProps extends BottomComment {
  /** Rendered before and after the label. */
  left?: ReactNode;
  right?: ReactNode;
}

/** A browser scrolls to the focused element, and this one is off screen when it gets the focus. */
const focusInPlace = (input: TextInput | null) =>
  (input as { focus: (options: object) => void } | null)?.focus({ preventScroll: true });

/** The comment input at the bottom of a detail: a label that opens the editor over it. */
export function BaseBottomReply({ left, right, ...comment }: BaseBottomReplyProps) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // One flag for all bars: only the focused one acts on it.
  const isOpen = useAppSelector(getReplyInputShow) && isFocused;
  const input = useRef<TextInput>(null);
  const inset = useBarInset();
  const { loginPressIntercept } = useGuest();
  const { target, publish, consent, changeText, ...editor } = useBottomComment(comment);

  const open = () => loginPressIntercept(() => dispatch(showReplyInput()));
  useOpenForComment(open, comment.variant === 'community', isFocused);

  useEffect(() => {
    if (isOpen) focusInPlace(input.current);
    else input.current?.blur();
  }, [isOpen]);
  useEffect(() => {
    if (isFocused) return () => void dispatch(hideReplyInput());
  }, [dispatch, isFocused]);

  const answered = isOpen && target.user?.name;
  const placeholder = answered ? `回复: ${answered}` : '请输入评论';

  return (
    <>
      <View style={{ paddingBottom: inset }}>
        <DFastImage
          source={images['footerBar/footer-search-bg'].source}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.row}>
          {left}
          <Pressable accessibilityRole="button" onPress={open} style={styles.label}>
            <Text numberOfLines={1} style={styles.placeholder}>
              {placeholder}
            </Text>
          </Pressable>
          {right}
        </View>
      </View>
      <ReplyEditor
        {...editor}
        ref={input}
        isOpen={isOpen}
        placeholder={placeholder}
        onChangeText={changeText}
        onFocus={open}
        onBlur={() => dispatch(hideReplyInput())}
        onPublish={publish}
      />
      <NewContentPrivacyModal {...consent} confirmText="发布" />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ws(60),
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  label: {
    flex: 1,
    height: ws(34),
    justifyContent: 'center',
    paddingHorizontal: ws(14),
    borderWidth: ws(0.67),
    borderRadius: ws(17),
    borderColor: styleConfig.searchText.$color,
    backgroundColor: '#1d1a16',
  },
  placeholder: { color: styleConfig.text.color.$inactive, fontSize: ws(13) },
});
