// Written by `npm run art`. Sizes are design points; the files hold three pixels for each.

import type { Picture } from './images';

/**
 * Holds the pictures for equipment panels, slots, icons and builds, keyed by path. Number suffixes
 * don't line up within a set: tipsbg0 and tipsbiaoti0 sit beside tipsweibu3, and there is no
 * tipsweibu0, so a key built from one number can miss and yield undefined. The quality and legend
 * folders both hold tipsweibu8, 60 and 93.7 points high, so the folder part matters. Fractions
 * come from dividing pixels by three: 158 pixels give 52.67. The "_dis" icons match their plain
 * versions in size, and jinghua widths grow 48, 74, 100 for s, m, l, with equal "-e-" twins.
 */
export const equipmentImages = {
  'achievement/role/equipment/quality/gui_img_common_tipsbg0': {
    source: require('./images/achievement/role/equipment/quality/gui_img_common_tipsbg0.webp'),
    width: 228,
    height: 348,
  },
  'achievement/role/equipment/quality/gui_img_common_tipsbiaoti0': {
    source: require('./images/achievement/role/equipment/quality/gui_img_common_tipsbiaoti0.webp'),
    width: 228,
    height: 156.4,
  },
  'achievement/role/equipment/quality/gui_img_common_tipsweibu3': {
    source: require('./images/achievement/role/equipment/quality/gui_img_common_tipsweibu3.webp'),
    width: 228,
    height: 60,
  },
  'achievement/role/equipment/quality/gui_img_tips_pijikuang0': {
    source: require('./images/achievement/role/equipment/quality/gui_img_tips_pijikuang0.webp'),
    width: 52.67,
    height: 109.33,
  },
  'achievement/role/equipment/quality/gui_img_tips_s_pijikuang0': {
    source: require('./images/achievement/role/equipment/quality/gui_img_tips_s_pijikuang0.webp'),
    width: 54,
    height: 54,
  },
  'achievement/role/equipment/quality/gui_img_common_tipsbg1': {
    source: require('./images/achievement/role/equipment/quality/gui_img_common_tipsbg1.webp'),
    width: 228,
    height: 348,
  },
  'achievement/role/equipment/quality/gui_img_common_tipsbiaoti1': {
    source: require('./images/achievement/role/equipment/quality/gui_img_common_tipsbiaoti1.webp'),
    width: 228,
    height: 156.4,
  },
  'achievement/role/equipment/quality/gui_img_common_tipsweibu1': {
    source: require('./images/achievement/role/equipment/quality/gui_img_common_tipsweibu1.webp'),
    width: 228,
    height: 60,
  },
  'achievement/role/equipment/quality/gui_img_tips_pijikuang1': {
    source: require('./images/achievement/role/equipment/quality/gui_img_tips_pijikuang1.webp'),
    width: 52.67,
    height: 109.33,
  },
  'achievement/role/equipment/quality/gui_img_tips_s_pijikuang1': {
    source: require('./images/achievement/role/equipment/quality/gui_img_tips_s_pijikuang1.webp'),
    width: 54,
    height: 54,
  },
  'achievement/role/equipment/quality/gui_img_common_tipsbg5': {
    source: require('./images/achievement/role/equipment/quality/gui_img_common_tipsbg5.webp'),
    width: 228,
    height: 348,
  },
  'achievement/role/equipment/quality/gui_img_common_tipsbiaoti5': {
    source: require('./images/achievement/role/equipment/quality/gui_img_common_tipsbiaoti5.webp'),
    width: 228,
    height: 156.4,
  },
  'achievement/role/equipment/quality/gui_img_common_tipsweibu5': {
    source: require('./images/achievement/role/equipment/quality/gui_img_common_tipsweibu5.webp'),
    width: 228,
    height: 60,
  },
  'achievement/role/equipment/quality/gui_img_tips_pijikuang5': {
    source: require('./images/achievement/role/equipment/quality/gui_img_tips_pijikuang5.webp'),
    width: 52.67,
    height: 109.33,
  },
  'achievement/role/equipment/quality/gui_img_tips_s_pijikuang5': {
    source: require('./images/achievement/role/equipment/quality/gui_img_tips_s_pijikuang5.webp'),
    width: 54,
    height: 54,
  },
  'achievement/role/equipment/quality/gui_img_common_tipsbg8': {
    source: require('./images/achievement/role/equipment/quality/gui_img_common_tipsbg8.webp'),
    width: 228,
    height: 348,
  },
  'achievement/role/equipment/quality/gui_img_common_tipszhuangbei': {
    source: require('./images/achievement/role/equipment/quality/gui_img_common_tipszhuangbei.webp'),
    width: 228,
    height: 156.4,
  },
  'achievement/role/equipment/quality/gui_img_common_tipsweibu8': {
    source: require('./images/achievement/role/equipment/quality/gui_img_common_tipsweibu8.webp'),
    width: 228,
    height: 60,
  },
  'achievement/role/equipment/quality/gui_img_tips_pijikuang6': {
    source: require('./images/achievement/role/equipment/quality/gui_img_tips_pijikuang6.webp'),
    width: 52.67,
    height: 109.33,
  },
  'achievement/role/equipment/quality/gui_img_tips_s_pijikuang6': {
    source: require('./images/achievement/role/equipment/quality/gui_img_tips_s_pijikuang6.webp'),
    width: 54,
    height: 54,
  },
  'achievement/role/equipment/quality/gui_img_common_tipsbg7': {
    source: require('./images/achievement/role/equipment/quality/gui_img_common_tipsbg7.webp'),
    width: 228,
    height: 348,
  },
  'achievement/role/equipment/quality/gui_img_common_tipsbiaoti7': {
    source: require('./images/achievement/role/equipment/quality/gui_img_common_tipsbiaoti7.webp'),
    width: 228,
    height: 156.4,
  },
  'achievement/role/equipment/quality/gui_img_common_tipsweibu7': {
    source: require('./images/achievement/role/equipment/quality/gui_img_common_tipsweibu7.webp'),
    width: 228,
    height: 60,
  },
  'achievement/role/equipment/quality/gui_img_tips_pijikuang7': {
    source: require('./images/achievement/role/equipment/quality/gui_img_tips_pijikuang7.webp'),
    width: 52.67,
    height: 109.33,
  },
  'achievement/role/equipment/quality/gui_img_tips_s_pijikuang7': {
    source: require('./images/achievement/role/equipment/quality/gui_img_tips_s_pijikuang7.webp'),
    width: 54,
    height: 54,
  },
  'achievement/role/equipment/quality/gui_img_beibao_pijikuang6': {
    source: require('./images/achievement/role/equipment/quality/gui_img_beibao_pijikuang6.webp'),
    width: 52.67,
    height: 109.33,
  },
  'achievement/role/equipment/legend/gui_img_common_tipsbg8': {
    source: require('./images/achievement/role/equipment/legend/gui_img_common_tipsbg8.webp'),
    width: 228,
    height: 348,
  },
  'achievement/role/equipment/legend/gui_img_common_tipsweibu8': {
    source: require('./images/achievement/role/equipment/legend/gui_img_common_tipsweibu8.webp'),
    width: 228,
    height: 93.7,
  },
  'achievement/role/equipment/gui_img_baoguo_zhuangbei_teshukuang1': {
    source: require('./images/achievement/role/equipment/gui_img_baoguo_zhuangbei_teshukuang1.webp'),
    width: 52.67,
    height: 109.33,
  },
  'achievement/role/equipment/gui_img_baoguo_zhuangbei_teshukuang2': {
    source: require('./images/achievement/role/equipment/gui_img_baoguo_zhuangbei_teshukuang2.webp'),
    width: 54,
    height: 54,
  },
  'achievement/role/equipment/empty/gui_img_item_toubg_1': {
    source: require('./images/achievement/role/equipment/empty/gui_img_item_toubg_1.webp'),
    width: 44,
    height: 100,
  },
  'achievement/role/equipment/empty/gui_img_item_jianbg_1': {
    source: require('./images/achievement/role/equipment/empty/gui_img_item_jianbg_1.webp'),
    width: 44,
    height: 100,
  },
  'achievement/role/equipment/empty/gui_img_item_xiongbg_1': {
    source: require('./images/achievement/role/equipment/empty/gui_img_item_xiongbg_1.webp'),
    width: 44,
    height: 100,
  },
  'achievement/role/equipment/empty/gui_img_item_tuibg_1': {
    source: require('./images/achievement/role/equipment/empty/gui_img_item_tuibg_1.webp'),
    width: 44,
    height: 100,
  },
  'achievement/role/equipment/empty/gui_img_item_zhubg_1': {
    source: require('./images/achievement/role/equipment/empty/gui_img_item_zhubg_1.webp'),
    width: 44,
    height: 100,
  },
  'achievement/role/equipment/empty/gui_img_item_fubg_1': {
    source: require('./images/achievement/role/equipment/empty/gui_img_item_fubg_1.webp'),
    width: 44,
    height: 100,
  },
  'achievement/role/equipment/empty/gui_img_item_xianglianbg_1': {
    source: require('./images/achievement/role/equipment/empty/gui_img_item_xianglianbg_1.webp'),
    width: 46,
    height: 46,
  },
  'achievement/role/equipment/empty/gui_img_item_jiezhibg_1': {
    source: require('./images/achievement/role/equipment/empty/gui_img_item_jiezhibg_1.webp'),
    width: 46,
    height: 46,
  },
  'achievement/role/equipment/empty/gui_img_item_shoubg_1': {
    source: require('./images/achievement/role/equipment/empty/gui_img_item_shoubg_1.webp'),
    width: 46,
    height: 46,
  },
  'achievement/role/equipment/empty/gui_img_item_yaobg_1': {
    source: require('./images/achievement/role/equipment/empty/gui_img_item_yaobg_1.webp'),
    width: 46,
    height: 46,
  },
  'achievement/role/equipment/empty/gui_img_item_jiaobg_1': {
    source: require('./images/achievement/role/equipment/empty/gui_img_item_jiaobg_1.webp'),
    width: 46,
    height: 46,
  },
  'achievement/role/equipment/empty/gui_img_item_hushenfubg_1': {
    source: require('./images/achievement/role/equipment/empty/gui_img_item_hushenfubg_1.webp'),
    width: 46,
    height: 46,
  },
  'achievement/role/equipment/empty/shouzhou_l': {
    source: require('./images/achievement/role/equipment/empty/shouzhou_l.webp'),
    width: 46,
    height: 46,
  },
  'achievement/role/equipment/empty/shouzhou_r': {
    source: require('./images/achievement/role/equipment/empty/shouzhou_r.webp'),
    width: 46,
    height: 46,
  },
  'achievement/role/equipment/icon/gui_icon_tips_buwei01': {
    source: require('./images/achievement/role/equipment/icon/gui_icon_tips_buwei01.webp'),
    width: 30,
    height: 30,
  },
  'achievement/role/equipment/icon/gui_icon_tips_buwei02': {
    source: require('./images/achievement/role/equipment/icon/gui_icon_tips_buwei02.webp'),
    width: 30,
    height: 30,
  },
  'achievement/role/equipment/icon/gui_icon_tips_buwei03': {
    source: require('./images/achievement/role/equipment/icon/gui_icon_tips_buwei03.webp'),
    width: 30,
    height: 30,
  },
  'achievement/role/equipment/icon/gui_icon_tips_buwei04': {
    source: require('./images/achievement/role/equipment/icon/gui_icon_tips_buwei04.webp'),
    width: 30,
    height: 30,
  },
  'achievement/role/equipment/icon/gui_icon_tips_buwei05': {
    source: require('./images/achievement/role/equipment/icon/gui_icon_tips_buwei05.webp'),
    width: 30,
    height: 30,
  },
  'achievement/role/equipment/icon/gui_icon_tips_buwei06': {
    source: require('./images/achievement/role/equipment/icon/gui_icon_tips_buwei06.webp'),
    width: 30,
    height: 30,
  },
  'achievement/role/equipment/icon/gui_icon_tips_buwei07': {
    source: require('./images/achievement/role/equipment/icon/gui_icon_tips_buwei07.webp'),
    width: 30,
    height: 30,
  },
  'achievement/role/equipment/icon/gui_icon_tips_buwei08': {
    source: require('./images/achievement/role/equipment/icon/gui_icon_tips_buwei08.webp'),
    width: 30,
    height: 30,
  },
  'achievement/role/equipment/icon/gui_icon_tips_buwei09': {
    source: require('./images/achievement/role/equipment/icon/gui_icon_tips_buwei09.webp'),
    width: 30,
    height: 30,
  },
  'achievement/role/equipment/icon/gui_icon_tips_buwei10': {
    source: require('./images/achievement/role/equipment/icon/gui_icon_tips_buwei10.webp'),
    width: 30,
    height: 30,
  },
  'achievement/role/equipment/icon/gui_icon_tips_buwei11': {
    source: require('./images/achievement/role/equipment/icon/gui_icon_tips_buwei11.webp'),
    width: 30,
    height: 30,
  },
  'achievement/role/equipment/icon/gui_icon_tips_buwei12': {
    source: require('./images/achievement/role/equipment/icon/gui_icon_tips_buwei12.webp'),
    width: 30,
    height: 30,
  },
  'achievement/role/equipment/icon/shouzhuo': {
    source: require('./images/achievement/role/equipment/icon/shouzhuo.webp'),
    width: 30,
    height: 30,
  },
  'achievement/role/equipment/icon/socket-red': {
    source: require('./images/achievement/role/equipment/icon/socket-red.webp'),
    width: 10,
    height: 10,
  },
  'achievement/role/equipment/icon/dot-red': {
    source: require('./images/achievement/role/equipment/icon/dot-red.webp'),
    width: 6,
    height: 6,
  },
  'achievement/role/equipment/icon/socket-yellow': {
    source: require('./images/achievement/role/equipment/icon/socket-yellow.webp'),
    width: 10,
    height: 10,
  },
  'achievement/role/equipment/icon/dot-yellow': {
    source: require('./images/achievement/role/equipment/icon/dot-yellow.webp'),
    width: 6,
    height: 6,
  },
  'achievement/role/equipment/icon/socket-blue': {
    source: require('./images/achievement/role/equipment/icon/socket-blue.webp'),
    width: 10,
    height: 10,
  },
  'achievement/role/equipment/icon/dot-blue': {
    source: require('./images/achievement/role/equipment/icon/dot-blue.webp'),
    width: 6,
    height: 6,
  },
  'achievement/role/equipment/icon/gui_btn_baoshixitong_putonghongxiankong_tips': {
    source: require('./images/achievement/role/equipment/icon/gui_btn_baoshixitong_putonghongxiankong_tips.webp'),
    width: 22,
    height: 22,
  },
  'achievement/role/equipment/icon/gui_btn_baoshixitong_putonghuangxiankong_tips': {
    source: require('./images/achievement/role/equipment/icon/gui_btn_baoshixitong_putonghuangxiankong_tips.webp'),
    width: 22,
    height: 22,
  },
  'achievement/role/equipment/icon/gui_btn_baoshixitong_putonglanxiankong_tips': {
    source: require('./images/achievement/role/equipment/icon/gui_btn_baoshixitong_putonglanxiankong_tips.webp'),
    width: 22,
    height: 22,
  },
  'achievement/role/equipment/icon/weixiangqian': {
    source: require('./images/achievement/role/equipment/icon/weixiangqian.webp'),
    width: 32,
    height: 32,
  },
  'achievement/role/equipment/icon/vx_baoguo_xiangqian_glow01_03': {
    source: require('./images/achievement/role/equipment/icon/vx_baoguo_xiangqian_glow01_03.webp'),
    width: 60,
    height: 60,
  },
  'achievement/role/equipment/icon/gui_img_citiao_mingwen': {
    source: require('./images/achievement/role/equipment/icon/gui_img_citiao_mingwen.webp'),
    width: 16,
    height: 16,
  },
  'achievement/role/equipment/icon/gui_img_citiao_mingwen_dis': {
    source: require('./images/achievement/role/equipment/icon/gui_img_citiao_mingwen_dis.webp'),
    width: 16,
    height: 16,
  },
  'achievement/role/equipment/icon/gui_img_citiao_mingwen2': {
    source: require('./images/achievement/role/equipment/icon/gui_img_citiao_mingwen2.webp'),
    width: 16,
    height: 16,
  },
  'achievement/role/equipment/icon/gui_img_citiao_mingwen2_dis': {
    source: require('./images/achievement/role/equipment/icon/gui_img_citiao_mingwen2_dis.webp'),
    width: 16,
    height: 16,
  },
  'achievement/role/equipment/icon/gui_img_citiao_taozhuang': {
    source: require('./images/achievement/role/equipment/icon/gui_img_citiao_taozhuang.webp'),
    width: 16,
    height: 16,
  },
  'achievement/role/equipment/icon/gui_img_citiao_taozhuang_dis': {
    source: require('./images/achievement/role/equipment/icon/gui_img_citiao_taozhuang_dis.webp'),
    width: 16,
    height: 16,
  },
  'achievement/role/equipment/icon/purple': {
    source: require('./images/achievement/role/equipment/icon/purple.webp'),
    width: 16,
    height: 16,
  },
  'achievement/role/equipment/icon/gui_img_common_baoshixingji': {
    source: require('./images/achievement/role/equipment/icon/gui_img_common_baoshixingji.webp'),
    width: 14,
    height: 14,
  },
  'achievement/role/equipment/icon/gui_img_common_baoshixingji_dis': {
    source: require('./images/achievement/role/equipment/icon/gui_img_common_baoshixingji_dis.webp'),
    width: 14,
    height: 14,
  },
  'achievement/role/equipment/icon/star-2': {
    source: require('./images/achievement/role/equipment/icon/star-2.webp'),
    width: 14,
    height: 14,
  },
  'achievement/role/equipment/icon/gui_img_damijing_shouye_duiyuan_dengji_bg': {
    source: require('./images/achievement/role/equipment/icon/gui_img_damijing_shouye_duiyuan_dengji_bg.webp'),
    width: 40,
    height: 12,
  },
  'achievement/role/equipment/icon/gui_icon_chuancheng_jinghua': {
    source: require('./images/achievement/role/equipment/icon/gui_icon_chuancheng_jinghua.webp'),
    width: 12,
    height: 12,
  },
  'achievement/role/equipment/icon/gui_btn_chuancheng_chuchu': {
    source: require('./images/achievement/role/equipment/icon/gui_btn_chuancheng_chuchu.webp'),
    width: 36,
    height: 36,
  },
  'achievement/role/equipment/icon/gui_btn_common_tipschakan': {
    source: require('./images/achievement/role/equipment/icon/gui_btn_common_tipschakan.webp'),
    width: 24,
    height: 24,
  },
  'achievement/role/skill-type-blue': {
    source: require('./images/achievement/role/skill-type-blue.webp'),
    width: 63,
    height: 16,
  },
  'achievement/role/skill-type-purple': {
    source: require('./images/achievement/role/skill-type-purple.webp'),
    width: 63,
    height: 16,
  },
  'achievement/role/skill-type-green': {
    source: require('./images/achievement/role/skill-type-green.webp'),
    width: 63,
    height: 16,
  },
  'achievement/role/skill-type-red': {
    source: require('./images/achievement/role/skill-type-red.webp'),
    width: 63,
    height: 16,
  },
  'achievement/role/skill-type-yellow': {
    source: require('./images/achievement/role/skill-type-yellow.webp'),
    width: 63,
    height: 16,
  },
  'bd/lvguang': { source: require('./images/bd/lvguang.webp'), width: 90, height: 14 },
  'bd/userinfo-bg': { source: require('./images/bd/userinfo-bg.webp'), width: 339, height: 54 },
  'bd/peizhuang-beijingtu': {
    source: require('./images/bd/peizhuang-beijingtu.webp'),
    width: 339,
    height: 600,
  },
  'bd/wanzhengfengxian': {
    source: require('./images/bd/wanzhengfengxian.webp'),
    width: 120,
    height: 6,
  },
  'bd/share-header-bg': {
    source: require('./images/bd/share-header-bg.webp'),
    width: 339,
    height: 42,
  },
  'bd/jinghua-s': { source: require('./images/bd/jinghua-s.webp'), width: 48, height: 18 },
  'bd/jinghua-e-s': { source: require('./images/bd/jinghua-e-s.webp'), width: 48, height: 18 },
  'bd/jinghua-m': { source: require('./images/bd/jinghua-m.webp'), width: 74, height: 18 },
  'bd/jinghua-e-m': { source: require('./images/bd/jinghua-e-m.webp'), width: 74, height: 18 },
  'bd/jinghua-l': { source: require('./images/bd/jinghua-l.webp'), width: 100, height: 18 },
  'bd/jinghua-e-l': { source: require('./images/bd/jinghua-e-l.webp'), width: 100, height: 18 },
  'bd/empty-bg': { source: require('./images/bd/empty-bg.webp'), width: 50, height: 50 },
  'achievement/role/score-icon': {
    source: require('./images/achievement/role/score-icon.webp'),
    width: 59,
    height: 83,
  },
} satisfies Record<string, Picture>;
