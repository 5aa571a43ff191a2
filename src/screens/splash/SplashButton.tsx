import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

interface SplashButtonProps {
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
  children: ReactNode;
}

export function SplashButton({ style, onPress, children }: SplashButtonProps) {
  return (
    <Touchable hitSlop={10} onPress={onPress} style={[styles.box, style]}>
      <Text textSize="s" style={styles.label}>
        {children}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    height: ws(26),
    justifyContent: 'center',
    paddingHorizontal: ws(12),
    borderRadius: styleConfig.border.$radius,
    borderWidth: ws(0.33),
    borderColor: 'rgba(217,186,131,.45)',
    backgroundColor: 'rgba(17,13,7,.6)',
  },
  label: { color: '#F2E9D6' },
});
