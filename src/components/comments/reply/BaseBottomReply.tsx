import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type ReactNode } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';

import { images } from '@/assets/images';
import { ReplyEditor } from '@/components/comments/reply/ReplyEditor';
import { useBottomComment, type BottomComment } from '@/components/comments/reply/useBottomComment';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { useGuest } from '@/hooks/useGuest';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getReplyInputShow, hideReplyInput, showReplyInput } from '@/store/slices/comments';

interface BaseBottomReplyProps extends BottomComment {
  /** Drawn before and after the label. */
  left?: ReactNode;
  right?: ReactNode;
}

/** The comment input at the bottom of a detail: a label that opens the editor over it. */
export function BaseBottomReply({ left, right, ...comment }: BaseBottomReplyProps) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isOpen = useAppSelector(getReplyInputShow) && isFocused;
  const input = useRef<TextInput>(null);
  const { loginPressIntercept } = useGuest();
  const { text, changeText, target, publish, isLoading } = useBottomComment(comment);

  useEffect(() => {
    if (isOpen) (input.current?.focus as (options: object) => void)({ preventScroll: true });
    else input.current?.blur();
  }, [isOpen]);

  useEffect(() => {
    if (!isFocused) dispatch(hideReplyInput());
  }, [dispatch, isFocused]);
  useEffect(() => () => void dispatch(hideReplyInput()), [dispatch]);

  const open = () => loginPressIntercept(() => dispatch(showReplyInput()));
  const answered = isOpen && target.user?.name;
  const placeholder = answered ? `回复: ${answered}` : '请输入评论';

  return (
    <>
      <View style={styles.row}>
        <DFastImage
          source={images['footerBar/footer-search-bg'].source}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
        {left}
        <Pressable accessibilityRole="button" onPress={open} style={styles.label}>
          <Text numberOfLines={1} style={styles.placeholder}>
            {placeholder}
          </Text>
        </Pressable>
        {right}
      </View>
      <ReplyEditor
        ref={input}
        isOpen={isOpen}
        text={text}
        placeholder={placeholder}
        isLoading={isLoading}
        onChangeText={changeText}
        onFocus={open}
        onBlur={() => dispatch(hideReplyInput())}
        onPublish={publish}
      />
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
