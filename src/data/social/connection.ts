import { BUS_EVENT_BACK, EventBus } from '@/core/eventBus';
import { log } from '@/core/log';
import { createTurns } from '@/core/turns';
import { within } from '@/core/within';
import { SdkResult } from '@/social/sdk/codes';
import { zelkorSDK } from '@/social/zelkorSDK';
import { setInitialized } from '@/store/slices/runtime';
import { store } from '@/store/store';

/** The start screen must not wait for a socket that neither opens nor fails. */
const CONNECT_WAIT_MS = 6000;
const KNOCK_AGAIN_MS = 5000;

const inTurn = createTurns();
let latestToken = '';
let stopKnocking: (() => void) | undefined;
let reopening: Promise<void> | undefined;

async function disconnect(): Promise<void> {
  try {
    await zelkorSDK.disconnect();
    log.info('zelkorSDK.disconnect');
  } catch {
    log.info('//');
  }
}

/** The app starts even if the service is unreachable, and keeps retrying. */
async function connectOrKnock(token: string): Promise<void> {
  stopKnocking?.();
  try {
    if ((await within(CONNECT_WAIT_MS, zelkorSDK.connect())) === SdkResult.SUCCESS) {
      log.info('zelkorSDK.connect 成功');
      EventBus.emit(BUS_EVENT_BACK);
      return;
    }
  } catch (error) {
    log.info('zelkorSDK.connect', error);
  }
  stopKnocking?.();
  stopKnocking = zelkorSDK.clock.after(KNOCK_AGAIN_MS, () => {
    const isWanted = token === latestToken && zelkorSDK.token === token;
    if (isWanted && !zelkorSDK.client?.isConnected()) void connectOrKnock(token);
  });
}

/**
 * Connects to the social service with a token, after closing the previous connection. Connects run in sequence and
 * superseded ones are skipped, so the last login's connection wins.
 */
export function connectSocial(token: string): Promise<void> {
  latestToken = token;
  stopKnocking?.();
  return inTurn(async () => {
    if (token !== latestToken) return;
    if (zelkorSDK.token) await disconnect();
    zelkorSDK.setup(token);
    await connectOrKnock(token);
    store.dispatch(setInitialized(true));
  });
}

/**
 * Ends the connection of a login that the service no longer accepts. Nothing reopens it: the next login has its own.
 */
export function leaveRefusedLogin(): void {
  latestToken = '';
  zelkorSDK.disconnect().catch(() => {});
}

const reopen = () =>
  inTurn(async () => {
    const { client, token } = zelkorSDK;
    if (!client || token !== latestToken || client.isOpen()) return;
    // A disconnect would end the stream, and with it the pushes that wait for this login.
    if (client.isConnected()) await within(CONNECT_WAIT_MS, client.reconnectNow()).catch(() => {});
    else await connectOrKnock(token);
  });

/**
 * Waits for a pending connection, or reconnects at once. The client's own backoff is too slow for a user who has just
 * pressed a button.
 */
export async function ensureSocial(): Promise<void> {
  if (zelkorSDK.client?.isOpen()) return;
  reopening ??= reopen().finally(() => {
    reopening = undefined;
  });
  await reopening;
}
