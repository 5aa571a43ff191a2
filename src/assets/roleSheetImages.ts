// Written by `npm run art`. Sizes are design points; the files hold three pixels for each.

import type { Picture } from './images';

/**
 * Two folders share this one flat object, so the folder stays part of each key; without it, equal
 * file names from role and collection would overwrite each other. Sizes are rounded to two
 * decimals, which means that multiplying back needs rounding too: a height of 96.33 gives 288.99,
 * standing for 289 pixels. double-default and double-active are both 26 by 26, so switching
 * between them leaves the things around them in place. The numbers are not scaled to the window
 * here; code that lays a picture out at another size has to scale width and height by the same
 * factor to keep its proportions.
 */
export const roleSheetImages = {
  'achievement/role/zhuangbeipingjia': {
    source: require('./images/achievement/role/zhuangbeipingjia.webp'),
    width: 375,
    height: 96.33,
  },
  'achievement/role/gongmingdu': {
    source: require('./images/achievement/role/gongmingdu.webp'),
    width: 44,
    height: 44,
  },
  'achievement/role/gongmingdu-yinying': {
    source: require('./images/achievement/role/gongmingdu-yinying.webp'),
    width: 48,
    height: 18,
  },
  'achievement/role/level-bg': {
    source: require('./images/achievement/role/level-bg.webp'),
    width: 34,
    height: 11,
  },
  'achievement/role/double-default': {
    source: require('./images/achievement/role/double-default.webp'),
    width: 26,
    height: 26,
  },
  'achievement/role/double-active': {
    source: require('./images/achievement/role/double-active.webp'),
    width: 26,
    height: 26,
  },
  'achievement/role/attr-bg-s': {
    source: require('./images/achievement/role/attr-bg-s.webp'),
    width: 165,
    height: 37,
  },
  'achievement/collection/border-l': {
    source: require('./images/achievement/collection/border-l.webp'),
    width: 339,
    height: 133,
  },
  'achievement/collection/border-s': {
    source: require('./images/achievement/collection/border-s.webp'),
    width: 106,
    height: 140,
  },
  'achievement/collection/shadow': {
    source: require('./images/achievement/collection/shadow.webp'),
    width: 24,
    height: 62,
  },
  'achievement/collection/fanshion-shadow': {
    source: require('./images/achievement/collection/fanshion-shadow.webp'),
    width: 24,
    height: 133,
  },
  'achievement/collection/detail-bg-s': {
    source: require('./images/achievement/collection/detail-bg-s.webp'),
    width: 34,
    height: 44,
  },
  'achievement/collection/check': {
    source: require('./images/achievement/collection/check.webp'),
    width: 34,
    height: 34,
  },
  'achievement/collection/detail-bg': {
    source: require('./images/achievement/collection/detail-bg.webp'),
    width: 250,
    height: 400,
  },
  'achievement/collection/page-bg-black': {
    source: require('./images/achievement/collection/page-bg-black.webp'),
    width: 72,
    height: 20,
  },
} satisfies Record<string, Picture>;
