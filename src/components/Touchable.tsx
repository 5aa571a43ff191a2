import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { pressAtOnce, TouchArea } from '@/platform/touch';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children'> {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What can be pressed: it dims at once, and takes touches up to `hitSlop` beyond its edges. */
export function Touchable({ style, children, ...props }: TouchableProps) {
  return (
    <Pressable
      accessibilityRole="button"
      {...pressAtOnce}
      {...props}
      style={({ pressed }) => [style, pressed && dimmed]}
    >
      {!props.disabled && <TouchArea reach={props.hitSlop} />}
      {children}
    </Pressable>
  );
}

const dimmed = { opacity: 0.6 };
