import type { UserProfile } from '@/core/records/account';
import { keyValueStorage } from '@/platform/keyValueStorage';

import { persistUser } from './persistUser';
import { setUserInfo } from './slices/user';
import { createAppStore } from './store';

jest.mock('@/core/reportLog', () => ({ reportLog: jest.fn() }));
jest.mock('@/platform/keyValueStorage', () => ({
  keyValueStorage: { getItem: jest.fn(), setItem: jest.fn(), removeItem: jest.fn() },
}));
const storage = jest.mocked(keyValueStorage);

const someone = (appuid: number) => ({ appuid }) as UserProfile;
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

async function start() {
  const store = createAppStore();
  await persistUser(store).restored;
  return store;
}

test('the user of the last run is restored, and each change is stored', async () => {
  let text: string | null = null;
  storage.getItem.mockImplementation(async () => text);
  storage.setItem.mockImplementation(async (_key, value) => void (text = value));

  const store = await start();
  store.dispatch(setUserInfo(someone(1)));
  store.dispatch(setUserInfo(someone(2)));
  await settle();
  expect((await start()).getState().user.userInfo).toEqual(someone(2));
});

test.each([
  ['can’t be read', () => Promise.reject(new Error('disk'))],
  ['holds no JSON', async () => '{"user":'],
  ['holds something else', async () => '{"user":{"avatars":5}}'],
])('a storage that %s leaves a guest, who can log in', async (_case, getItem) => {
  storage.getItem.mockImplementation(getItem);
  storage.setItem.mockRejectedValue(new Error('full'));
  const store = await start();
  expect(store.getState().user.userInfo).toBeNull();
  store.dispatch(setUserInfo(someone(3)));
  await settle();
  expect(store.getState().user.userInfo).toEqual(someone(3));
});
