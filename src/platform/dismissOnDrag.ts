/** Props of a list whose dragging puts the keyboard away. */
export const dismissOnDrag = { keyboardDismissMode: 'on-drag' } as const;
