/** A browser window has no orientation to lock, and may be resized while the app runs. */
export function useScreenFrame(): void {}
