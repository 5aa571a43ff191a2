// Jest kills a worker that takes over 500 ms to exit, and warns of a leak. Node needs longer than that just to tear
// down a worker's heap (about 1 GB), which `process.exit` skips. "beforeExit" fires only once no timer or socket is
// left, so a real leak still gets the warning. This runs here because setup files see only a copy of `process`.
const isWorker = Boolean(process.send);
if (isWorker) process.once('beforeExit', () => process.exit());

module.exports = require(require('jest-expo/jest-preset').testEnvironment);
