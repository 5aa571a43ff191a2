import { useQuery } from '@tanstack/react-query';

import { queryClient } from '@/core/queries';
import type { BdActPersonInfo } from '@/core/records/contest';
import { acceptedRecord } from '@/core/replyData';

import { getPersonInfo } from './commands';

const queryKey = ['contestPerson'];

/** The player's own state in the contest. */
export const useContestPerson = () =>
  useQuery({ queryKey, queryFn: () => getPersonInfo().then(acceptedRecord) });

export const refreshPerson = () => queryClient.invalidateQueries({ queryKey });

/** Counts a picture that was made; the server's own count replaces this one. */
export function countPicture(): Promise<void> {
  queryClient.setQueryData<BdActPersonInfo>(
    queryKey,
    (info) => info && { ...info, residueImgTimes: Math.max(0, (info.residueImgTimes ?? 0) - 1) },
  );
  return refreshPerson();
}
