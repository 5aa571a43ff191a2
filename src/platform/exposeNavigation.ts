/** Only the browser build exposes navigation. */
export function exposeNavigation(_navigation: unknown): void {}
