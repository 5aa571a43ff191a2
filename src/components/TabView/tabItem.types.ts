import type { ReactNode } from 'react';
import type { PressableProps, StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/** A tab's position in the strip. */
export interface TabLayout {
  x: number;
  width: number;
}

/** The look of the labels, given to the bar for all of its tabs. */
export interface TabLabelLook {
  activeColor?: string;
  inactiveColor?: string;
  /** Both sizes apply with `hasShadow` only; the label's style has the size otherwise. */
  activeFontSize?: number;
  inactiveFontSize?: number;
  labelStyle?: StyleProp<TextStyle>;
  /** The active label glows. */
  hasShadow?: boolean;
}

export interface TabItemProps
  extends TabLabelLook, Omit<PressableProps, 'onPress' | 'onLayout' | 'style' | 'children'> {
  index: number;
  name: string;
  label: string | ((props: TabItemProps) => ReactNode);
  onPress: (name: string) => void;
  /** Given by a bar that scrolls: it needs the position of each tab. */
  onLayout?: (layout: TabLayout) => void;
  scrollEnabled?: boolean;
  indexDecimal: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
}
