import type { Insets } from 'react-native';

/** How far beyond its edges a view accepts touches. */
export type TouchReach = number | Insets | null;
