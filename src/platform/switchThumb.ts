import type { SwitchProps } from 'react-native';

/** Props that colour the thumb of a switch. */
export const switchThumb = (color: string): SwitchProps => ({ thumbColor: color });
