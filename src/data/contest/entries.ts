import { useQuery } from '@tanstack/react-query';

import { ECode } from '@/core/enums/replyCode';
import { listOf } from '@/core/listOf';
import { queryClient } from '@/core/queries';
import type { BdActBestItem } from '@/core/records/contest';
import type { TimelineItem } from '@/core/records/social';
import { getCommonConfig } from '@/data/config/commands';
import { CacheKey } from '@/data/social/cacheKey';
import { deleteLikeMessage, getTimeLine, postLikeMessage } from '@/data/social/commands';
import { needReply } from '@/data/timeline/pages';
import { changePostEverywhere, postKey } from '@/data/timeline/patch';

const BEST_KEY = 'act_bdcompetition_best';
const ENTRY = 'entry';

/** The entries that the organisers have announced; none before the results are out. */
export const useBestItems = (contestId: string) =>
  useQuery({
    queryKey: [contestId],
    queryFn: async () => {
      const { code, data } = await getCommonConfig<{ datas?: BdActBestItem[] }>(BEST_KEY);
      if (code !== ECode.OK) throw new Error(`${BEST_KEY} refused`);
      return listOf(data?.[BEST_KEY]?.datas);
    },
  });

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

async function sendLike({ message_id, liked }: TimelineItem) {
  if (liked) return !!(await deleteLikeMessage({ message_id }))?.data?.deleted;
  return !!(await postLikeMessage({ message_id }))?.data?.like_message_id;
}

/** Likes an entry or takes the like back, wherever it is cached. A failure changes nothing. */
export async function toggleLike(entry: TimelineItem): Promise<void> {
  if (!(await sendLike(entry).catch(() => false))) return;
  const liked = !entry.liked;
  const change = { liked, like_count: Math.max(0, (entry.like_count ?? 0) + (liked ? 1 : -1)) };
  changePostEverywhere(entry.message_id, () => change);
}
