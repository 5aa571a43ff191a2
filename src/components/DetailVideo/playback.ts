import { PLAYER_STATES } from './MediaControls/playerStates';

interface Playback {
  playerState: PLAYER_STATES;
  paused: boolean;
  /** The user's last choice with the play button. */
  isPausedByUser: boolean;
}

type PlaybackEvent =
  /** The screen was left, or the app went to the background. */
  | 'halted'
  /** The video's own screen is focused. */
  | 'shown'
  /** The app returned to the foreground with the video's screen focused. */
  | 'woken'
  | 'ended'
  | 'replayed'
  | 'sought'
  | { requested: PLAYER_STATES };

const PLAYING = { playerState: PLAYER_STATES.PLAYING, paused: false };

export function startPlayback(playerState: PLAYER_STATES): Playback {
  const paused = playerState !== PLAYER_STATES.PLAYING;
  return { playerState, paused, isPausedByUser: paused };
}

export function nextPlayback(playback: Playback, event: PlaybackEvent): Playback {
  switch (event) {
    case 'halted':
      return { ...playback, playerState: PLAYER_STATES.PAUSED, paused: true };
    case 'shown':
      return playback.isPausedByUser ? playback : { ...playback, ...PLAYING };
    case 'woken':
    case 'replayed':
      return { ...playback, ...PLAYING };
    case 'ended':
      return { ...playback, playerState: PLAYER_STATES.ENDED, paused: true };
    case 'sought':
      // After its end the button would replay, and lose the position just sought.
      return playback.playerState === PLAYER_STATES.ENDED
        ? { ...playback, playerState: PLAYER_STATES.PAUSED }
        : playback;
    default:
      return {
        playerState: event.requested,
        paused: !playback.paused,
        isPausedByUser: !playback.paused,
      };
  }
}
