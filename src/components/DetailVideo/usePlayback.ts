/*
 * Feeds screen focus, app state changes and the caller's own dispatches into one reducer, and
 * reports each change of the player state back. The effects here only name what happened; the
 * reducer decides what follows.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useReducer } from 'react';
import { AppState } from 'react-native';

import type { PLAYER_STATES } from './MediaControls/playerStates';
import { nextPlayback, startPlayback } from './playback';

/** Whether a video plays: only while its own screen is focused. */
export function usePlayback(
  initialState: PLAYER_STATES,
  onPlayerStateChange?: (state: PLAYER_STATES) => void,
) {
  const isFocused = useIsFocused();
  const [playback, dispatch] = useReducer(nextPlayback, initialState, startPlayback);
  const { playerState, paused, isPausedByUser } = playback;

  // Runs on mount too, so a screen without focus starts halted.
  useEffect(() => dispatch(isFocused ? 'shown' : 'halted'), [isFocused, isPausedByUser]);

  // The listener is added once; the effect event lets it see the current focus.
  const wake = useEffectEvent(() => {
    if (isFocused) dispatch('woken');
  });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      // The state 'inactive' matches neither branch, so playback goes on.
      if (state === 'background') dispatch('halted');
      else if (state === 'active') wake();
    });
    return () => subscription.remove();
  }, []);

  const tellState = useEffectEvent(() => onPlayerStateChange?.(playerState));
  useEffect(() => tellState(), [playerState]);

  return { playerState, paused, dispatch };
}
