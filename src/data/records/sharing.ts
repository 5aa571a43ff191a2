import { useMutation, useQuery } from '@tanstack/react-query';

import { queryClient } from '@/core/queries';
import type { DailyRankSwitch } from '@/core/records/sharing';
import { acceptedData } from '@/core/replyData';
import { basePost } from '@/core/request';

const queryKey = ['getDailyRankSwitch'];

export const NOTHING_SHARED: DailyRankSwitch = {
  dailyReport: 0,
  fuben: 0,
  equipment: 0,
  hellfire: 0,
  warSong: 0,
  uids: [],
};

const getDailyRankSwitch = () =>
  basePost<DailyRankSwitch | null>({ url: 'privacy_daily_report_rank_switch' });

const setDailyRankSwitch = (data: DailyRankSwitch) =>
  basePost({ url: 'privacy_set_daily_report_rank_switch', data });

/** What the account shares with the daily boards. A refusal is an error, so that it never reads as "off". */
export function useDailyRankSwitch({ enabled = true } = {}) {
  return useQuery({
    queryKey,
    enabled,
    queryFn: async () => acceptedData(await getDailyRankSwitch()) ?? NOTHING_SHARED,
  });
}

/** Saves a whole record, and rejects unless the server took it. */
export function useSetDailyRankSwitch() {
  return useMutation({
    mutationFn: (record: DailyRankSwitch) => setDailyRankSwitch(record).then(acceptedData),
    // The next change builds on this one, also while the refetch is slow or fails.
    onSuccess: (_, record) => {
      queryClient.setQueryData<DailyRankSwitch>(queryKey, (known) => known && record);
    },
    // After a failure too: a request whose reply was lost may have arrived.
    onSettled: () => {
      void queryClient.invalidateQueries({ queryKey });
      void queryClient.invalidateQueries({ queryKey: ['getDailyChallengeRank'] });
    },
  });
}
