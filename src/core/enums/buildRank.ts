import { Career } from '@/core/enums/career';

/** What the build rankings rank. */
export const BDRankColumn = {
  BD: 'BDRANK-BD',
  MIJI: 'BDRANK-GODSKILL',
  PET: 'BDRANK-PET',
  PET_SKILL: 'BDRANK-PETFEATURE',
  LInv: 'BDRANK-LINV',
  GInv: 'BDRANK-GINV',
  Skill: 'BDRANK-SKILL',
  LGem: 'BDRANK-LGEM',
  NGem: 'BDRANK-NGEM',
} as const;
export type BDRankColumn = (typeof BDRankColumn)[keyof typeof BDRankColumn];

/** The columns in the order of the ranking tab. */
export const Tabs: { id: BDRankColumn; name: string }[] = [
  { id: BDRankColumn.BD, name: '整套配装' },
  { id: BDRankColumn.MIJI, name: '巅峰秘技' },
  { id: BDRankColumn.PET, name: '使魔' },
  { id: BDRankColumn.PET_SKILL, name: '使魔特性' },
  { id: BDRankColumn.LInv, name: '传奇装备' },
  { id: BDRankColumn.GInv, name: '套装' },
  { id: BDRankColumn.Skill, name: '技能' },
  { id: BDRankColumn.LGem, name: '传奇宝石' },
  { id: BDRankColumn.NGem, name: '宝石' },
];

/** The first six are in a ranked build itself, the last three in the tags of the rankings. */
export enum PlayType {
  ALL = -1,
  FUBEN = 0,
  ZANTHEMIJING = 1,
  TIAOZHANMIJING = 2,
  MOSHEN = 3,
  SHENGJIZHANGE = 4,
  GONGHUIZHAN = 5,
  TIAOZHANMIJING_NEW = 6,
  TIAOZHANMIJING_ZAIE = 7,
  SHENGJIZHANGE_NEW = 8,
}

export const PlayOptions = [
  { id: PlayType.ALL, text: '全部玩法' },
  { id: PlayType.FUBEN, text: '副本' },
  { id: PlayType.ZANTHEMIJING, text: 'Zanthe秘境' },
  { id: PlayType.TIAOZHANMIJING, text: '挑战秘境' },
  { id: PlayType.MOSHEN, text: '魔神' },
  { id: PlayType.SHENGJIZHANGE, text: '圣迹战歌' },
  { id: PlayType.GONGHUIZHAN, text: '工会战' },
];

/** What the ranking's filter offers. */
export const PlayOptionsNew = [
  { id: PlayType.ALL, text: '全部玩法' },
  { id: PlayType.TIAOZHANMIJING_NEW, text: '挑战秘境' },
  { id: PlayType.SHENGJIZHANGE_NEW, text: '圣迹战歌' },
];

/** Bands of the paragon level: its lowest and highest, or one number for an open band. */
export const LevelOptions = [
  { id: -1, text: '全部巅峰等级', params: { goldLv: [-1] } },
  { id: 0, text: 'Lv60以下', params: { goldLv: [0] } },
  { id: 1, text: 'Lv60(1)~Lv60(100)', params: { goldLv: [1, 100] } },
  { id: 2, text: 'Lv60(101)~Lv60(200)', params: { goldLv: [101, 200] } },
  { id: 3, text: 'Lv60(201)~Lv60(300)', params: { goldLv: [201, 300] } },
  { id: 4, text: 'Lv60(301)~Lv60(400)', params: { goldLv: [301, 400] } },
  { id: 5, text: 'Lv60(401)~Lv60(1000)', params: { goldLv: [401, 1000] } },
  { id: 6, text: 'Lv60(1000以上)', params: { goldLv: [1000] } },
];

/** What each career counts in the ranking of all careers' pets. */
export const petRankRate: Record<string | number, number> = {
  [Career.CAREER_QUENDIR]: 0.1474,
  [Career.CAREER_HOLGARTH]: 0.0746,
  [Career.CAREER_TASSIVAR]: 0.0522,
  [Career.CAREER_MIRENDEL]: 0.1463,
  [Career.CAREER_OSTRAVEN]: 0.093,
  [Career.CAREER_BELMOROS]: 0.3306,
  [Career.CAREER_KARVETH]: 0.156,
  [Career.CAREER_SOLUNE]: 0,
};

/** The kinds of pet: order and chaos. */
export enum enumPetType {
  ZHIXU = 1,
  HUNDUN = 2,
}
