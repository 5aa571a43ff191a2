import {
  DEFAULT_BACKGROUND_URL,
  DEFAULT_HEADER_FRAME_URL,
  DEFAULT_HEADER_URL,
} from '@/core/settings';

/** Shown for every player without a picture of their own. */
export const defaultHeaderUrl = DEFAULT_HEADER_URL;
/** Shown around every avatar whose player wears no frame. */
export const defaultHeaderFrameUrl = DEFAULT_HEADER_FRAME_URL;
export const defaultBackgroudUrl = DEFAULT_BACKGROUND_URL;

/** The tabs of the dress-up screen, in their order. */
export const myDressRoutesKey = {
  header: 'header',
  personCenterBg: 'personCenterBg',
  newBg: 'newBg',
} as const;
