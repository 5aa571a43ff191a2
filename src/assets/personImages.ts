// Written by `npm run art`. Sizes are design points; the files hold three pixels for each.

import type { Picture } from './images';

/**
 * `satisfies` checks each entry against Picture while the object keeps its literal keys, so a
 * misspelt key fails type checking instead of yielding undefined. Fractional sizes come from pixel
 * counts that three does not divide: 115.33 by 35.33 points stands for 346 by 106 pixels.
 */
export const personImages = {
  'personCenter/mail-frame': {
    source: require('./images/personCenter/mail-frame.webp'),
    width: 339,
    height: 145,
  },
  'personCenter/mail-frame-tall': {
    source: require('./images/personCenter/mail-frame-tall.webp'),
    width: 339,
    height: 196,
  },
  'personCenter/edit-button': {
    source: require('./images/personCenter/edit-button.webp'),
    width: 76,
    height: 24,
  },
  'personCenter/score-tile': {
    source: require('./images/personCenter/score-tile.webp'),
    width: 115.33,
    height: 35.33,
  },
  'personCenter/equipped': {
    source: require('./images/personCenter/equipped.webp'),
    width: 31,
    height: 28,
  },
  'personCenter/shade': {
    source: require('./images/personCenter/shade.webp'),
    width: 24,
    height: 160,
  },
} satisfies Record<string, Picture>;
