import { colorModeManager } from '@/core/colorMode';
import { COLOR_MODE_KEY } from '@/core/storageKeys';
import { keyValueStorage } from '@/platform/keyValueStorage';

test.each([
  ['dark', 'dark'],
  ['light', 'light'],
  ['', 'light'],
  ['Dark', 'light'],
])('the stored mode "%s" is %s', async (stored, mode) => {
  await keyValueStorage.setItem(COLOR_MODE_KEY, stored);
  expect(await colorModeManager.get()).toBe(mode);
});

test('without a mode, or with a storage that fails, it is light', async () => {
  await colorModeManager.set();
  expect(await colorModeManager.get()).toBe('light');
  jest.spyOn(keyValueStorage, 'getItem').mockRejectedValueOnce(new Error('full'));
  expect(await colorModeManager.get()).toBe('light');
});
