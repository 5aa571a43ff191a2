/*
 * Maps the community pictures to their sizes and drawing functions; icons and labels are wrapped
 * to fix their sign or text, while tiles and landscapes take the size directly.
 */
import { build, pen } from '../../src/components/icons/drawings';
import { blaze, valley } from '../landscapes';
import { addTile, boss, flag } from '../marks';
import type { Pictures } from './Picture';

export const community: Pictures = {
  'community/add-new-icon': [40, 40, (w) => boss(w, pen)],
  'community/smart-btn-bg': [40, 40, (w) => boss(w, build)],
  'community/add-pic': [108, 109, addTile],
  'community/official-comment': [57, 16, (w, h) => flag(w, h, '官方评论', 10, 'brass')],
  'community/hot-topic-bg': [375, 162, blaze],
  'community/topic-bg': [375, 200, valley],
};
