import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface TaskCountProps {
  done?: number;
  total?: number;
  color?: string;
}

/** "1 / 3" and the bar that parts it from the task's title. */
export function TaskCount({ done, total, color }: TaskCountProps) {
  return (
    <View style={styles.row}>
      <Text.Main textSize="s" style={[styles.count, !!color && { color }]}>
        {`${done ?? 0} / ${total ?? 0}`}
      </Text.Main>
      <View style={styles.bar} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ws(8) },
  count: { minWidth: ws(30), textAlign: 'center' },
  bar: { width: ws(0.67), height: ws(10), backgroundColor: styleConfig.border.$color },
});
