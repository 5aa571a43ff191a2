import { compareVersions } from './compareVersions';

it.each([
  ['1.10.0', '1.9.9', 1],
  ['1.2', '1.2.0', 0],
  ['1.2.1', '1.10', -1],
  ['3beta', '3', 0],
])('%s against %s is %i', (first, second, result) => {
  expect(compareVersions(first, second)).toBe(result);
});

it.each(['x', '1..2', '2.x', ''])('fails for %j', (version) => {
  expect(() => compareVersions(version, '1.0')).toThrow('Invalid version number');
});
