import { useQuery } from '@tanstack/react-query';

import { ECode } from '@/core/enums/replyCode';
import { requiredData } from '@/core/replyData';
import { showToast } from '@/core/toast';

import { getSimpleBuildInfoByBuildId } from './commands';

// A build never changes once it has an id.
const staleTime = Infinity;

/** What the card of a published build shows. */
export const useBuildInfo = (params: { buildid?: string; messageId?: string }) =>
  useQuery({
    queryKey: ['getBuildInfo', params],
    queryFn: async () => {
      const { code, message, data } = await getSimpleBuildInfoByBuildId(params).catch((error) => {
        showToast('获取配装分享失败');
        throw error;
      });
      if (code === ECode.OK && data) return data;
      showToast('数据走丢了');
      throw new Error(message);
    },
    enabled: !!params.buildid && !!params.messageId,
    staleTime,
  });

/** The same for a snapshot, which has no post yet. */
export const useSnapshotBuildInfo = (buildid?: string) =>
  useQuery({
    queryKey: ['getBuildInfo', { buildid }],
    queryFn: () => getSimpleBuildInfoByBuildId({ buildid }).then(requiredData),
    enabled: !!buildid,
    staleTime,
  });
