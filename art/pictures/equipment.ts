/*
 * Builds the map of equipment pictures: item cards and frames for each quality, empty slots, slot
 * signs, gem sockets, affix bullets, stars and chips. Regular families are generated from small
 * tables, by turning each row into pairs of key and picture and merging them with
 * Object.fromEntries; the irregular ones are written out. The tables are expanded once when the
 * module loads, but the drawing itself waits until an entry's function is called. The drawing code
 * lives in the card, slot and pet modules, and this code only picks names, sizes and variants.
 */
import * as slot from '../../src/components/icons/equipmentDrawings';
import * as cards from '../itemCards';
import { cardGround } from '../panels';
import { socket as round } from '../pets';
import { missing, qualityFrame, sign, signs, thing, tileFrame } from '../slots';
import type { Quality } from '../slots';
import type { Picture, Pictures } from './Picture';

/**
 * Start of most keys below, and so part of the image paths. The skill-type and score-icon keys
 * spell out their own path and wouldn't follow a change here.
 */
const at = 'achievement/role/equipment';

/** File names of each quality: background, header and footer of its card, tall and square frame of its icon. */
const qualityFiles: Record<Quality, [string, string, string, string, string]> = {
  white: [
    'common_tipsbg0',
    'common_tipsbiaoti0',
    'common_tipsweibu3',
    'tips_pijikuang0',
    'tips_s_pijikuang0',
  ],
  blue: [
    'common_tipsbg1',
    'common_tipsbiaoti1',
    'common_tipsweibu1',
    'tips_pijikuang1',
    'tips_s_pijikuang1',
  ],
  gold: [
    'common_tipsbg5',
    'common_tipsbiaoti5',
    'common_tipsweibu5',
    'tips_pijikuang5',
    'tips_s_pijikuang5',
  ],
  orange: [
    'common_tipsbg8',
    'common_tipszhuangbei',
    'common_tipsweibu8',
    'tips_pijikuang6',
    'tips_s_pijikuang6',
  ],
  green: [
    'common_tipsbg7',
    'common_tipsbiaoti7',
    'common_tipsweibu7',
    'tips_pijikuang7',
    'tips_s_pijikuang7',
  ],
};

/**
 * Each row of the table gives five pictures, so the five qualities give 25 pairs. A quality
 * missing from the table is a type error, because the table is a Record over Quality.
 */
const quality = Object.entries(qualityFiles).flatMap(
  ([name, [ground, head, foot, tall, square]]): [string, Picture][] => {
    // Object.entries types its keys as plain strings, so the cast restores the type; it holds
    // because the table's keys are checked against Quality.
    const q = name as Quality;
    // The names are taken by position and are all strings, so swapping two in a row would pass the
    // type check and put a drawing under the wrong file. For white, the first becomes
    // 'achievement/role/equipment/quality/gui_img_common_tipsbg0'. The digits in the names don't
    // follow one rule: white's footer ends in 3, and orange uses 8 for its card but 6 for its
    // frames.
    return [
      [`${at}/quality/gui_img_${ground}`, [228, 348, (w, h) => cards.ground(w, h, q)]],
      [`${at}/quality/gui_img_${head}`, [228, 156.4, (w, h) => cards.crown(w, h, q)]],
      [`${at}/quality/gui_img_${foot}`, [228, 60, (w, h) => cards.foot(w, h, q)]],
      [`${at}/quality/gui_img_${tall}`, [52.67, 109.33, (w, h) => qualityFrame(w, h, q)]],
      [`${at}/quality/gui_img_${square}`, [54, 54, (w, h) => qualityFrame(w, h, q, 'none')]],
    ];
  },
);

/**
 * Each key becomes the end of a file name and each value the chip's colour: blue gives
 * 'achievement/role/skill-type-blue'. Renaming a key therefore renames the picture.
 */
const effects = {
  blue: '#2C3763',
  purple: '#46337A',
  green: '#2C5224',
  red: '#7A2209',
  yellow: '#6E4A10',
};
/**
 * Used twice below: a loop makes a small socket and a dot for each colour, such as socket-red and
 * dot-red, and three larger sockets read the colours by name. A new colour gets the small pair by
 * itself, but its large socket has to be added by hand.
 */
const gems = { red: '#D2604A', yellow: '#D9B455', blue: '#7F92C8' };

/**
 * Later entries replace earlier ones with the same key, so an entry written after a spread can
 * override a generated picture. The legend card has the same file name as the orange one but
 * another folder, so both remain. Empty slots come in two shapes, 44 by 100 and 46 by 46, and the
 * two ring slots differ only by a last flag. The first six slot signs reuse the app's own icon
 * drawings, the others come from signs. The sizes s, m and l give chips 48, 74 and 100 wide, each
 * with an empty partner such as 'bd/jinghua-e-s'.
 */
export const equipment: Pictures = {
  ...Object.fromEntries(quality),
  [`${at}/quality/gui_img_beibao_pijikuang6`]: [
    52.67,
    109.33,
    (w, h) => qualityFrame(w, h, 'orange'),
  ],
  [`${at}/legend/gui_img_common_tipsbg8`]: [228, 348, cards.gemGround],
  [`${at}/legend/gui_img_common_tipsweibu8`]: [228, 93.7, (w, h) => cards.foot(w, h, 'orange')],
  [`${at}/gui_img_baoguo_zhuangbei_teshukuang1`]: [52.67, 109.33, tileFrame],
  [`${at}/gui_img_baoguo_zhuangbei_teshukuang2`]: [54, 54, tileFrame],

  [`${at}/empty/gui_img_item_toubg_1`]: [44, 100, (w, h) => missing('helmet', w, h)],
  [`${at}/empty/gui_img_item_jianbg_1`]: [44, 100, (w, h) => missing('shoulder', w, h)],
  [`${at}/empty/gui_img_item_xiongbg_1`]: [44, 100, (w, h) => missing('cloth', w, h)],
  [`${at}/empty/gui_img_item_tuibg_1`]: [44, 100, (w, h) => missing('leg', w, h)],
  [`${at}/empty/gui_img_item_zhubg_1`]: [44, 100, (w, h) => missing('sword', w, h)],
  [`${at}/empty/gui_img_item_fubg_1`]: [44, 100, (w, h) => missing('shield', w, h)],
  [`${at}/empty/gui_img_item_xianglianbg_1`]: [46, 46, (w, h) => missing('necklace', w, h)],
  [`${at}/empty/gui_img_item_jiezhibg_1`]: [46, 46, (w, h) => missing('band', w, h)],
  [`${at}/empty/gui_img_item_shoubg_1`]: [46, 46, (w, h) => missing('wrist', w, h)],
  [`${at}/empty/gui_img_item_yaobg_1`]: [46, 46, (w, h) => missing('belt', w, h)],
  [`${at}/empty/gui_img_item_jiaobg_1`]: [46, 46, (w, h) => missing('shoe', w, h)],
  [`${at}/empty/gui_img_item_hushenfubg_1`]: [46, 46, (w, h) => missing('amulet', w, h)],
  [`${at}/empty/shouzhou_l`]: [46, 46, (w, h) => missing('ring', w, h)],
  [`${at}/empty/shouzhou_r`]: [46, 46, (w, h) => missing('ring', w, h, true)],

  [`${at}/icon/gui_icon_tips_buwei01`]: [30, 30, (w) => sign(w, slot.helmet)],
  [`${at}/icon/gui_icon_tips_buwei02`]: [30, 30, (w) => sign(w, slot.cloth)],
  [`${at}/icon/gui_icon_tips_buwei03`]: [30, 30, (w) => sign(w, slot.shoulder)],
  [`${at}/icon/gui_icon_tips_buwei04`]: [30, 30, (w) => sign(w, slot.leg)],
  [`${at}/icon/gui_icon_tips_buwei05`]: [30, 30, (w) => sign(w, slot.mainHand)],
  [`${at}/icon/gui_icon_tips_buwei06`]: [30, 30, (w) => sign(w, slot.offHand)],
  [`${at}/icon/gui_icon_tips_buwei07`]: [30, 30, (w) => sign(w, signs.shoe)],
  [`${at}/icon/gui_icon_tips_buwei08`]: [30, 30, (w) => sign(w, signs.belt)],
  [`${at}/icon/gui_icon_tips_buwei09`]: [30, 30, (w) => sign(w, signs.wrist)],
  [`${at}/icon/gui_icon_tips_buwei10`]: [30, 30, (w) => sign(w, signs.ring)],
  [`${at}/icon/gui_icon_tips_buwei11`]: [30, 30, (w) => sign(w, signs.necklace)],
  [`${at}/icon/gui_icon_tips_buwei12`]: [30, 30, (w) => sign(w, signs.amulet)],
  [`${at}/icon/shouzhuo`]: [30, 30, (w) => sign(w, signs.bracelet)],

  ...Object.fromEntries(
    Object.entries(gems).flatMap(([name, color]): [string, Picture][] => [
      [`${at}/icon/socket-${name}`, [10, 10, (w) => cards.socket(w, color)]],
      [`${at}/icon/dot-${name}`, [6, 6, (w) => cards.dot(w, color)]],
    ]),
  ),
  [`${at}/icon/gui_btn_baoshixitong_putonghongxiankong_tips`]: [
    22,
    22,
    (w) => cards.socket(w, gems.red, true),
  ],
  [`${at}/icon/gui_btn_baoshixitong_putonghuangxiankong_tips`]: [
    22,
    22,
    (w) => cards.socket(w, gems.yellow, true),
  ],
  [`${at}/icon/gui_btn_baoshixitong_putonglanxiankong_tips`]: [
    22,
    22,
    (w) => cards.socket(w, gems.blue, true),
  ],
  [`${at}/icon/weixiangqian`]: [32, 32, (w) => cards.socket(w, '#F4A45C')],
  [`${at}/icon/vx_baoguo_xiangqian_glow01_03`]: [60, 60, (w) => cards.gemGlow(w)],

  [`${at}/icon/gui_img_citiao_mingwen`]: [16, 16, (w) => cards.bullet(w, '#E3C061', true)],
  [`${at}/icon/gui_img_citiao_mingwen_dis`]: [16, 16, (w) => cards.bullet(w, '', false)],
  [`${at}/icon/gui_img_citiao_mingwen2`]: [16, 16, (w) => cards.bullet(w, '#7F92C8', true)],
  [`${at}/icon/gui_img_citiao_mingwen2_dis`]: [16, 16, (w) => cards.bullet(w, '', false)],
  [`${at}/icon/gui_img_citiao_taozhuang`]: [16, 16, (w) => cards.bullet(w, '#7DB05E', true)],
  [`${at}/icon/gui_img_citiao_taozhuang_dis`]: [16, 16, (w) => cards.bullet(w, '', false)],
  [`${at}/icon/purple`]: [16, 16, (w) => cards.bullet(w, '#8b8cf2', true)],

  [`${at}/icon/gui_img_common_baoshixingji`]: [14, 14, (w) => cards.starMark(w, 'lit')],
  [`${at}/icon/gui_img_common_baoshixingji_dis`]: [14, 14, (w) => cards.starMark(w, 'dim')],
  [`${at}/icon/star-2`]: [14, 14, (w) => cards.starMark(w, 'bright')],
  [`${at}/icon/gui_img_damijing_shouye_duiyuan_dengji_bg`]: [40, 12, (w, h) => cards.shade(w, h)],
  [`${at}/icon/gui_icon_chuancheng_jinghua`]: [12, 12, (w) => cards.heritage(w)],
  [`${at}/icon/gui_btn_chuancheng_chuchu`]: [36, 36, (w) => cards.heritage(w, 7)],
  [`${at}/icon/gui_btn_common_tipschakan`]: [
    24,
    24,
    (w) =>
      sign(w, {
        line: 'M10.3,3.3A7,7 0 1 0 10.31,3.3ZM15.3,15.3L21,21M10.3,7.3V13.3M7.3,10.3H13.3',
      }),
  ],
  ...Object.fromEntries(
    Object.entries(effects).map(([name, color]): [string, Picture] => [
      `achievement/role/skill-type-${name}`,
      [63, 16, (w, h) => cards.chip(w, h, color)],
    ]),
  ),

  'bd/lvguang': [90, 14, (w, h) => cards.shade(w, h, '#24481B', '#7DB05E')],
  'bd/userinfo-bg': [339, 54, cards.band],
  'bd/peizhuang-beijingtu': [339, 600, cardGround],
  'bd/wanzhengfengxian': [120, 6, cards.titleLine],
  'bd/share-header-bg': [339, 42, cards.band],
  ...Object.fromEntries(
    Object.entries({ s: 48, m: 74, l: 100 }).flatMap(([size, width]): [string, Picture][] => [
      [`bd/jinghua-${size}`, [width, 18, (w, h) => cards.chip(w, h, '#4A2412')]],
      [`bd/jinghua-e-${size}`, [width, 18, (w, h) => cards.emptyChip(w, h)]],
    ]),
  ),
  'bd/empty-bg': [50, 50, (w) => round(w, 'iron')],

  'achievement/role/score-icon': [59, 83, (w, h) => thing('crest', w, h)],
};
