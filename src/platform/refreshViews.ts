import type { ReactNode, Ref } from 'react';
import {
  findNodeHandle,
  requireNativeComponent,
  UIManager,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';

const CONTAINER = 'RNSmartRefreshView';

type NativeEvent<Fields> = (event: { nativeEvent: Fields }) => void;

export interface RefreshViewProps {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  // iOS
  refreshing?: boolean;
  /** 0: at rest, 2: refreshing, anything else: pulled. */
  onChangeState?: NativeEvent<{ state: number }>;
  onChangeOffset?: NativeEvent<{ offset: number }>;
  // Android
  headerHeight?: number;
  onSmartRefresh?: () => void;
  onHeaderMoving?: NativeEvent<{ isDragging: boolean; offset: number; headerHeight: number }>;
  onPullDownToRefresh?: () => void;
  onHeaderReleased?: () => void;
}

/** Whether the native project includes the refresh layout. */
export const hasRefreshViews = UIManager.hasViewManagerConfig(CONTAINER);

/** The native container of a list that can be pulled down. */
export const SmartRefreshView = requireNativeComponent<RefreshViewProps>(CONTAINER);
/** What the container shows above the list. */
export const SmartRefreshHeaderNative =
  requireNativeComponent<Pick<RefreshViewProps, 'style' | 'children'>>('RNRefreshHeader');

/** Tells Android's container that the refresh is over. */
export function finishRefresh(view: View | null): void {
  const managers = UIManager as unknown as Record<
    string,
    { Commands?: Record<string, number> } | undefined
  >;
  const manager = UIManager.getViewManagerConfig?.(CONTAINER) ?? managers.SmartRefreshLayout;
  const command = manager?.Commands?.finishRefresh;
  if (view && command !== undefined) {
    UIManager.dispatchViewManagerCommand(findNodeHandle(view), command, [-1, true]);
  }
}
