import { RefreshControl } from '@/components/list/RefreshControl';

import type { PullToRefreshProps } from './pullToRefresh.types';

/** The browser has no such layout. */
export function SmartRefreshControl({ refreshing, onRefresh, children }: PullToRefreshProps) {
  const props = { refreshing, onRefresh, children };
  return <RefreshControl {...props} />;
}
