import { useFooterBarHeight } from '@/hooks/useFooterBarHeight';
import { useFooterNavHeight } from '@/hooks/useFooterNavHeight';
import { isAndroid } from '@/platform/platformName';

/** Bottom margin of a sheet's mask that must stop at the tab bar, which on Android stands above the system's bar. */
export function useModalMaskMargin() {
  const tabBar = useFooterNavHeight();
  const systemBar = useFooterBarHeight();
  return isAndroid ? tabBar + systemBar : tabBar;
}
