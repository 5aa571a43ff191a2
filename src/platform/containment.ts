import type { ViewStyle } from 'react-native';

/** For a list's card that draws nothing beyond its edges. Phones need no hint. */
export const contained: ViewStyle = {};
