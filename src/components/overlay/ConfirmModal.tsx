import { useState, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import type { DButtonProps } from '@/components/DButton/DButton';
import { DButtonGroup } from '@/components/DButton/DButtonGroup';
import { DModal, type DModalProps } from '@/components/overlay/DModal';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface ConfirmModalProps extends Pick<DModalProps, 'isOpen' | 'type' | 'style'> {
  /** The message: a text, or any element. */
  contentChildren?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  /** Without it there is no cancel button. */
  onClose?: () => void;
  /** Called for Android's back key, when that should differ from the cancel button. */
  onRequestClose?: () => void;
  /** Without it there is no confirm button. While its promise is pending, the buttons ignore presses. */
  onOk?: () => unknown;
  cancelText?: string;
  confirmText?: string;
}

/** A message with a cancel and a confirm button. Its caller closes it. */
export function ConfirmModal({
  type = 's',
  contentChildren,
  contentStyle,
  onClose,
  onRequestClose = onClose,
  onOk,
  cancelText = '取消',
  confirmText = '确定',
  ...dialog
}: ConfirmModalProps) {
  const [isLoading, setIsLoading] = useState(false);
  const confirm = async () => {
    const work = onOk?.();
    if (!(work instanceof Promise)) return;
    setIsLoading(true);
    await work.finally(() => setIsLoading(false));
  };

  const buttons: DButtonProps[] = [];
  if (onClose) {
    buttons.push({
      type: 'cancel',
      bgSize: 's',
      children: cancelText,
      disabled: isLoading,
      onPress: () => onClose(),
    });
  }
  if (onOk) buttons.push({ bgSize: 's', children: confirmText, isLoading, onPress: confirm });

  return (
    <DModal
      {...dialog}
      type={type}
      onClose={onRequestClose}
      closeOnOverlayClick={false}
      contentStyle={[styles.content, contentStyle]}
      contentInnerStyle={styles.inner}
      contentChildren={
        <>
          {typeof contentChildren === 'string' ? (
            <Text style={styles.message}>{contentChildren}</Text>
          ) : (
            contentChildren
          )}
          <DButtonGroup btns={buttons} />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center' },
  inner: { width: ws(361), alignItems: 'center' },
  message: {
    maxWidth: ws(300),
    marginBottom: ws(20),
    textAlign: 'center',
    color: styleConfig.text.color.$black,
  },
});
