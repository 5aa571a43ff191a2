import AsyncStorage from '@react-native-async-storage/async-storage';

const mockDrpf = jest.fn();
jest.mock('@/platform/accountBridge', () => ({
  accountBridge: { drpf: mockDrpf, getTavkitProps: async () => ({}) },
}));
jest.mock('@/platform/hotUpdate', () => ({
  hotUpdate: { packageVersion: '2.3.1', currentVersion: '40' },
}));

function loadIn(environment: string) {
  let modules!: typeof import('./report') &
    typeof import('./reportLog') &
    typeof import('./log') & { storage: typeof AsyncStorage };
  Object.assign(globalThis, { appSettings: { APP_ENV: environment } });
  jest.isolateModules(() => {
    modules = {
      ...require('./report'),
      ...require('./reportLog'),
      ...require('./log'),
      storage: require('@react-native-async-storage/async-storage'),
    };
  });
  return modules;
}

beforeEach(() => jest.clearAllMocks());
afterAll(() => Object.assign(globalThis, { appSettings: undefined }));

test.each([
  ['test', false],
  ['dev', false],
  ['staging', true],
  ['prod', true],
  ['', true],
])(
  'in a build for "%s" reports go out: %s, and the log does the opposite',
  async (name, active) => {
    const { report, userActionReport, reportLog, uploadErrorLogsWith, log } = loadIn(name);
    const upload = jest.fn(async () => true);
    const write = jest.spyOn(console, 'log').mockImplementation(() => {});
    uploadErrorLogsWith(upload);
    report({ type: 'Load' });
    await userActionReport({ op_type: 'mailbox' });
    await reportLog({ type: 'jsError' });
    log.info('hello');
    expect(mockDrpf).toHaveBeenCalledTimes(active ? 2 : 0);
    expect(upload).toHaveBeenCalledTimes(active ? 1 : 0);
    expect(write).toHaveBeenCalledTimes(active ? 0 : 1);
    write.mockRestore();
  },
);

test("a behaviour report carries the versions, and the caller's fields override them", () => {
  loadIn('prod').report({ type: 'Update', app_version: 'next' });
  expect(JSON.parse(mockDrpf.mock.calls[0][0])).toEqual({
    project: 'a25eqkzq',
    source: 'corvane_p1',
    app_version: 'next',
    appjs_version: '40',
    type: 'Update',
  });
});

test('a user action names the account, and survives a bridge that throws', async () => {
  const { userActionReport, storage } = loadIn('prod');
  await userActionReport({ op_type: 'share', params: { from: 'score' } });
  expect(JSON.parse(mockDrpf.mock.calls[0][0])).toMatchObject({
    type: 'user_action',
    op_type: 'share',
    params: { from: 'score' },
    account_id: null,
  });
  await storage.setItem('appuid', '7');
  mockDrpf.mockImplementationOnce(() => {
    throw new Error('no channel');
  });
  await expect(userActionReport({ op_type: 'share' })).resolves.toBeUndefined();
  expect(JSON.parse(mockDrpf.mock.calls[1][0]).account_id).toBe('7');
});

test('an error record keeps its own type and an empty error', async () => {
  const { reportLog, uploadErrorLogsWith } = loadIn('prod');
  const upload = jest.fn(async (record: { data: object }) => Boolean(record));
  uploadErrorLogsWith(upload);
  await reportLog({ type: 'pushyError', rest: { type: 'other', version: '1' } });
  expect(upload.mock.calls[0][0].data).toMatchObject({
    error: '',
    type: 'pushyError',
    version: '1',
    env: 'prod',
  });
});
