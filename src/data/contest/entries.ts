import { useQuery } from '@tanstack/react-query';

import { ECode } from '@/core/enums/replyCode';
import { listOf } from '@/core/listOf';
import { queryClient } from '@/core/queries';
import type { BdActBestItem } from '@/core/records/contest';
import { getCommonConfig } from '@/data/config/commands';
import { CacheKey } from '@/data/social/cacheKey';
import { getTimeLine } from '@/data/social/commands';
import { needReply } from '@/data/timeline/pages';
import { postKey } from '@/data/timeline/patch';

const BEST_KEY = 'act_bdcompetition_best';
const ENTRY = 'entry';

/** The entries that the organisers have announced; none before the results are out. */
export const useBestItems = () =>
  useQuery({
    queryKey: [BEST_KEY],
    queryFn: async () => {
      const { code, data } = await getCommonConfig<{ datas?: BdActBestItem[] }>(BEST_KEY);
      if (code !== ECode.OK) throw new Error(`${BEST_KEY} refused`);
      return listOf(data?.[BEST_KEY]?.datas);
    },
  });

/** What the organisers say about an entry, if it is one of the best. */
export const useBestComment = (messageId: string) =>
  useBestItems().data?.find(({ _id, comment }) => comment && _id === messageId)?.comment;

/** Apart from the copy of its detail screen, whose request also asks for the player's relation to the author. */
export const useEntry = (message_id: string) =>
  useQuery({
    queryKey: [...postKey(message_id), ENTRY],
    queryFn: async () => needReply(await getTimeLine({ message_id })),
  });

export const refreshEntries = () =>
  queryClient.invalidateQueries({
    queryKey: [CacheKey.GetTimeLine],
    predicate: ({ queryKey }) => queryKey.at(-1) === ENTRY,
  });
