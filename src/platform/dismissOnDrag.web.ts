import { Keyboard } from 'react-native';

/** In a browser "on-drag" answers to any scrolling, also to what the opening keyboard causes itself. */
export const dismissOnDrag = { onTouchMove: () => Keyboard.dismiss() };
