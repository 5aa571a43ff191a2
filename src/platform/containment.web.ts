import type { ViewStyle } from 'react-native';

/** Lets the browser skip the other cards when it lays out and paints one. It clips what overflows. */
export const contained = { contain: 'layout paint' } as ViewStyle;
