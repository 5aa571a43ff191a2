/*
 * Lists the shared interface pictures, such as buttons, dividers, tabs, header grounds, tiles and
 * tags, each with its size and drawing function. One skin serves several sizes: the confirm button
 * is drawn at three widths, with the shape worked out from w and h on each call instead of
 * stretching one image. Tags are generated from a table of colours, the rest is written out.
 */
import { cameraCode } from '../cameraCode';
import { header, parchment } from '../grounds';
import { hall } from '../landscapes';
import { checkbox, flag, sliderThumb } from '../marks';
import * as skins from '../skins';
import { refused, underReview } from '../withheld';
import type { Picture, Pictures } from './Picture';

/**
 * The divider functions are passed on below as bare values, without their object, so they must not
 * rely on this.
 */
const { button, chip, divider } = skins;

/**
 * A key names the file and its value colours it: magenta becomes 'tag/magenta_tag'. The picture
 * follows the colour given here, not the name.
 */
const tags = {
  magenta: '#ad68bb',
  orange: '#c8955a',
  green: '#538c3a',
  lightGreen: '#4ea19b',
  blue: '#5E6E9A',
  darkBlue: '#5f62d4',
  red: '#c75846',
  purple: '#7c5dbd',
  yellow: '#b9a450',
  pink: '#af5960',
};

/**
 * Functions with optional settings are wrapped instead of passed directly. The second argument of
 * rewardTile is its lit flag, so a bare reference called with w and h would take the height 54 as
 * true and light the tile. In index.ts this map is spread first into images, so shell, community
 * and builds win on a shared key.
 */
export const kit: Pictures = {
  'confirm/btn-confirm': [156, 37, (w, h) => button('confirm', w, h)],
  'confirm/btn-confirm-xs': [50, 17, (w, h) => button('confirm', w, h)],
  'confirm/btn-confirm-l': [339, 37, (w, h) => button('confirm', w, h)],
  'confirm/btn-cancel': [156, 37, (w, h) => button('cancel', w, h)],
  'confirm/btn-cancel-l': [339, 37, (w, h) => button('cancel', w, h)],
  'confirm/btn_bg_gray': [156, 37, (w, h) => button('operated', w, h)],
  'confirm/btn-grey-xs': [50, 17, (w, h) => button('operated', w, h)],
  'confirm/btn_bg_gray-l': [339, 37, (w, h) => button('operated', w, h)],

  'divider/divider-angle': [339, 3.67, divider.angle],
  'divider/divider-rect-gray': [339, 3.67, divider.angleGray],
  'divider/divider-shadow': [375, 7.33, divider.shadow],
  'divider/divider-gradient': [339, 2, divider.gradient],
  'divider/divider-gradient-dark': [339, 0.33, divider.gradientDark],
  'bd/rect-divider-short': [152.67, 4.67, divider.diamondShort],
  'achievement/score/left-rect-line': [104, 5, (w, h) => divider.title(w, h)],
  'achievement/score/right-rect-line': [104, 5, (w, h) => divider.title(w, h, true)],

  'achievement/achievement-tab-indicator': [43.33, 4.33, skins.tabIndicator],
  'achievement/score/tab': [81, 23, (w, h) => skins.tabPlate(w, h, false)],
  'achievement/score/tab-active': [81, 23, (w, h) => skins.tabPlate(w, h, true)],
  'components/tabs-line': [34, 10, skins.tabsLine],
  'components/segment-slider-bg': [100, 26, skins.segmentSlider],
  'components/topbar-mask_01': [35, 40, (w, h) => skins.edgeMask(w, h, false)],
  'components/topbar-mask_02': [35, 40, (w, h) => skins.edgeMask(w, h, true)],
  'components/header-bg': [375, 86, header],
  'components/theme-header-bg': [375, 240, hall],
  'components/errorImage/verify': [165, 150, underReview],
  'components/errorImage/fail': [165, 150, refused],
  'components/DCheckbox/checked': [17, 17, (w) => checkbox(w, true)],
  'components/DCheckbox/unchecked': [17, 17, (w) => checkbox(w, false)],
  'components/video/thumb': [15, 15, (w) => sliderThumb(w)],

  'achievement/avatar-bg': [76, 76, (w) => skins.portraitGround(w)],
  'act/jiangli-bg': [54, 54, (w) => skins.rewardTile(w)],
  'act/jiangli-bg-lit': [54, 54, (w) => skins.rewardTile(w, true)],
  'act/new': [18, 14, (w, h) => flag(w, h, '新', 9)],
  'article/bg_top_2': [36, 16, (w, h) => flag(w, h, '置顶', 10)],
  'community/topic-tag-l': [24, 24, (w) => chip.end(w, false)],
  'community/topic-tag-m': [24, 24, (w) => chip.middle(w)],
  'community/topic-tag-r': [24, 24, (w) => chip.end(w, true)],
  ...Object.fromEntries(
    Object.entries(tags).map(([name, color]): [string, Picture] => [
      `tag/${name}_tag`,
      [56, 17.67, (w, h) => skins.tag(color, w, h)],
    ]),
  ),

  'share/item-bg': [42, 42, (w) => skins.rewardTile(w)],
  'share/footer-bg': [375, 90, parchment],
  'share/app-download': [60, 60, (w) => cameraCode(w, 'vor://page')],
};
