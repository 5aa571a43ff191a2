import { DEFAULT_OPEN_SCREEN_IMAGE_URL } from '@/core/settings';

/** URL of a picture that the picture service generates, such as "gear/coin.webp". */
export const samplePicture = (name: string) =>
  DEFAULT_OPEN_SCREEN_IMAGE_URL.replace(/\/img\/.*/, `/img/${name}`);
