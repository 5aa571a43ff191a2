import AsyncStorage from '@react-native-async-storage/async-storage';
import { renderHook } from '@testing-library/react-native';

import { hotUpdate } from '@/platform/hotUpdate';
import { clearModalConfig } from '@/store/slices/modal';
import { store } from '@/store/store';
import { useAppNativeUpdate } from './useAppNativeUpdate';
import { checkNeedShowModal, useHotfixCheckUpdate } from './useHotfixCheckUpdate';

jest.mock('@/core/log');
jest.mock('@/core/settings', () => ({
  ...jest.requireActual('@/core/settings'),
  IOS_MANIFEST_URL: 'https://a.example/ios.json',
}));
jest.mock('@/platform/hotUpdate', () => ({
  hotUpdate: {
    packageVersion: '1.9.9',
    isFirstTime: true,
    markSuccess: jest.fn(),
    checkUpdate: jest.fn(),
    downloadUpdate: jest.fn(async () => 'hash'),
    switchVersionLater: jest.fn(),
  },
}));

const client = jest.mocked(hotUpdate);
const openModal = () => store.getState().modal.modalConfig;

beforeEach(async () => {
  jest.clearAllMocks();
  store.dispatch(clearModalConfig());
  await AsyncStorage.clear();
});

test.each([
  ['a newer version', { version: '1.10.0' }, true],
  ['the installed one', { version: '1.9.9' }, false],
  ['no version', {}, false],
  ['a broken one', { version: '2..0' }, false],
  ['no manifest', null, false],
])('the store offers %s', async (_name, manifest, isOffered) => {
  globalThis.fetch = jest.fn(async () => ({ json: async () => manifest })) as never;
  const { checkNativeUpdate } = renderHook(useAppNativeUpdate).result.current;
  expect(await checkNativeUpdate()).toEqual(isOffered && manifest);
});

test.each([
  [{ mainVersion: '2.1.0' }, '2.1.0', false],
  [{ mainVersion: '2.1.0' }, '2.0.0', true],
  [{ mainVersion: '2.1.0' }, '', true],
  [{ force: true }, '2.1.0', true],
  [{}, '', false],
  [undefined, '', false],
])('of %j, with %j answered before, the player is asked: %s', async (info, answered, isAsked) => {
  await AsyncStorage.setItem('force_updated_version', answered);
  expect(await checkNeedShowModal(info)).toBe(isAsked);
});

test('a package is put to the player once, then taken at the next start', async () => {
  const { doUpdate } = renderHook(useHotfixCheckUpdate).result.current;
  expect(client.markSuccess).toHaveBeenCalledTimes(1);
  const info = { update: true, metaInfo: '{"mainVersion":"2.1.0"}' };
  await doUpdate(info);
  expect(openModal()).toEqual({
    modalName: 'ForceHotfix',
    payload: { metaInfo: { mainVersion: '2.1.0' }, hash: 'hash' },
  });

  store.dispatch(clearModalConfig());
  await AsyncStorage.setItem('force_updated_version', '2.1.0');
  await doUpdate(info);
  expect(openModal()).toBeNull();
  expect(client.switchVersionLater).toHaveBeenCalledWith('hash');
});

test('a check tells a failure, a refusal and an update apart', async () => {
  const { checkHotUpdate } = renderHook(useHotfixCheckUpdate).result.current;
  client.checkUpdate.mockRejectedValueOnce(new Error('no network'));
  expect(await checkHotUpdate()).toBe(false);
  client.checkUpdate.mockResolvedValueOnce(undefined);
  expect(await checkHotUpdate()).toBeUndefined();
  client.checkUpdate.mockResolvedValueOnce({ update: false });
  expect(await checkHotUpdate()).toBe(false);
});
