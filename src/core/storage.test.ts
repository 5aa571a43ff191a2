import AsyncStorage from '@react-native-async-storage/async-storage';

import { secureStore } from '@/platform/secureStore';

import { ensureClientSerial } from './clientSerial';
import { reportLog } from './reportLog';
import {
  getStorageItem,
  getStorageStringItem,
  readStorage,
  removeStorageItem,
  setStorageItem,
} from './storage';

jest.mock('./reportLog');
jest.mock('@/platform/secureStore', () => {
  const items = new Map<string, string>();
  return {
    secureStore: {
      getItem: async (key: string) => items.get(key) ?? null,
      setItem: async (key: string, value: string) => void items.set(key, value),
      removeItem: async (key: string) => void items.delete(key),
    },
  };
});

const token = 'loginToken';

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
  await secureStore.removeItem(token);
});

test.each([
  [[1, 2], '[1,2]'],
  [5, '5'],
  [null, 'null'],
  ['done', 'done'],
])('%j is stored as %s', async (value, text) => {
  await setStorageItem('key', value);
  expect(await AsyncStorage.getItem('key')).toBe(text);
  expect(await getStorageStringItem('key')).toBe(text);
});

test.each([
  ['[1,2]', [1, 2], 0],
  ['null', null, 0],
  ['done', {}, 1],
])('%j is read as %j', async (text, value, reports) => {
  await AsyncStorage.setItem('key', text);
  expect(await getStorageItem('key')).toEqual(value);
  expect(reportLog).toHaveBeenCalledTimes(reports);
});

test('a storage that fails reads as empty and swallows writes, but not removals', async () => {
  const broken = () => Promise.reject(new Error('disk'));
  jest.mocked(AsyncStorage.getItem).mockImplementationOnce(broken);
  expect(await getStorageItem('key')).toBeUndefined();
  jest.mocked(AsyncStorage.setItem).mockImplementationOnce(broken);
  await expect(setStorageItem('key', 1)).resolves.toBeUndefined();
  jest.mocked(AsyncStorage.removeItem).mockImplementationOnce(broken);
  await expect(removeStorageItem('key')).rejects.toThrow('disk');
});

describe('the login token', () => {
  /** Simulates a launch, with fresh module state. */
  async function start() {
    let storage!: typeof import('./storage');
    let serial!: typeof import('./clientSerial');
    let vault!: typeof secureStore;
    let plain!: typeof AsyncStorage;
    jest.isolateModules(() => {
      storage = require('./storage');
      serial = require('./clientSerial');
      vault = require('@/platform/secureStore').secureStore;
      plain = require('@react-native-async-storage/async-storage');
    });
    return { storage, serial, vault, plain };
  }

  test('is kept in the secure store only', async () => {
    await ensureClientSerial();
    await setStorageItem(token, 'secret');
    expect(await AsyncStorage.getItem(token)).toBeNull();
    expect(await secureStore.getItem(token)).toBe('secret');
    expect(await readStorage(token)).toBe('secret');
    await removeStorageItem(token);
    expect(await getStorageStringItem(token)).toBeUndefined();
  });

  test('is migrated from plain storage', async () => {
    const { storage, vault, plain } = await start();
    await plain.setItem('clientsn', 'serial');
    await plain.setItem(token, 'old');
    expect(await storage.getStorageStringItem(token)).toBe('old');
    expect(await plain.getItem(token)).toBeNull();
    expect(await vault.getItem(token)).toBe('old');
  });

  test('of a former install is dropped at the first start', async () => {
    const { storage, serial, vault, plain } = await start();
    await plain.removeItem('clientsn');
    await vault.setItem(token, 'left behind');
    await serial.ensureClientSerial();
    expect(await storage.getStorageStringItem(token)).toBeUndefined();
    expect(await plain.getItem('clientsn')).toMatch(/^[\w-]{21}$/);
  });

  test('and the client serial of this install are kept at the next start', async () => {
    const { storage, serial, vault, plain } = await start();
    await plain.setItem('clientsn', 'serial');
    await vault.setItem(token, 'mine');
    await serial.ensureClientSerial();
    expect(await storage.getStorageStringItem(token)).toBe('mine');
    expect(await plain.getItem('clientsn')).toBe('serial');
  });

  test('and the serial survive a start at which the storage can not be read', async () => {
    const { serial, vault, plain } = await start();
    await plain.setItem('clientsn', 'serial');
    await vault.setItem(token, 'mine');
    const failure = new Error('locked');
    jest.mocked(plain.getItem).mockRejectedValueOnce(failure).mockRejectedValueOnce(failure);
    await serial.ensureClientSerial();
    expect(await vault.getItem(token)).toBe('mine');
    expect(await plain.getItem('clientsn')).toBe('serial');
  });
});
