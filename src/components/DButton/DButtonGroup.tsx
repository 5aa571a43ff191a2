import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { DButton, type DButtonProps } from '@/components/DButton/DButton';
import { flex1 } from '@/components/theme/atoms';
import { ws } from '@/core/scale';

interface DButtonGroupProps {
  btns: DButtonProps[];
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** Buttons side by side, sharing the width equally. */
export function DButtonGroup({ btns, wrapperStyle }: DButtonGroupProps) {
  return (
    <View style={[styles.group, wrapperStyle]}>
      {btns.map((button, place) => (
        <DButton key={place} {...button} wrapperStyle={flex1} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', width: '100%', gap: ws(20) },
});
