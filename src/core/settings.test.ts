function buildWith(appSettings: object) {
  let settings!: typeof import('./settings');
  Object.assign(globalThis, { appSettings });
  jest.isolateModules(() => {
    settings = require('./settings');
  });
  return settings;
}

test.each([
  ['prod', 'prod', false, 'FEEDBACK_URL'],
  ['staging', 'staging', false, 'FEEDBACK_URL_PRE'],
  ['test', 'test', true, 'FEEDBACK_URL_TEST'],
  ['dev', 'dev', true, 'FEEDBACK_URL_TEST'],
  ['', 'unknown', false, 'FEEDBACK_URL_TEST'],
] as const)('a build for "%s" runs as "%s"', (given, APP_ENV, isTest, feedbackPage) => {
  const settings = buildWith({ APP_ENV: given });
  expect(settings).toMatchObject({ APP_ENV, isTest });
  expect(settings.getFeedbackUrl()).toBe(settings[feedbackPage]);
});

test('one origin sets every address that has no setting of its own', () => {
  const settings = buildWith({ SERVER_ORIGIN: 'http://desk:9', LOG_URL: 'https://logs' });
  expect(settings).toMatchObject({
    BASE_URL_TEST: 'http://desk:9/default/msvorhalapp',
    FILE_SERVICE_DOMAIN: 'desk:9',
    LOG_URL: 'https://logs',
  });
  expect(JSON.stringify(settings)).not.toContain('localhost');
});
