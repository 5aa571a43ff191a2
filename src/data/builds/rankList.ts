import { useQuery } from '@tanstack/react-query';

import { BDRankColumn, petRankRate, PlayOptions, PlayType } from '@/core/enums/buildRank';
import { Career, CAREER_ALL } from '@/core/enums/career';
import type { RankExtra, RankRow } from '@/core/records/builds';
import { IContentInfoType } from '@/data/social/contentInfoType';
import { needReply } from '@/data/timeline/pages';

import { BDRANK_SORT_OPTION, getBDRankList } from './commands';
import { getPlayTypeFromTags, readExtra } from './content';
import { rankedPosts } from './queries';
import { playTypeToExtraText } from './rankTexts';

/** -1 in a field stands for all. */
export interface RankFilter {
  career: number;
  level: number;
  playType: PlayType;
}

const { BD, MIJI, PET, PET_SKILL, LGem, NGem } = BDRankColumn;

const EVERYTHING: RankFilter = { career: CAREER_ALL, level: -1, playType: PlayType.ALL };
/** From this paragon level on, the builds ranking opens on the rifts. */
const RIFT_GOD_LEVEL = 800;
const ROWS = 10;
/** Pets are ranked by career only: this many rows hold the rankings of all careers. */
const ROWS_TO_MERGE = 210;

export const hasCareerFilter = (column: BDRankColumn) => column !== LGem && column !== NGem;
export const hasPlayTypeFilter = (column: BDRankColumn) => column === BD || column === MIJI;

export function defaultRankFilter(
  column: BDRankColumn,
  role?: { careerId?: number; godLv?: number },
): RankFilter {
  if (!hasCareerFilter(column) || !role) return EVERYTHING;
  const playsRifts = column === BD && (role.godLv ?? 0) >= RIFT_GOD_LEVEL;
  return {
    ...EVERYTHING,
    career: role.careerId || CAREER_ALL,
    playType: playsRifts ? PlayType.TIAOZHANMIJING_NEW : PlayType.ALL,
  };
}

const isMerged = (column: BDRankColumn, { career }: RankFilter) =>
  (column === PET || column === PET_SKILL) && career === CAREER_ALL;

const tag = (kind: string, id: number) => `TAGS-${kind}-${id === -1 ? 'ALL' : id}`;

function filterToTags(filter: RankFilter, column: BDRankColumn): string[] {
  if (isMerged(column, filter)) return [];
  const { career, level, playType } = hasCareerFilter(column) ? filter : EVERYTHING;
  return [tag('CAREER', career), tag('LV', level), tag('PLAYTYPE', playType)];
}

/** A count; for pets their share in hundredths of a percent. */
export const scoreOf = (row: RankRow) => Number(row.config_server?.bd_rank_save_action) || 0;

export const playTypeOf = (row: RankRow) => Number(getPlayTypeFromTags(row.tags ?? []));

/** A row that is new to the board counts as coming from the first place below it. */
const PLACE_BELOW_BOARD = ROWS + 1;

/** Places lost since the last update: below 0 is a rise. */
export function trendOf({ config_server }: RankRow) {
  const now = Number(config_server?.rank_now_rank) || 0;
  const last = Number(config_server?.rank_last_rank) || 0;
  return last === -1 ? now - PLACE_BELOW_BOARD : Math.max(now, 0) - Math.max(last, 0);
}

function numberByPlayType(rows: RankRow[]): RankRow[] {
  const counts = new Map<number, number>([
    [PlayType.TIAOZHANMIJING_NEW, 0],
    [PlayType.TIAOZHANMIJING_ZAIE, 0],
    [PlayType.SHENGJIZHANGE_NEW, 0],
  ]);
  return rows.map((row) => {
    const playTypeIndex = counts.get(playTypeOf(row));
    if (playTypeIndex === undefined) return row;
    counts.set(playTypeOf(row), playTypeIndex + 1);
    return { ...row, playTypeIndex };
  });
}

/** Adds a build's play type as topics. Cards skip the first topic, which is a career elsewhere. */
function withPlayLabels(row: RankRow): RankRow {
  const extra = readExtra<RankExtra>(row);
  const option = PlayOptions.find(({ id }) => id === extra.playType);
  const labels = option ? [option.text, playTypeToExtraText(option.id)].filter(Boolean) : [];
  const contentInfo = ['', ...labels].map((text) => ({ type: IContentInfoType.TOPIC, text }));
  return { ...row, extra: JSON.stringify({ ...extra, contentInfo }) };
}

/** Each group's first row with the sum of the group, in the order in which the groups first appear. */
function sumBy(
  rows: RankRow[],
  groupOf: (extra: Partial<RankExtra>) => string,
  valueOf: (row: RankRow) => number,
) {
  const groups = new Map<string, { row: RankRow; sum: number }>();
  for (const row of rows) {
    const key = groupOf(readExtra<RankExtra>(row));
    const group = groups.get(key) ?? { row, sum: 0 };
    group.sum += valueOf(row);
    groups.set(key, group);
  }
  return [...groups.values()];
}

/** The places in the first row's own ranking are left out. */
const withScore = (row: RankRow, score: string | number): RankRow => ({
  ...row,
  config_server: { bd_rank_save_action: score },
});

function careerWeight({ tags }: RankRow) {
  const careerTag = tags?.find((one) => one.includes('TAGS-CAREER') && one !== 'TAGS-CAREER-ALL');
  return petRankRate[careerTag?.split('-').at(-1) ?? Career.CAREER_HOLGARTH] ?? 0;
}

const mergePets = (rows: RankRow[]) =>
  sumBy(
    rows,
    ({ petId, petTag }) => `${petId} ${petTag}`,
    (row) => scoreOf(row) * careerWeight(row),
  ).map(({ row, sum }) => withScore(row, sum.toFixed(2)));

const mergeFeatures = (rows: RankRow[]) =>
  sumBy(rows, ({ id }) => String(id), scoreOf)
    .sort((a, b) => b.sum - a.sum)
    .map(({ row, sum }) => withScore(row, sum));

/** Turns the service's rows into the rows that a column shows. */
export function reworkRankRows(rows: RankRow[], column: BDRankColumn, filter: RankFilter) {
  if (isMerged(column, filter)) return column === PET ? mergePets(rows) : mergeFeatures(rows);
  const isMixed = hasPlayTypeFilter(column) && filter.playType === PlayType.ALL;
  const numbered = isMixed ? numberByPlayType(rows) : rows;
  return column === BD ? numbered.map(withPlayLabels) : numbered;
}

export function useRankList(column: BDRankColumn, filter: RankFilter) {
  const sort = BDRANK_SORT_OPTION.save_action;
  return useQuery({
    queryKey: ['rankList', column, sort, filter],
    queryFn: async () => {
      const reply = await getBDRankList({
        column,
        sort,
        tags: filterToTags(filter, column),
        playType: filter.playType,
        cursor: 0,
        limit: isMerged(column, filter) ? ROWS_TO_MERGE : ROWS,
      });
      return reworkRankRows(rankedPosts(needReply(reply)), column, filter);
    },
  });
}
