/** Props of a list whose dragging dismisses the keyboard. */
export const dismissOnDrag = { keyboardDismissMode: 'on-drag' } as const;
