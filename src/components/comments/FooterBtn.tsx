import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface FooterBtnProps {
  icon: ReactNode;
  count: number | string;
  onPress?: () => void;
  textColor?: string;
  accessibilityLabel?: string;
  selected?: boolean;
}

/** An icon over its count, beside the comment input of a detail. */
export function FooterBtn({
  icon,
  count,
  onPress,
  textColor = styleConfig.text.color.$secondary,
  accessibilityLabel,
  selected,
}: FooterBtnProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ selected }}
      hitSlop={10}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <View style={styles.icon}>{icon}</View>
      <Text numberOfLines={1} style={[styles.count, { color: textColor }]}>
        {count}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center' },
  icon: { width: ws(24), height: ws(24), alignItems: 'center', justifyContent: 'center' },
  count: { fontSize: ws(11), lineHeight: ws(14) },
  pressed: { opacity: 0.6 },
});
