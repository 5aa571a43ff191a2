/** Phones are steered by fingers. */
export function exposeNavigation(_navigation: unknown): void {}
