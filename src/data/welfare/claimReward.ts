import { useMutationState } from '@tanstack/react-query';

import { AccountChanged, getActiveAccount } from '@/core/activeLogin';
import { ECode } from '@/core/enums/replyCode';
import { isUnreachable } from '@/core/isUnreachable';
import { listOf } from '@/core/listOf';
import { queryClient } from '@/core/queries';
import type { ServerReply } from '@/core/records/serverReply';
import type { ActRewardGroup, ClaimResult } from '@/core/records/welfare';
import { showToast } from '@/core/toast';
import { errorTips } from '@/data/welfare/errorTips';

/** Names the account too: a claim stays known over a logout, or it could be sent twice. */
const claimKey = () => ['claim', getActiveAccount()];
/** The first parts of the keys of all queries with a balance, a limit or something to claim. */
const CHANGED_BY_CLAIMS: unknown[] = ['checkIn', 'weekShare', 'contestPerson'];
/**
 * The waits before each reload after a lost connection, since the server may still be booking. It refuses to grant a day
 * twice, but would sell the same goods again, so those stay busy for a minute.
 */
const CLAIM_WAITS_MS = [2000];
const PURCHASE_WAITS_MS = [2000, 8000, 50_000];

interface Claim {
  /** Names the day, tier or goods. */
  key: string;
  send: () => Promise<ServerReply<ClaimResult>>;
  /** Gets the groups that were granted. */
  onAccepted: (rewards: ActRewardGroup[]) => unknown;
  /** Shown when no reply came. */
  lostText?: string;
  /** Shown for every refusal, in place of the reason. */
  refusedText?: string;
  isPurchase?: boolean;
}

async function claim({
  send,
  onAccepted,
  lostText = '领取失败',
  refusedText,
  isPurchase,
}: Omit<Claim, 'key'>) {
  let waits = [0];
  try {
    const { code, data } = await send();
    if (code === ECode.OK) onAccepted(listOf(data?.rewards));
    else if (refusedText) showToast(refusedText);
    else errorTips(code);
  } catch (error) {
    // The player may log out because no reply comes: then too, the server may still be booking.
    const hasLeft = error instanceof AccountChanged;
    if (!hasLeft) showToast(lostText);
    if (hasLeft || isUnreachable(error)) waits = isPurchase ? PURCHASE_WAITS_MS : CLAIM_WAITS_MS;
  }
  for (const wait of waits) {
    await new Promise((resolve) => setTimeout(resolve, wait));
    await queryClient.invalidateQueries({
      predicate: ({ queryKey }) => CHANGED_BY_CLAIMS.includes(queryKey[0]),
      // Also what no screen shows now: a player who comes back would be offered lost goods by the old limit.
      refetchType: 'all',
    });
  }
}

/**
 * Sends a claim or a purchase and says how it went. The server may have booked one that failed here, so the balance,
 * the limits and the days are reloaded whatever the outcome. Until then the same claim is not sent again.
 */
export function claimReward({ key, ...rest }: Claim): void {
  const mutationKey = [...claimKey(), key];
  if (queryClient.isMutating({ mutationKey })) return;
  const mutation = { mutationKey, mutationFn: () => claim(rest) };
  void queryClient.getMutationCache().build(queryClient, mutation).execute(undefined);
}

/** The keys of the claims that are under way, on any screen. */
export const useRunningClaims = () =>
  useMutationState({
    filters: { mutationKey: claimKey(), status: 'pending' },
    select: ({ options }) => options.mutationKey?.at(-1),
  });
