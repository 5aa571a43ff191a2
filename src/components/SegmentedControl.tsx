import type { ReactNode } from 'react';
import { View } from 'react-native';

// eslint-disable-next-line @typescript-eslint/no-explicit-any
type Props = { children?: ReactNode } & Record<string, any>;

export function SegmentedControl({ children }: Props) {
  return <View>{children}</View>;
}

export function SegmentedControlWithBg({ children }: Props) {
  return <View>{children}</View>;
}

export function SegmentedControlWithLine({ children }: Props) {
  return <View>{children}</View>;
}
