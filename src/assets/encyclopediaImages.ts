// Written by `npm run art`. Sizes are design points; the files hold three pixels for each.

import type { Picture } from './images';

/**
 * Pairs plain encyclopedia pictures with "-active" versions, so a caller can show a selected state
 * by switching keys. Seven pairs have matching sizes, for example row-bg and row-bg-active at 339
 * by 110, and the swap leaves the layout still. The tab background is the exception: tab-bg is 36
 * by 36 but tab-bg-active-b is 77 by 53, and its key ends in "-b", so neither the key nor the box
 * can be derived from the plain one. The satisfies clause checks each entry yet keeps the exact
 * keys, which makes a mistyped literal key a type error.
 */
export const encyclopediaImages = {
  'encyclopedia/row-bg': {
    source: require('./images/encyclopedia/row-bg.webp'),
    width: 339,
    height: 110,
  },
  'encyclopedia/row-bg-active': {
    source: require('./images/encyclopedia/row-bg-active.webp'),
    width: 339,
    height: 110,
  },
  'encyclopedia/row-text-bg': {
    source: require('./images/encyclopedia/row-text-bg.webp'),
    width: 282,
    height: 38,
  },
  'encyclopedia/row-text-bg-active': {
    source: require('./images/encyclopedia/row-text-bg-active.webp'),
    width: 282,
    height: 38,
  },
  'encyclopedia/row-icon-bg': {
    source: require('./images/encyclopedia/row-icon-bg.webp'),
    width: 86,
    height: 86,
  },
  'encyclopedia/row-icon-bg-active': {
    source: require('./images/encyclopedia/row-icon-bg-active.webp'),
    width: 86,
    height: 86,
  },
  'encyclopedia/equipment': {
    source: require('./images/encyclopedia/equipment.webp'),
    width: 56,
    height: 56,
  },
  'encyclopedia/equipment-active': {
    source: require('./images/encyclopedia/equipment-active.webp'),
    width: 56,
    height: 56,
  },
  'encyclopedia/suit': {
    source: require('./images/encyclopedia/suit.webp'),
    width: 56,
    height: 56,
  },
  'encyclopedia/suit-active': {
    source: require('./images/encyclopedia/suit-active.webp'),
    width: 56,
    height: 56,
  },
  'encyclopedia/attr': {
    source: require('./images/encyclopedia/attr.webp'),
    width: 56,
    height: 56,
  },
  'encyclopedia/attr-active': {
    source: require('./images/encyclopedia/attr-active.webp'),
    width: 56,
    height: 56,
  },
  'encyclopedia/gem': { source: require('./images/encyclopedia/gem.webp'), width: 56, height: 56 },
  'encyclopedia/gem-active': {
    source: require('./images/encyclopedia/gem-active.webp'),
    width: 56,
    height: 56,
  },
  'encyclopedia/tab-bg': {
    source: require('./images/encyclopedia/tab-bg.webp'),
    width: 36,
    height: 36,
  },
  'encyclopedia/tab-bg-active-b': {
    source: require('./images/encyclopedia/tab-bg-active-b.webp'),
    width: 77,
    height: 53,
  },
  'encyclopedia/gui_img_common_baoshixingji3_03': {
    source: require('./images/encyclopedia/gui_img_common_baoshixingji3_03.webp'),
    width: 14,
    height: 14,
  },
} satisfies Record<string, Picture>;
