import type { ComponentType } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ArrowDownRectIcon, ArrowUpIcon } from '@/components/icons/arrows';
import type { IconProps } from '@/components/icons/Icon';
import { Text, type TextProps } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

export interface PickerTriggerProps {
  label?: string;
  isOpen: boolean;
  onPress: () => void;
  /** "boxed" is the small arrow in a square, beside a screen's title. */
  arrow?: keyof typeof ARROWS;
  arrowSize?: number;
  arrowColor?: string;
  textProps?: TextProps;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

const ARROWS = {
  chevron: { Icon: ArrowUpIcon, pointsUp: true },
  boxed: { Icon: ArrowDownRectIcon, pointsUp: false },
} satisfies Record<string, { Icon: ComponentType<IconProps>; pointsUp: boolean }>;

/** The current choice with an arrow that points up while its sheet is open. */
export function PickerTrigger({
  label,
  isOpen,
  onPress,
  arrow = 'chevron',
  arrowSize = ws(17),
  arrowColor = styleConfig.text.color.$default,
  textProps,
  style,
  accessibilityLabel,
}: PickerTriggerProps) {
  const { Icon, pointsUp } = ARROWS[arrow];
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      aria-expanded={isOpen}
      hitSlop={ws(8)}
      onPress={() => onPress()}
      style={[styles.row, style]}
    >
      <Text numberOfLines={1} {...textProps} style={[styles.label, textProps?.style]}>
        {label}
      </Text>
      <View style={pointsUp !== isOpen && styles.turned}>
        <Icon size={arrowSize} color={arrowColor} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ws(4) },
  label: { flexShrink: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
});
