import type { GameRole } from '../../../src/core/records/account';
import type { SeasonWeek } from '../../../src/core/records/guilds';
import type { Random } from '../random';
import type { World } from '../types';
import { dayOf } from './calendar';
import { veterans } from './roles';

export const [ADVENTURERS, SHADOW_SOCIETY, ZANTHE] = [1, 2, 3];

const GUILDS = [
  { name: '长夜守灯人', type: SHADOW_SOCIETY, level: 7, maxNum: 100 },
  { name: '不落王旗', type: ZANTHE, weekNum: 4, maxNum: 100 },
  { name: '灰港酒馆', type: ADVENTURERS, maxNum: 50 },
];

export type Guild = (typeof GUILDS)[number] & { members: GameRole[] };

export const guildOf = (world: World, role: GameRole): Guild | undefined =>
  GUILDS.map((guild, g) => ({
    ...guild,
    members: veterans(world).filter((_, i) => i % GUILDS.length === g),
  })).find(({ members }) => members.some(({ uid }) => uid === role.uid));

/** Adventurers' guilds take no part in guild wars or the curse tower. */
export function fightingGuildOf(world: World, role?: GameRole): Guild | undefined {
  const guild = role && guildOf(world, role);
  return guild?.type === ADVENTURERS ? undefined : guild;
}

export const pickRivals = (world: World, random: Random, guild: Guild, count: number) =>
  random.shuffle(veterans(world).filter((role) => !guild.members.includes(role))).slice(0, count);

const CURRENT_WEEK = 4;

// Today is always the fourth day of a season's week: its first match is over, its final to come.
const dayInWeek = (world: World, weeksAgo: number, day: number) =>
  dayOf(world, weeksAgo * 7 + 3 - day);

export const seasonWeek = (world: World, weeksAgo: number): SeasonWeek => ({
  weekNo: CURRENT_WEEK - weeksAgo,
  startDate: dayInWeek(world, weeksAgo, 0).format('MM/DD'),
  endDate: dayInWeek(world, weeksAgo, 6).format('MM/DD'),
});

/** Unix seconds of 20:30 on a day (0 to 6) of a season's week. */
export const matchTime = (world: World, weeksAgo: number, day: number) =>
  dayInWeek(world, weeksAgo, day).hour(20).minute(30).unix();
