import { StyleSheet, Text } from 'react-native';

import { ConfirmModal } from '@/components/ConfirmModal';
import type { DModalProps } from '@/components/DModal';
import { styleConfig } from '@/components/theme/styleConfig';
import { FONT_FAMILY, ws } from '@/core/scale';

interface CommonModalProps extends Pick<
  DModalProps,
  'isOpen' | 'type' | 'style' | 'contentStyle' | 'onClose'
> {
  title?: string;
  onOk?: () => void;
}

/** A question in one line; "取消" is always there. */
export function CommonModal({ title, onClose, ...dialog }: CommonModalProps) {
  return (
    <ConfirmModal
      {...dialog}
      onClose={() => onClose?.()}
      contentChildren={<Text style={styles.title}>{title}</Text>}
    />
  );
}

const styles = StyleSheet.create({
  title: {
    marginBottom: ws(28),
    fontFamily: FONT_FAMILY,
    fontSize: ws(14),
    lineHeight: ws(16),
    textAlign: 'center',
    color: styleConfig.text.color.$black,
  },
});
