import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import type { TimelineItem } from '@/core/records/social';
import { useAppSelector } from '@/store/hooks';
import { getAppUid } from '@/store/slices/user';

/**
 * Calls `show` when the player comes back to a feed that has meanwhile got a new post of theirs on top. A repost keeps
 * the scroll position, since the player is still reading.
 */
export function useShowOwnPost(first: TimelineItem | undefined, show: () => void) {
  const isFocused = useIsFocused();
  const appUid = useAppSelector(getAppUid);
  const leftAt = useRef<string>(undefined);

  const onFocusChange = useEffectEvent(() => {
    if (!isFocused) leftAt.current = first?.message_id;
    if (!first || !leftAt.current || first.message_id === leftAt.current) return;
    if (first.user?.aid === String(appUid) && !first.reply_to_timeline) show();
  });
  useEffect(() => onFocusChange(), [isFocused]);
}
