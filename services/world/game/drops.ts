/*
 * Derives a role's loot from its battles and the calendar: dropped items, gems, essence and a
 * selection of top items. Drops are drawn again on each call from a seed made of the run and the
 * role, so separate counts over the same runs agree. Legendary gems depend on the rewards before
 * them, so their whole history is rolled once and kept, as the top items are. The functions for a
 * period then only filter or add up these results.
 */
import { InventoryColor } from '../../../src/core/enums/equipment';
import type { GameRole } from '../../../src/core/records/account';
import type { Equipment3And4Row, KeystoneCounters } from '../../../src/core/records/reports';
import { domainData } from '../domainData';
import type { World } from '../types';
import { battlesOf, type Played } from './battles';
import { playTime, within, type Period } from './calendar';
import { catalogue, type Catalogue } from './catalogue';
import { rollItem, skillWord } from './items';
import { sum, times } from './numbers';
import { randomFor } from './randomFor';
import { isVeteran } from './roles';

/** The legendary and set items that a role got from a dungeon or boss run. */
export function itemDrops(world: World, run: Played) {
  if (run.kind !== 'dungeon' && run.kind !== 'boss') return [];
  const { uid, careerId } = run.me.role;
  const random = randomFor('drops', run.id, uid);
  const { legends, suits } = catalogue(world);
  // Legendary items come from the role's own career, while set pieces below come from any set.
  const fitting = legends.filter(({ career }) => career === careerId);
  // Repeated numbers weigh the draw: 1 and 2 are twice as likely as the others, for an average of
  // 18 / 8 = 2.25 items. Each item is then legendary or a set piece, with better odds for bosses.
  return times(random.pick([0, 1, 1, 2, 2, 3, 4, 5]), () =>
    random.chance(run.kind === 'boss' ? 0.8 : 0.55)
      ? random.pick(fitting)
      : random.pick(random.pick(suits).pieces),
  );
}

/** Six calendar months always fit in. */
const GEM_DAYS = 186;

export const KEYSTONE_MODULE = 1;
export const GEM_MODULES = [
  { moduleId: KEYSTONE_MODULE, name: 'Zanthe秘境' },
  { moduleId: 2, name: '宝石合成' },
  { moduleId: 3, name: '活动奖励' },
];

/**
 * Each number has two uses: it is the index into sinceFiveStars and, for the last two, the stars
 * of the gem that the stone yields without luck.
 */
const [PLAIN, ENHANCED, SHINING] = [0, 1, 2];
/** Every so many enhanced or shining key stones yield a five-star gem at the latest. */
const GUARANTEE = 50;

interface GemReward {
  daysAgo: number;
  ts: number;
  moduleId: number;
  kind?: number;
  /**
   * The gem owed to an enhanced or shining stone stands before the ordinary one.
   */
  gems: Catalogue['legendGems'];
}

/**
 * Goes from the oldest day to today, because each guarantee counts on from earlier stones. What is
 * left in the counters at the end is the role's present standing.
 */
function rollGemRewards(world: World, role: GameRole) {
  const random = randomFor('legend-gems', role.uid);
  const { legendGems } = catalogue(world);
  const gemOf = (stars: number) => random.pick(legendGems.filter((gem) => gem.stars === stars));
  const sinceFiveStars = [0, 0, 0];
  const rewards: GemReward[] = [];
  // Starting at -1 skips the loop, so a role that is no veteran gets no rewards and counters at
  // zero.
  for (let daysAgo = isVeteran(role) ? GEM_DAYS : -1; daysAgo >= 0; daysAgo--) {
    // Today asks for at least two key stones, where earlier days may have none.
    const modules = [
      ...times(random.int(daysAgo ? 0 : 2, 3), () => KEYSTONE_MODULE),
      ...(random.chance(0.3) ? [2] : []),
      ...(random.chance(0.15) ? [3] : []),
    ];
    modules.forEach((moduleId, i) => {
      // Spreads the rewards over the playing hours: four of them fall at 0, 0.25, 0.5 and 0.75.
      // Times rise within the day, which the reversal at the end relies on.
      const ts = playTime(world, daysAgo, i / modules.length);
      const gems = [gemOf(random.chance(0.3) ? 2 : 1)];
      // Other modules leave here with their single gem and don't move the guarantee counters.
      if (moduleId !== KEYSTONE_MODULE) return void rewards.push({ daysAgo, ts, moduleId, gems });
      const kind = random.pick([PLAIN, PLAIN, ENHANCED, ENHANCED, SHINING]);
      if (kind !== PLAIN) {
        // The stone is counted before the comparison, so the fiftieth in a row without five stars
        // is the lucky one. An earlier lucky draw resets the count too, and enhanced and shining
        // stones count separately.
        const isLucky = ++sinceFiveStars[kind] === GUARANTEE || random.chance(0.06);
        if (isLucky) sinceFiveStars[kind] = 0;
        gems.unshift(gemOf(isLucky ? 5 : kind));
      }
      rewards.push({ daysAgo, ts, moduleId, kind, gems });
    });
  }
  const counters: KeystoneCounters = {
    strengthCurNum: sinceFiveStars[ENHANCED],
    strengthMaxNum: GUARANTEE,
    flashStrengthCurNum: sinceFiveStars[SHINING],
    flashStrengthMaxNum: GUARANTEE,
  };
  return { rewards: rewards.reverse(), counters };
}

/** A role's legendary gems, newest first. */
export const gemRewardsOf = (world: World, role: GameRole) =>
  domainData(world, `gem-rewards-${role.uid}`, () => rollGemRewards(world, role));

/**
 * Without a module id, the gems of all modules are returned.
 */
export const legendGemsIn = (world: World, role: GameRole, period: Period, moduleId?: number) =>
  within(gemRewardsOf(world, role).rewards, period)
    .filter((reward) => !moduleId || reward.moduleId === moduleId)
    .flatMap(({ gems }) => gems);

/**
 * Each day has its own seed, so a week's number equals the sum of its seven days. Both ends count:
 * 0 to 6 gives 6 - 0 + 1 = 7 days.
 */
export function normalGemsIn(role: GameRole, { newest, oldest }: Period): number {
  if (!isVeteran(role)) return 0;
  const days = times(oldest - newest + 1, (i) => newest + i);
  return sum(days, (daysAgo) => randomFor('gems', role.uid, daysAgo).int(3, 18));
}

export function itemsIn(world: World, role: GameRole, period: Period) {
  // Runs of every kind go in; itemDrops returns nothing for those that are neither dungeon nor
  // boss.
  const items = within(battlesOf(world, role), period).flatMap((run) => itemDrops(world, run));
  const count = (color: InventoryColor) => items.filter((item) => item.color === color).length;
  return { orangeNum: count(InventoryColor.ORANGE), greenNum: count(InventoryColor.GREEN) };
}

/** Each boss leaves essence, more on higher difficulties. */
export const essenceIn = (world: World, role: GameRole, period: Period) =>
  sum(
    within(battlesOf(world, role, 'boss'), period),
    ({ level, place }) => 20 + level * 10 + place,
  );

const TOP_ITEMS = 14;
/**
 * The newest three get status 0 and a strengthening of 0, as if just picked up.
 */
const UNSEEN_TOP_ITEMS = 3;

/** The dropped legendary items with three innate and four magic attributes, newest first. */
export const topItemsOf = (world: World, role: GameRole) =>
  domainData(world, `top-items-${role.uid}`, () => {
    // All rows share this generator, so a change to one row's draws alters the rows after it.
    const random = randomFor('top-items', role.uid);
    const skills = catalogue(world).skills.filter(({ career }) => career === role.careerId);
    // Keeps every fourth legendary drop, so the full fourteen rows need at least 53 of them.
    const rows = battlesOf(world, role)
      .flatMap((run) => itemDrops(world, run))
      .filter(({ color }) => color === InventoryColor.ORANGE)
      .filter((_, i) => i % 4 === 0)
      .slice(0, TOP_ITEMS)
      .map((item, i): Equipment3And4Row => {
        const isNew = i < UNSEEN_TOP_ITEMS;
        const strengthen = isNew ? 0 : undefined;
        const { detail } = rollItem(random, role, item, { lines: [3, 3], strengthen });
        // rollItem is asked for three lines of each sort; this skill word is the fourth magic one.
        detail.magicAttr!.push(skillWord(random.pick(skills)));
        return { id: `top${role.uid}-${i + 1}`, status: isNew ? 0 : 1, invInfo: detail };
      });
    return { rows, reddot: rows.length > 0 };
  });
