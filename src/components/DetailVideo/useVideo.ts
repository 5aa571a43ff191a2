import { useState } from 'react';
import { Dimensions } from 'react-native';

import { PLAYER_STATES } from './MediaControls/playerStates';

/** A screen's video state. The video plays as soon as the screen opens. */
export function useVideo() {
  const [windowDimensions] = useState(() => Dimensions.get('window'));
  const [screenDimensions] = useState(() => Dimensions.get('screen'));
  const [playerState, setPlayerState] = useState(PLAYER_STATES.PLAYING);
  const [isFullScreen, setIsFullScreen] = useState(false);
  return {
    windowDimensions,
    screenDimensions,
    videoHeight: (windowDimensions.width * 635) / 1125,
    playerState,
    setPlayerState,
    isFullScreen,
    setIsFullScreen,
  };
}
