let resolve: () => void;

/** Resolves once the player has something to read. Work that would slow the start waits for it. */
export const firstContent = new Promise<void>((done) => {
  resolve = done;
});

export const markFirstContent = (): void => resolve();
