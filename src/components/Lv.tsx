import type { ReactNode } from 'react';
import { View } from 'react-native';

// eslint-disable-next-line @typescript-eslint/no-explicit-any
type Props = { children?: ReactNode } & Record<string, any>;

export function Lv({ children }: Props) {
  return <View>{children}</View>;
}
