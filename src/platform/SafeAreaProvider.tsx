import type { ReactNode } from 'react';
import {
  initialWindowMetrics,
  SafeAreaProvider as NativeProvider,
} from 'react-native-safe-area-context';

/** The screen's insets, known from the first render on. */
export function SafeAreaProvider({ children }: { children: ReactNode }) {
  return <NativeProvider initialMetrics={initialWindowMetrics}>{children}</NativeProvider>;
}
