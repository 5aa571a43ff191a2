import type { SwitchProps } from 'react-native';

/** The browser's switch has a colour of its own for "on", and is smaller than a phone's. */
export const switchThumb = (color: string) =>
  ({ thumbColor: color, activeThumbColor: color, style: { width: 52, height: 26 } }) as SwitchProps;
