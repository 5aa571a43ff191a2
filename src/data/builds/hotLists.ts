import { useQuery } from '@tanstack/react-query';

import { listOf } from '@/core/listOf';
import { joinPages } from '@/core/pagedRows';
import type { TimelineItem } from '@/core/records/social';
import { getTimeLine } from '@/data/social/commands';

import { bdrankGetHot, petRankGetHot } from './commands';

type Id = string | number;

async function loadHotBuilds(column: string, id: Id): Promise<TimelineItem[]> {
  const { bds } = (await bdrankGetHot({ column, id })) ?? {};
  const refs = joinPages([listOf(bds)], ({ message_id }) => message_id);
  const results = await Promise.allSettled(
    refs.map(async ({ message_id, useCount = 0 }) => {
      const post = await getTimeLine({ message_id });
      return post?.message_id ? [{ ...post, config_server: { rank_score: useCount } }] : [];
    }),
  );
  // One missing post is left out; when all fail, the list has failed.
  if (refs.length && results.every(({ status }) => status === 'rejected')) {
    throw new Error('no hot build could be loaded');
  }
  return results.flatMap((result) => (result.status === 'fulfilled' ? result.value : []));
}

/** The builds that use a ranked item the most, in the server's order. Their `rank_score` is the count. */
export const useHotBuilds = (column?: string, id?: Id) =>
  useQuery({
    queryKey: ['build_bdrank_get_hot_by_item', column, id],
    queryFn: () => loadHotBuilds(column!, id!),
    enabled: !!column && id !== undefined,
  });

/** The most used combinations that hold a pet feature. */
export const useHotFeatureGroups = (id?: Id, career?: number) =>
  useQuery({
    queryKey: ['build_bdrank_get_hot_featuregroup_by_feature', id, career],
    queryFn: async () => {
      const { featureGroups } = (await petRankGetHot({ id: id!, career })) ?? {};
      return (featureGroups ?? [])
        .filter(Boolean)
        .map((group) => ({ ...group, features: listOf(group.features) }));
    },
    enabled: id !== undefined,
  });
