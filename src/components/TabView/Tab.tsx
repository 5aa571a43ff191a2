import type { ReactNode } from 'react';

export interface TabProps {
  /** Unique within the container. */
  name: string;
  /** The tab's text; its name in capitals without one. */
  label?: string;
  children?: ReactNode;
}

/** Declares a page of the collapsible tabs. */
export function Tab({ children }: TabProps) {
  return children;
}
