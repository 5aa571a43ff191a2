import { ECode } from '@/core/enums/replyCode';
import type { ServerReply } from '@/core/records/serverReply';
import type { ActRewardGroup, ClaimResult } from '@/core/records/welfare';
import { showToast } from '@/core/toast';
import { errorTips } from '@/data/welfare/errorTips';

/** The groups that a claim granted. A refused or lost claim is toasted and gives undefined. */
export async function sendClaim(
  request: Promise<ServerReply<ClaimResult>>,
  lostText = '领取失败',
): Promise<ActRewardGroup[] | undefined> {
  try {
    const { code, data } = await request;
    if (code === ECode.OK) return data?.rewards ?? [];
    errorTips(code);
  } catch {
    showToast(lostText);
  }
  return undefined;
}
