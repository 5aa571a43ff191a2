/** Takes away what the page itself shows until the app has drawn something. */
export const hideStartScreen = (): void => document.getElementById('start')?.remove();
