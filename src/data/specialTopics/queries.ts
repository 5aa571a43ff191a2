import { useQuery } from '@tanstack/react-query';

import { FOR_EVERYBODY, queryClient } from '@/core/queries';
import type { SpecialPageConfig, SpecialTopicConfig } from '@/core/records/specialTopic';
import { basePost } from '@/core/request';
import { getCommonConfig } from '@/data/config/commands';
import { getTimeLineByColumn } from '@/data/social/commands';
import { DEFAULT_PAGESIZE } from '@/data/social/socialApi';
import { needReply, nextCursorOf } from '@/data/timeline/pages';
import { timelineQuery, useTimelinePages } from '@/data/timeline/queries';

export const SPECIAL_TOPIC_LIST_KEY = 'game_special_topic_home_list';

export const specialConfigListQuery = {
  queryKey: ['SpecialConfigList'],
  queryFn: () => getCommonConfig<{ list?: SpecialTopicConfig[] }>(SPECIAL_TOPIC_LIST_KEY),
};

/** The events with an entry; the list is at `data[SPECIAL_TOPIC_LIST_KEY].list`. */
export const useSpecialConfigList = () => useQuery(specialConfigListQuery);

/** What the page of one event shows. */
export function useSpecialPageConfig<Config extends SpecialPageConfig = SpecialPageConfig>(
  configKey?: string,
) {
  const { data, ...restResState } = useQuery({
    queryKey: ['useSpecialPageConfig', configKey],
    queryFn: () => getCommonConfig<Config>(configKey!),
    enabled: !!configKey,
    meta: FOR_EVERYBODY,
  });
  const config = configKey ? data?.data?.[configKey] : undefined;
  return { config, tags: config?.tags ?? [], restResState };
}

/** The first posts of an event and, as `total`, their number. */
export const useColumnInfo = (category?: string, column?: string) =>
  useQuery({
    queryKey: ['useColumnInfo', category, column],
    queryFn: () =>
      getTimeLineByColumn({
        category: category!,
        column: column!,
        cursor: 0,
        limit: DEFAULT_PAGESIZE,
      }),
    enabled: !!(category || column),
  });

export const refreshColumnInfo = () =>
  queryClient.invalidateQueries({ queryKey: ['useColumnInfo'] });

/** All posts of an event, page by page. */
export function useSpecialColumnList({ category, column }: { category: string; column: string }) {
  const fetchPage = async (cursor: number) => {
    const reply = needReply(
      await getTimeLineByColumn({ column, limit: DEFAULT_PAGESIZE, cursor, category }),
    );
    return { items: reply.data ?? [], next: nextCursorOf(reply) };
  };
  const queryKey = ['useSpecialColumnList', category, column];
  return useTimelinePages(
    timelineQuery(queryKey, fetchPage, { shield: true }),
    !!(category || column),
  );
}

export const getZyzmInviteCode = ({ uid, hid }: { uid: number; hid: string | number }) =>
  basePost<{ code?: string; serverName?: string }>({
    url: 'avatar_get_invite_code',
    data: { uid, hid: Number(hid) },
  });
