import { execFileSync } from 'node:child_process';
import { cpus, loadavg } from 'node:os';

let hasFailed = false;

/** Prints a figure beside its limit. One that is over it, or is no number, fails the run. */
export function gate(name: string, value: number, limit: number, unit = ''): void {
  const isMet = value <= limit;
  hasFailed ||= !isMet;
  const figure = Number(value.toFixed(3));
  console.log(
    `  ${isMet ? 'ok    ' : 'MISSED'} ${name}: ${figure}${unit} (at most ${limit}${unit})`,
  );
}

/** The folder given as `--dist FOLDER`, if any: nothing is built then. */
export const givenBuild = process.argv[2] === '--dist' ? process.argv[3] : undefined;

export function build(target: 'web' | 'phones'): string {
  execFileSync('node', ['scripts/build.mjs', target], { stdio: 'inherit' });
  return `dist/${target}`;
}

export function run(benchmark: () => Promise<void>): void {
  benchmark()
    .catch((error: unknown) => {
      console.error(error instanceof Error ? error.message : error);
      hasFailed = true;
    })
    .finally(() => {
      // Times from a busy machine mean little.
      console.log(`Load average: ${loadavg()[0].toFixed(1)} on ${cpus().length} cores`);
      process.exit(hasFailed ? 1 : 0);
    });
}
