import type { ReactElement } from 'react';

/** Stands in a list without entries; it is its own key. */
type Placeholder = number;
export type Row<Entry> = Entry | Placeholder;

export interface Section<Entry> {
  data: Row<Entry>[];
}

/** How a list draws its rows. */
export interface ListRowProps<Entry> {
  keyExtractor: (row: Row<Entry>) => string;
  renderItem: (row: { item: Row<Entry>; index: number }) => ReactElement;
}

const EMPTY_ROW: Placeholder = Date.now();

/** One section with the entries, or with a placeholder for none. */
export const toSections = <Entry>(entries: Entry[]): Section<Entry>[] => [
  { data: entries.length > 0 ? entries : [EMPTY_ROW] },
];
