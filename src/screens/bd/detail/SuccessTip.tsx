import { StyleSheet, View } from 'react-native';

import { ConfirmModal } from '@/components/overlay/ConfirmModal';
import { Text } from '@/components/Text';
import { openVorhal } from '@/core/openVorhal';
import { ws } from '@/core/scale';

interface SuccessTipProps {
  isOpen: boolean;
  onClose: () => void;
  title: string;
  text: string;
  note: string;
}

/** Confirms a save and offers to launch the game. */
export function SuccessTip({ isOpen, onClose, title, text, note }: SuccessTipProps) {
  return (
    <ConfirmModal
      isOpen={isOpen}
      cancelText="留在社区"
      confirmText="启动游戏"
      onClose={onClose}
      onOk={() => {
        onClose();
        openVorhal();
      }}
      contentChildren={
        <View style={styles.tip}>
          <Text.Black size={18} textAlign="center" accessibilityRole="header">
            {title}
          </Text.Black>
          <Text.Black style={styles.line}>{text}</Text.Black>
          <Text size={12} color="#4A4037" style={styles.line}>
            {note}
          </Text>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  tip: { gap: ws(10), marginTop: ws(6), marginBottom: ws(18), paddingHorizontal: ws(10) },
  line: { lineHeight: ws(20), textAlign: 'center' },
});
