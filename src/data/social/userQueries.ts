import { useQuery } from '@tanstack/react-query';

import { getSVAndRqUser, getUser } from '@/data/social/commands';

/** How the caller and a player follow each other, and the player's follower count. */
export const useGetUser = (aid: string) =>
  useQuery({ queryKey: ['GetUser', aid], queryFn: () => getUser(aid), enabled: !!aid });

/** The type flags of a player's badge. */
export const useGetSvrUser = (aid: string) =>
  useQuery({
    queryKey: ['useGetSvrUser', aid],
    queryFn: () => getSVAndRqUser(aid),
    enabled: !!aid,
  });
