import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

interface DCheckboxProps {
  isChecked?: boolean;
  onChange?: (isChecked: boolean) => void;
  /** A text, or texts nested in each other. */
  label?: ReactNode;
  /** Replaces the label. */
  children?: ReactNode;
  boxSize?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const PICTURES = {
  checked: images['components/DCheckbox/checked'].source,
  unchecked: images['components/DCheckbox/unchecked'].source,
};

/** A checkbox with its label; the caller keeps the value. */
export function DCheckbox({
  isChecked = false,
  onChange,
  label,
  children,
  boxSize = ws(17),
  style,
  textStyle,
}: DCheckboxProps) {
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      hitSlop={ws(10)}
      onPress={() => onChange?.(!isChecked)}
      style={[styles.row, style]}
    >
      <DFastImage
        source={PICTURES[isChecked ? 'checked' : 'unchecked']}
        resizeMode="contain"
        size={boxSize}
      />
      {children ?? (
        <Text textSize="l" style={[styles.label, textStyle]}>
          {label}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1, color: '#7F6849', paddingLeft: ws(8) },
});
