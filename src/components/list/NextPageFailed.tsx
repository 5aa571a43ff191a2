import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

/** Ends a list whose next page could not be loaded. */
export const NextPageFailed = ({ onRetry }: { onRetry: () => unknown }) => (
  <Text accessibilityRole="button" style={styles.row} onPress={() => void onRetry()}>
    加载失败，点击重试
  </Text>
);

const styles = StyleSheet.create({
  row: { height: ws(80), lineHeight: ws(80), textAlign: 'center' },
});
