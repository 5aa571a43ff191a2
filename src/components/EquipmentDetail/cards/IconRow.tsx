import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ws } from '@/core/scale';

interface IconRowProps {
  icon: ReactNode;
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The row under a small card's title: its icon, and beside it what kind of thing it is. */
export function IconRow({ icon, right, style, children }: IconRowProps) {
  return (
    <View style={[styles.row, style]}>
      {icon}
      <View style={styles.facts}>{children}</View>
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ws(10), paddingVertical: ws(8) },
  facts: { flex: 1, gap: ws(2) },
});
