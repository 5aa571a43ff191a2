import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

interface DCheckboxProps {
  isChecked?: boolean;
  onChange?: (isChecked: boolean) => void;
  label?: string;
  boxSize?: number;
  textStyle?: StyleProp<TextStyle>;
}

/** A checkbox with its label; the caller keeps the value. */
export function DCheckbox({
  isChecked = false,
  onChange,
  label,
  boxSize = ws(17),
  textStyle,
}: DCheckboxProps) {
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      hitSlop={ws(10)}
      onPress={() => onChange?.(!isChecked)}
      style={styles.row}
    >
      <Box isChecked={isChecked} size={boxSize} />
      <Text textSize="l" style={[styles.label, textStyle]}>
        {label}
      </Text>
    </Touchable>
  );
}

/** A plate with hollow corners; the chosen one glows and carries a tick. */
function Box({ isChecked, size }: { isChecked: boolean; size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 17 17" fill="none">
      <Path
        d="M3,.5H14A2.5,2.5 0 0 0 16.5,3V14A2.5,2.5 0 0 0 14,16.5H3A2.5,2.5 0 0 0 .5,14V3A2.5,2.5 0 0 0 3,.5Z"
        fill={isChecked ? '#6E2F16' : 'none'}
        stroke={isChecked ? '#D9BA83' : '#7F6849'}
        strokeWidth={0.9}
      />
      {isChecked && <Path d="M4,8.8L7.2,12L13,4.8" stroke="#FAEEBA" strokeWidth={1.6} />}
    </Svg>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { color: '#7F6849', paddingLeft: ws(8) },
});
