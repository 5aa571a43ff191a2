import { useEffect, useEffectEvent } from 'react';

import type { DetailRouteName } from '@/core/routeParams';
import { useRouteParams } from '@/hooks/useRouteParams';

const DELAY = 1500;

/** Opens the editor automatically on a screen that was opened to comment. */
export function useOpenForComment(open: () => void, isEnabled: boolean, isInFront: boolean) {
  const { showComment } = useRouteParams<DetailRouteName>();
  const isAsked = isEnabled && showComment === true;
  // The player may have gone on to another screen, whose bar would open.
  const openNow = useEffectEvent(() => isInFront && open());
  useEffect(() => {
    if (!isAsked) return;
    const timer = setTimeout(() => openNow(), DELAY);
    return () => clearTimeout(timer);
  }, [isAsked]);
}
