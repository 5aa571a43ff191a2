// Written by `npm run art`. Sizes are design points; the files hold three pixels for each.

import type { ImageSourcePropType } from 'react-native';

/**
 * Defines the shape shared by the picture tables and holds the general table used alongside the
 * more specific ones. A picture carries its source together with its width and height, so a caller
 * can size the box without asking the image for its dimensions. The other tables take this type
 * through "import type", which is erased when compiled, so loading one of them does not load the
 * table below. Both dimensions are required, and satisfies rejects an entry that lacks one.
 * Widening or renaming a field here affects every table checked against it.
 */
export type Picture = { source: ImageSourcePropType; width: number; height: number };

/**
 * A key's prefix is its folder, not a sign of which table holds it: "bd/", "article/" and
 * "achievement/" keys also occur in other tables, so look up the exact key. Spellings vary too, as
 * in btn_bg_gray beside btn-grey-xs, and cancel has no "-xs" size, so keys can't be composed from
 * a pattern. Fractional sizes are whole file pixels divided by three and rounded: 53 pixels give
 * the tags' 17.67, and divider-gradient-dark at 0.33 is a single pixel high. Rounding those to
 * whole points would distort them. The ten tags share one size and are interchangeable in layout.
 */
export const images = {
  'confirm/btn-confirm': {
    source: require('./images/confirm/btn-confirm.webp'),
    width: 156,
    height: 37,
  },
  'confirm/btn-confirm-xs': {
    source: require('./images/confirm/btn-confirm-xs.webp'),
    width: 50,
    height: 17,
  },
  'confirm/btn-confirm-l': {
    source: require('./images/confirm/btn-confirm-l.webp'),
    width: 339,
    height: 37,
  },
  'confirm/btn-cancel': {
    source: require('./images/confirm/btn-cancel.webp'),
    width: 156,
    height: 37,
  },
  'confirm/btn-cancel-l': {
    source: require('./images/confirm/btn-cancel-l.webp'),
    width: 339,
    height: 37,
  },
  'confirm/btn_bg_gray': {
    source: require('./images/confirm/btn_bg_gray.webp'),
    width: 156,
    height: 37,
  },
  'confirm/btn-grey-xs': {
    source: require('./images/confirm/btn-grey-xs.webp'),
    width: 50,
    height: 17,
  },
  'confirm/btn_bg_gray-l': {
    source: require('./images/confirm/btn_bg_gray-l.webp'),
    width: 339,
    height: 37,
  },
  'divider/divider-angle': {
    source: require('./images/divider/divider-angle.webp'),
    width: 339,
    height: 3.67,
  },
  'divider/divider-rect-gray': {
    source: require('./images/divider/divider-rect-gray.webp'),
    width: 339,
    height: 3.67,
  },
  'divider/divider-shadow': {
    source: require('./images/divider/divider-shadow.webp'),
    width: 375,
    height: 7.33,
  },
  'divider/divider-gradient': {
    source: require('./images/divider/divider-gradient.webp'),
    width: 339,
    height: 2,
  },
  'divider/divider-gradient-dark': {
    source: require('./images/divider/divider-gradient-dark.webp'),
    width: 339,
    height: 0.33,
  },
  'bd/rect-divider-short': {
    source: require('./images/bd/rect-divider-short.webp'),
    width: 152.67,
    height: 4.67,
  },
  'achievement/score/left-rect-line': {
    source: require('./images/achievement/score/left-rect-line.webp'),
    width: 104,
    height: 5,
  },
  'achievement/score/right-rect-line': {
    source: require('./images/achievement/score/right-rect-line.webp'),
    width: 104,
    height: 5,
  },
  'achievement/achievement-tab-indicator': {
    source: require('./images/achievement/achievement-tab-indicator.webp'),
    width: 43.33,
    height: 4.33,
  },
  'achievement/score/tab': {
    source: require('./images/achievement/score/tab.webp'),
    width: 81,
    height: 23,
  },
  'achievement/score/tab-active': {
    source: require('./images/achievement/score/tab-active.webp'),
    width: 81,
    height: 23,
  },
  'components/tabs-line': {
    source: require('./images/components/tabs-line.webp'),
    width: 34,
    height: 10,
  },
  'components/segment-slider-bg': {
    source: require('./images/components/segment-slider-bg.webp'),
    width: 100,
    height: 26,
  },
  'components/topbar-mask_01': {
    source: require('./images/components/topbar-mask_01.webp'),
    width: 35,
    height: 40,
  },
  'components/topbar-mask_02': {
    source: require('./images/components/topbar-mask_02.webp'),
    width: 35,
    height: 40,
  },
  'components/header-bg': {
    source: require('./images/components/header-bg.webp'),
    width: 375,
    height: 86,
  },
  'components/theme-header-bg': {
    source: require('./images/components/theme-header-bg.webp'),
    width: 375,
    height: 240,
  },
  'components/errorImage/verify': {
    source: require('./images/components/errorImage/verify.webp'),
    width: 165,
    height: 150,
  },
  'components/errorImage/fail': {
    source: require('./images/components/errorImage/fail.webp'),
    width: 165,
    height: 150,
  },
  'components/DCheckbox/checked': {
    source: require('./images/components/DCheckbox/checked.webp'),
    width: 17,
    height: 17,
  },
  'components/DCheckbox/unchecked': {
    source: require('./images/components/DCheckbox/unchecked.webp'),
    width: 17,
    height: 17,
  },
  'components/video/thumb': {
    source: require('./images/components/video/thumb.webp'),
    width: 15,
    height: 15,
  },
  'achievement/avatar-bg': {
    source: require('./images/achievement/avatar-bg.webp'),
    width: 76,
    height: 76,
  },
  'act/jiangli-bg': { source: require('./images/act/jiangli-bg.webp'), width: 54, height: 54 },
  'act/jiangli-bg-lit': {
    source: require('./images/act/jiangli-bg-lit.webp'),
    width: 54,
    height: 54,
  },
  'act/new': { source: require('./images/act/new.webp'), width: 18, height: 14 },
  'article/bg_top_2': { source: require('./images/article/bg_top_2.webp'), width: 36, height: 16 },
  'community/topic-tag-l': {
    source: require('./images/community/topic-tag-l.webp'),
    width: 24,
    height: 24,
  },
  'community/topic-tag-m': {
    source: require('./images/community/topic-tag-m.webp'),
    width: 24,
    height: 24,
  },
  'community/topic-tag-r': {
    source: require('./images/community/topic-tag-r.webp'),
    width: 24,
    height: 24,
  },
  'tag/magenta_tag': { source: require('./images/tag/magenta_tag.webp'), width: 56, height: 17.67 },
  'tag/orange_tag': { source: require('./images/tag/orange_tag.webp'), width: 56, height: 17.67 },
  'tag/green_tag': { source: require('./images/tag/green_tag.webp'), width: 56, height: 17.67 },
  'tag/lightGreen_tag': {
    source: require('./images/tag/lightGreen_tag.webp'),
    width: 56,
    height: 17.67,
  },
  'tag/blue_tag': { source: require('./images/tag/blue_tag.webp'), width: 56, height: 17.67 },
  'tag/darkBlue_tag': {
    source: require('./images/tag/darkBlue_tag.webp'),
    width: 56,
    height: 17.67,
  },
  'tag/red_tag': { source: require('./images/tag/red_tag.webp'), width: 56, height: 17.67 },
  'tag/purple_tag': { source: require('./images/tag/purple_tag.webp'), width: 56, height: 17.67 },
  'tag/yellow_tag': { source: require('./images/tag/yellow_tag.webp'), width: 56, height: 17.67 },
  'tag/pink_tag': { source: require('./images/tag/pink_tag.webp'), width: 56, height: 17.67 },
  'share/item-bg': { source: require('./images/share/item-bg.webp'), width: 42, height: 42 },
  'share/footer-bg': { source: require('./images/share/footer-bg.webp'), width: 375, height: 90 },
  'share/app-download': {
    source: require('./images/share/app-download.webp'),
    width: 60,
    height: 60,
  },
  'footerBar/footer-bar-bg': {
    source: require('./images/footerBar/footer-bar-bg.webp'),
    width: 375,
    height: 70,
  },
  'footerBar/footer-bar-line': {
    source: require('./images/footerBar/footer-bar-line.webp'),
    width: 75,
    height: 70,
  },
  'footerBar/footer-search-bg': {
    source: require('./images/footerBar/footer-search-bg.webp'),
    width: 375,
    height: 60,
  },
  'footerBar/article-active': {
    source: require('./images/footerBar/article-active.webp'),
    width: 31,
    height: 31,
  },
  'footerBar/community-active': {
    source: require('./images/footerBar/community-active.webp'),
    width: 31,
    height: 31,
  },
  'footerBar/bd-active': {
    source: require('./images/footerBar/bd-active.webp'),
    width: 31,
    height: 31,
  },
  'footerBar/fuli-active': {
    source: require('./images/footerBar/fuli-active.webp'),
    width: 31,
    height: 31,
  },
  'footerBar/achievement-active': {
    source: require('./images/footerBar/achievement-active.webp'),
    width: 31,
    height: 31,
  },
  'footerBar/hot': { source: require('./images/footerBar/hot.webp'), width: 18, height: 14 },
  'achievement/achievement-bg': {
    source: require('./images/achievement/achievement-bg.webp'),
    width: 375,
    height: 223,
  },
  'community/add-new-icon': {
    source: require('./images/community/add-new-icon.webp'),
    width: 40,
    height: 40,
  },
  'community/smart-btn-bg': {
    source: require('./images/community/smart-btn-bg.webp'),
    width: 40,
    height: 40,
  },
  'community/add-pic': {
    source: require('./images/community/add-pic.webp'),
    width: 108,
    height: 109,
  },
  'community/official-comment': {
    source: require('./images/community/official-comment.webp'),
    width: 57,
    height: 16,
  },
  'community/hot-topic-bg': {
    source: require('./images/community/hot-topic-bg.webp'),
    width: 375,
    height: 162,
  },
  'community/topic-bg': {
    source: require('./images/community/topic-bg.webp'),
    width: 375,
    height: 200,
  },
  'bd/peizhuang-diban': {
    source: require('./images/bd/peizhuang-diban.webp'),
    width: 339,
    height: 160,
  },
  'bd/bg_order': { source: require('./images/bd/bg_order.webp'), width: 20, height: 20 },
  'bd/badge/jing': { source: require('./images/bd/badge/jing.webp'), width: 20.33, height: 20.33 },
  'bd/badge/peizhuang-huizhang': {
    source: require('./images/bd/badge/peizhuang-huizhang.webp'),
    width: 21.33,
    height: 21.33,
  },
  'bd/badge/huizhang-1': {
    source: require('./images/bd/badge/huizhang-1.webp'),
    width: 21,
    height: 21,
  },
  'bd/badge/huizhang-2': {
    source: require('./images/bd/badge/huizhang-2.webp'),
    width: 21,
    height: 21,
  },
  'bd/badge/huizhang-3': {
    source: require('./images/bd/badge/huizhang-3.webp'),
    width: 21,
    height: 21,
  },
  'bd/badge/huizhang-4': {
    source: require('./images/bd/badge/huizhang-4.webp'),
    width: 21,
    height: 21,
  },
  'bd/badge/grey-4': { source: require('./images/bd/badge/grey-4.webp'), width: 21, height: 21 },
  'achievement/role/equipment/bg/img_bd_tuijian_jineng_kong': {
    source: require('./images/achievement/role/equipment/bg/img_bd_tuijian_jineng_kong.webp'),
    width: 38,
    height: 38,
  },
  'pet/icon_hundun2': { source: require('./images/pet/icon_hundun2.webp'), width: 25, height: 25 },
  'pet/bg_feature_1': { source: require('./images/pet/bg_feature_1.webp'), width: 34, height: 34 },
  'pet/bg_feature_2': { source: require('./images/pet/bg_feature_2.webp'), width: 34, height: 34 },
  'pet/bg_feature_3': { source: require('./images/pet/bg_feature_3.webp'), width: 34, height: 34 },
  'pet/bg_progress': { source: require('./images/pet/bg_progress.webp'), width: 130, height: 16 },
  'pet/03-bg/gui_img_zhanchong_tipsbg2': {
    source: require('./images/pet/03-bg/gui_img_zhanchong_tipsbg2.webp'),
    width: 252,
    height: 480,
  },
  'pet/03-bg/gui_img_zhanchong_tipsweibu2': {
    source: require('./images/pet/03-bg/gui_img_zhanchong_tipsweibu2.webp'),
    width: 252,
    height: 103,
  },
  'pet/01-frame/gui_img_zhanchong_tipsbiaoti2': {
    source: require('./images/pet/01-frame/gui_img_zhanchong_tipsbiaoti2.webp'),
    width: 252,
    height: 171,
  },
  'pet/04-icon/bg_skill': {
    source: require('./images/pet/04-icon/bg_skill.webp'),
    width: 45,
    height: 45,
  },
  'pet/04-icon/04-1/gui_icon_fuwenben_pet_shuxing01_nml': {
    source: require('./images/pet/04-icon/04-1/gui_icon_fuwenben_pet_shuxing01_nml.webp'),
    width: 18,
    height: 18,
  },
  'pet/04-icon/04-1/gui_icon_fuwenben_pet_shuxing02_nml': {
    source: require('./images/pet/04-icon/04-1/gui_icon_fuwenben_pet_shuxing02_nml.webp'),
    width: 18,
    height: 18,
  },
  'pet/04-icon/04-1/gui_icon_fuwenben_pet_shuxing03_nml': {
    source: require('./images/pet/04-icon/04-1/gui_icon_fuwenben_pet_shuxing03_nml.webp'),
    width: 18,
    height: 18,
  },
  'pet/04-icon/04-1/gui_icon_fuwenben_pet_shuxing04_nml': {
    source: require('./images/pet/04-icon/04-1/gui_icon_fuwenben_pet_shuxing04_nml.webp'),
    width: 18,
    height: 18,
  },
} satisfies Record<string, Picture>;
