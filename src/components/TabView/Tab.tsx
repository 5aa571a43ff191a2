import type { ReactNode } from 'react';

import type { TabItemProps } from './tabItem.types';

export interface TabProps {
  /** Unique within the container. */
  name: string;
  /** The tab's text, or a function that renders it; its name in capitals without one. */
  label?: TabItemProps['label'];
  children?: ReactNode;
}

/** Declares a page of the collapsible tabs. */
export function Tab({ children }: TabProps) {
  return children;
}
