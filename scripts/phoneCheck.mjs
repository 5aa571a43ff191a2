// Fails on app code that works in a browser and not on a phone.
import path from 'node:path';

import ts from 'typescript';

import { findPhoneFaults } from './lib/phoneFaults.js';
import { root } from './lib/prepare.mjs';

const { config } = ts.readConfigFile(path.join(root, 'tsconfig.json'), ts.sys.readFile);
const { options, fileNames } = ts.parseJsonConfigFileContent(config, ts.sys, root);
const files = fileNames.filter((file) =>
  /^src\/(?!testing\/)(?!.*\.(web|test)\.tsx?$)/.test(path.relative(root, file)),
);

const faults = findPhoneFaults(ts.createProgram(files, options), files);
for (const { file, line, message } of faults) {
  console.error(`${path.relative(root, file)}:${line}: ${message}`);
}
process.exit(faults.length ? 1 : 0);
