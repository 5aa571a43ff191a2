import { useEffect, type RefObject } from 'react';

import type { CommentsSectionListHandle } from '@/components/comments/CommentsSectionList';

/** How long the list has to lay itself out before it is scrolled. */
const LAYOUT_TIME = 50;

interface OpenAtComments {
  list: RefObject<CommentsSectionListHandle | null>;
  /** The screen was opened for its comments. */
  isAsked: boolean;
  /** Both the post and its comments are there, so that the list is long enough to scroll. */
  isLoaded: boolean;
}

/** Scrolls to the comments once they are there, and whenever the list takes another size. */
export function useOpenAtComments({ list, isAsked, isLoaded }: OpenAtComments) {
  useEffect(() => {
    if (!isAsked || !isLoaded) return;
    const timer = setTimeout(() => list.current?.scrollToComments(), LAYOUT_TIME);
    return () => clearTimeout(timer);
  }, [list, isAsked, isLoaded]);
  return {
    onLayout: () => {
      if (isAsked) setTimeout(() => list.current?.scrollToComments(), LAYOUT_TIME);
    },
  };
}
