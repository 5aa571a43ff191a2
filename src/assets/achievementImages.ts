// Written by `npm run art`. Sizes are design points; the files hold three pixels for each.

import type { Picture } from './images';

export const achievementImages = {
  'achievement/records/day-bg': {
    source: require('./images/achievement/records/day-bg.webp'),
    width: 165.5,
    height: 66,
  },
  'achievement/records/day-title': {
    source: require('./images/achievement/records/day-title.webp'),
    width: 165.5,
    height: 66,
  },
  'achievement/records/week-bg': {
    source: require('./images/achievement/records/week-bg.webp'),
    width: 165.5,
    height: 66,
  },
  'achievement/records/week-title': {
    source: require('./images/achievement/records/week-title.webp'),
    width: 165.5,
    height: 66,
  },
  'achievement/records/top-gear': {
    source: require('./images/achievement/records/top-gear.webp'),
    width: 339,
    height: 66,
  },
  'achievement/records/badge': {
    source: require('./images/achievement/records/badge.webp'),
    width: 54,
    height: 13,
  },
  'achievement/records/map': {
    source: require('./images/achievement/records/map.webp'),
    width: 108,
    height: 85,
  },
  'achievement/records/monster': {
    source: require('./images/achievement/records/monster.webp'),
    width: 108,
    height: 85,
  },
  'achievement/records/fish': {
    source: require('./images/achievement/records/fish.webp'),
    width: 108,
    height: 85,
  },
  'achievement/records/boss-shade': {
    source: require('./images/achievement/records/boss-shade.webp'),
    width: 339,
    height: 4,
  },
  'achievement/records/pass': {
    source: require('./images/achievement/records/pass.webp'),
    width: 35,
    height: 35,
  },
  'achievement/records/devil-check': {
    source: require('./images/achievement/records/devil-check.webp'),
    width: 20,
    height: 20,
  },
  'achievement/records/best-icon': {
    source: require('./images/achievement/records/best-icon.webp'),
    width: 36,
    height: 14,
  },
  'achievement/records/holy-score-bg': {
    source: require('./images/achievement/records/holy-score-bg.webp'),
    width: 49,
    height: 17,
  },
  'achievement/records/holy-score-best-bg': {
    source: require('./images/achievement/records/holy-score-best-bg.webp'),
    width: 66,
    height: 17,
  },
  'achievement/records/table-head-left': {
    source: require('./images/achievement/records/table-head-left.webp'),
    width: 8,
    height: 20,
  },
  'achievement/records/table-head': {
    source: require('./images/achievement/records/table-head.webp'),
    width: 8,
    height: 20,
  },
  'achievement/records/table-head-right': {
    source: require('./images/achievement/records/table-head-right.webp'),
    width: 8,
    height: 20,
  },
  'achievement/records/inventory-yellow': {
    source: require('./images/achievement/records/inventory-yellow.webp'),
    width: 46,
    height: 46,
  },
  'achievement/records/inventory-green': {
    source: require('./images/achievement/records/inventory-green.webp'),
    width: 46,
    height: 46,
  },
  'achievement/records/guild-badge': {
    source: require('./images/achievement/records/guild-badge.webp'),
    width: 23,
    height: 23,
  },
} satisfies Record<string, Picture>;
