import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

interface OperateIconProps {
  icon: ReactNode;
  count?: number | string;
  /** Liked or otherwise selected. */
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
    <Touchable
      accessibilityLabel={accessibilityLabel}
      isOn={!!active}
      hitSlop={10}
      onPress={onPress}
      style={styles.row}
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  count: { fontSize: ws(11), lineHeight: ws(16), marginLeft: ws(5) },
});
