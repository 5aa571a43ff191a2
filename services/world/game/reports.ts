/*
 * Builds daily and weekly reports by counting a role's battles and drops afresh for each period.
 * Figures are often passed as functions from a period to a number: `gemSeries` applies one to
 * days, weeks and months, `compared` to this week and the last, and `weeklyGrowth` to spans that
 * reach back from today. Periods are given in days ago, so `oldest` is the larger number and
 * `newest` the smaller.
 */
import type { GameRole } from '../../../src/core/records/account';
import type {
  DailyChallengeReport,
  DailyNumericReport,
  GemDropSeries,
  WeeklyChallengeReport,
  WeeklyIncomeItem,
  WeeklyNumericReport,
  WeeklyReportSummary,
} from '../../../src/core/records/reports';
import type { World } from '../types';
import { rankAt, scoreAfter } from './battleground';
import { battlesOf, type BattleKind } from './battles';
import { battlegroundBoard } from './boards';
import { dayOf, month, singleDay, TODAY, week, within, type Period } from './calendar';
import {
  essenceIn,
  gemRewardsOf,
  itemsIn,
  KEYSTONE_MODULE,
  legendGemsIn,
  normalGemsIn,
} from './drops';
import { loadoutOf } from './loadouts';
import { highestFirst, sum, times } from './numbers';
import { playTotals } from './playTotals';
import { veterans } from './roles';
import { battleLevel, resonance } from './sheets';

const THIS_WEEK = week(0);
const TOP_LEVEL = 60;

/** In the order of their `gameplayType`, from 1. */
const GAMEPLAY: BattleKind[] = ['dungeon', 'rift', 'boss', 'match'];

/**
 * `count` is called once per period, 19 times in all. Each list starts with the current period and
 * goes back.
 */
export function gemSeries(world: World, count: (period: Period) => number): GemDropSeries {
  const entry = (period: Period) => ({
    start: dayOf(world, period.oldest).unix(),
    end: dayOf(world, period.newest).endOf('day').unix(),
    num: count(period),
  });
  return {
    days: times(7, singleDay).map(entry),
    weeks: times(6, week).map(entry),
    months: times(6, (i) => month(world, i)).map(entry),
  };
}

/**
 * An estimate from drops rather than from worn items: 4 orange and 5 green ones give 12 + 10 = 22.
 */
function battleLevelGain(world: World, role: GameRole, period: Period): number {
  const { orangeNum, greenNum } = itemsIn(world, role, period);
  return orangeNum * 3 + greenNum * 2;
}

export function dailyGains(world: World, role: GameRole): DailyNumericReport {
  // Four battles of whatever kind make one level, and a remainder is dropped: 11 battles give 2.
  const levels = Math.floor(within(battlesOf(world, role), TODAY).length / 4);
  // A role at the top level gains none. The gain in `godLv` can't exceed what the role has, so its
  // earlier value doesn't fall below 0.
  return {
    dateTimestamp: dayOf(world, 0).unix(),
    lvUpgrade: role.lv < TOP_LEVEL ? levels : 0,
    godLvUpgrade: Math.min(role.godLv, levels),
    offenseRatingUpgrade: battleLevelGain(world, role, TODAY),
  };
}

/**
 * Numbers are given before kinds without battles are dropped, so `gameplayType` keeps its meaning
 * when the list has gaps.
 */
export const dailyPlay = (world: World, role: GameRole): DailyChallengeReport => ({
  items: GAMEPLAY.map((kind, i) => ({
    gameplayType: i + 1,
    ...playTotals(world, role, kind, TODAY),
  })).filter((item) => item.times > 0),
});

/** Works back from what the role sheet shows today. */
export function weeklyGrowth(world: World, role: GameRole): WeeklyNumericReport {
  // Subtracts what was gained since each day: a value of 500 with 22 gained today was 478
  // yesterday. For today `oldest` is -1, a span without days, so nothing comes off. Reversing puts
  // the oldest day first.
  const series = (value: number, gain: (period: Period) => number) => ({
    value,
    days: times(7, (daysAgo) => ({
      start: dayOf(world, daysAgo).unix(),
      num: Math.max(0, value - gain({ newest: 0, oldest: daysAgo - 1 })),
    })).reverse(),
  });
  const worn = loadoutOf(world, role);
  // Growth in resonance is approximated by the stars of the legendary gems found in the span.
  return {
    offenseRating: series(battleLevel(worn), (period) => battleLevelGain(world, role, period)),
    resonance: series(resonance(worn), (period) =>
      sum(legendGemsIn(world, role, period), ({ stars }) => stars),
    ),
  };
}

/** This week's figure, and its change against last week's in hundredths of a per cent. */
function compared(figure: (period: Period) => number) {
  const [num, before] = [figure(THIS_WEEK), figure(week(1))];
  // From 8 to 12 is 5000, or 50 per cent. With nothing last week there is no base to divide by, so
  // the change is 0.
  return { num, periodOnPeriod: before ? Math.round(((num - before) / before) * 10_000) : 0 };
}

export function weeklyIncome(world: World, role: GameRole): WeeklyIncomeItem[] {
  // The position sets `goodsType`, from 1, so new goods belong at the end.
  const goods: ((period: Period) => number)[] = [
    (period) => itemsIn(world, role, period).orangeNum,
    (period) => itemsIn(world, role, period).greenNum,
    (period) => normalGemsIn(role, period),
    (period) => legendGemsIn(world, role, period).length,
    (period) => essenceIn(world, role, period),
  ];
  return goods.map((count, i) => ({ goodsType: i + 1, ...compared(count) }));
}

export function weeklyPlay(world: World, role: GameRole): WeeklyChallengeReport {
  // Renames count and time for this report; the rest object carries both damage figures over
  // unchanged.
  const runs = (kind: BattleKind) => {
    const { times: playTimes, minTime, ...damage } = playTotals(world, role, kind, THIS_WEEK);
    const { periodOnPeriod } = compared((period) => playTotals(world, role, kind, period).times);
    return { playTimes, periodOnPeriod, minGameCompletedTime: minTime, ...damage };
  };
  const dungeons = within(battlesOf(world, role, 'dungeon'), THIS_WEEK);

  // Elder rifts are counted by keystone rewards, not by battles of kind `rift`.
  const keystones = gemRewardsOf(world, role).rewards.filter((r) => r.moduleId === KEYSTONE_MODULE);
  const rifts = compared((period) => within(keystones, period).length);
  const gems = legendGemsIn(world, role, THIS_WEEK, KEYSTONE_MODULE);
  const withStars = (count: number) => gems.filter(({ stars }) => stars === count).length;

  const matches = battlesOf(world, role, 'match');
  // A score is a standing, not a weekly sum, so all matches up to the period's newest day count.
  // Infinity removes the lower bound.
  const score = compared(({ newest }) =>
    scoreAfter(role, within(matches, { newest, oldest: Infinity })),
  );
  const rank = rankAt(world, score.num);
  // Later properties win: in `warSong` the change in score replaces the change in matches played,
  // and the place on the board, or 0 without one, is written after the spread of `rank`.
  return {
    dungeon: { ...runs('dungeon'), dungeonTimes: dungeons.filter(({ place }) => !place).length },
    elderRift: {
      playTimes: rifts.num,
      periodOnPeriod: rifts.periodOnPeriod,
      oneStarGems: withStars(1),
      twoStarGems: withStars(2),
      fiveStarGems: withStars(5),
    },
    hellfire: runs('boss'),
    warSong: {
      ...runs('match'),
      ...rank,
      // This report writes a rank without stars as -1.
      subRank: rank.subRank || -1,
      rank: battlegroundBoard(world, role).selfItem?.rank ?? 0,
      periodOnPeriod: score.periodOnPeriod,
    },
  };
}

type Axis = [
  name: string,
  tags: [high: string, low: string],
  (world: World, role: GameRole) => number,
];

/**
 * Returns a measure with the signature that `Axis` asks for, fixed to this week.
 */
const playCount = (kind: BattleKind) => (world: World, role: GameRole) =>
  playTotals(world, role, kind, THIS_WEEK).times;

const AXES: Axis[] = [
  ['战力', ['所向披靡', '厚积薄发'], (world, role) => battleLevel(loadoutOf(world, role))],
  ['副本', ['地下城常客', '偶尔下本'], playCount('dungeon')],
  ['魔王', ['魔王克星', '养精蓄锐'], playCount('boss')],
  ['对抗', ['战歌不息', '与世无争'], playCount('match')],
  ['收获', ['满载而归', '静候好运'], (world, role) => battleLevelGain(world, role, THIS_WEEK)],
];

/** Each axis measures the role against the best role of the week. */
export function weeklySummary(world: World, role: GameRole): WeeklyReportSummary {
  // A role with 9 where the best veteran has 12 gets 75 and the high tag, which starts at 60.
  const axes = AXES.map(([name, [high, low], measure]) => {
    const best = Math.max(...veterans(world).map((other) => measure(world, other)));
    const value = Math.round((100 * measure(world, role)) / best);
    return { name, value, tag: value >= 60 ? high : low };
  });
  // Tags run from the strongest axis to the weakest, while the radar keeps the order of `AXES`.
  return {
    tags: highestFirst(axes, ({ value }) => value).map(({ tag }) => tag),
    radar: axes.map(({ name, value }) => ({ name, value })),
  };
}
