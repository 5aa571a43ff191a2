/** Runs steps one after another, whatever became of the ones before. */
export function createTurns() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(step: () => Promise<Result>): Promise<Result> => {
    const run = last.then(step, step);
    last = run.catch(() => undefined);
    return run;
  };
}

/** Rejects when the promise has not settled in time. */
export function within<Result>(ms: number, promise: Promise<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('timeout')), ms);
    promise.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
