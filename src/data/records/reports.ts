import { useQuery } from '@tanstack/react-query';

import { useCursorPages } from '@/core/queries';
import type {
  DailyChallengeReport,
  DailyNumericReport,
  Equipment3And4Page,
  GemDropSeries,
  LegendModuleCount,
  LegendModuleRecordPage,
  TodayDropNum,
  WeeklyChallengeReport,
  WeeklyIncomeItem,
  WeeklyNumericReport,
  WeeklyReportSummary,
} from '@/core/records/reports';
import { basePost } from '@/core/request';

import { forBoth, roleRequest } from './useRoleQuery';

export interface ReportRole {
  uid?: number;
  /** The role's owner; sent only when it is given. */
  appuid?: number;
}

const request = <Data>(command: string, { uid, appuid }: ReportRole, params?: object) =>
  roleRequest<Data>(
    forBoth(command),
    { roleId: uid, appuid, type: appuid ? 'other' : 'my' },
    params,
  );

/** `data` is null when the server has nothing to report; a refusal is `isError`. */
function useReport<Data>(command: string, role: ReportRole, enabled = !!role.uid) {
  const { queryKey, fetch } = request<Data>(command, role);
  return useQuery({ queryKey, queryFn: () => fetch(), enabled });
}

const GEM_COMMANDS = { gem: 'statistics_normal_gems', legend: 'statistics_legend_gems' };
export type GemType = keyof typeof GEM_COMMANDS;

export const useGemDrops = (gemType: GemType, role: ReportRole) =>
  useReport<GemDropSeries>(GEM_COMMANDS[gemType], role, true);

export const useLegendModules = (role: ReportRole, enabled: boolean) =>
  useReport<{ items?: LegendModuleCount[] | null }>(
    'statistics_today_legend_gem_num_diff_module',
    role,
    enabled && !!role.uid,
  );

export const KEYSTONE_MODULE = 1;
export const ALL_KEYSTONES = -1;

/** The rewards taken from one source of legendary gems. Only key stones have a `kind`. */
export function useGetLegendModuleList(role: ReportRole, moduleId: number, kind?: number) {
  const { queryKey, fetch } = request<LegendModuleRecordPage>(
    'statistics_legend_gem_records_with_module',
    role,
    { moduleId, kind, limit: moduleId === KEYSTONE_MODULE ? 120 : 10 },
  );
  return useCursorPages({
    cacheKey: queryKey,
    fetcher: (cursor) => fetch({ cursor }),
    rowsOf: (page) => page?.records,
    cursorOf: (page) => page?.nextCursor,
    enabled: !!role.uid,
  });
}

export function useGet3And4EquipmentList(role: ReportRole) {
  const { queryKey, fetch } = request<Equipment3And4Page>('statistics_3and4inv', role, {
    limit: 10,
  });
  return useCursorPages({
    cacheKey: queryKey,
    fetcher: (cursor) => fetch({ cursor }),
    rowsOf: (page) => page?.rows,
    cursorOf: (page) => page?.nextCursor,
    idOf: (row) => row.id,
    enabled: !!role.uid,
    // Each visit presents what is new by the server's marks, so it must not start from an earlier visit's.
    gcTime: 0,
  });
}

/** Marks items as seen. If that fails, they are presented again at the next visit. */
export const batchSet3And4EquipmentRedDot = (data: { uid?: number; ids: string[] }) =>
  basePost({ url: 'statistics_3and4inv_item_reddot_set', data }).catch(() => undefined);

export const useDailyReport = ({ uid, appuid }: ReportRole) => ({
  gains: useReport<DailyNumericReport>('statistics_numeric_daily_report', { uid }),
  play: useReport<DailyChallengeReport>('statistics_daily_report', { uid }),
  drops: useReport<TodayDropNum>('statistics_today_normal_gem_num', { uid, appuid }),
});

export const useWeeklyReport = (uid?: number) => ({
  growth: useReport<WeeklyNumericReport>('statistics_numeric_weekly_report', { uid }),
  income: useReport<{ items?: WeeklyIncomeItem[] | null }>(
    'statistics_goods_income_weekly_report',
    { uid },
  ),
  play: useReport<WeeklyChallengeReport>('statistics_challenge_weekly_report', { uid }),
  summary: useReport<WeeklyReportSummary>('statistics_weekly_report_summary', { uid }),
});
