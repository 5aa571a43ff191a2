import { useQuery } from '@tanstack/react-query';

import { listOf } from '@/core/listOf';
import { showToastOnce } from '@/core/toast';

import { avatarBuildSnapshot, buildGameSlotInfo, defaultSlotItem } from './commands';

const IN_SPECIAL_PLAY_MODE = 800;

/** What a role wears now, or holds in one of its equipment libraries. */
export const useAvatarBuildSnapshot = (uid: number | undefined, gameIndex?: number) =>
  useQuery({
    queryKey: ['build_snapshot', uid, gameIndex],
    // Reading `signal` lets the cache abort it once the player has chosen something else.
    queryFn: async ({ signal }) => {
      const reply = await avatarBuildSnapshot({ uid: uid!, gameIndex }).catch(() => undefined);
      if (signal.aborted) throw new Error('snapshot no longer wanted');
      if (reply?.code === IN_SPECIAL_PLAY_MODE) {
        showToastOnce('分享失败！请确保游戏角色未处于特殊玩法模式中');
      } else if (!reply?.data) {
        showToastOnce('未获取到配装数据信息');
      }
      if (!reply?.data) throw new Error('no snapshot');
      return reply.data;
    },
    enabled: !!uid,
    // An earlier snapshot would publish what the role no longer wears.
    gcTime: 0,
  });

/** What a role can share: its worn equipment, then its libraries. */
export function useGameSlotInfo(uid: number | undefined) {
  const { data, isFetching, refetch } = useQuery({
    queryKey: ['buildGameSlotInfo', uid ?? ''],
    queryFn: async () => (await buildGameSlotInfo({ uid: uid! }))?.slots ?? null,
    enabled: !!uid,
  });
  return {
    slots: [defaultSlotItem, ...listOf(data)],
    retryIfMissing: () => {
      if (uid && !data && !isFetching) void refetch();
    },
  };
}
