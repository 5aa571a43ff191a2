import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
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
    <Touchable
      accessibilityLabel={accessibilityLabel}
      isOn={selected}
      hitSlop={10}
      onPress={onPress}
      style={styles.button}
    >
      <View style={styles.icon}>{icon}</View>
      <Text numberOfLines={1} style={[styles.count, { color: textColor }]}>
        {count}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center' },
  icon: { width: ws(24), height: ws(24), alignItems: 'center', justifyContent: 'center' },
  count: { fontSize: ws(11), lineHeight: ws(14) },
});
