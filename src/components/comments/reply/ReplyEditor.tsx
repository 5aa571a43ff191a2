import { useEffect, type Ref } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { MAX_COMMENT_LENGTH } from '@/components/comments/reply/useReplyText';
import { DButton } from '@/components/DButton/DButton';
import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { useBarInset } from '@/hooks/useBarInset';
import { keepFocus } from '@/platform/keepFocus';

interface ReplyEditorProps {
  ref: Ref<TextInput>;
  isOpen: boolean;
  text: string;
  placeholder: string;
  isLoading: boolean;
  onChangeText: (text: string) => void;
  onFocus: () => void;
  onBlur: () => void;
  onPublish: () => void;
}

const DURATION = 150;
const HIDDEN_BELOW = 200;

/** Rises over the bottom of the screen and stays above the keyboard. */
export function ReplyEditor({
  ref,
  isOpen,
  text,
  placeholder,
  isLoading,
  onPublish,
  ...handlers
}: ReplyEditorProps) {
  const inset = useBarInset();
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.set(withTiming(isOpen ? 1 : 0, { duration: DURATION }));
  }, [shown, isOpen]);
  const rising = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: (1 - shown.get()) * HIDDEN_BELOW }],
  }));

  return (
    <KeyboardAvoidingView
      behavior="padding"
      // The bottom safe-area inset goes behind the keyboard.
      keyboardVerticalOffset={-inset}
      style={styles.area}
      aria-hidden={!isOpen}
    >
      <Animated.View
        {...keepFocus}
        style={[
          styles.panel,
          rising,
          { paddingBottom: ws(12) + inset, pointerEvents: isOpen ? 'auto' : 'none' },
        ]}
      >
        <TextInput
          ref={ref}
          multiline
          value={text}
          placeholder={placeholder}
          style={styles.input}
          {...handlers}
        />
        <View style={styles.bottom}>
          <Text style={styles.rest}>{MAX_COMMENT_LENGTH - text.length}</Text>
          <DButton
            bgSize="xs"
            type={text ? 'confirm' : 'operated'}
            disabled={!text}
            isLoading={isLoading}
            onPress={onPublish}
            wrapperStyle={styles.button}
          >
            发布
          </DButton>
        </View>
      </Animated.View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    // Over a detail's video. Never changed: a phone would detach and reattach the screen's views.
    zIndex: 101,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  panel: {
    paddingTop: ws(14),
    paddingHorizontal: styleConfig.$appPaddingX,
    borderTopWidth: ws(0.67),
    borderTopColor: styleConfig.border.$color,
    backgroundColor: styleConfig.background.$dark,
  },
  input: {
    height: ws(84),
    padding: ws(10),
    borderWidth: ws(0.67),
    borderColor: styleConfig.border.$thinColor,
    backgroundColor: '#1d1a16',
    lineHeight: ws(21),
    textAlignVertical: 'top',
  },
  bottom: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: ws(14),
    marginTop: ws(10),
  },
  rest: { color: styleConfig.text.color.$secondary, fontSize: ws(12) },
  button: { width: ws(64), height: ws(28) },
});
