import { PauseIcon, PlaySimpleIcon } from '@/components/icons/media';

import { PLAYER_STATES } from './playerStates';

/** What a press on the button does next. */
export function getPlayerStateIcon(state: PLAYER_STATES) {
  switch (state) {
    case PLAYER_STATES.PAUSED:
    case PLAYER_STATES.ENDED:
      return PlaySimpleIcon;
    case PLAYER_STATES.PLAYING:
      return PauseIcon;
    default:
      return undefined;
  }
}
