import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { pressAtOnce, pressAtRest, TouchArea } from '@/platform/touch';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children'> {
  style?: StyleProp<ViewStyle>;
  /** For a button that toggles: a like, a favourite. */
  isOn?: boolean;
  children?: ReactNode;
}

/** A pressable that dims, a card after a moment, and accepts touches up to `hitSlop` beyond its edges. */
export function Touchable({ style, isOn, children, ...props }: TouchableProps) {
  return (
    <Pressable
      accessibilityRole="button"
      // A browser reads the first, a phone the second.
      aria-pressed={isOn}
      accessibilityState={{ selected: isOn }}
      {...(props.role === 'article' ? pressAtRest : pressAtOnce)}
      {...props}
      style={({ pressed }) => [style, pressed && dimmed]}
    >
      {!props.disabled && <TouchArea reach={props.hitSlop} />}
      {children}
    </Pressable>
  );
}

const dimmed = { opacity: 0.6 };
