import { StyleSheet } from 'react-native';

import {
  PatternBottomLeftIcon,
  PatternBottomRightIcon,
  PatternTopLeftIcon,
  PatternTopRightIcon,
} from '@/components/icons/patterns';
import { ws } from '@/core/scale';

interface PatternBackgroundProps {
  patternSize?: number;
  iconColor?: string;
}

/** The ornaments in the four corners of the parent. */
export function PatternBackground({
  patternSize = ws(37.33),
  iconColor = '#3e362c',
}: PatternBackgroundProps) {
  const ornament = { size: patternSize, color: iconColor };
  return (
    <>
      <PatternTopLeftIcon {...ornament} style={[styles.corner, styles.top, styles.left]} />
      <PatternTopRightIcon {...ornament} style={[styles.corner, styles.top, styles.right]} />
      <PatternBottomLeftIcon {...ornament} style={[styles.corner, styles.bottom, styles.left]} />
      <PatternBottomRightIcon {...ornament} style={[styles.corner, styles.bottom, styles.right]} />
    </>
  );
}

const edge = ws(1);

const styles = StyleSheet.create({
  corner: { position: 'absolute', pointerEvents: 'none' },
  top: { top: edge },
  bottom: { bottom: edge },
  left: { left: edge },
  right: { right: edge },
});
