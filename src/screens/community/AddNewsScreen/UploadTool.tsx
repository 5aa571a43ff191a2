import { StyleSheet, View } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { BusyRing } from '@/components/icons/BusyRing';
import { ws } from '@/core/scale';
import type { GalleryEntry } from '@/store/slices/newsCreate';

export interface UploadProps {
  entry: GalleryEntry;
  onRetry: () => void;
  onReplace: () => void;
}

interface UploadToolProps extends UploadProps {
  retryText: string;
  replaceText: string;
}

/** Overlay on a picked file: its upload status, and what to do when it fails. */
export function UploadTool({
  entry: { status, isOverSize, sentPercent },
  retryText,
  replaceText,
  onRetry,
  onReplace,
}: UploadToolProps) {
  if (status === 'done' && !isOverSize) return null;
  const button = isOverSize
    ? { text: replaceText, onPress: onReplace }
    : status === 'error' && { text: retryText, onPress: onRetry };
  return (
    <View style={[StyleSheet.absoluteFill, styles.tool]}>
      {button ? (
        <DButton
          bordered
          hitSlop={8}
          wrapperStyle={[styles.button, { width: ws(24 + 12 * button.text.length) }]}
          _text={{ style: styles.label }}
          onPress={button.onPress}
        >
          {button.text}
        </DButton>
      ) : (
        <View
          accessibilityRole="progressbar"
          accessibilityLabel="上传中"
          aria-valuenow={sentPercent}
        >
          <BusyRing size={ws(32)} tone="light" />
        </View>
      )}
      {sentPercent !== undefined && (
        <View style={styles.track}>
          <View style={[styles.sent, { width: `${sentPercent}%` }]} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tool: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(17, 13, 7, 0.5)',
    pointerEvents: 'box-none',
  },
  track: {
    position: 'absolute',
    left: ws(10),
    right: ws(10),
    bottom: ws(4),
    height: ws(2),
    backgroundColor: '#55452F',
    pointerEvents: 'none',
  },
  sent: { height: '100%', backgroundColor: '#F4B66E' },
  button: { height: ws(28), maxWidth: '94%' },
  label: { fontSize: ws(12) },
});
