// A namespace import: a Node without `parseArgs` must still reach the version check.
import util from 'node:util';

import { checkNode, stop } from './prepare.mjs';

export const PORT = { type: 'string', default: process.env.PORT ?? '7000' };
export const OS = { type: 'string', choices: ['ios', 'android'] };

/** Reads the command line as `parseArgs` does. `--help`, an unknown option and a value outside `choices` end the program. */
export function readOptions(usage, { options, ...config }) {
  checkNode();
  if (process.argv.includes('--help')) {
    console.log(usage);
    process.exit(0);
  }
  let parsed;
  try {
    parsed = util.parseArgs({ options, ...config });
  } catch (error) {
    stop(`${error.message}\n\n${usage}`);
  }
  for (const [name, value] of Object.entries(parsed.values)) {
    const { choices } = options[name];
    if (choices && !choices.includes(value)) stop(`--${name} takes one of: ${choices.join(', ')}.`);
  }
  return parsed;
}
