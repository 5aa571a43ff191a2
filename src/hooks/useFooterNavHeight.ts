import { FOOTER_BAR_HEIGHT, ws } from '@/core/scale';
import { useFooterBarHeight } from '@/hooks/useFooterBarHeight';
import { isAndroid } from '@/platform/platformName';

/** How much of the bottom inset the tab bar already covers. */
const COVERED = 14;

/** Height of the bottom tab bar. */
export function useFooterNavHeight() {
  const inset = useFooterBarHeight();
  if (isAndroid) return FOOTER_BAR_HEIGHT;
  return FOOTER_BAR_HEIGHT + ws(inset > COVERED ? inset - COVERED : inset);
}
