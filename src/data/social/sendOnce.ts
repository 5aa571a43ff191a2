import { AccountChanged, insteadOfFailure } from '@/core/activeLogin';
import { isUnreachable } from '@/core/isUnreachable';
import { SocialErrorCode } from '@/social/sdk/codes';

/** How far the phone's clock may be ahead of the service's. Any more, and an older twin passes for the draft. */
const CLOCK_SKEW_MS = 30_000;
/** Later, the same words are a new entry, such as a daily greeting. */
const RETRY_WITHIN_MS = 60 * 60_000;

/** When each draft was first sent without getting a reply. */
const unansweredSince = new Map<string, number>();
/** Entries that belong to an earlier send: a player may well write the same words twice. */
const accountedFor = new Set<string>();

const codeOf = (error: unknown) => (error as { code?: number } | undefined)?.code;

const isUnanswered = (error: unknown) =>
  isUnreachable(error) ||
  error instanceof AccountChanged ||
  codeOf(error) === SocialErrorCode.REQUEST_TIMEOUT;

/** The service refuses what was done before, such as a second deletion. */
export const isDoneBefore = (error: unknown) => codeOf(error) === SocialErrorCode.BAD_REQUEST;

/**
 * Repeats a request that timed out. The service may have carried out the first one all the same; it then refuses the
 * second as done before, which is a success.
 */
export const sendAgainIfLate = (send: () => Promise<unknown>): Promise<unknown> =>
  send().catch((error: unknown) => {
    if (codeOf(error) !== SocialErrorCode.REQUEST_TIMEOUT) throw error;
    return send().catch((refusal: unknown) => {
      if (!isDoneBefore(refusal)) throw refusal;
      return true;
    });
  });

interface Sending {
  /** The same for every retry of one draft by one author. */
  key: string;
  /** Resolves to the new entry's id, or to nothing when the service took none. */
  send: () => Promise<string | undefined>;
  /** The author's newest entries that look like the draft. */
  findCopies: () => Promise<{ id: string; ts: number }[]>;
}

/**
 * Sends a draft and resolves to its id. A send that timed out may have arrived all the same, so its retry first looks
 * for it; if that look-up fails, it sends.
 */
export async function sendOnce({ key, send, findCopies }: Sending) {
  const since = unansweredSince.get(key);
  const isRetry = since !== undefined && Date.now() - since < RETRY_WITHIN_MS;
  const startedAt = isRetry ? since : Date.now();
  const copies = isRetry ? await findCopies().catch(insteadOfFailure([])) : [];
  const arrived = copies.find(
    ({ id, ts }) => ts > startedAt - CLOCK_SKEW_MS && !accountedFor.has(id),
  );
  try {
    const id = arrived?.id ?? (await send());
    if (!id) return undefined;
    unansweredSince.delete(key);
    accountedFor.add(id);
    return id;
  } catch (error) {
    if (isUnanswered(error)) unansweredSince.set(key, startedAt);
    throw error;
  }
}
