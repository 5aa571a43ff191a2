import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

/** Under the words that say what has failed. No main button: a detail can show two of these at once. */
export function Retry({ onPress }: { onPress: () => void }) {
  return (
    <Touchable hitSlop={14} onPress={onPress} style={styles.button}>
      <Text.Main>重试</Text.Main>
    </Touchable>
  );
}

const styles = StyleSheet.create({ button: { marginTop: ws(12) } });
