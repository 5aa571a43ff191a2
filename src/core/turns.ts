/** Runs steps in sequence, whether or not earlier ones failed. */
export function createTurns() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(step: () => Promise<Result>): Promise<Result> => {
    const run = last.then(step, step);
    last = run.catch(() => undefined);
    return run;
  };
}
