/** @jest-environment node */
import { execFileSync } from 'node:child_process';
import path from 'node:path';

/** Reads the configuration as the build tools do, in a process of its own, once for each of the settings. */
function readWith(settings: object[], expression: string) {
  const script = `
    const results = ${JSON.stringify(settings)}.map((settings) => {
      process.env.EXPO_PUBLIC_SETTINGS = JSON.stringify(settings);
      delete require.cache[require.resolve('./metro.config')];
      return ${expression};
    });
    console.log(JSON.stringify(results));`;
  const cwd = path.join(__dirname, '..');
  return JSON.parse(execFileSync(process.execPath, ['-e', script], { cwd, encoding: 'utf8' }));
}

test("other settings don't share the bundler's cache, the same ones do", () => {
  const settings = ['test', 'prod', 'test'].map((APP_ENV) => ({ APP_ENV }));
  const [first, second, third] = readWith(settings, "require('./metro.config').cacheVersion");
  expect(second).not.toBe(first);
  expect(third).toBe(first);
});

test('over-the-air updates need an address and, outside test builds, a certificate', () => {
  const url = 'https://updates.test/manifest';
  const cases = [
    [
      { APP_ENV: 'prod', HOT_UPDATE_URL: url, HOT_UPDATE_CERTIFICATE: './updates.pem' },
      {
        enabled: true,
        url,
        checkAutomatically: 'ON_ERROR_RECOVERY',
        codeSigningCertificate: './updates.pem',
        codeSigningMetadata: { keyid: 'main' },
      },
    ],
    [
      { APP_ENV: 'test', HOT_UPDATE_URL: url },
      { enabled: true, url },
    ],
    [{ APP_ENV: 'prod', HOT_UPDATE_URL: url }, { enabled: false }],
    [{ HOT_UPDATE_URL: url }, { enabled: false }],
    [{ APP_ENV: 'test' }, { enabled: false }],
  ];
  const settings = cases.map(([given]) => given);
  const read = readWith(settings, "require('expo/config').getConfig(process.cwd()).exp.updates");
  expect(read).toMatchObject(cases.map(([, expected]) => expected));
});
