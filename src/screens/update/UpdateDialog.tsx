import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { DModal } from '@/components/overlay/DModal';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { vs, ws } from '@/core/scale';

interface UpdateDialogProps {
  /** Lines under the title. */
  versions?: string[];
  /** Megabytes. */
  fileSize?: number;
  /** What is new, line by line. */
  changes: string[];
  confirmText: string;
  isBusy?: boolean;
  onConfirm: () => void;
  onLater: () => void;
  /** A tap outside closes the dialog too. */
  closeOnOverlayClick?: boolean;
  onClose: () => void;
  children?: ReactNode;
}

/** What both kinds of update have in common. */
export function UpdateDialog({
  versions = [],
  fileSize,
  changes,
  confirmText,
  isBusy,
  onConfirm,
  onLater,
  closeOnOverlayClick = false,
  onClose,
  children,
}: UpdateDialogProps) {
  return (
    <DModal
      isOpen
      onClose={onClose}
      closeOnOverlayClick={closeOnOverlayClick}
      contentStyle={styles.panel}
      contentInnerStyle={styles.content}
      contentChildren={
        <>
          <Text size={18} accessibilityRole="header" style={styles.title}>
            版本更新
          </Text>
          {[...versions, fileSize ? `本次更新大小：${fileSize}M` : ''].map(
            (line) =>
              !!line && (
                <Text key={line} style={styles.line}>
                  {line}
                </Text>
              ),
          )}
          {changes.length > 0 && (
            <ScrollView style={styles.changes}>
              <Text style={styles.line}>更新内容：</Text>
              {changes.map((change, place) => (
                <Text key={place} style={styles.line}>
                  {change}
                </Text>
              ))}
            </ScrollView>
          )}
          {children}
          <DButton isLoading={isBusy} wrapperStyle={styles.confirm} onPress={onConfirm}>
            {confirmText}
          </DButton>
          <Touchable hitSlop={12} onPress={onLater} style={styles.later}>
            <Text style={styles.line}>以后再说</Text>
          </Touchable>
        </>
      }
    />
  );
}

/** Numbers the lines of an update's description. */
export const numberLines = (lines: string[] = []) =>
  lines.map((line, place) => `${place + 1}. ${line}`);

const styles = StyleSheet.create({
  panel: { width: ws(361) },
  content: { width: '100%', paddingHorizontal: ws(24), paddingVertical: ws(20) },
  title: { marginBottom: ws(12), textAlign: 'center', color: styleConfig.text.color.$black },
  line: { lineHeight: ws(22), color: styleConfig.text.color.$black },
  changes: { flexGrow: 0, width: '100%', maxHeight: vs(330), marginTop: ws(8) },
  confirm: { alignSelf: 'center', width: ws(156), marginTop: ws(18) },
  later: { alignSelf: 'center', marginTop: ws(10) },
});
