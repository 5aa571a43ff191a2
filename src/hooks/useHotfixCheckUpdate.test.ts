import AsyncStorage from '@react-native-async-storage/async-storage';
import { renderHook } from '@testing-library/react-native';

import { hotUpdate } from '@/platform/hotUpdate';
import { clearModalConfig } from '@/store/slices/modal';
import { store } from '@/store/store';

import { checkNeedShowModal, useHotfixCheckUpdate } from './useHotfixCheckUpdate';

jest.mock('@/core/log');
jest.mock('@/platform/hotUpdate', () => ({
  hotUpdate: {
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

test('an update prompts once, then is applied at the next launch', async () => {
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

test('a check distinguishes a failure, a refusal and an update', async () => {
  const { checkHotUpdate } = renderHook(useHotfixCheckUpdate).result.current;
  client.checkUpdate.mockRejectedValueOnce(new Error('no network'));
  expect(await checkHotUpdate()).toBe(false);
  client.checkUpdate.mockResolvedValueOnce(undefined);
  expect(await checkHotUpdate()).toBeUndefined();
  client.checkUpdate.mockResolvedValueOnce({ update: false });
  expect(await checkHotUpdate()).toBe(false);
});
