/** Phones keep a covered screen's size and scroll position. */
export function keepCoveredScreens(): void {}
