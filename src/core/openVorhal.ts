import { Linking } from 'react-native';

import { GAME_LAUNCH_URL } from '@/core/settings';

/** Asks the system to open the game. Failures are ignored. */
export function openVorhal() {
  Linking.openURL(GAME_LAUNCH_URL).catch(() => {});
}
