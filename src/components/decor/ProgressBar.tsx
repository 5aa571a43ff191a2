import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface ProgressBarProps {
  /** From 0 to 100. */
  value?: number | null;
  height?: number;
  color?: string;
  trackColor?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  /** Rendered over the bar, in a row. */
  children?: ReactNode;
}

/** A bar with square ends, filled from the left. */
export function ProgressBar({
  value,
  height = ws(4),
  color = '#B75228',
  trackColor = styleConfig.background.$picture,
  accessibilityLabel,
  style,
  children,
}: ProgressBarProps) {
  const percent = Math.min(Math.max(Number(value) || 0, 0), 100);
  return (
    <View
      role="progressbar"
      aria-label={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      style={[styles.track, { height, backgroundColor: trackColor }, style]}
    >
      <View style={[styles.fill, { width: `${percent}%`, backgroundColor: color }]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', alignItems: 'center' },
  fill: { position: 'absolute', top: 0, bottom: 0, left: 0 },
});
