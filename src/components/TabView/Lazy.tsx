import { useContext, useState, type ReactNode } from 'react';

import { TabPageContext, useFocusedTab } from './tabsContext';

/** Mounts a page's content when the page is first shown. */
export function Lazy({ children }: { children: ReactNode }) {
  const page = useContext(TabPageContext);
  const focused = useFocusedTab() === page?.name;
  const [shown, setShown] = useState(focused);
  if (focused && !shown) setShown(true);
  return shown && children;
}
