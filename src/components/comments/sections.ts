import type { ReactElement } from 'react';

/** Placeholder row of an empty list; it is its own key. */
type Placeholder = number;
export type Row<Entry> = Entry | Placeholder;

export interface Section<Entry> {
  data: Row<Entry>[];
}

/** How a list renders its rows. */
export interface ListRowProps<Entry> {
  keyExtractor: (row: Row<Entry>) => string;
  renderItem: (row: { item: Row<Entry>; index: number }) => ReactElement;
}

const EMPTY_ROW: Placeholder = Date.now();

/** One section with the entries, or with a placeholder for none. */
export const toSections = <Entry>(entries: Entry[]): Section<Entry>[] => [
  { data: entries.length > 0 ? entries : [EMPTY_ROW] },
];
