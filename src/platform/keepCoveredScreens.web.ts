/** A covered screen, as the stack hides it. */
const COVERED = '[aria-hidden="true"][style*="display: none"]';

/**
 * In the browser the stack takes a covered screen out of the page's layout. Its lists then measure nothing and are back
 * at their top when the screen shows again. Hidden in this way it isn't painted either, but keeps its size.
 */
export function keepCoveredScreens(): void {
  const style = document.createElement('style');
  style.textContent = `${COVERED}{display:flex!important;visibility:hidden;content-visibility:hidden}`;
  document.head.append(style);
}
