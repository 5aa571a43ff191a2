// Written by `npm run art`. Sizes are design points; the files hold three pixels for each.

import type { Picture } from './images';

/**
 * Maps picture keys to bundled battle artwork and the size to draw it at. Each key is the file's
 * path under ./images without ".webp", yet the path is spelled out again in require, because the
 * React Native bundler resolves only literal strings. The tower icons run 01 to 05 in blue and in
 * red, each number with a "-1" twin; all twenty are 32 by 32, so one can replace another without
 * moving the layout. kda-own and kda-enemy also match, at 139 by 22. A 32-point icon is thus a
 * 96-pixel file.
 */
export const battleImages = {
  'achievement/union/ta/gui_icon_map_arma_tower_blue_01': {
    source: require('./images/achievement/union/ta/gui_icon_map_arma_tower_blue_01.webp'),
    width: 32,
    height: 32,
  },
  'achievement/union/ta/gui_icon_map_arma_tower_blue_01-1': {
    source: require('./images/achievement/union/ta/gui_icon_map_arma_tower_blue_01-1.webp'),
    width: 32,
    height: 32,
  },
  'achievement/union/ta/gui_icon_map_arma_tower_blue_02': {
    source: require('./images/achievement/union/ta/gui_icon_map_arma_tower_blue_02.webp'),
    width: 32,
    height: 32,
  },
  'achievement/union/ta/gui_icon_map_arma_tower_blue_02-1': {
    source: require('./images/achievement/union/ta/gui_icon_map_arma_tower_blue_02-1.webp'),
    width: 32,
    height: 32,
  },
  'achievement/union/ta/gui_icon_map_arma_tower_blue_03': {
    source: require('./images/achievement/union/ta/gui_icon_map_arma_tower_blue_03.webp'),
    width: 32,
    height: 32,
  },
  'achievement/union/ta/gui_icon_map_arma_tower_blue_03-1': {
    source: require('./images/achievement/union/ta/gui_icon_map_arma_tower_blue_03-1.webp'),
    width: 32,
    height: 32,
  },
  'achievement/union/ta/gui_icon_map_arma_tower_blue_04': {
    source: require('./images/achievement/union/ta/gui_icon_map_arma_tower_blue_04.webp'),
    width: 32,
    height: 32,
  },
  'achievement/union/ta/gui_icon_map_arma_tower_blue_04-1': {
    source: require('./images/achievement/union/ta/gui_icon_map_arma_tower_blue_04-1.webp'),
    width: 32,
    height: 32,
  },
  'achievement/union/ta/gui_icon_map_arma_tower_blue_05': {
    source: require('./images/achievement/union/ta/gui_icon_map_arma_tower_blue_05.webp'),
    width: 32,
    height: 32,
  },
  'achievement/union/ta/gui_icon_map_arma_tower_blue_05-1': {
    source: require('./images/achievement/union/ta/gui_icon_map_arma_tower_blue_05-1.webp'),
    width: 32,
    height: 32,
  },
  'achievement/union/ta/gui_icon_map_arma_tower_red_01': {
    source: require('./images/achievement/union/ta/gui_icon_map_arma_tower_red_01.webp'),
    width: 32,
    height: 32,
  },
  'achievement/union/ta/gui_icon_map_arma_tower_red_01-1': {
    source: require('./images/achievement/union/ta/gui_icon_map_arma_tower_red_01-1.webp'),
    width: 32,
    height: 32,
  },
  'achievement/union/ta/gui_icon_map_arma_tower_red_02': {
    source: require('./images/achievement/union/ta/gui_icon_map_arma_tower_red_02.webp'),
    width: 32,
    height: 32,
  },
  'achievement/union/ta/gui_icon_map_arma_tower_red_02-1': {
    source: require('./images/achievement/union/ta/gui_icon_map_arma_tower_red_02-1.webp'),
    width: 32,
    height: 32,
  },
  'achievement/union/ta/gui_icon_map_arma_tower_red_03': {
    source: require('./images/achievement/union/ta/gui_icon_map_arma_tower_red_03.webp'),
    width: 32,
    height: 32,
  },
  'achievement/union/ta/gui_icon_map_arma_tower_red_03-1': {
    source: require('./images/achievement/union/ta/gui_icon_map_arma_tower_red_03-1.webp'),
    width: 32,
    height: 32,
  },
  'achievement/union/ta/gui_icon_map_arma_tower_red_04': {
    source: require('./images/achievement/union/ta/gui_icon_map_arma_tower_red_04.webp'),
    width: 32,
    height: 32,
  },
  'achievement/union/ta/gui_icon_map_arma_tower_red_04-1': {
    source: require('./images/achievement/union/ta/gui_icon_map_arma_tower_red_04-1.webp'),
    width: 32,
    height: 32,
  },
  'achievement/union/ta/gui_icon_map_arma_tower_red_05': {
    source: require('./images/achievement/union/ta/gui_icon_map_arma_tower_red_05.webp'),
    width: 32,
    height: 32,
  },
  'achievement/union/ta/gui_icon_map_arma_tower_red_05-1': {
    source: require('./images/achievement/union/ta/gui_icon_map_arma_tower_red_05-1.webp'),
    width: 32,
    height: 32,
  },
  'achievement/union/panel': {
    source: require('./images/achievement/union/panel.webp'),
    width: 375,
    height: 115,
  },
  'achievement/union/mark-plate': {
    source: require('./images/achievement/union/mark-plate.webp'),
    width: 46,
    height: 46,
  },
  'achievement/union/kda-own': {
    source: require('./images/achievement/union/kda-own.webp'),
    width: 139,
    height: 22,
  },
  'achievement/union/kda-enemy': {
    source: require('./images/achievement/union/kda-enemy.webp'),
    width: 139,
    height: 22,
  },
  'achievement/battle/victory': {
    source: require('./images/achievement/battle/victory.webp'),
    width: 32,
    height: 32,
  },
  'achievement/battle/gem': {
    source: require('./images/achievement/battle/gem.webp'),
    width: 22,
    height: 22,
  },
  'achievement/battle/boss-emblem': {
    source: require('./images/achievement/battle/boss-emblem.webp'),
    width: 36,
    height: 36,
  },
} satisfies Record<string, Picture>;
