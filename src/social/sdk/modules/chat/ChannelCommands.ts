/*
 * Opens, lists and changes chat channels, and sends and marks the messages in them. Sending a
 * message and marking one first pass the rate limit inherited from `ChatModule`, then go out as a
 * command. A private message takes a longer path: it searches the channel list page by page, opens
 * a channel when none is found, and then goes through `sendMessage` like any other.
 */
import { MailCommands } from './MailCommands';

interface Channel {
  channelId: string;
  /** The members' ids. */
  uids?: string[];
}

interface MessageOptions {
  pushDisable?: boolean;
  pushTitle?: string;
  pushContent?: string;
  pushExtra?: string;
  atAids?: string[];
  atAll?: boolean;
  extra?: unknown;
}

interface ChannelMessage extends MessageOptions {
  channelId: string;
  message: unknown;
  messageType?: number;
}

interface NewChannelOptions {
  feedback?: unknown;
  detail?: unknown;
  groupNeedApply?: boolean;
  groupUserConsentRequire?: boolean;
  groupBlockState?: unknown;
}

/** Chat channels and their messages. */
export abstract class ChannelCommands extends MailCommands {
  /**
   * Shares command 49 with `createChannel`, but names an existing channel and fixes `p2p` to
   * false. The named fields follow the spread, so they override `options`; even an undefined
   * `targets` does.
   */
  enterChannel(channelId: string, targets?: string[], options: object = {}) {
    return this.send(49, { ...options, channelInfo: { channelId }, targets, p2p: false });
  }

  /**
   * A single id is wrapped into a list, so 'a' and ['a'] give the same request.
   */
  createChannel(
    p2p: boolean,
    targets: string | string[],
    channelName = '',
    options: NewChannelOptions = {},
  ) {
    return this.send<{ channelInfo: Channel }>(49, {
      targets: typeof targets === 'string' ? [targets] : targets,
      p2p,
      channelName,
      feedback: options.feedback,
      detail: options.detail,
      extra: {
        group_need_apply: options.groupNeedApply,
        group_user_consent_require: options.groupUserConsentRequire,
        group_block_state: options.groupBlockState,
      },
    });
  }

  updateChannelName(channelId: string, channelName: string) {
    return this.send(159, { channelId, channelName });
  }

  /**
   * Rejects when the reply has no payload, since `channelInfo` is read from it.
   */
  async updateChannelInfo(channelId: string, channelConfig?: unknown, pushStatus?: unknown) {
    const payload = { aid: this.aid, channelId, channelConfig, pushStatus };
    return (await this.ask<{ channelInfo: Channel }>(161, payload)).channelInfo;
  }

  kickMember(channelId: string, targets: string[]) {
    return this.send(115, { aid: this.aid, channelId, targets });
  }

  getChannelList(cursor = 0, limit = 20) {
    return this.send<{ channelInfo?: Channel[]; nextCursor?: number }>(53, {
      aid: this.aid,
      cursor,
      limit,
    });
  }

  getChannelInfo(channelId: string, options: object = {}) {
    return this.send(61, { ...options, channelId, aid: this.aid });
  }

  /**
   * Uses the same command as `getUnreadChannelMessage`; only the missing `ts` sets the two apart.
   */
  fetchUnReadChannel() {
    return this.send(139);
  }

  getUnreadChannelMessage(ts: number) {
    return this.send(139, { ts });
  }

  leaveChannel(channelId: string) {
    return this.send(143, { aid: this.aid, channelId });
  }

  deleteChannel(channelId: string) {
    return this.send(291, { channelId });
  }

  async sendMessage({
    channelId,
    message,
    messageType,
    pushDisable = false,
    pushTitle = '',
    pushContent = '',
    pushExtra = '',
    atAids,
    atAll,
    extra,
  }: ChannelMessage) {
    // No channel is passed, so messages to different channels share one limit. As the method is
    // async, the error arrives as a rejection and nothing is sent.
    this.checkThrottleFunction('sendMessage');
    return this.send(55, {
      channelId,
      aid: this.aid,
      message,
      messageType,
      disable_push: pushDisable,
      push_title: pushTitle,
      push_content: pushContent,
      push_ext: pushExtra,
      at_aids: atAids,
      at_all: atAll,
      extra,
    });
  }

  /** Writes to one user, in the channel that the two share or else in a new one. */
  async sendPrivateMessage(
    target: string,
    message: unknown,
    messageType?: number,
    options: MessageOptions = {},
  ) {
    // If the search fails, the call rejects instead of opening a channel. The rate limit is
    // checked in `sendMessage`, which means after the search and the opening.
    const channel = (await this.findPrivateChannel(target)) ?? (await this.openChannel(target));
    // The explicit fields come after the spread and override any of the same name in `options`.
    return this.sendMessage({ ...options, channelId: channel.channelId, message, messageType });
  }

  async markReceived(channelId: string, ts: number) {
    // Keyed by channel, so marking one channel doesn't hold up another; `markRead` keeps its own
    // times.
    this.checkThrottleFunction('markReceived', channelId);
    return this.send(117, { aid: this.aid, channelId, ts });
  }

  async markRead(channelId: string, ts: number) {
    this.checkThrottleFunction('markRead', channelId);
    return this.send(57, { aid: this.aid, channelId, ts });
  }

  sendTyping(channelId: string, state: unknown) {
    return this.send(183, { channelId, state });
  }

  report(record: object) {
    return this.send(157, record);
  }

  private async findPrivateChannel(target: string): Promise<Channel | undefined> {
    let cursor = 0;
    while (true) {
      const page = await this.getChannelList(cursor);
      // Taking this for an empty page would end the search and open a second channel with the same
      // user.
      if (!page) throw new Error('The channel list was answered without a payload');
      // The channel must have exactly two members with the target among them, so a larger group
      // that contains the target doesn't match. Channels without `uids` are passed over.
      const shared = page.channelInfo?.find(
        ({ uids }) => uids?.length === 2 && uids.includes(target),
      );
      if (shared) return shared;
      // -1 ends the list; a missing or unchanged cursor would loop forever.
      if (!page.nextCursor || page.nextCursor === -1 || page.nextCursor === cursor)
        return undefined;
      // If page 0 answers with `nextCursor` 20, the next request starts at 20; the search ends at
      // a match or at the last page.
      cursor = page.nextCursor;
    }
  }

  private async openChannel(target: string): Promise<Channel> {
    // `true` makes this a `p2p` channel.
    const reply = await this.createChannel(true, target);
    if (!reply) throw new Error('The new channel was answered without a payload');
    return reply.channelInfo;
  }
}
