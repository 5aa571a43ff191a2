import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { ArrowRight2Icon } from '@/components/icons/arrows';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface ItemProps {
  title: string;
  value?: string;
  /** Shown in place of the value. */
  children?: ReactNode;
  onPress?: () => void;
  isShowArrow?: boolean;
  isShowDivider?: boolean;
  isPressedHighlight?: boolean;
  /** Makes the row one of several choices. */
  checked?: boolean;
}

/** A row of the profile. */
export function Item({
  title,
  value,
  children,
  onPress,
  isShowArrow = true,
  isShowDivider = true,
  isPressedHighlight = false,
  checked,
}: ItemProps) {
  return (
    <View style={styles.item}>
      <Pressable
        accessibilityRole={checked === undefined ? 'button' : 'radio'}
        aria-checked={checked}
        onPress={() => onPress?.()}
        style={({ pressed }) => [styles.row, pressed && isPressedHighlight && styles.pressed]}
      >
        <Text style={styles.title}>{title}</Text>
        <View style={styles.content}>{children ?? <Text style={styles.value}>{value}</Text>}</View>
        {isShowArrow && <ArrowRight2Icon size={ws(16)} color={styleConfig.text.color.$label} />}
      </Pressable>
      {isShowDivider && <View style={styles.divider} />}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { backgroundColor: styleConfig.background.$defaultColor },
  row: { minHeight: ws(52), flexDirection: 'row', alignItems: 'center', paddingHorizontal: ws(20) },
  pressed: { backgroundColor: '#24211c' },
  title: { width: ws(90), color: '#AE9F82' },
  content: { flex: 1, alignItems: 'flex-end', paddingRight: ws(8), paddingVertical: ws(8) },
  value: { lineHeight: ws(20) },
  divider: {
    marginHorizontal: ws(20),
    borderBottomWidth: ws(0.33),
    borderColor: styleConfig.border.$thinColor,
  },
});
