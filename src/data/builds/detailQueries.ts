import { useQuery, type QueryKey } from '@tanstack/react-query';
import { useState } from 'react';

import type { ServerReply } from '@/core/records/serverReply';
import { requiredData } from '@/core/replyData';

import { getBuildInfoSkills, getDetailBuildInfo } from './commands';

/** A query that waits for `request`. A later `request` asks again only if nothing has arrived. */
function useOnDemand<Data>(
  queryKey: QueryKey,
  send: () => Promise<ServerReply<Data>>,
  isPossible: boolean,
) {
  const [isWanted, setWanted] = useState(false);
  const { data, isError, isFetching, refetch } = useQuery({
    queryKey,
    queryFn: () => send().then(requiredData),
    enabled: isPossible && isWanted,
  });
  const request = () => {
    setWanted(true);
    if (isPossible && !data && !isFetching) void refetch();
  };
  return { data, isError: isError && !data, isLoading: isFetching && !data, request };
}

/** A build's items with all that their cards show. */
export const useBuildDetail = (params: { buildid?: string; messageId?: string }) =>
  useOnDemand(['getDetailBuildInfo', params], () => getDetailBuildInfo(params), !!params.buildid);

/** The same for its skills. */
export const useBuildSkills = (params: { buildid?: string }) =>
  useOnDemand(['getBuildInfoSkills', params], () => getBuildInfoSkills(params), !!params.buildid);
