/**
 * The states of a video; PLAYING is 0 and therefore falsy.
 */
export enum PLAYER_STATES {
  PLAYING = 0,
  PAUSED = 1,
  ENDED = 2,
}
