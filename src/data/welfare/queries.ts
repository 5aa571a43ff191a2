import { keepPreviousData, skipToken, useQuery } from '@tanstack/react-query';

import type { ServerReply } from '@/core/records/serverReply';
import { acceptedData, acceptedRecord, optionalData } from '@/core/replyData';
import {
  fetchCheckInInfo,
  fetchInviteInfo,
  getGameActList,
  getGameRewards,
  getPlayRewardSettings,
  getWeekShareInfo,
} from '@/data/welfare/commands';

/**
 * The month before stays on screen while another loads. Each new day loads it again, or a tab left open overnight
 * would offer today as a missed day.
 */
export const useCheckInMonth = (year: number, month: number, today: string) =>
  useQuery({
    queryKey: ['checkIn', year, month, today],
    queryFn: () => fetchCheckInInfo({ year, month }).then(acceptedRecord),
    placeholderData: keepPreviousData,
  });

export const useWeekShare = () =>
  useQuery({
    queryKey: ['weekShare'],
    queryFn: () => getWeekShareInfo().then(optionalData),
  });

export const useInviteInfo = (appuid?: number) =>
  useQuery({
    queryKey: ['inviteInfo', appuid],
    queryFn: () => fetchInviteInfo().then(acceptedRecord),
  });

function useRoleQuery<Data>(
  name: string,
  command: (body: { uid: number }) => Promise<ServerReply<Data>>,
  uid?: number,
  options?: { gcTime: number },
) {
  const query = useQuery({
    queryKey: [name, uid],
    queryFn: uid ? () => command({ uid }).then(acceptedData) : skipToken,
    ...options,
  });
  return { ...query, refresh: () => void (uid && query.refetch()) };
}

export const useGameActList = (uid?: number) => useRoleQuery('getGameActList', getGameActList, uid);

export const useGameRewards = (uid?: number) => useRoleQuery('getGameRewards', getGameRewards, uid);

/** Not kept after the sheet closes: an outdated list could be saved over the newer one. */
export const usePlayRewardSettings = (uid?: number) =>
  useRoleQuery('getPlayRewardSettings', getPlayRewardSettings, uid, { gcTime: 0 });
