import { useEffect, useEffectEvent, useState } from 'react';

import { showToast } from '@/core/toast';
import { getInterruptedReplies } from '@/data/comments/interruptedReplies';
import { getInitialized } from '@/store/slices/runtime';
import { store } from '@/store/store';

export const MAX_COMMENT_LENGTH = 500;

/** The text of the reply bar identified by `place`. */
export function useReplyText(place: string) {
  const [interrupted] = useState(getInterruptedReplies);
  const [text, setText] = useState(() => interrupted.get(place) ?? '');

  const keep = useEffectEvent(() => {
    if (text && !getInitialized(store.getState())) interrupted.set(place, text);
  });
  useEffect(() => {
    interrupted.delete(place);
    return () => keep();
  }, [interrupted, place]);

  return {
    text,
    changeText: (changed: string) => {
      if (changed.length > MAX_COMMENT_LENGTH) showToast('评论内容长度不超过500个字');
      setText(changed.slice(0, MAX_COMMENT_LENGTH));
    },
    /** Empties the field, unless the player has gone on writing. */
    clearText: (sent: string) => setText((current) => (current === sent ? '' : current)),
  };
}
