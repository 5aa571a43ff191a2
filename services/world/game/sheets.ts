import { WeaponPoseType } from '../../../src/core/enums/equipment';
import type { BuildInfo, RoleInventoryItem, SuitInfo } from '../../../src/core/records/equipment';
import type { DetailRoleInfo, RoleAttr, SimpleRoleInfo } from '../../../src/core/records/roleData';
import type { World } from '../types';
import { catalogue, SUIT_STEPS } from './catalogue';
import type { RolledItem } from './items';
import { loadoutOf, type Loadout } from './loadouts';
import { colored, splitActive, withFigures } from './markup';
import { roundTo, sum } from './numbers';
import { allRoles } from './roles';

export const battleLevel = ({ items, box }: Loadout) =>
  sum(items, ({ detail }) => detail.totalMark) + box.battleLv;

export const resonance = ({ items }: Loadout) =>
  sum(items, ({ detail }) => detail.legendGem?.legendGemResonance);

function attributes(loadout: Loadout): RoleAttr {
  const { items, role } = loadout;
  const bonus = (name: string) => sum(items, ({ bonuses }) => bonuses[name]);
  const rate = (base: number, name = '') => roundTo((base + bonus(name)) / 100, 4);
  const total = (name: string) =>
    bonus(name) +
    sum(items, ({ detail: item }) =>
      item.baseAttrName === name ? item.totalAttrValue! - item.normalAddValue! : 0,
    );
  const [strength, intelligence, tenacity, stamina, spirit] = '力量 智力 坚韧 耐力 精神'
    .split(' ')
    .map((name) => role.lv + bonus(name));
  return {
    attStr: battleLevel(loadout),
    resonanceValue: resonance(loadout),
    damage: total('伤害') + Math.round((strength + intelligence) * 0.3),
    maxHp: total('生命') + stamina * 3,
    strength,
    intelligence,
    tenacity,
    stamina,
    spirit,
    armor: tenacity + bonus('护甲'),
    rendArmor: tenacity + bonus('护甲穿透'),
    controlAttStr: spirit + bonus('压制'),
    controlDefStr: spirit + bonus('抗性'),
    finalHitRate: rate(100),
    missRate: rate(2 + stamina / 400),
    criRate: rate(5, '暴击几率'),
    criResistanceRate: rate(tenacity / 200),
    criHurtAdditionRateFinal: rate(200, '暴击伤害'),
    fastSpeed: rate(0, '攻击速度'),
    finialSkillCdReduce: rate(0, '冷却缩减'),
    moveSpeedAdditionRate: rate(0, '移动速度'),
    finalHurtBlockRate: rate(0, '格挡几率'),
    lifeStealRate: rate(0, '生命偷取'),
    finalDeadResistanceRate: rate(spirit / 300),
    hpRestorePercentageRepeat: rate(stamina / 800),
    hurtCampIncrease: rate(0, '对玩家的伤害'),
    hurtCampDecrease: rate(0, '来自玩家的伤害减免'),
    mfIncreaseRate: rate(0, '寻宝几率'),
  };
}

function summary({ detail }: RolledItem): RoleInventoryItem {
  const gem = detail.legendGem;
  return {
    inventoryId: detail.inventoryId,
    inventoryPosition: detail.inventoryPosition,
    inventoryIcon: detail.inventoryIcon,
    inventoryColor: detail.inventoryColor,
    strengthenLevel: detail.strengthenLevel,
    hasHeritage: detail.hasHeritage,
    hasLegendGemHole: detail.hasLegendGemHole,
    legendGem: gem && {
      legendGemIcon: gem.legendGemIcon,
      legendGemLevel: gem.legendGemLevel,
      legendGemStarLv: gem.legendGemStarLv,
      legendGemStarLimit: gem.legendGemStarLimit,
      legendGemResonance: gem.legendGemResonance,
    },
    normalGems: detail.normalGems?.map(({ normalGemColor, normalGemIcon }) => ({
      normalGemColor,
      normalGemIcon,
    })),
  };
}

function wornSuits(world: World, { items }: Loadout): SuitInfo[] {
  const isWorn = (id: number) => items.some(({ detail }) => detail.inventoryId === id);
  return catalogue(world)
    .suits.map(({ id, name, attrs, pieces }) => {
      const inventoryIds = pieces.map((piece) => piece.id).filter(isWorn);
      return {
        id,
        name: colored('green', name),
        desc: `套装部件（${inventoryIds.length}/${pieces.length}）`,
        attrs: splitActive(attrs, SUIT_STEPS.filter((step) => step <= inventoryIds.length).length),
        inventoryDescs: pieces.map((piece) =>
          isWorn(piece.id) ? colored('green', piece.name) : piece.name,
        ),
        inventoryIds,
      };
    })
    .filter(({ inventoryIds }) => inventoryIds.length)
    .sort((a, b) => b.inventoryIds.length - a.inventoryIds.length);
}

const STANCES = [
  ['破阵姿态', '切换至第一套武器后，造成的伤害提高12%，持续6秒。'],
  ['守御姿态', '切换至第二套武器后，受到的伤害降低15%，持续6秒。'],
];

export function roleSheet(world: World, loadout: Loadout): SimpleRoleInfo {
  const { items, pose, talisman, skills, box } = loadout;
  const levels = allRoles(world).map((role) => battleLevel(loadoutOf(world, role)));
  const beaten = levels.filter((level) => level < battleLevel(loadout)).length;
  const total = resonance(loadout);
  return {
    inventory_list: items.map(summary),
    tailsman: talisman && { icon: talisman.icon },
    weaonPose: pose,
    avatarattr: attributes(loadout),
    inventoryRankPercent: roundTo((100 * beaten) / levels.length, 2),
    totalResonance: `总共鸣度：${colored('gold', total)}`,
    inventoryResonance: withFigures('每20点共鸣度使所在装备的基础属性提高1%'),
    ziTai:
      pose < WeaponPoseType.POSE_1
        ? []
        : STANCES.map(([name, text], i) => ({ name, isUse: i === pose, desc: withFigures(text) })),
    skill_list: skills.map(({ icon }) => ({ icon })),
    shiyuemoxia: { ...box, items: box.items.map(({ inventoryIcon }) => ({ inventoryIcon })) },
  };
}

export const inventoryDetail = (world: World, loadout: Loadout): DetailRoleInfo => ({
  inventory_list: loadout.items.map(({ detail }) => detail),
  tailsman: loadout.talisman,
  suits: wornSuits(world, loadout),
});

export function buildInfo(world: World, loadout: Loadout): BuildInfo {
  const { role, pose, items, skills, talisman } = loadout;
  return {
    avatar: {
      name: role.name,
      career: role.careerId,
      gender: role.gender === '女' ? 1 : 0,
      weaonPose: pose,
      lv: role.lv,
      godLv: role.godLv,
      feature: role.feature,
    },
    inventory_list: items.map(summary),
    skill_list: skills,
    suits: wornSuits(world, loadout),
    tailsman: talisman && { icon: talisman.icon },
  };
}
