import { use, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { RadioChoice } from '@/components/form/RadioGroup';
import { Text, type TextProps } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { TouchArea } from '@/platform/touch';

interface DRadioProps {
  value: string;
  /** The label: a text, or any element. */
  children?: ReactNode;
  /** Side of the mark inside the ring. */
  size?: number;
  isDisabled?: boolean;
  borderColor?: string;
  /** Changes the look of the selected button. */
  _checked?: { borderColor?: string };
  _text?: TextProps;
  style?: StyleProp<ViewStyle>;
}

const PRESSED = '#655841';
const REACH = ws(8);

/** One choice of a `RadioGroup`. */
export function DRadio({
  value,
  children,
  size = ws(6),
  isDisabled,
  borderColor = styleConfig.border.$color,
  _checked,
  _text,
  style,
}: DRadioProps) {
  const group = use(RadioChoice);
  const checked = group.value === value;
  const ring = checked
    ? { borderColor: styleConfig.border.$color, ..._checked, borderWidth: ws(5.33), padding: 0 }
    : { borderColor, borderWidth: ws(1), padding: ws(4.33) };

  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={checked}
      disabled={isDisabled}
      hitSlop={REACH}
      onPress={() => group.onChange?.(value)}
      style={[styles.row, isDisabled && styles.disabled, style]}
    >
      {({ pressed }) => (
        <>
          <TouchArea reach={REACH} />
          <View style={[styles.ring, ring, pressed && { borderColor: PRESSED }]}>
            <View
              style={[
                { width: size, height: size, borderRadius: size / 2 },
                checked && { backgroundColor: styleConfig.text.color.$default },
              ]}
            />
          </View>
          {typeof children === 'string' ? <Text {..._text}>{children}</Text> : children}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', gap: ws(8) },
  ring: { borderRadius: ws(100), backgroundColor: 'transparent' },
  disabled: { opacity: 0.5 },
});
