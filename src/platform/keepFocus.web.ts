import type { ViewProps } from 'react-native';

/** A browser takes the focus from a text field at the press of anything else. */
export const keepFocus = {
  onMouseDown(event: MouseEvent) {
    const tag = (event.target as HTMLElement).tagName;
    if (tag !== 'TEXTAREA' && tag !== 'INPUT') event.preventDefault();
  },
} as ViewProps;
