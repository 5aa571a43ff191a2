import { useFonts } from 'expo-font';

import { appFont } from '@/assets/font';
import { FONT_FAMILY } from '@/core/scale';

/** True once the app's font has loaded or failed: a phone doesn't re-render text for a font that loads late. */
export function useAppFont(): boolean {
  const [isLoaded, error] = useFonts({ [FONT_FAMILY]: appFont });
  return isLoaded || !!error;
}
