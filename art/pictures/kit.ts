import { achievement, article, box, build, pen, torch } from '../src/components/icons/drawings';
import { refused, underReview } from './errors';
import { footer, header, parchment, tabGlow } from './grounds';
import { boss, flag, lit } from './marks';
import {
  avatarFrame,
  button,
  chip,
  divider,
  edgeMask,
  portraitGround,
  rewardTile,
  segmentSlider,
  tabIndicator,
  tabPlate,
  tabsLine,
  tag,
} from './skins';

/** Width and height in design points, then the drawing for that size. */
export type Picture = [w: number, h: number, draw: (w: number, h: number) => string];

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

export const pictures: Record<string, Picture> = {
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

  'achievement/achievement-tab-indicator': [43.33, 4.33, tabIndicator],
  'achievement/score/tab': [81, 23, (w, h) => tabPlate(w, h, false)],
  'achievement/score/tab-active': [81, 23, (w, h) => tabPlate(w, h, true)],
  'components/tabs-line': [34, 10, tabsLine],
  'components/segment-slider-bg': [100, 26, segmentSlider],
  'components/topbar-mask_01': [35, 40, (w, h) => edgeMask(w, h, false)],
  'components/topbar-mask_02': [35, 40, (w, h) => edgeMask(w, h, true)],
  'components/header-bg': [375, 86, header],
  'components/errorImage/verify': [165, 150, underReview],
  'components/errorImage/fail': [165, 150, refused],

  'footerBar/footer-bar-bg': [375, 70, (w, h) => footer(w, h)],
  'footerBar/footer-bar-line': [75, 70, tabGlow],
  'footerBar/footer-search-bg': [375, 60, (w, h) => footer(w, h, 0)],
  'footerBar/article-active': [31, 31, (w) => lit(article, w)],
  'footerBar/community-active': [31, 31, (w) => lit(torch, w)],
  'footerBar/bd-active': [31, 31, (w) => lit(build, w)],
  'footerBar/fuli-active': [31, 31, (w) => lit(box, w)],
  'footerBar/achievement-active': [31, 31, (w) => lit(achievement, w)],
  'footerBar/hot': [18, 14, (w, h) => flag(w, h, '热', 9)],

  'achievement/avatar-bg': [76, 76, (w) => portraitGround(w)],
  'components/avatar-frame': [98, 98, (w) => avatarFrame(w)],
  'act/jiangli-bg': [54, 54, (w) => rewardTile(w)],
  'act/jiangli-bg-lit': [54, 54, (w) => rewardTile(w, true)],
  'act/new': [18, 14, (w, h) => flag(w, h, '新', 9)],
  'article/bg_top_2': [36, 16, (w, h) => flag(w, h, '置顶', 10)],
  'community/topic-tag-l': [24, 24, (w) => chip.end(w, false)],
  'community/topic-tag-m': [24, 24, (w) => chip.middle(w)],
  'community/topic-tag-r': [24, 24, (w) => chip.end(w, true)],
  'community/add-new-icon': [40, 40, (w) => boss(w, pen)],
  'share/item-bg': [42, 42, (w) => rewardTile(w)],
  'share/footer-bg': [375, 90, parchment],
  ...Object.fromEntries(
    Object.entries(tags).map(([name, color]): [string, Picture] => [
      `tag/${name}_tag`,
      [56, 17.67, (w, h) => tag(color, w, h)],
    ]),
  ),
};
