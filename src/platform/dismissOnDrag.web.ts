import { Keyboard } from 'react-native';

/** In a browser "on-drag" fires on any scrolling, including what the opening keyboard causes itself. */
export const dismissOnDrag = { onTouchMove: () => Keyboard.dismiss() };
