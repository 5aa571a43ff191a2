import { useQuery } from '@tanstack/react-query';

import { ECode } from '@/core/enums/replyCode';
import type { LatestRole } from '@/core/records/roleData';
import { basePost } from '@/core/request';

const getSimpleRoleData = (player: { appuid: number }) =>
  basePost<LatestRole>({ url: 'avatar_other_latest_role', data: player });

/** The role that a player played last; null for a player without one. */
export const useLatestRole = (appuid?: number) =>
  useQuery({
    queryKey: ['avatar_other_latest_role', appuid],
    queryFn: async () => {
      const { code, data } = await getSimpleRoleData({ appuid: appuid! });
      return (code === ECode.OK && data) || null;
    },
    enabled: !!appuid,
  });
