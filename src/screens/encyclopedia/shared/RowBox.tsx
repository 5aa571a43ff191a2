import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { PatternBox } from '@/components/decor/PatternBox';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

export const ROW_GAP = ws(14);
export const ROW_GROUND = '#211d19';

interface RowBoxProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The frame of a list's row. */
export function RowBox({ onPress, style, children }: RowBoxProps) {
  const box = <PatternBox boxStyle={[styles.box, style]}>{children}</PatternBox>;
  return (
    <View style={styles.row}>{onPress ? <Touchable onPress={onPress}>{box}</Touchable> : box}</View>
  );
}

const styles = StyleSheet.create({
  row: { paddingTop: ROW_GAP },
  box: { paddingVertical: ws(12), paddingHorizontal: ws(14), backgroundColor: ROW_GROUND },
});
