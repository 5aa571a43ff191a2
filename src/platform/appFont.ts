import { useFonts } from 'expo-font';

import { appFont } from '@/assets/font';
import { FONT_FAMILY } from '@/core/scale';

/** True once the app's font is there, or can't be had: a phone never draws a text again for a font that came late. */
export function useAppFont(): boolean {
  const [isLoaded, error] = useFonts({ [FONT_FAMILY]: appFont });
  return isLoaded || !!error;
}
