import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { VectorAnimation } from './vectorAnimation';

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh?: () => void;
  /** Of the header. */
  height?: number;
  /** The header's animation, on iOS. */
  source?: VectorAnimation;
  headerStyle?: StyleProp<ViewStyle>;
  lottieStyle?: StyleProp<ViewStyle>;
  /** Android: the list, which the control wraps. */
  children?: ReactElement;
}
