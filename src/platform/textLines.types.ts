import type { TextProps } from 'react-native';

/** Props for a `Text` that report the lines into which it was broken. */
export type TextLinesProps = Pick<TextProps, 'ellipsizeMode' | 'onLayout' | 'onTextLayout'>;
