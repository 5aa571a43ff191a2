import type { GALLERY_PAGES as ALL_PAGES } from './pages';

/** Takes the place of `pages.ts` in the players' phone builds: see `metro.config.js`. */
export const GALLERY_PAGES: typeof ALL_PAGES = {};
