import { log } from '@/core/log';
import { COLOR_MODE_KEY } from '@/core/storageKeys';
import { keyValueStorage } from '@/platform/keyValueStorage';

type ColorMode = 'dark' | 'light';

/** Keeps the colour mode between runs. The app has one look, so no screen asks for it. */
export const colorModeManager = {
  async get(): Promise<ColorMode> {
    try {
      return (await keyValueStorage.getItem(COLOR_MODE_KEY)) === 'dark' ? 'dark' : 'light';
    } catch (error) {
      log.error('color mode', error);
      return 'light';
    }
  },
  async set(mode?: ColorMode): Promise<void> {
    try {
      await keyValueStorage.setItem(COLOR_MODE_KEY, mode ?? '');
    } catch (error) {
      log.error('color mode', error);
    }
  },
};
