import { RefreshControl } from '@/components/list/RefreshControl';
import { isAndroid } from '@/platform/platformName';
import { hasRefreshViews } from '@/platform/refreshViews';

import type { PullToRefreshProps } from './pullToRefresh.types';
import { PullToRefreshAndroid } from './PullToRefreshAndroid';
import { PullToRefreshIOS } from './PullToRefreshIOS';

/** For a build without the refresh layout. */
function PlainRefreshControl({ refreshing, onRefresh, children }: PullToRefreshProps) {
  const props = { refreshing, onRefresh, children };
  return <RefreshControl {...props} />;
}

const OwnRefreshControl = isAndroid ? PullToRefreshAndroid : PullToRefreshIOS;

/** Pull to refresh over the phone's own refresh layout, for a list's `refreshControl`. */
export const SmartRefreshControl = hasRefreshViews ? OwnRefreshControl : PlainRefreshControl;
