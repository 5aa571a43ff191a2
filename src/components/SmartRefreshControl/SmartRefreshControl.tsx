import { isAndroid } from '@/platform/platformName';
import { PullToRefreshAndroid } from './PullToRefreshAndroid';
import { PullToRefreshIOS } from './PullToRefreshIOS';

/** Pull to refresh over the phone's own refresh layout, for a list's `refreshControl`. */
export const SmartRefreshControl = isAndroid ? PullToRefreshAndroid : PullToRefreshIOS;
