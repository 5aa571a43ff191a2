import type { DailyRankPage } from '../../src/core/records/boards';
import type {
  Equipment3And4Page,
  LegendModuleCount,
  LegendModuleRecordPage,
  TodayDropNum,
} from '../../src/core/records/reports';
import { dailyBoard, isDailyRankType } from '../world/game/boards';
import { nowInSeconds, TODAY } from '../world/game/calendar';
import {
  GEM_MODULES,
  gemRewardsOf,
  itemsIn,
  KEYSTONE_MODULE,
  legendGemsIn,
  normalGemsIn,
  topItemsOf,
} from '../world/game/drops';
import {
  dailyGains,
  dailyPlay,
  gemSeries,
  weeklyGrowth,
  weeklyIncome,
  weeklyPlay,
  weeklySummary,
} from '../world/game/reports';
import { ok, refuse, type Commands } from './command';
import { pageOf } from './pageOf';
import { withOwnRole, withRole } from './roleAccess';

const GUILD_BOARD = 2;

export const statisticsCommands: Commands = {
  statistics_normal_gems: withRole(({ world, role }) =>
    ok(gemSeries(world, (period) => normalGemsIn(role, period))),
  ),

  statistics_legend_gems: withRole(({ world, role }) =>
    ok(gemSeries(world, (period) => legendGemsIn(world, role, period).length)),
  ),

  statistics_today_legend_gem_num_diff_module: withRole(({ world, role }) =>
    ok({
      items: GEM_MODULES.map((source): LegendModuleCount => ({
        ...source,
        num: legendGemsIn(world, role, TODAY, source.moduleId).length,
      })),
    }),
  ),

  statistics_legend_gem_records_with_module: withRole(({ world, body, role }) => {
    const { rewards, counters } = gemRewardsOf(world, role);
    const [moduleId, wanted] = [Number(body.moduleId), Number(body.kind ?? -1)];
    const { rows, nextCursor } = pageOf(
      rewards.filter((one) => one.moduleId === moduleId && (wanted < 0 || one.kind === wanted)),
      body,
    );
    return ok({
      records: rows.map(({ ts, kind, gems }) => ({
        ts,
        kind,
        items: gems.map(({ icon }) => ({ icon, num: 1 })),
      })),
      ...(moduleId === KEYSTONE_MODULE && counters),
      nextCursor,
    } satisfies LegendModuleRecordPage);
  }),

  statistics_3and4inv: withRole(({ world, body, role }) => {
    const { rows } = topItemsOf(world, role);
    return ok({ ...pageOf(rows, body), total: rows.length } satisfies Equipment3And4Page);
  }),

  statistics_3and4inv_item_reddot_set: withOwnRole(({ world, body, role }) => {
    if (!Array.isArray(body.ids)) return refuse(400, '参数错误');
    for (const row of topItemsOf(world, role).rows) if (body.ids.includes(row.id)) row.status = 1;
    return ok();
  }),

  statistics_3and4inv_reddot: withOwnRole(({ world, role }) => {
    const { rows, reddot } = topItemsOf(world, role);
    return ok({ reddot: reddot && rows.some(({ status }) => status === 0) });
  }),

  statistics_3and4inv_reddot_set: withOwnRole(({ world, role }) => {
    topItemsOf(world, role).reddot = false;
    return ok();
  }),

  statistics_today_normal_gem_num: withRole(({ world, role }) =>
    ok({
      num: normalGemsIn(role, TODAY),
      legendGemNum: legendGemsIn(world, role, TODAY).length,
      ...itemsIn(world, role, TODAY),
    } satisfies TodayDropNum),
  ),

  statistics_numeric_daily_report: withOwnRole(({ world, role }) => ok(dailyGains(world, role))),
  statistics_daily_report: withOwnRole(({ world, role }) => ok(dailyPlay(world, role))),

  statistics_daily_report_rank: withOwnRole(({ world, body, role }) => {
    if (!isDailyRankType(body.rankType)) return refuse(400, '参数错误');
    const board = dailyBoard(world, role, body.rankType, Number(body.category) === GUILD_BOARD);
    const { rows, nextCursor } = pageOf(board.rows, body);
    return ok({
      items: rows,
      selfItem: board.selfItem,
      updateTime: nowInSeconds(world),
      nextCursor,
    } satisfies DailyRankPage);
  }),

  statistics_numeric_weekly_report: withOwnRole(({ world, role }) => ok(weeklyGrowth(world, role))),
  statistics_goods_income_weekly_report: withOwnRole(({ world, role }) =>
    ok({ items: weeklyIncome(world, role) }),
  ),
  statistics_challenge_weekly_report: withOwnRole(({ world, role }) => ok(weeklyPlay(world, role))),
  statistics_weekly_report_summary: withOwnRole(({ world, role }) =>
    ok(weeklySummary(world, role)),
  ),
};
