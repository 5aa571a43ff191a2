import { useQuery } from '@tanstack/react-query';

import { BD_SORT_TYPE } from '@/core/enums/bdSortType';
import { CAREER_ALL, CareerIdToColumn, type ColumnPrefix } from '@/core/enums/career';
import { CATEGORY } from '@/core/enums/content';
import { CacheKey } from '@/data/social/cacheKey';
import {
  getBDMultiRank,
  getBDRank,
  getBDSerRank,
  getTimeLineByColumn,
} from '@/data/social/commands';
import type { RankPage } from '@/data/social/replies';
import { DEFAULT_PAGESIZE } from '@/data/social/socialApi';
import { needReply, nextCursorOf } from '@/data/timeline/pages';
import { timelineQuery, useTimelinePages } from '@/data/timeline/queries';

const TOP_BUILDS_PAGESIZE = 20;

/** A ranking keeps the place of a post that has been deleted. */
export const rankedPosts = ({ data }: RankPage) =>
  (data ?? []).flatMap((row) => row?.timeline ?? []);

const rankedPage = (reply: RankPage) => ({ items: rankedPosts(reply), next: nextCursorOf(reply) });

/** The top builds of a career. */
export function useBDRank(careerId: number) {
  const queryKey = [CacheKey.GetBDRank, 'bd', String(careerId)];
  const fetchPage = async (cursor: number) =>
    rankedPage(needReply(await getBDRank({ cursor, limit: TOP_BUILDS_PAGESIZE, careerId })));
  return useTimelinePages(timelineQuery(queryKey, fetchPage, { shield: true }));
}

/** The ten best build makers. No screen shows more of them. */
export const useBDSerRank = () =>
  useQuery({
    queryKey: [CacheKey.GetBDSerRank],
    queryFn: async () => {
      const { data } = needReply(await getBDSerRank({ cursor: 0, limit: DEFAULT_PAGESIZE }));
      return (data ?? []).flatMap((row) => row?.user ?? []).slice(0, DEFAULT_PAGESIZE);
    },
  });

const columnOf = (careerId: number, category: string) =>
  CareerIdToColumn(careerId, category.toUpperCase() as ColumnPrefix);

export const timelineByColumnKey = (careerId: number, category: string, option: BD_SORT_TYPE) => [
  CacheKey.GetTimeLineByColumn,
  columnOf(careerId, category),
  String(option),
  category,
];

/** The builds, or contest entries, of one career in one order. Waits while the career is unknown. */
export function useTimelineByColumn(
  careerId: number | undefined,
  category: string = CATEGORY.BD,
  option = BD_SORT_TYPE.LASTEST,
) {
  const career = careerId ?? CAREER_ALL;
  const queryKey = timelineByColumnKey(career, category, option);

  const fetchPage = async (cursor: number) => {
    const column = columnOf(career, category);
    const body = { column, limit: DEFAULT_PAGESIZE, cursor, category, option };
    if (!(option in BD_SORT_TYPE)) return { items: [] };
    if (option >= BD_SORT_TYPE.COMMENT) return rankedPage(needReply(await getBDMultiRank(body)));
    const reply = needReply(await getTimeLineByColumn(body));
    return { items: reply.data ?? [], next: nextCursorOf(reply) };
  };
  const query = timelineQuery(queryKey, fetchPage, { shield: true });
  return useTimelinePages(query, careerId !== undefined);
}
