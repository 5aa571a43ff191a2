// Written by `npm run art`. Sizes are design points; the files hold three pixels for each.

import type { Picture } from './images';

/**
 * Each key is the path of its file below ./images without the extension. The path is spelled out
 * again inside `require` because Metro resolves assets while bundling and needs a literal string
 * there; a path put together from the key would not be found. A renamed file therefore needs its
 * key and its `require` changed together, and the code that looks the key up as well. Pictures of
 * equal size can take each other's place without moving the layout: orange and green are both 165
 * by 66 points, 495 by 198 pixels, and the four key pictures are all 25 by 25.
 */
export const reportImages = {
  'achievement/report/all_key': {
    source: require('./images/achievement/report/all_key.webp'),
    width: 25,
    height: 25,
  },
  'achievement/report/gui_img_item_mijingkey1': {
    source: require('./images/achievement/report/gui_img_item_mijingkey1.webp'),
    width: 25,
    height: 25,
  },
  'achievement/report/gui_img_item_mijingkey2': {
    source: require('./images/achievement/report/gui_img_item_mijingkey2.webp'),
    width: 25,
    height: 25,
  },
  'achievement/report/gui_img_item_mijingkey_add7_vx': {
    source: require('./images/achievement/report/gui_img_item_mijingkey_add7_vx.webp'),
    width: 25,
    height: 25,
  },
  'achievement/report/bade-s': {
    source: require('./images/achievement/report/bade-s.webp'),
    width: 35,
    height: 15,
  },
  'achievement/report/dajidali': {
    source: require('./images/achievement/report/dajidali.webp'),
    width: 159,
    height: 38,
  },
  'achievement/report/left-tag': {
    source: require('./images/achievement/report/left-tag.webp'),
    width: 34,
    height: 10,
  },
  'achievement/report/right-tag': {
    source: require('./images/achievement/report/right-tag.webp'),
    width: 34,
    height: 10,
  },
  'achievement/report/ratar-tip-bg': {
    source: require('./images/achievement/report/ratar-tip-bg.webp'),
    width: 128,
    height: 28,
  },
  'achievement/report/ratar-dt': {
    source: require('./images/achievement/report/ratar-dt.webp'),
    width: 128,
    height: 12,
  },
  'achievement/report/shadow-l': {
    source: require('./images/achievement/report/shadow-l.webp'),
    width: 294,
    height: 56,
  },
  'achievement/report/shadow-s': {
    source: require('./images/achievement/report/shadow-s.webp'),
    width: 134,
    height: 26,
  },
  'achievement/report/tag-bg': {
    source: require('./images/achievement/report/tag-bg.webp'),
    width: 76,
    height: 20,
  },
  'achievement/report/orange': {
    source: require('./images/achievement/report/orange.webp'),
    width: 165,
    height: 66,
  },
  'achievement/report/green': {
    source: require('./images/achievement/report/green.webp'),
    width: 165,
    height: 66,
  },
} satisfies Record<string, Picture>;
