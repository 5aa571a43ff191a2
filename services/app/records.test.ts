/** @jest-environment node */
import dayjs from 'dayjs';

import type { BattlePlayer, BattleSide } from '../../src/core/records/battles';
import type { BattleRankItem, DailyRankItem } from '../../src/core/records/boards';
import type { UnionWeek, ZaieTowerWeek } from '../../src/core/records/guilds';
import type { GemDropSeries, LegendModuleRecord } from '../../src/core/records/reports';
import type { CollectionEntry } from '../../src/core/records/roleData';
import type { CopyRecord, HolyBattleRecord } from '../../src/core/records/scores';
import { sum } from '../world/game/numbers';
import { ownerOf } from '../world/game/roles';
import { setSharing } from '../world/sharing';
import { testClient } from './testClient';

const uid = 58210031;
const BEGINNER = 58211290;

let client: ReturnType<typeof testClient>;
beforeEach(() => {
  client = testClient();
});
afterEach(() => jest.restoreAllMocks());

const ask = (name: string, body?: object) => client.ask(name, { uid, ...body });

function allRuns(command: string, body?: object): CopyRecord[] {
  const runs: CopyRecord[] = [];
  for (let isend = false; !isend;) {
    const page = ask(command, { size: 20, last_start_time: runs.at(-1)?.start_time ?? 0, ...body });
    runs.push(...page.fubens);
    isend = page.isend;
  }
  return runs;
}

const allMatches = () =>
  client.allPages<HolyBattleRecord>('score_my_daily_battle_record_list', 'items', { uid });

/** The players of a side, whose shares must add up. */
function playersOf(side: BattleSide): BattlePlayer[] {
  const players = side.groups!.flatMap(({ avatars }) => avatars!);
  expect(sum(players, (player) => player.damage_percent)).toBeCloseTo(100);
  for (const { damage, damage_detail: detail } of players) {
    const parts = [...detail!.skill_damage!, detail!.gem_damage!, detail!.other_damage!];
    expect(sum(parts, (part) => part.damage)).toBe(damage);
    expect(sum(parts, (part) => part.damage_percent)).toBeCloseTo(100);
  }
  return players;
}

const meIn = (side: BattleSide) => playersOf(side).find((player) => player.uid === uid);
const sideOf = (camp?: string) => (camp === '攻方' ? 'attack' : 'defense');

describe('a row opens a battle with the same figures', () => {
  test.each([
    ['fuben_list', 'fuben_detail'],
    ['fuben_hellfire_list', 'fuben_hellfire_detail'],
  ])('%s', (list, command) => {
    const runs = allRuns(list);
    expect(runs.length).toBeGreaterThan(20);
    for (const { _id, gamemode, isTheBest, ...run } of runs) {
      const { dungeon_name, start_time, use_time, member_num } = run;
      const detail = ask(command, { _id });
      expect(detail).toMatchObject({ dungeon_name, start_time, use_time, member_num });
      expect(playersOf(detail.combat_detail)).toHaveLength(member_num!);
      const alike = runs.filter(
        (other) => other.dungeon_name === dungeon_name && other.gamemode === gamemode,
      );
      expect(isTheBest).toBe(use_time === Math.min(...alike.map((other) => other.use_time!)));
    }
  });

  test('battleground matches, which add up to the standing', () => {
    const matches = allMatches();
    const standing = ask('score_my_daily_battle_record');
    expect(standing.totalCount).toBe(matches.length);
    expect(standing.winRate).toBeCloseTo((100 * sum(matches, (m) => +m.isWin!)) / matches.length);
    let { score } = standing;
    for (const { _id, isWin, camp, ts, ...mine } of matches) {
      const detail = ask('score_daily_battle_record_detail', { _id });
      expect(detail).toMatchObject({ isWin, camp, ts, score });
      expect(detail.add_score > 0).toBe(isWin);
      expect(meIn(detail.combat_detail[sideOf(camp)])).toMatchObject(mine);
      score -= detail.add_score;
    }
  });

  test('guild wars', () => {
    const weeks: UnionWeek[] = ask('clan_clan_battle_info').weeks;
    const battles = weeks
      .flatMap(({ firstMatch, finalMatch }) => [firstMatch, finalMatch])
      .flatMap((match) => match?.matchList ?? []);
    expect(new Set(battles.map(({ participated }) => participated)).size).toBe(2);
    for (const { _id, result, participated, killNum, destroyTowerNum } of battles) {
      const detail = ask('clan_clan_battle_detail', { _id });
      const { self, enemy } = detail.combat_detail;
      expect([detail.participated, !!meIn(self)]).toEqual([participated, participated]);
      expect(self).toMatchObject({ isWin: result === 1, killCount: killNum });
      expect(sum(playersOf(enemy), ({ deathCount }) => deathCount)).toBe(killNum);
      expect([1, 2, 3].filter((n) => !enemy[`tower${n}HpPercent`])).toHaveLength(destroyTowerNum!);
    }
  });

  test('the curse tower', () => {
    const weeks: ZaieTowerWeek[] = ask('score_curse_tower_info').weeks;
    const matches = weeks.flatMap(({ items }) => items!);
    expect(matches.filter(({ isWin }) => isWin)).toHaveLength(ask('clan_clan_info').curseTowerNum);
    for (const { _id, stage, ts, isWin } of matches) {
      const detail = ask('score_curse_tower_record_detail', { _id });
      expect(detail).toMatchObject({ stage, ts, isWin });
      expect(meIn(detail.combat_detail[sideOf(detail.camp)])).toBeDefined();
    }
  });
});

test("a run is in the records of the party's other players too", () => {
  const [{ _id }] = allRuns('fuben_hellfire_list');
  const others = playersOf(ask('fuben_hellfire_detail', { _id }).combat_detail).flatMap(
    (player) => {
      const appuid = ownerOf(client.world, player.uid)?.profile.appuid;
      return appuid && player.uid !== uid ? [{ uid: player.uid, appuid }] : [];
    },
  );
  expect(others).not.toEqual([]);
  for (const other of others) expect(allRuns('fuben_hellfire_list', other)[0]._id).toBe(_id);
});

test('first-clear records hold the fastest run of each boss, and only of beaten ones', () => {
  const runs = allRuns('fuben_hellfire_list');
  for (const { level, isUnlock } of ask('score_my_difficulty_levels').levels) {
    const ofLevel = runs.filter(
      ({ gamemode }) => gamemode === (level > 1 ? `hell${level}` : 'hell'),
    );
    expect(isUnlock || !ofLevel.length).toBe(true);
    for (const boss of ask('score_my_hellfire_reliquary_record', { level }).bosses) {
      const seconds = ofLevel
        .filter((run) => run.dungeon_name === boss.name)
        .map((r) => r.use_time!);
      const fastest = boss.hasKilled && new Date(Math.min(...seconds) * 1000).toISOString();
      expect(boss.hasKilled).toBe(seconds.length > 0);
      expect(boss.minKilledTime).toBe(fastest ? fastest.slice(14, 19) : undefined);
    }
  }
});

test.each([
  ['just after midnight on a Monday', '2027-03-01T00:00:30'],
  ['at noon on a Wednesday', '2027-03-31T12:00:00'],
  ['late on a Sunday', '2027-01-03T23:59:00'],
])('reports agree with the records %s', (_, time) => {
  const now = dayjs(time);
  jest.spyOn(Date, 'now').mockReturnValue(now.valueOf());
  client = testClient();
  const today = now.startOf('day').unix();
  const weekStart = now.startOf('day').subtract(6, 'day').unix();
  const since = (runs: CopyRecord[], from: number) => runs.filter((run) => run.start_time >= from);
  const oranges = (runs: CopyRecord[]) =>
    runs.flatMap((run) => run.drop_inventory_list!).filter((item) => item.inventoryColor === 6);
  const dungeons = allRuns('fuben_list');
  const runs = [...dungeons, ...allRuns('fuben_hellfire_list')];
  expect(since(runs, now.unix())).toEqual([]);

  const todays = since(dungeons, today);
  const damage = sum(todays, ({ _id }) => meIn(ask('fuben_detail', { _id }).combat_detail)?.damage);
  expect(ask('statistics_daily_report').items[0]).toMatchObject({
    gameplayType: 1,
    times: todays.length,
    minTime: Math.min(...todays.map((run) => run.use_time!)),
    cumulativeDamage: damage,
  });
  const drops = ask('statistics_today_normal_gem_num');
  expect(drops.orangeNum).toBe(oranges(since(runs, today)).length);

  const income = ask('statistics_goods_income_weekly_report').items;
  expect(income[0].num).toBe(oranges(since(runs, weekStart)).length);
  expect(ask('statistics_challenge_weekly_report').dungeon.playTimes).toBe(
    since(dungeons, weekStart).length,
  );

  const rewards = [1, 2, 3].flatMap((moduleId) =>
    client.allPages<LegendModuleRecord>('statistics_legend_gem_records_with_module', 'records', {
      uid,
      moduleId,
      limit: 120,
    }),
  );
  const series: GemDropSeries = ask('statistics_legend_gems');
  for (const { start, end, num } of Object.values(series).flatMap((periods) => periods!)) {
    const inPeriod = rewards.filter(({ ts }) => ts >= start! && ts <= end!);
    expect(num).toBe(sum(inPeriod, ({ items }) => items?.length));
  }
  expect(series.months!.map(({ start }) => dayjs.unix(start!).date())).toEqual([1, 1, 1, 1, 1, 1]);
  expect([drops.legendGemNum, income[3].num]).toEqual([series.days![0].num, series.weeks![0].num]);

  const { days } = ask('statistics_numeric_weekly_report').offenseRating;
  const { attStr } = ask('avatar_my_simple_info').avatarattr;
  const { offenseRatingUpgrade } = ask('statistics_numeric_daily_report');
  expect(days.slice(-2)).toMatchObject([
    { num: attStr - offenseRatingUpgrade },
    { start: today, num: attStr },
  ]);

  const [{ firstMatch, finalMatch }] = ask('clan_clan_battle_info').weeks;
  expect([firstMatch.time < now.unix(), finalMatch.time > now.unix()]).toEqual([true, true]);
});

test.each([
  ['pinnacle_creater_rift', 'level', ['rank', 'level', 'costTime']],
  ['daily_battle', 'score', ['score', 'rankName', 'winRate']],
] as const)('the %s board is in order and holds the standing', (name, by, fields) => {
  const rows = client.allPages<BattleRankItem>(`score_my_${name}_rank`, 'items', {
    uid,
    limit: 50,
  });
  expect(rows.length).toBeGreaterThan(50);
  expect(rows.map((row) => row[by])).toEqual(rows.map((row) => row[by]!).sort((a, b) => b - a));

  const { selfItem } = ask(`score_my_${name}_rank`);
  const standing = ask(`score_my_${name}_record`);
  expect(rows[selfItem.rank - 1]).toEqual({ ...selfItem, name: '岑灯' });
  for (const field of fields) expect(selfItem[field]).toBe(standing[field]);
});

test('a role is on a daily board only while it shares that kind of data', () => {
  const request = (rankType: string) => ({ uid, rankType, category: 1 });
  const ownRow = (rankType: string) =>
    client
      .allPages<DailyRankItem>('statistics_daily_report_rank', 'items', request(rankType))
      .find(({ appuid }) => appuid === 10001);
  const selfItem = (type: string) => ask('statistics_daily_report_rank', request(type)).selfItem;
  expect([ownRow('fubenDamage'), selfItem('fubenDamage').rank]).toEqual([undefined, -1]);

  const shared = { dailyReport: 1, fuben: 1, hellfire: 0, warSong: 1, equipment: 1, uids: [uid] };
  setSharing(client.world, '10001', shared);
  expect(selfItem('fubenDamage')).toEqual(ownRow('fubenDamage'));
  expect(selfItem('fubenDamage').score).toBe(
    ask('statistics_daily_report').items[0].cumulativeDamage,
  );
  expect(ownRow('hellfireDamage')).toBeUndefined();
});

test('seeing the new 3+4 items clears their marks', () => {
  const unseen = () =>
    client.allPages('statistics_3and4inv', 'rows', { uid }).filter(({ status }) => status === 0);
  const [first, ...rest] = unseen();
  expect([first.invInfo.innateAttr.length, first.invInfo.magicAttr.length]).toEqual([3, 4]);
  expect(rest).toHaveLength(2);

  ask('statistics_3and4inv_item_reddot_set', { ids: [first.id] });
  expect(unseen()).toEqual(rest);
  expect(ask('statistics_3and4inv_reddot').reddot).toBe(true);
  ask('statistics_3and4inv_reddot_set');
  expect(ask('statistics_3and4inv_reddot').reddot).toBe(false);
});

test("a collection's tile counts its entries", () => {
  const { fashion, other } = ask('avatar_my_collection_statistics');
  for (const { kind, curNum, maxNum } of [...fashion, ...other]) {
    const entries: CollectionEntry[] = ask('avatar_my_collection_kind_detail', {
      kind,
    }).collections;
    expect([entries.filter(({ unlock }) => unlock).length, entries.length]).toEqual([
      curNum,
      maxNum,
    ]);
  }
});

test.each([
  ['fuben_list', { fubens: [], isend: true }],
  ['clan_clan_info', { name: '' }],
  ['clan_clan_battle_info', { weeks: [] }],
  ['score_my_pinnacle_creater_rift_record', { rank: 0 }],
  ['score_my_daily_battle_record', { totalCount: 0, winRate: 0 }],
  ['statistics_daily_report', { items: [] }],
  [
    'statistics_challenge_weekly_report',
    { warSong: { rank: 0, averageDamage: 0, periodOnPeriod: 0 } },
  ],
])('a beginner has nothing in %s', (command, empty) => {
  expect(ask(command, { uid: BEGINNER })).toMatchObject(empty);
});
