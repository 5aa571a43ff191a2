/** Lets screenshots and browser tests open any screen by its route name: `appNavigation.navigate(...)`. */
export function exposeNavigation(navigation: unknown): void {
  Object.assign(globalThis, { appNavigation: navigation });
}
