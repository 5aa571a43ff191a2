/*
 * Makes up a guild's tower matches from a fixed plan and serves them as a list by week, as single
 * battle details and as bonuses. The list and the detail both rebuild the matches through
 * matchesOf, whose seed is the guild's name and the match's position. That is why a record opened
 * from the list shows the same result and length. A role without a fighting guild gets empty lists
 * and no detail.
 */
import type { GameRole } from '../../../src/core/records/account';
import type { ZaieBattleDetail } from '../../../src/core/records/battles';
import type { CurseTowerTip, ZaieTowerWeek } from '../../../src/core/records/guilds';
import { pictureUrl } from '../../media/catalog';
import type { World } from '../types';
import { opponents, siegeDetail } from './fighters';
import { fightingGuildOf, matchTime, pickRivals, seasonWeek, type Guild } from './guilds';
import { withFigures } from './markup';
import { randomFor } from './randomFor';
import { fromRecordId, recordId } from './recordId';
import { progressOf } from './roles';
import { RIVAL_GUILDS } from './texts/places';

/**
 * The oldest week has no match in the plan and still appears, with an empty list.
 */
const WEEKS = [0, 1, 2];

/** `side` is the guild's: 0 attacks, 1 defends. */
const MATCHES = [
  { weeksAgo: 0, day: 0, stage: 'first', side: 0, isWin: true },
  { weeksAgo: 0, day: 1, stage: 'final', side: 1, isWin: true },
  { weeksAgo: 1, day: 0, stage: 'first', side: 1, isWin: false },
];

const SPIRIT_SKILLS = ['flame-blood', 'storm-frost', 'ward-moss', 'skull-violet'];

/** The whole guild fights in each. */
const matchesOf = (world: World, guild: Guild) =>
  MATCHES.map((plan, i) => {
    const { members, name, type } = guild;
    // The length, the rivals and the fights come from this generator one after the other, so the
    // order of these calls is part of the result.
    const random = randomFor('tower', name, i);
    const seconds = random.int(900, 1500);
    const rivals = pickRivals(world, random, guild, members.length - i);
    // Turns the guild's win into the index of the winning side. In the third match the guild
    // defends and loses, so the winner is 1 - 1 = 0, the attackers.
    const winner = plan.isWin ? plan.side : 1 - plan.side;
    return {
      ...plan,
      id: `tower${i + 1}`,
      opponentName: RIVAL_GUILDS[(type + i * 3) % RIVAL_GUILDS.length],
      start: matchTime(world, plan.weeksAgo, plan.day),
      seconds,
      winner,
      sides: opponents(random, plan.side ? [rivals, members] : [members, rivals], winner, seconds),
    };
  });

export function towerWeeks(world: World, role: GameRole): ZaieTowerWeek[] {
  const guild = fightingGuildOf(world, role);
  if (!guild) return [];
  const matches = matchesOf(world, guild);
  return WEEKS.map((weeksAgo) => ({
    ...seasonWeek(world, weeksAgo),
    items: matches
      .filter((match) => match.weeksAgo === weeksAgo)
      .map(({ id, stage, start, seconds, opponentName, isWin }) => ({
        _id: recordId(id, role),
        stage,
        ts: start + seconds,
        opponentName,
        isWin,
      })),
  }));
}

/**
 * The record id carries both the match and the role whose guild is looked up; an id that fits no
 * match gives undefined.
 */
export function towerDetail(world: World, id: unknown): ZaieBattleDetail | undefined {
  const { battleId, role } = fromRecordId(world, id);
  const guild = fightingGuildOf(world, role);
  const match = guild && matchesOf(world, guild).find((one) => one.id === battleId);
  if (!match) return undefined;
  const detail = siegeDetail(world, match, match.side, (fighter) => {
    // Seeded for each fighter in each match, so the figures don't depend on the order in which
    // siegeDetail asks for them.
    const random = randomFor('spirit', match.id, fighter.role.uid);
    return {
      spiritSkillIcon: pictureUrl(world.baseUrl, 'sigil', random.pick(SPIRIT_SKILLS)),
      spiritNum: Math.round(progressOf(fighter.role) * 900),
      towersDefenceNum: random.int(0, 4),
      towersOccupyNum: random.int(0, 3),
    };
  });
  return { ...detail, stage: match.stage };
}

/**
 * Taken by position among the won matches, not among all of them. The plan has two wins, so a
 * third one needs a third row here.
 */
const BONUSES = [
  ['blade-ember', '全体成员的伤害提高3%'],
  ['star-gold', '灾厄装备的掉落几率提高5%'],
];

/** A guild holds one tower, with its bonus, for each match that it won. */
export const towerBonuses = (world: World, role: GameRole): CurseTowerTip[] =>
  (fightingGuildOf(world, role) ? MATCHES : [])
    .filter(({ isWin }) => isWin)
    .map((_, i) => ({
      icon: pictureUrl(world.baseUrl, 'sigil', BONUSES[i][0]),
      desc: withFigures(BONUSES[i][1], 'green'),
    }));
