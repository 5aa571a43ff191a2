import { DUNGEON_MODES } from '../../../src/core/enums/dungeon';
import type { GameRole } from '../../../src/core/records/account';
import { domainData } from '../domainData';
import type { Random } from '../random';
import type { World } from '../types';
import { playTime } from './calendar';
import { opponents, party, type Fighter } from './fighters';
import { highestFirst, sum, times } from './numbers';
import { randomFor } from './randomFor';
import { progressOf, veterans } from './roles';
import { BOSS_MODES, BOSSES, DUNGEONS, WARBANDS } from './texts/places';

export type BattleKind = 'dungeon' | 'rift' | 'boss' | 'match';

/** One run or match. It is in the records of everybody who took part. */
export interface Battle {
  id: string;
  kind: BattleKind;
  daysAgo: number;
  /** Unix seconds. */
  start: number;
  seconds: number;
  /** Which dungeon or boss. */
  place: number;
  /** The difficulty's index, or the rift's floor. */
  level: number;
  /** The party; in a match the attackers, then the defenders. */
  sides: Fighter[][];
  winner: number;
}

/** A battle with one role's part in it. */
export interface Played extends Battle {
  me: Fighter;
  side: number;
}

type Outcome = Pick<Battle, 'seconds' | 'sides'> &
  Partial<Pick<Battle, 'place' | 'level' | 'winner'>>;

const RECORDED_DAYS = 35;

/** The rounds of a day. Today has more, so that the daily boards tell the roles apart. */
const ROUNDS: BattleKind[] = ['dungeon', 'rift', 'match', 'dungeon', 'boss'];
const ROUNDS_TODAY: BattleKind[] = ['dungeon', 'match', 'boss', 'dungeon', ...ROUNDS];
const ATTENDANCE = 0.62;

const WARBAND_SIZE = 6;

/** Roles of similar strength fight the bosses together; the first member is the captain. */
export function warbands(world: World): { name: string; members: GameRole[] }[] {
  const roles = highestFirst(veterans(world), ({ godLv }) => godLv);
  return times(Math.ceil(roles.length / WARBAND_SIZE), (i) => ({
    name: WARBANDS[i],
    members: roles.slice(i * WARBAND_SIZE, (i + 1) * WARBAND_SIZE),
  }));
}

const strengthOf = (roles: GameRole[]) => sum(roles, progressOf) / roles.length;

/** Random groups of at most `size` that differ by one member at most. */
function deal(random: Random, roles: GameRole[], size: number): GameRole[][] {
  const count = Math.ceil(roles.length / size);
  const groups = times(count, (): GameRole[] => []);
  for (let from = 0; from < roles.length; from += count) {
    const order = random.shuffle(groups);
    roles.slice(from, from + count).forEach((role, i) => order[i].push(role));
  }
  return groups;
}

function dungeonRuns(random: Random, roles: GameRole[]): Outcome[] {
  const alone = roles.filter(() => random.chance(0.1));
  const together = roles.filter((role) => !alone.includes(role));
  return [...alone.map((role) => [role]), ...deal(random, together, 4)].map((members) => {
    const seconds = random.int(150, 420) + (4 - members.length) * 40;
    const level = Math.round(strengthOf(members) * DUNGEON_MODES.length) - random.int(0, 2);
    return {
      seconds,
      place: random.chance(0.35) ? 0 : random.int(0, DUNGEONS.length - 1),
      level: Math.min(DUNGEON_MODES.length - 1, Math.max(0, level)),
      sides: [party(random, members, seconds)],
    };
  });
}

const riftRuns = (random: Random, roles: GameRole[]): Outcome[] =>
  roles.map((role) => {
    const seconds = random.int(210, 590);
    const level = Math.round(progressOf(role) * 160) - random.int(0, 8);
    return { seconds, level, sides: [party(random, [role], seconds)] };
  });

const matches = (random: Random, roles: GameRole[]): Outcome[] =>
  deal(random, roles, 16).map((players) => {
    const seconds = random.int(420, 900);
    const sides = deal(random, players, Math.ceil(players.length / 2));
    const winner = random.chance(0.5 + 2 * (strengthOf(sides[0]) - strengthOf(sides[1]))) ? 0 : 1;
    return { seconds, winner, sides: opponents(random, sides, winner, seconds) };
  });

/** A warband beats the bosses one by one as far as its strength goes, then repeats the last few. */
function bossRun(random: Random, members: GameRole[], earlierRuns: number): Outcome {
  const reach = Math.ceil(strengthOf(members) * BOSSES.length * BOSS_MODES.length * 0.8);
  const step = earlierRuns < reach ? earlierRuns : Math.max(0, reach - random.int(1, 4));
  const seconds = random.int(110, 400);
  return {
    seconds,
    place: step % BOSSES.length,
    level: Math.floor(step / BOSSES.length),
    sides: [party(random, members, seconds)],
  };
}

function playAll(world: World): Battle[] {
  const random = randomFor('battles');
  const roles = veterans(world);
  const bands = warbands(world).map(({ members }) => ({ members, runs: 0 }));
  const battles: Battle[] = [];
  for (let daysAgo = RECORDED_DAYS - 1; daysAgo >= 0; daysAgo--) {
    const rounds = daysAgo ? ROUNDS : ROUNDS_TODAY;
    rounds.forEach((kind, round) => {
      // Everybody has played each kind today.
      const attendance = !daysAgo && rounds.indexOf(kind) === round ? 1 : ATTENDANCE;
      const present = <T>(all: T[]) => all.filter(() => random.chance(attendance));
      const outcomes =
        kind === 'boss'
          ? present(bands).map((band) => bossRun(random, band.members, band.runs++))
          : { dungeon: dungeonRuns, rift: riftRuns, match: matches }[kind](random, present(roles));
      for (const outcome of outcomes) {
        // Lists page by start time, so it must differ between rounds even just after midnight.
        const part = (round + random.next() * 0.6) / rounds.length;
        const start = playTime(world, daysAgo, part) + round;
        const id = `${kind}${battles.length + 1}`;
        battles.push({ id, kind, daysAgo, start, place: 0, level: 0, winner: 0, ...outcome });
      }
    });
  }
  return battles.reverse();
}

const allBattles = (world: World) => domainData(world, 'game-battles', () => playAll(world));

export const findBattle = (world: World, kind: BattleKind, id: unknown) =>
  allBattles(world).find((battle) => battle.id === id && battle.kind === kind);

function playedByRole(world: World): Map<number, Played[]> {
  const byRole = new Map(veterans(world).map(({ uid }): [number, Played[]] => [uid, []]));
  for (const battle of allBattles(world)) {
    battle.sides.forEach((fighters, side) => {
      for (const me of fighters) byRole.get(me.role.uid)!.push({ me, side, ...battle });
    });
  }
  return byRole;
}

/** Newest first. */
export function battlesOf(world: World, role: GameRole, kind?: BattleKind): Played[] {
  const all = domainData(world, 'game-played', () => playedByRole(world)).get(role.uid) ?? [];
  return kind ? all.filter((battle) => battle.kind === kind) : all;
}
