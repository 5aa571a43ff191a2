// Written by `npm run art`. Sizes are design points; the files hold three pixels for each.

import type { Picture } from './images';

/**
 * Entries that can stand in the same spot agree in size: tick, card and points are 20 by 20, and
 * both labels are 40 by 14. Redrawing one at another size would shift the layout wherever code
 * swaps it for its sibling.
 */
export const welfareImages = {
  'act/tick': { source: require('./images/act/tick.webp'), width: 20, height: 20 },
  'act/card': { source: require('./images/act/card.webp'), width: 20, height: 20 },
  'act/points': { source: require('./images/act/points.webp'), width: 20, height: 20 },
  'act/label-claim': { source: require('./images/act/label-claim.webp'), width: 40, height: 14 },
  'act/label-make-up': {
    source: require('./images/act/label-make-up.webp'),
    width: 40,
    height: 14,
  },
  'act/stop-reached': { source: require('./images/act/stop-reached.webp'), width: 14, height: 14 },
  'act/goods-light': { source: require('./images/act/goods-light.webp'), width: 153, height: 100 },
  'act/highlight': { source: require('./images/act/highlight.webp'), width: 315, height: 44 },
} satisfies Record<string, Picture>;
