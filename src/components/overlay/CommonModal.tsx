import { StyleSheet } from 'react-native';

import { ConfirmModal } from '@/components/overlay/ConfirmModal';
import type { DModalProps } from '@/components/overlay/DModal';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

interface CommonModalProps extends Pick<
  DModalProps,
  'isOpen' | 'type' | 'style' | 'contentStyle' | 'onClose'
> {
  title?: string;
  onOk?: () => void;
  /** For Android's back key, where that is not the same as "取消". */
  onRequestClose?: () => void;
}

/** A question in one line; "取消" is always there. */
export function CommonModal({ title, onClose, ...dialog }: CommonModalProps) {
  return (
    <ConfirmModal
      {...dialog}
      onClose={() => onClose?.()}
      contentChildren={<Text.Black style={styles.title}>{title}</Text.Black>}
    />
  );
}

const styles = StyleSheet.create({
  title: {
    marginBottom: ws(28),
    lineHeight: ws(16),
    textAlign: 'center',
  },
});
