/** Runs steps one after another, whatever became of the ones before. */
export function createTurns() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(step: () => Promise<Result>): Promise<Result> => {
    const run = last.then(step, step);
    last = run.catch(() => undefined);
    return run;
  };
}
