import { FontDisplay, loadAsync } from 'expo-font';

import { appFont } from '@/assets/font';
import { log } from '@/core/log';
import { FONT_FAMILY } from '@/core/scale';

// Text uses the system font until the file has loaded.
loadAsync({ [FONT_FAMILY]: { uri: appFont, display: FontDisplay.SWAP } }).catch((error: unknown) =>
  log.info('font', error),
);

export const useAppFont = () => true;
