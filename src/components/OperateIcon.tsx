import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface OperateIconProps {
  icon: ReactNode;
  count?: number | string;
  /** Liked, or chosen otherwise. */
  active?: boolean;
  onPress?: () => void;
  textStyle?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
}

const { $red, $label } = styleConfig.text.color;

/** An icon with its count: likes, comments, reposts, favourites. */
export function OperateIcon({
  icon,
  count = 0,
  active,
  onPress,
  textStyle,
  accessibilityLabel,
}: OperateIconProps) {
  const content = (
    <>
      {icon}
      <Text style={[styles.count, { color: active ? $red : $label }, textStyle]}>{count}</Text>
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-selected={!!active}
      hitSlop={10}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  pressed: { opacity: 0.6 },
  count: { fontSize: ws(11), lineHeight: ws(16), marginLeft: ws(5) },
});
