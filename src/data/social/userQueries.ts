import { useQuery } from '@tanstack/react-query';

import { getSVAndRqUser, getUser } from '@/data/social/commands';
import { RqSocialRelation } from '@/data/social/relation';

export const userKey = (aid: string) => ['GetUser', aid];

/** A player's follow counts, and how the caller and the player follow each other; no relation while it loads. */
export function useGetUser(aid: string) {
  const { data, isPending } = useQuery({
    queryKey: userKey(aid),
    queryFn: () => getUser(aid),
    enabled: !!aid,
  });
  const counts = data?.data;
  return { counts, relation: isPending ? undefined : (counts?.relation ?? RqSocialRelation.NONE) };
}

/** The type flags of a player's badge. */
export const useGetSvrUser = (aid: string) =>
  useQuery({
    queryKey: ['useGetSvrUser', aid],
    queryFn: () => getSVAndRqUser(aid),
    enabled: !!aid,
  });
