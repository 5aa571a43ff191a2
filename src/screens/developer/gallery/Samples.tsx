import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

/** The body of a gallery page. */
export function Samples({ children }: { children: ReactNode }) {
  return <ScrollView contentContainerStyle={styles.page}>{children}</ScrollView>;
}

interface SampleProps {
  label: string;
  /** Lays the samples in a line instead of below one another. */
  row?: boolean;
  /** For what takes the screen's whole width. */
  wide?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One state, or a few that belong together. */
export function Sample({ label, row, wide, style, children }: SampleProps) {
  return (
    <View style={styles.sample}>
      <Text.Secondary textSize="xs">{label}</Text.Secondary>
      <View style={[styles.column, row && styles.row, wide && styles.wide, style]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: ws(18), padding: styleConfig.$appPaddingX, paddingBottom: ws(60) },
  sample: { gap: ws(8) },
  column: { gap: ws(10) },
  wide: { marginHorizontal: -styleConfig.$appPaddingX },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: ws(14) },
});
