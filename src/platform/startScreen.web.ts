/** Removes the page's placeholder, shown until the app has rendered. */
export const hideStartScreen = (): void => document.getElementById('start')?.remove();
