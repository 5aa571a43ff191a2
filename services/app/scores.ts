import type { GameRole } from '../../src/core/records/account';
import type { BattleRankItem, BoardPage } from '../../src/core/records/boards';
import type { UnionInfo } from '../../src/core/records/guilds';
import type {
  CopyRecordPage,
  HolyBattlePage,
  HolyBattleSummary,
} from '../../src/core/records/scores';
import { battlegroundStanding, matchDetail, matchRow } from '../world/game/battleground';
import { battlesOf, findBattle, type BattleKind } from '../world/game/battles';
import {
  battlegroundBoard,
  riftBoard,
  riftStanding,
  warbandBoard,
  type Board,
} from '../world/game/boards';
import { exploration, explorationSummary } from '../world/game/collections';
import { towerBonuses, towerDetail, towerWeeks } from '../world/game/curseTower';
import { guildOf } from '../world/game/guilds';
import { warBattleDetail, warWeeks } from '../world/game/guildWars';
import { highestFirst } from '../world/game/numbers';
import { bossDifficulties, bossProgress, bossRecords, runDetail, runRow } from '../world/game/runs';
import type { World } from '../world/types';
import { ok, refuse, type Call, type Command, type Commands } from './command';
import { pageOf } from './pageOf';
import { myAndOther, withRole } from './roleAccess';

const runList = (kind: BattleKind) =>
  withRole(({ world, body, role }) => {
    const before = Number(body.last_start_time) || Infinity;
    const size = Number(body.size) || 20;
    const older = battlesOf(world, role, kind).filter(({ start }) => start < before);
    return ok({
      fubens: older.slice(0, size).map((run) => runRow(world, run)),
      isend: older.length <= size,
    } satisfies CopyRecordPage);
  });

const detail =
  (find: (world: World, id: unknown) => object | undefined): Command =>
  ({ world, body }) => {
    const found = find(world, body._id);
    return found ? ok(found) : refuse(701, '战绩不存在');
  };

const runDetailOf = (kind: BattleKind) =>
  detail((world, id) => {
    const run = findBattle(world, kind, id);
    return run && runDetail(world, run);
  });

const boardPage =
  (boardFor: (world: World, role: GameRole) => Board<BattleRankItem>) =>
  ({ world, body, role }: Call & { role: GameRole }) => {
    const { rows: all, selfItem } = boardFor(world, role);
    const { rows, nextCursor } = pageOf(all, body);
    return ok({ items: rows, selfItem, nextCursor } satisfies BoardPage<BattleRankItem>);
  };

export const scoreCommands: Commands = {
  ...myAndOther('score', {
    difficulty_levels: ({ world, role }) => ok({ levels: bossDifficulties(world, role) }),
    hellfire_reliquary_record: ({ world, body, role }) =>
      ok({ bosses: bossRecords(world, role, Number(body.level) || 1) }),
    stable_team_boss_battle_rank: boardPage(warbandBoard),

    daily_battle_record: ({ world, role }) =>
      ok(battlegroundStanding(world, role) satisfies HolyBattleSummary),
    daily_battle_record_list({ world, body, role }) {
      const { rows, nextCursor } = pageOf(battlesOf(world, role, 'match'), body);
      return ok({ items: rows.map(matchRow), nextCursor } satisfies HolyBattlePage);
    },
    daily_battle_rank: boardPage(battlegroundBoard),

    pinnacle_creater_rift_record: ({ world, role }) => ok(riftStanding(world, role)),
    pinnacle_creater_rift_rank: boardPage(riftBoard),

    explore_collection_statistics: ({ world, role }) => ok(explorationSummary(world, role)),
    explore_collection_detail: ({ world, role }) => ok(exploration(world, role)),
  }),

  score_highest_hellfire_reliquary_boss: withRole(({ world, role }) =>
    ok(bossProgress(world, role)),
  ),
  score_daily_battle_record_detail: detail(matchDetail),

  fuben_list: runList('dungeon'),
  fuben_detail: runDetailOf('dungeon'),
  fuben_hellfire_list: runList('boss'),
  fuben_hellfire_detail: runDetailOf('boss'),

  clan_clan_info: withRole(({ world, role }) => {
    const guild = guildOf(world, role);
    if (!guild) return ok({ name: '' });
    const { members, ...facts } = guild;
    const [{ name, feature }] = highestFirst(members, ({ godLv }) => godLv);
    const curseTowerTips = towerBonuses(world, role);
    return ok({
      ...facts,
      chairMan: { name, feature },
      memNum: members.length,
      curseTowerNum: curseTowerTips.length,
      curseTowerTips,
    } satisfies UnionInfo);
  }),
  clan_clan_battle_info: withRole(({ world, role }) => ok({ weeks: warWeeks(world, role) })),
  clan_clan_battle_detail: detail(warBattleDetail),

  score_curse_tower_info: withRole(({ world, role }) => ok({ weeks: towerWeeks(world, role) })),
  score_curse_tower_record_detail: detail(towerDetail),
};
