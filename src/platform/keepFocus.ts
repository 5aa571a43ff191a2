import type { ViewProps } from 'react-native';

/** Props of a view whose presses leave the keyboard and its text field as they are; on a phone all do. */
export const keepFocus: ViewProps = {};
