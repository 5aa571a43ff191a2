import { StyleSheet, View } from 'react-native';

import { EmptyAchievementIcon } from '@/components/icons/records';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

const { $label } = styleConfig.text.color;

/** In place of records that a role doesn't have. */
export function EmptyScore({ desc }: { desc?: string }) {
  return (
    <View style={styles.note}>
      <EmptyAchievementIcon size={ws(120)} color={$label} />
      <Text style={styles.text}>{desc || '暂无战绩，仅显示近300场战绩'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { alignItems: 'center', paddingBottom: ws(120) },
  text: { marginBottom: ws(24), textAlign: 'center', color: $label },
});
