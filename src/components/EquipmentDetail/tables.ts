import { equipmentImages } from '@/assets/equipmentImages';
import type { ImageSource } from '@/components/DFastImage';
import { styleConfig } from '@/components/theme/styleConfig';
import { EquipmentType } from '@/core/enums/equipment';
import type { EquipmentDetailItem } from '@/core/records/equipment';
import { ws } from '@/core/scale';

type NameIn<Path> = Path extends `achievement/role/equipment/${infer Name}` ? Name : never;

/** A bundled picture of the equipment folder, such as "icon/weixiangqian". */
export const equipmentPicture = (name: NameIn<keyof typeof equipmentImages>) =>
  equipmentImages[`achievement/role/equipment/${name}`].source;

/** Lookups by a value from the server, which may have no entry. */
type Table<Value, Key extends PropertyKey = number> = Partial<Record<Key, Value>>;

export const EquipmentDetailType = {
  main: 'main',
  sub: 'sub',
  gem: 'gem',
  ngem: 'ngem',
  skill: 'skill',
  amulet: 'amulet',
  moon: 'moon',
} as const;
export type EquipmentDetailType = keyof typeof EquipmentDetailType;

export const itemHeight: Record<EquipmentDetailType, number> = {
  amulet: ws(340),
  gem: ws(372),
  ngem: ws(250),
  main: ws(372),
  sub: ws(372),
  skill: ws(246),
  moon: ws(372),
};

export const typeText: Table<string> = {
  [EquipmentType.Helmet]: '头',
  [EquipmentType.Shoulder]: '肩膀',
  [EquipmentType.Necklace]: '项链',
  [EquipmentType.Wrist]: '手',
  [EquipmentType.Cloth]: '衣服',
  [EquipmentType.Ring]: '戒指',
  [EquipmentType.Belt]: '腰带',
  [EquipmentType.Ring_2]: '戒指',
  [EquipmentType.MainHand]: '主手',
  [EquipmentType.Shoe]: '鞋',
  [EquipmentType.AssistanceHand]: '副手',
  [EquipmentType.Leg]: '裤子',
  [EquipmentType.Talisman]: '护身符',
  [EquipmentType.MainHand_2]: '主手2',
  [EquipmentType.AssistanceHand_2]: '副手2',
  [EquipmentType.Bracelet]: '手镯',
  [EquipmentType.Bracelet_2]: '手镯',
};

export const typeEmptyList: Table<ImageSource> = {
  [EquipmentType.Helmet]: equipmentPicture('empty/gui_img_item_toubg_1'),
  [EquipmentType.Shoulder]: equipmentPicture('empty/gui_img_item_jianbg_1'),
  [EquipmentType.Necklace]: equipmentPicture('empty/gui_img_item_xianglianbg_1'),
  [EquipmentType.Wrist]: equipmentPicture('empty/gui_img_item_shoubg_1'),
  [EquipmentType.Cloth]: equipmentPicture('empty/gui_img_item_xiongbg_1'),
  [EquipmentType.Ring]: equipmentPicture('empty/gui_img_item_jiezhibg_1'),
  [EquipmentType.Belt]: equipmentPicture('empty/gui_img_item_yaobg_1'),
  [EquipmentType.Ring_2]: equipmentPicture('empty/gui_img_item_jiezhibg_1'),
  [EquipmentType.MainHand]: equipmentPicture('empty/gui_img_item_zhubg_1'),
  [EquipmentType.Shoe]: equipmentPicture('empty/gui_img_item_jiaobg_1'),
  [EquipmentType.AssistanceHand]: equipmentPicture('empty/gui_img_item_fubg_1'),
  [EquipmentType.Leg]: equipmentPicture('empty/gui_img_item_tuibg_1'),
  [EquipmentType.Talisman]: equipmentPicture('empty/gui_img_item_hushenfubg_1'),
  [EquipmentType.MainHand_2]: equipmentPicture('empty/gui_img_item_zhubg_1'),
  [EquipmentType.AssistanceHand_2]: equipmentPicture('empty/gui_img_item_fubg_1'),
  [EquipmentType.Bracelet]: equipmentPicture('empty/shouzhou_l'),
  [EquipmentType.Bracelet_2]: equipmentPicture('empty/shouzhou_r'),
};

export const typeIconList: Table<ImageSource> = {
  [EquipmentType.Helmet]: equipmentPicture('icon/gui_icon_tips_buwei01'),
  [EquipmentType.Shoulder]: equipmentPicture('icon/gui_icon_tips_buwei03'),
  [EquipmentType.Necklace]: equipmentPicture('icon/gui_icon_tips_buwei11'),
  [EquipmentType.Wrist]: equipmentPicture('icon/gui_icon_tips_buwei09'),
  [EquipmentType.Cloth]: equipmentPicture('icon/gui_icon_tips_buwei02'),
  [EquipmentType.Ring]: equipmentPicture('icon/gui_icon_tips_buwei10'),
  [EquipmentType.Belt]: equipmentPicture('icon/gui_icon_tips_buwei08'),
  [EquipmentType.Ring_2]: equipmentPicture('icon/gui_icon_tips_buwei10'),
  [EquipmentType.MainHand]: equipmentPicture('icon/gui_icon_tips_buwei05'),
  [EquipmentType.Shoe]: equipmentPicture('icon/gui_icon_tips_buwei07'),
  [EquipmentType.AssistanceHand]: equipmentPicture('icon/gui_icon_tips_buwei06'),
  [EquipmentType.Leg]: equipmentPicture('icon/gui_icon_tips_buwei04'),
  [EquipmentType.Talisman]: equipmentPicture('icon/gui_icon_tips_buwei12'),
  [EquipmentType.MainHand_2]: equipmentPicture('icon/gui_icon_tips_buwei05'),
  [EquipmentType.AssistanceHand_2]: equipmentPicture('icon/gui_icon_tips_buwei06'),
  [EquipmentType.Bracelet]: equipmentPicture('icon/shouzhuo'),
  [EquipmentType.Bracelet_2]: equipmentPicture('icon/shouzhuo'),
};

/** Gloves and boots are the set items whose icons are upright. */
export const hasTallIcon = (position?: number) =>
  position === EquipmentType.Wrist || position === EquipmentType.Shoe;

export const baoshiList = {
  red: equipmentPicture('icon/socket-red'),
  yellow: equipmentPicture('icon/socket-yellow'),
  blue: equipmentPicture('icon/socket-blue'),
  redDot: equipmentPicture('icon/dot-red'),
  yellowDot: equipmentPicture('icon/dot-yellow'),
  blueDot: equipmentPicture('icon/dot-blue'),
};

/** By `normalGemColor`. */
export const gemBg: Table<ImageSource> = {
  1: equipmentPicture('icon/gui_btn_baoshixitong_putonghongxiankong_tips'),
  2: equipmentPicture('icon/gui_btn_baoshixitong_putonghuangxiankong_tips'),
  3: equipmentPicture('icon/gui_btn_baoshixitong_putonglanxiankong_tips'),
};

export const indicatorList = {
  default: {
    active: equipmentPicture('icon/gui_img_citiao_mingwen'),
    inactive: equipmentPicture('icon/gui_img_citiao_mingwen_dis'),
  },
  green: {
    active: equipmentPicture('icon/gui_img_citiao_taozhuang'),
    inactive: equipmentPicture('icon/gui_img_citiao_taozhuang_dis'),
  },
  magic: {
    active: equipmentPicture('icon/gui_img_citiao_mingwen2'),
    inactive: equipmentPicture('icon/gui_img_citiao_mingwen2_dis'),
  },
  purple: {
    active: equipmentPicture('icon/purple'),
    inactive: equipmentPicture('icon/gui_img_citiao_mingwen_dis'),
  },
};

export const effectBg: Table<ImageSource, string> & { other: ImageSource } = {
  拉怪: equipmentImages['achievement/role/skill-type-blue'].source,
  控制: equipmentImages['achievement/role/skill-type-purple'].source,
  增益: equipmentImages['achievement/role/skill-type-green'].source,
  输出: equipmentImages['achievement/role/skill-type-red'].source,
  other: equipmentImages['achievement/role/skill-type-yellow'].source,
};

const totalColor = styleConfig.text.color.$light;

export const attrDetailList = {
  attr: [
    { label: '·装备基础：', key: 'baseAttrValue' },
    { label: '·共鸣装备基础属性加成：', key: 'resonanceAttrValue' },
    { label: '·普通宝石基础生命加成：', key: 'normalAddValue' },
    { label: '·总计：', key: 'totalAttrValue', color: totalColor },
  ],
  score: [
    { label: '·基础：', key: 'baseMark' },
    { label: '·强化：', key: 'strengthenMark' },
    { label: '·宝石：', key: 'gemMark' },
    { label: '·总计：', key: 'totalMark', color: totalColor },
  ],
} as const satisfies Record<
  string,
  { label: string; key: keyof EquipmentDetailItem; color?: string }[]
>;
