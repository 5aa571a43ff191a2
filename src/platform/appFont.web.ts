import { FontDisplay, loadAsync } from 'expo-font';

import { appFont } from '@/assets/font';
import { firstContent } from '@/core/firstContent';
import { log } from '@/core/log';
import { FONT_FAMILY } from '@/core/scale';

const LOADED_KEY = 'loadedFont';

/** Text shows in the system's font until the file has arrived. */
async function loadFont(): Promise<void> {
  try {
    await loadAsync({ [FONT_FAMILY]: { uri: appFont, display: FontDisplay.SWAP } });
    localStorage.setItem(LOADED_KEY, String(appFont));
  } catch (error) {
    log.info('font', error);
  }
}

function wasLoadedBefore(): boolean {
  try {
    return localStorage.getItem(LOADED_KEY) === String(appFont);
  } catch {
    return false;
  }
}

// The font is twice the size of the start's scripts, so a first visit requests it once the first content is painted.
// Later visits have it in the browser's cache, and are spared the change of font.
if (__DEV__ || wasLoadedBefore()) void loadFont();
else void firstContent.then(() => requestAnimationFrame(() => setTimeout(loadFont)));

export const useAppFont = () => true;
