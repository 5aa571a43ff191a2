import type { AmuletItem, CardItem } from '@/components/EquipmentDetail/slots';
import type { LegendGem, MoonEaterDetail, Skill, SuitInfo } from '@/core/records/equipment';

import { samplePicture } from './samplePicture';

const legendGem: LegendGem = {
  legendGemId: 1,
  legendGemName: '烬月之泪',
  legendGemIcon: samplePicture('gem/legend-1.webp'),
  legendGemLevel: 7,
  legendGemStarLimit: 5,
  legendGemStarLv: 3,
  legendGemAttr: ['暴击时造成@#10018%#E额外伤害', 'FakeItem', '10级：效果持续@#1006#E秒'],
  legendGemDesc: '据说是月亮烧尽之前落下的最后一滴。',
};

export const legendary: CardItem = {
  type: 'main',
  inventoryId: 1,
  inventoryPosition: 1,
  inventoryName: '守夜人的角盔',
  inventoryIcon: samplePicture('gear/helmet-orange.webp'),
  strengthenLevel: 20,
  hasHeritage: true,
  hasLegendGemHole: true,
  legendGem,
  baseAttrName: '生命',
  baseAttrValue: 8120,
  resonanceAttrValue: 1218,
  totalAttrValue: 9338,
  baseMark: 612,
  strengthenMark: 180,
  gemMark: 0,
  totalMark: 792,
  innateAttr: ['@#100+286#E 力量', '@#100+254#E 体质'],
  magicAttr: ['@#115暴击几率提高4.5%'],
  legendAttr: ['@#148连射的箭矢会点燃地面。'],
  inventoryDesc: '他守了一整夜，天没有亮。',
  canEquipLevel: 60,
  canEquipGodLv: 320,
  inventoryCareer: 4,
};

export const setItem: CardItem = {
  ...legendary,
  type: 'sub',
  inventoryPosition: 7,
  inventoryName: '巡林客的誓戒',
  inventoryIcon: samplePicture('gear/ring-green.webp'),
  inventoryColor: 7,
  hasHeritage: false,
  innateAttr: undefined,
  magicAttr: undefined,
  suitid: 1,
  normalGems: [
    {
      normalGemColor: 1,
      normalGemIcon: samplePicture('gem/ruby.webp'),
      normalGemName: '红宝石',
      normalGemAttr: '+96 伤害',
    },
    { normalGemColor: 3 },
  ],
};

export const suits: SuitInfo[] = [
  {
    id: 1,
    name: '@#126巡林客的行装',
    attrs: ['@#1262件：移动速度提高15%', 'FakeItem', '@#1264件：伤害提高20%'],
  },
];

export const amulet: AmuletItem = {
  type: 'amulet',
  name: '长夜护符',
  icon: samplePicture('gear/amulet-gold.webp'),
  rank: 10,
  attrs: [
    [samplePicture('skill/flame.webp'), '火雨的伤害提高@#1006%'],
    [samplePicture('skill/frost.webp'), '霜箭的伤害提高@#1004%'],
  ],
  canEquipLevel: 60,
};

export const skill: Skill = {
  id: 1,
  name: '火雨',
  icon: samplePicture('skill/flame.webp'),
  level: 12,
  cd: 9,
  tags: ['输出', '控制'],
  desc: '向空中射出燃烧的箭矢，在@#1004#E秒内造成@#10012860#E点伤害，并使敌人减速。',
};

export const loot: MoonEaterDetail = {
  inventoryName: '噬月者的断钥',
  inventoryIcon: samplePicture('gear/key.webp'),
  battleLevel: ['@#100+42#E 战斗等级'],
  innateAttr: ['@#100+118#E 力量'],
  specialAttr: ['@#105对恶魔的伤害提高3%'],
  srcDesc: '来源：噬月魔匣第七层',
  canEquipLevel: 60,
};
