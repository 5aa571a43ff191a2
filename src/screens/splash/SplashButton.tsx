import type { ReactNode } from 'react';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface SplashButtonProps {
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
  children: ReactNode;
}

export function SplashButton({ style, onPress, children }: SplashButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={10}
      onPress={onPress}
      style={({ pressed }) => [styles.box, pressed && styles.pressed, style]}
    >
      <Text textSize="s" style={styles.label}>
        {children}
      </Text>
    </Pressable>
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
  pressed: { opacity: 0.6 },
  label: { color: '#F2E9D6' },
});
