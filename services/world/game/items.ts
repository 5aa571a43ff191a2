/*
 * Turns catalogue entries into worn copies with rolled figures and finished display lines.
 * `rollItem` does the work that legends and suit pieces share. `rollLegend` and `rollSuitPiece`
 * draw the gems first, pass on what these add as options, and then extend the returned detail in
 * place. Figures grow with the role's progress, and luck comes from the generator passed in, so
 * adding or moving a draw changes what follows it.
 */
import type { GameRole } from '../../../src/core/records/account';
import type {
  EquipmentConfigItem,
  SuitPieceConfigItem,
} from '../../../src/core/records/encyclopedia';
import type {
  EquipmentDetailItem,
  LegendGem,
  NormalGem,
} from '../../../src/core/records/equipment';
import type { Random } from '../random';
import { baseAttrValue, GEM_STEPS, type Catalogue } from './catalogue';
import { colored, splitActive, withFigures } from './markup';
import { sum, times } from './numbers';
import { progressOf } from './roles';
import { CAREERS } from './texts/careers';
import { CURSES, MAGIC_ATTRS } from './texts/items';

/** One copy of a catalogue item, with the figures behind its attribute lines. */
export interface RolledItem {
  detail: EquipmentDetailItem;
  /** By attribute name; magic attributes in per cent. */
  bonuses: Record<string, number>;
}

/**
 * What the caller already knows about a copy. `lines` and `strengthen` are drawn from the
 * generator when left out; the gem figures then count as 0.
 */
interface Options {
  /** How many innate and magic attributes it has. */
  lines?: [number, number];
  strengthen?: number;
  gemMark?: number;
  /**
   * Raises the base attribute in proportion: 2000 would double it.
   */
  resonance?: number;
  /**
   * Added to the total as it stands, after resonance.
   */
  gemLife?: number;
}

export function rollItem(
  random: Random,
  role: GameRole,
  item: EquipmentConfigItem | SuitPieceConfigItem,
  options: Options = {},
): RolledItem {
  const progress = progressOf(role);
  const { lines = [2, random.int(1, 3)], gemMark = 0, resonance = 0, gemLife = 0 } = options;
  // Progress 0.5 gives 9 less 0 to 3, so 6 to 9. The floor of 0 is for beginners, whose deduction
  // can exceed their level.
  const { strengthen = Math.max(0, Math.round(progress * 18) - random.int(0, 3)) } = options;
  // Career ids start at 1, the list at 0.
  const { mainAttr } = CAREERS[role.careerId - 1];
  // The main attribute stands first and outside the shuffle, so any item with at least one innate
  // line has it. At progress 0.5 a value is 95 plus 0 to 14.
  const innate = [mainAttr, ...random.shuffle(['坚韧', '耐力', '精神'])]
    .slice(0, lines[0])
    .map((name) => [name, Math.round(20 + progress * 150) + random.int(0, 14)] as const);
  // Doubling the bounds and halving the draw gives steps of 0.5: a range of 3 to 5 can yield 3.5.
  const magic = random
    .shuffle(MAGIC_ATTRS)
    .slice(0, lines[1])
    .map(([name, from, to]) => [name, random.int(from * 2, to * 2) / 2] as const);
  const base = Math.round(baseAttrValue(item) * (1 + progress * 2 + random.next() * 0.2));
  // A base of 1000 with resonance 140 gains 70.
  const fromResonance = Math.round((base * resonance) / 2000);
  const baseMark = sum(innate, ([, value]) => value);
  // Magic attributes don't count here. Innate values of 200, strengthening 9 and a gem mark of 24
  // make 200 + 36 + 24 = 260.
  const totalMark = baseMark + strengthen * 4 + gemMark;
  // A `suitid` tells suit pieces from legends, which carry career and attributes instead.
  // Strengthening adds a line per six full levels, so 13 gives two. The required `godLv` is nine
  // tenths of the role's, rounded down to a multiple of 20 (650 gives 580), so the wearer meets
  // it.
  return {
    bonuses: Object.fromEntries([...innate, ...magic]),
    detail: {
      inventoryId: item.id,
      inventoryName: item.name,
      inventoryIcon: item.icon,
      inventoryColor: item.color,
      inventoryPosition: item.pos,
      inventoryDesc: item.desc,
      ...('suitid' in item
        ? { suitid: item.suitid }
        : { inventoryCareer: item.career, legendAttr: item.attrs ?? undefined }),
      strengthenLevel: strengthen,
      baseAttrName: item.baseAttrName,
      baseAttrValue: base,
      resonanceAttrValue: fromResonance,
      normalAddValue: gemLife,
      totalAttrValue: base + fromResonance + gemLife,
      baseMark,
      strengthenMark: strengthen * 4,
      gemMark,
      totalMark,
      battleLevel: [withFigures(`+${totalMark} 战斗等级`)],
      innateAttr: innate.map(([name, value]) => withFigures(`+${value} ${name}`)),
      magicAttr: magic.map(([name, value]) => colored('blue', `${name}提高${value}%`)),
      strengthenAttr: times(Math.floor(strengthen / 6), (i) =>
        withFigures(`强化${(i + 1) * 6}级：${['生命球效果', '对精英的伤害', '技能伤害'][i]}提高3%`),
      ),
      canEquipLevel: role.lv,
      canEquipGodLv: Math.floor((role.godLv * 0.9) / 20) * 20,
    },
  };
}

function socketGem(random: Random, role: GameRole, gem: Catalogue['legendGems'][number]) {
  // Progress 0.5 gives 5 less 0 to 3, and no gem falls below level 1.
  const level = Math.max(1, Math.round(progressOf(role) * 9) - random.int(0, 3));
  // Five-star gems alone vary in stars; for the others the level reached equals the limit.
  const stars = gem.stars === 5 ? random.int(2, 5) : gem.stars;
  // Level 5 with 3 stars has resonance 5 * 46 = 230. The number of steps reached by the level says
  // how many attribute lines are in force.
  return {
    legendGemId: gem.id,
    legendGemName: gem.name,
    legendGemIcon: gem.icon,
    legendGemDesc: gem.desc,
    legendGemLevel: level,
    legendGemStarLv: stars,
    legendGemStarLimit: gem.stars,
    legendGemResonance: level * (10 + stars * 12),
    legendGemAttr: splitActive(gem.attrs, GEM_STEPS.filter((step) => step <= level).length),
  } satisfies LegendGem;
}

/** A worn legendary item; without `gem` its socket is free. */
export function rollLegend(
  random: Random,
  role: GameRole,
  item: EquipmentConfigItem,
  gem?: Catalogue['legendGems'][number],
): RolledItem {
  const legendGem = gem && socketGem(random, role, gem);
  // The gem is drawn before the item because its resonance and level feed the item's figures.
  // Without a gem both count as 0.
  const rolled = rollItem(random, role, item, {
    resonance: legendGem?.legendGemResonance,
    gemMark: (legendGem?.legendGemLevel ?? 0) * 8,
  });
  // The same object that `rolled` holds, so the additions below reach the caller.
  const { detail } = rolled;
  Object.assign(detail, { hasLegendGemHole: true, legendGem, hasHeritage: random.chance(0.35) });
  // Below 300 the test ends before `chance` is called, so such roles use up no draw here. The test
  // for 600 works alike.
  if (role.godLv >= 300 && random.chance(0.4)) {
    const [name, gain, price] = random.pick(CURSES);
    detail.curseInnateBuff = [colored('purple', `${name}：${gain}`)];
    detail.curseInnateDeBuff = [colored('red', price)];
  }
  if (role.godLv >= 600 && random.chance(0.4)) {
    detail.stableTeamInnate = [withFigures(`与战团成员同行时，伤害提高${random.int(2, 5)}%`)];
    detail.huanhua = `幻化：${colored('gold', '烬月余晖')}`;
  }
  // Needs both a gem and strengthening of 14 or more; the line borrows the gem's icon.
  if (gem && detail.strengthenLevel! >= 14) {
    detail.milestoneAttr = [{ icon: gem.icon, desc: withFigures('觉醒：传奇属性的效果提高10%') }];
  }
  return rolled;
}

export function rollSuitPiece(
  random: Random,
  role: GameRole,
  piece: SuitPieceConfigItem,
  gems: Catalogue['normalGems'],
): RolledItem {
  // A gem is drawn for empty sockets too, because its colour is shown there.
  const sockets = times(random.int(1, 3), () => ({
    gem: random.pick(gems),
    isFilled: random.chance(0.6 + progressOf(role) * 0.35),
  }));
  const filled = sockets.filter(({ isFilled }) => isFilled).map(({ gem }) => gem);
  const life = sum(filled, (gem) => (gem.attrName === '生命' ? gem.attrValue : 0));
  // Life from gems joins the base attribute only on pieces whose base attribute is life; on others
  // it still counts among the bonuses.
  const rolled = rollItem(random, role, piece, {
    gemMark: filled.length * 10,
    gemLife: piece.baseAttrName === '生命' ? life : 0,
  });
  // Adds to a rolled attribute of the same name, or starts it from 0: 100 and a gem of 20 make
  // 120.
  for (const { attrName, attrValue } of filled) {
    rolled.bonuses[attrName] = (rolled.bonuses[attrName] ?? 0) + attrValue;
  }
  rolled.detail.normalGems = sockets.map(({ gem, isFilled }): NormalGem => ({
    normalGemColor: gem.color,
    ...(isFilled && {
      normalGemIcon: gem.icon,
      normalGemName: gem.name,
      normalGemAttr: `+${gem.attrValue} ${gem.attrName}`,
    }),
  }));
  // Pieces with one or two sockets can't earn this, even when full.
  if (filled.length === 3) {
    rolled.detail.normalGemRewardAttr = [colored('gold', '镶满奖励：宝石的属性提高5%')];
  }
  return rolled;
}

/** The magic attribute for one skill that only items with three and four attributes can have. */
export function skillWord({ id, name, cd }: Catalogue['skills'][number]): string {
  // Skills without a cooldown choose from their own list, since its effects don't mention one.
  const gains = cd
    ? ['的冷却时间缩短6%', '的效果提高9%', '的作用范围扩大12%', '施放后，受到的伤害降低5%，持续3秒']
    : ['的攻击速度提高8%', '的暴击几率提高5%'];
  // The id picks the effect, so a skill has the same one everywhere: id 6 among four effects takes
  // index 2.
  return colored('orange', name) + withFigures(gains[id % gains.length]);
}
