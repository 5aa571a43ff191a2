/*
 * Derives a guild's war history from a fixed table of results. `warWeeks` goes through the table
 * week by week, and `match` turns the battles of one stage into a scored row whose record ids name
 * battle and role. `warBattleDetail` takes such an id, builds the battles again and picks the one
 * it names. The two agree because `battlesOfMatch` seeds its generator from guild name, week and
 * stage, so its draws must keep their order.
 */
import type { GameRole } from '../../../src/core/records/account';
import type { UnionBattleDetail, UnionBattleSide } from '../../../src/core/records/battles';
import type { UnionMatch, UnionWeek } from '../../../src/core/records/guilds';
import type { World } from '../types';
import { battleSide, killTotals, opponents } from './fighters';
import { fightingGuildOf, matchTime, pickRivals, seasonWeek, ZANTHE, type Guild } from './guilds';
import { sum } from './numbers';
import { randomFor } from './randomFor';
import { fromRecordId, recordId } from './recordId';
import { RIVAL_GUILDS } from './texts/places';

const [NOT_REGISTERED, REGISTERING, IN_PROGRESS, FINISHED] = [0, 1, 2, 3];
const [TO_COME, PLAYED] = [1, 2];
/**
 * A stage is an index both into a week's row of `RESULTS` and into `MATCH_DAYS`.
 */
const [FIRST, FINAL] = [0, 1];
/**
 * Days count from 0 and today is day 3, so this week's first match is over and its final is ahead.
 * The single stage in the first row of `RESULTS` has to agree with that.
 */
const MATCH_DAYS = [2, 5];
const FIELDS = ['巅峰战场', '精锐战场', '先锋战场'];

/** By weeks ago and stage: whether the guild won on each field. */
const RESULTS = [
  [[true, false, true]],
  [
    [true, true, true],
    [false, true, true],
  ],
  [],
  [
    [true, true, false],
    [false, true, false],
  ],
];

/** The Zanthe guild enters late in the week, so it has played nothing yet. */
const resultsOf = (guild: Guild, weeksAgo: number) =>
  guild.type === ZANTHE && !weeksAgo ? [] : RESULTS[weeksAgo];

/** The battles of one match; in each, side 0 is the guild. */
function battlesOfMatch(world: World, guild: Guild, weeksAgo: number, stage: number) {
  const random = randomFor('war', guild.name, weeksAgo, stage);
  // Three members sit out each match, so a role of the guild can find that it didn't take part.
  const present = random.shuffle(guild.members).slice(0, -3);
  const rivals = pickRivals(world, random, guild, present.length + 1);
  // A stage without results gives an empty list, which `match` reads as a match still to come.
  return (resultsOf(guild, weeksAgo)[stage] ?? []).map((isWin, field) => {
    const seconds = random.int(540, 1080);
    const winner = isWin ? 0 : 1;
    // Deals the roles out over the fields by position: field 1 gets those at 1, 4, 7 and so on.
    // Thus a role fights on one field of a match at most.
    const roles = [present, rivals].map((all) => all.filter((_, i) => i % FIELDS.length === field));
    // Health left in the winner's three towers, as fractions of 1. The first may have fallen, the
    // other two still stand.
    const standing = [random.pick([0, 0.25]), random.pick([0.25, 0.5, 0.8]), random.pick([0.8, 1])];
    // The loser's middle tower may keep 0.2; its outer two are down.
    const fallen = [0, random.pick([0, 0, 0.2]), 0];
    return {
      id: `war${weeksAgo}${stage}${field}`,
      name: FIELDS[field],
      seconds,
      isWin,
      sides: opponents(random, roles, winner, seconds),
      towers: isWin ? [standing, fallen] : [fallen, standing],
    };
  });
}

type WarBattle = ReturnType<typeof battlesOfMatch>[number];

/**
 * Looks at side 0 alone, which is the guild's own.
 */
const tookPart = ({ sides }: WarBattle, { uid }: GameRole) =>
  sides[0].some(({ role }) => role.uid === uid);

function match(world: World, guild: Guild, role: GameRole, weeksAgo: number, stage: number) {
  const time = matchTime(world, weeksAgo, MATCH_DAYS[stage]);
  // Fixed by guild type, week and stage, so a match keeps its opponent: type 2, one week ago,
  // final gives 6 + 2 + 1 = 9, wrapped to the list's length.
  const opponentName = RIVAL_GUILDS[(guild.type * 3 + weeksAgo * 2 + stage) % RIVAL_GUILDS.length];
  const matchList = battlesOfMatch(world, guild, weeksAgo, stage).map((battle) => {
    // Counts the enemy's towers with no health left.
    const destroyTowerNum = battle.towers[1].filter((hp) => !hp).length;
    // A won field scores 14 or 16, as two or three towers fell; a lost one scores 0 or 2.
    return {
      _id: recordId(battle.id, role),
      name: battle.name,
      result: Number(battle.isWin),
      score: (battle.isWin ? 10 : 0) + destroyTowerNum * 2,
      participated: tookPart(battle, role),
      destroyTowerNum,
      killNum: killTotals(battle.sides[0]).killCount,
    };
  });
  if (!matchList.length) return { time, state: TO_COME, opponentName } satisfies UnionMatch;
  // The match goes to whoever holds more than half of the fields: two wins exceed 1.5, one
  // doesn't.
  return {
    time,
    state: PLAYED,
    opponentName,
    participated: matchList.some(({ participated }) => participated),
    result: Number(sum(matchList, ({ result }) => result) > FIELDS.length / 2),
    score: sum(matchList, ({ score }) => score),
    matchList,
  } satisfies UnionMatch;
}

export function warWeeks(world: World, role: GameRole): UnionWeek[] {
  const guild = fightingGuildOf(world, role);
  if (!guild) return [];
  return RESULTS.map((_, weeksAgo): UnionWeek => {
    const dates = seasonWeek(world, weeksAgo);
    // An empty past week means that the guild wasn't registered; an empty current week means that
    // it can still enter.
    if (!resultsOf(guild, weeksAgo).length) {
      if (weeksAgo) return { ...dates, state: NOT_REGISTERED };
      // These matches have no opponent yet, and the days passed in below are later than those in
      // `MATCH_DAYS`.
      const toCome = (day: number) => ({ time: matchTime(world, 0, day), state: TO_COME });
      return { ...dates, state: REGISTERING, firstMatch: toCome(4), finalMatch: toCome(6) };
    }
    const firstMatch = match(world, guild, role, weeksAgo, FIRST);
    const finalMatch = match(world, guild, role, weeksAgo, FINAL);
    // The final has no battles yet, so no title can be given.
    if (finalMatch.state === TO_COME)
      return { ...dates, state: IN_PROGRESS, firstMatch, finalMatch };
    const result = finalMatch.result ? '冠军' : '亚军';
    return { ...dates, state: FINISHED, result, firstMatch, finalMatch };
  });
}

export function warBattleDetail(world: World, id: unknown): UnionBattleDetail | undefined {
  // The id is split at its hyphen, so battle ids must contain none: `war310` is three weeks ago,
  // final, first field.
  const { battleId, role } = fromRecordId(world, id);
  const guild = fightingGuildOf(world, role);
  if (!role || !guild) return undefined;
  // Rebuilds the battles of each week and stage until the search can compare ids. A week the guild
  // hasn't played adds none, since `battlesOfMatch` asks `resultsOf` itself.
  const battle = RESULTS.flatMap((stages, weeksAgo) =>
    stages.flatMap((_, stage) => battlesOfMatch(world, guild, weeksAgo, stage)),
  ).find((one) => one.id === battleId);
  if (!battle) return undefined;
  const [self, enemy] = battle.sides.map((fighters, side): UnionBattleSide => {
    const [tower1HpPercent, tower2HpPercent, tower3HpPercent] = battle.towers[side];
    // `!side` is true for side 0, so the guild gets `battle.isWin` and the enemy its opposite.
    return {
      ...battleSide(world, fighters, battle.seconds),
      ...killTotals(fighters),
      isWin: battle.isWin === !side,
      num: fighters.length,
      tower1HpPercent,
      tower2HpPercent,
      tower3HpPercent,
    };
  });
  return {
    use_time: battle.seconds,
    participated: tookPart(battle, role),
    combat_detail: { self, enemy },
  };
}
