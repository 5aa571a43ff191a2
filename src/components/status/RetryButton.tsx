import { StyleSheet } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { ws } from '@/core/scale';

/** Goes under a load error message. Not a primary button: a screen can show two at once. */
export const RetryButton = ({ onPress }: { onPress: () => unknown }) => (
  <DButton type="cancel" wrapperStyle={styles.button} onPress={() => void onPress()}>
    重试
  </DButton>
);

const styles = StyleSheet.create({ button: { width: ws(156), marginTop: ws(18) } });
