/*
 * Lists the footer and achievement backdrops, with drawings that come from shared helpers.
 */
import { achievement, article, box, build, torch } from '../../src/components/icons/drawings';
import { footer, tabGlow } from '../grounds';
import { hall } from '../landscapes';
import { flag, lit } from '../marks';
import type { Pictures } from './Picture';

/**
 * The active icons are square, so `lit` gets only the width. The search footer differs from the
 * plain one by its height and by the 0 passed as third argument.
 */
export const shell: Pictures = {
  'footerBar/footer-bar-bg': [375, 70, (w, h) => footer(w, h)],
  'footerBar/footer-bar-line': [75, 70, tabGlow],
  'footerBar/footer-search-bg': [375, 60, (w, h) => footer(w, h, 0)],
  'footerBar/article-active': [31, 31, (w) => lit(article, w)],
  'footerBar/community-active': [31, 31, (w) => lit(torch, w)],
  'footerBar/bd-active': [31, 31, (w) => lit(build, w)],
  'footerBar/fuli-active': [31, 31, (w) => lit(box, w)],
  'footerBar/achievement-active': [31, 31, (w) => lit(achievement, w)],
  'footerBar/hot': [18, 14, (w, h) => flag(w, h, '热', 9)],
  'achievement/achievement-bg': [375, 223, hall],
};
