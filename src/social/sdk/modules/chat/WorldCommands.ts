/*
 * Sends the commands for world channels, voice, translation, files, emoji and RTC channels. Each
 * method fills in one payload, sends it and returns the reply's payload or null. No state is kept
 * here, so joining and leaving a channel aren't tracked.
 */
import { ChannelCommands } from './ChannelCommands';

/** World channels, voice, translation, files and emoji. */
export abstract class WorldCommands extends ChannelCommands {
  sendWorldMessage(record: {
    channelId: string;
    message: unknown;
    messageType?: number;
    ts?: number;
    at_aids?: string[];
  }) {
    // Only these five fields are passed on, and `messageType` travels as `msgType`. Unlike
    // `sendMessage`, this doesn't go through the rate limit.
    const { channelId, message, messageType, ts, at_aids } = record;
    return this.send(169, { channelId, message, msgType: messageType, ts, at_aids });
  }

  joinDivisionWorldChannel(channelId: string) {
    return this.send(211, { channelId });
  }

  listDivisionWorldChannel(channelId: string, options: object = {}) {
    return this.send(213, { ...options, channelId });
  }

  getMyDivisionWorldChannel(channelId: string) {
    return this.send(215, { channelId });
  }

  getDivisionWorldChannelAidList(channelId: string, options?: object) {
    // Spreading an undefined `options` adds nothing, so it needs no default.
    return this.send(221, { ...options, channelId });
  }

  uploadVoice(record: object) {
    // `aid` comes last, so the token's user replaces any `aid` in the record.
    return this.send(147, { ...record, aid: this.aid });
  }

  getVoiceTranslate(key: string, apiType: unknown) {
    return this.send(151, { key, apiType });
  }

  /**
   * An undefined `sourceLang` stays out of the request.
   */
  translateText(text: string, targetLang: string, sourceLang?: string, ttype?: unknown) {
    return this.send(201, { text, targetLang, sourceLang, ttype });
  }

  getFilePickerToken(mimeType: string) {
    return this.send(137, { aid: this.aid, mimeType });
  }

  createRtcChannel(members: unknown, extra?: unknown) {
    return this.send(235, { members, extra });
  }

  joinRtcChannel(channelId: string) {
    return this.send(237, { channelId });
  }

  leaveRtcChannel(channelId: string) {
    return this.send(239, { channelId });
  }

  deleteRtcChannel(channelId: string) {
    return this.send(241, { channelId });
  }

  syncRtcStatus(channelId: string, state: unknown) {
    return this.send(243, { channelId, state });
  }

  /**
   * One command covers different actions on the `targets`; `operation` selects which.
   */
  rtcChannelOperation(channelId: string, targets: string[], operation: unknown, expires?: number) {
    return this.send(245, { channelId, targets, operation, expires });
  }

  queryEmoji(key: string, options: object = {}) {
    return this.send(219, { ...options, key });
  }
}
