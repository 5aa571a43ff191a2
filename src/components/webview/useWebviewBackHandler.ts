import { useIsFocused, useRoute } from '@react-navigation/native';
import { use, type RefObject } from 'react';

import { TabPageContext, useFocusedTab } from '@/components/TabView/tabsContext';
import { TAB_PATHS } from '@/core/routes';
import { useBackKey } from '@/hooks/useBackKey';
import type { PageViewHandle } from '@/platform/pageView.types';

/** False for a page in a tab that another one has replaced. */
export function useIsOpenTab(): boolean {
  const page = use(TabPageContext);
  const focusedTab = useFocusedTab();
  return !page || focusedTab === page.name;
}

/** Android's back key walks through the page's history while the page is focused. */
export function useWebviewBackHandler(view: RefObject<PageViewHandle | null>): void {
  const page = use(TabPageContext);
  const { name } = useRoute();
  const isInTab = !!page || name in TAB_PATHS;
  const isOpenTab = useIsOpenTab();
  const isInFront = useIsFocused() && isOpenTab;

  useBackKey(isInFront, () => {
    // A page that failed to load has no history to walk through.
    if (!view.current) return false;
    // A tab has no back arrow that leaves it, so its page keeps the key only while it can use it.
    if (isInTab && !view.current.canGoBack()) return false;
    view.current.goBack();
    return true;
  });
}
