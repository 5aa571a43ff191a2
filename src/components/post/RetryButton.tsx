import { StyleSheet } from 'react-native';

import { DButton } from '@/components/DButton';
import { ws } from '@/core/scale';

/** Under the words that tell of a list that could not be loaded. */
export const RetryButton = ({ onPress }: { onPress: () => unknown }) => (
  <DButton wrapperStyle={styles.button} onPress={() => void onPress()}>
    重试
  </DButton>
);

const styles = StyleSheet.create({ button: { width: ws(156), marginTop: ws(18) } });
