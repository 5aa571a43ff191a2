// Written by `npm run art`. Sizes are design points; the files hold three pixels for each.

import type { Picture } from './images';

export const articleImages = {
  'article/header-bg': {
    source: require('./images/article/header-bg.webp'),
    width: 375,
    height: 138,
  },
  'article/version': { source: require('./images/article/version.webp'), width: 50, height: 50 },
  'article/caption-mask': {
    source: require('./images/article/caption-mask.webp'),
    width: 167,
    height: 40,
  },
  'article/video-title-bg': {
    source: require('./images/article/video-title-bg.webp'),
    width: 375,
    height: 160,
  },
  'article/act-close': {
    source: require('./images/article/act-close.webp'),
    width: 22,
    height: 22,
  },
} satisfies Record<string, Picture>;
