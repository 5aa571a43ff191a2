/*
 * Simulates how a battle went as damage and kill figures for each role, then turns these figures
 * into the records that a battle's detail shows. `party` and `opponents` draw from the generator
 * they are given and return plain `Fighter` rows. `battleSide` and `siegeDetail` take such rows
 * and add shares, averages and groups. The split of damage over skills has a generator of its own,
 * keyed by role and damage, so building a detail again gives the same split.
 */
import type { GameRole } from '../../../src/core/records/account';
import type { BattlePlayer, BattleSide, DamageShare } from '../../../src/core/records/battles';
import type { KillCounts } from '../../../src/core/records/scores';
import type { Random } from '../random';
import type { World } from '../types';
import { loadoutOf } from './loadouts';
import { apportion, highestFirst, percentages, roundTo, sum, times } from './numbers';
import { randomFor } from './randomFor';
import { progressOf } from './roles';

/** What one role did in one battle. */
export interface Fighter {
  role: GameRole;
  damage: number;
  isTheBest: boolean;
  /** Only against other players. */
  counts?: Required<KillCounts> & { kda: number };
}

/**
 * The index is the number of a side: side 0 attacks and side 1 defends, the order in which
 * `siegeDetail` takes its sides apart.
 */
export const CAMPS = ['攻方', '守方'];

const HEALER = 8;

function damageOf(random: Random, role: GameRole, seconds: number): number {
  // Progress counts squared, so strong roles pull far ahead: 0.5 gives 4000 + 26,000 * 0.25 =
  // 10,500 per second, or 6,300 for a healer.
  const perSecond = (4000 + 26_000 * progressOf(role) ** 2) * (role.careerId === HEALER ? 0.6 : 1);
  return Math.round(perSecond * seconds * (0.7 + random.next() * 0.6));
}

/** A party against monsters; whoever deals the most damage is its best. */
export function party(random: Random, roles: GameRole[], seconds: number): Fighter[] {
  const damages = roles.map((role) => damageOf(random, role, seconds));
  // A role that fights alone gets -1, which matches no index, so nobody is marked. On equal damage
  // the first role wins.
  const best = roles.length > 1 ? damages.indexOf(Math.max(...damages)) : -1;
  return roles.map((role, i) => ({ role, damage: damages[i], isTheBest: i === best }));
}

/** Two sides against each other: the kills of one are the deaths of the other. */
export function opponents(random: Random, sides: GameRole[][], winner: number, seconds: number) {
  // Both totals must exist before either side is built, since each side takes the other's kills as
  // its deaths. The loser can still lead: with three roles each, 21 + 0 stands against 12 + 12.
  const kills = sides.map(
    (roles, side) => roles.length * (side === winner ? 7 : 4) + random.int(0, 12),
  );
  return sides.map((roles, side): Fighter[] => {
    // Players take a small part of the damage that monsters do.
    const damages = roles.map((role) => damageOf(random, role, seconds / 40));
    // Kills follow damage, and the parts add up to the side's total exactly.
    const killCounts = apportion(kills[side], damages);
    // Deaths are spread by luck alone, with no link to damage. `1 - side` needs exactly two sides.
    const deathCounts = apportion(
      kills[1 - side],
      roles.map(() => 0.4 + random.next()),
    );
    const fighters = roles.map((role, i) => {
      const [killCount, deathCount] = [killCounts[i], deathCounts[i]];
      const assitCount = random.int(2, Math.min(22, kills[side] - killCount));
      // Dividing by at least 1 keeps a role without deaths finite: 5 kills and 7 assists give 12.
      const kda = roundTo((killCount + assitCount) / Math.max(1, deathCount), 1);
      return { role, damage: damages[i], counts: { killCount, deathCount, assitCount, kda } };
    });
    // The comparison below works by identity, because `highestFirst` hands back the same row
    // objects. On equal figures the earlier role stays ahead.
    const [best] = highestFirst(fighters, ({ counts }) => counts.kda);
    return fighters.map((fighter) => ({ ...fighter, isTheBest: fighter === best }));
  });
}

/**
 * Fighters without `counts` add 0, so a party against monsters totals 0.
 */
export const killTotals = (side: Fighter[]): Required<KillCounts> => ({
  killCount: sum(side, ({ counts }) => counts?.killCount),
  deathCount: sum(side, ({ counts }) => counts?.deathCount),
  assitCount: sum(side, ({ counts }) => counts?.assitCount),
});

/** Splits a fighter's damage over the skills that the role has, its gems and the rest. */
function damageDetail(world: World, { role, damage }: Fighter): BattlePlayer['damage_detail'] {
  const random = randomFor('damage', role.uid, damage);
  const { skills } = loadoutOf(world, role);
  // Each item that improves a skill adds 1 to its weight, and luck adds up to 2.
  const weights = skills.map(({ equAdd }) => 1 + (equAdd?.length ?? 0) + random.next() * 2);
  // Gems and the rest must stay the last two weights, because the result below is cut apart by
  // position from the end.
  const parts = apportion(damage, [...weights, 1 + random.next(), 0.3 + random.next()]);
  const shares = percentages(parts).map((damage_percent, i): DamageShare => ({
    icon: skills[i]?.icon,
    damage: parts[i],
    damage_percent,
  }));
  return {
    skill_damage: highestFirst(shares.slice(0, -2), (share) => share.damage!),
    gem_damage: shares.at(-2),
    other_damage: shares.at(-1),
  };
}

const GROUP_SIZE = 4;

export function battleSide(
  world: World,
  fighters: Fighter[],
  seconds: number,
  more?: (fighter: Fighter) => Partial<BattlePlayer>,
): BattleSide {
  // Shares are taken within this side, so they add up to 100 for it and not for the whole battle.
  const shares = percentages(fighters.map(({ damage }) => damage));
  const players = fighters.map((fighter, i): BattlePlayer => {
    const { uid, name, feature, lv, godLv, careerId } = fighter.role;
    return {
      uid,
      name,
      feature,
      lv,
      godLv,
      careerId,
      isTheBest: fighter.isTheBest,
      damage: fighter.damage,
      damage_average: Math.round(fighter.damage / seconds),
      damage_percent: shares[i],
      damage_detail: damageDetail(world, fighter),
      ...fighter.counts,
      ...more?.(fighter),
    };
  });
  // Players keep their order and fill groups of four, the last of which may be smaller: ten
  // players give 4, 4 and 2.
  return {
    groups: times(Math.ceil(players.length / GROUP_SIZE), (i) => ({
      avatars: players.slice(i * GROUP_SIZE, (i + 1) * GROUP_SIZE),
    })),
  };
}

/** The part of a match's detail that depends on the side from which a role sees it. */
export function siegeDetail(
  world: World,
  match: { sides: Fighter[][]; winner: number; start: number; seconds: number },
  side: number,
  more?: (fighter: Fighter) => Partial<BattlePlayer>,
) {
  const [attack, defense] = match.sides.map((one) => battleSide(world, one, match.seconds, more));
  // `ts` is the moment the match ended, and `isWin` and `camp` are the two values here that depend
  // on `side`.
  return {
    isWin: side === match.winner,
    use_time: match.seconds,
    ts: match.start + match.seconds,
    camp: CAMPS[side],
    attack_num: match.sides[0].length,
    defense_num: match.sides[1].length,
    combat_detail: { attack, defense },
  };
}
