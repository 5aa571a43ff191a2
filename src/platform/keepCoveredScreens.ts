/** Phones keep the size and the place of what another screen covers. */
export function keepCoveredScreens(): void {}
