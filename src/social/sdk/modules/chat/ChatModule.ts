/*
 * Sets up what the chat and mail classes inherit: one push table for their events and a rate limit
 * on three methods. A limited method calls `checkThrottleFunction` before it sends; the check
 * either throws or notes the time. The times live in each instance, so two instances don't limit
 * each other.
 */
import { MainCmd, SocialErrorCode } from '../../codes';
import { SocialRequestError } from '../../errors';
import { makeSdkLogger } from '../../logger';
import { PushModule, type PushTable } from '../SocialModule';

export const InGameChatEvent = {
  CHANNEL_MESSAGE_RECEIVED: 'channel_message_received',
  CHANNEL_UNREAD: 'channel_unread',
  CHANNEL_CHANGED: 'channel_changed',
  BROADCAST: 'broadcast',
  MAIL_RECEIVED: 'mail_received',
  TYPING_STATE_CHANGED: 'typing_state_changed',
  DIVISION_WORLD_CHANNEL_CHANGED: 'division_world_channel_changed',
  RECV_GROUP_NOTIFICATION: 'recv_group_notification',
  MAIL_RECEIVED_V4: 'mail_received_V4',
  AUDIO_CHANGED: 'audio_changed',
  EXTEND_MESSAGE: 'extend_message',
} as const;
export type InGameChatEvent = (typeof InGameChatEvent)[keyof typeof InGameChatEvent];

/**
 * Named fields become listener arguments in this order, so reordering them breaks listeners. Push
 * 142 calls a listener with (`fetchId`, `infos`, `isLast`), while 174 passes the whole payload.
 */
const pushTable: PushTable<InGameChatEvent> = {
  132: ['channel_message_received', 'message'],
  142: ['channel_unread', 'fetchId', 'infos', 'isLast'],
  146: [
    'channel_changed',
    'aid',
    'channelChangeType',
    'channelSummary',
    'originalChannelSummary',
    'changeMembers',
  ],
  174: ['broadcast'],
  178: ['mail_received'],
  186: ['typing_state_changed'],
  218: ['division_world_channel_changed'],
  300: ['recv_group_notification'],
  336: ['mail_received_V4'],
};

const logger = makeSdkLogger('ingamechat');

type ThrottledMethod = 'sendMessage' | 'markReceived' | 'markRead';

/** What all chat and mail commands share: the events and the rate limits on the busiest methods. */
export abstract class ChatModule extends PushModule<InGameChatEvent> {
  /** When each method last ran: messages over all channels, marks for each channel on its own. */
  private throttleFunctionMap = {
    sendMessage: { limitMs: 100, lastTimeTs: new Map<string, number>() },
    markReceived: { limitMs: 10_000, lastTimeTs: new Map<string, number>() },
    markRead: { limitMs: 10_000, lastTimeTs: new Map<string, number>() },
  };

  /**
   * The clock can be passed in, which lets a caller control the time that the limits see.
   */
  constructor(private now: () => number = () => Date.now()) {
    super(MainCmd.IN_GAME_CHAT, pushTable, logger, InGameChatEvent.EXTEND_MESSAGE);
    logger.log('new ingamechat');
  }

  /** Throws when the method ran too recently; otherwise the call counts, even if it fails. */
  protected checkThrottleFunction(method: ThrottledMethod, channelId = ''): void {
    const { limitMs, lastTimeTs } = this.throttleFunctionMap[method];
    const now = this.now();
    // A first call counts from 0, which with the real clock is far beyond any limit.
    const elapsed = now - (lastTimeTs.get(channelId) ?? 0);
    // After a message at 1000, one at 1060 throws (60 < 100) and one at 1100 passes. A negative
    // value means the clock was set back; letting it pass avoids blocking until the old time is
    // reached again.
    if (elapsed >= 0 && elapsed < limitMs) {
      throw new SocialRequestError(
        `TOO_MANY_REQUESTS ${method}`,
        SocialErrorCode.TOO_MANY_REQUESTS,
      );
    }
    // Reached only by calls that pass, so refused ones don't prolong the wait.
    lastTimeTs.set(channelId, now);
  }
}
