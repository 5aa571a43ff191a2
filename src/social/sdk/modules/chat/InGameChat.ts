/*
 * Adds the group commands on top of the inherited chain and is the concrete class to create. Its
 * methods each send one command and return the payload, or null, without reading it. Applications
 * and invitations follow the same pattern of send, read, answer, delete and fetch, under separate
 * ids and command numbers. None of them passes the rate limit.
 */
import { WorldCommands } from './WorldCommands';

/**
 * Chat and mail. The commands are split into one file per subject, from the mail box up to the groups below; a group is
 * a channel with applications, invitations and managers.
 */
export class InGameChat extends WorldCommands {
  sendGroupApplication(channelId: string, reason?: string, feedback?: unknown) {
    return this.send(269, { channelId, reason, feedback });
  }

  readGroupApplication(applyId: string, channelId: string) {
    return this.send(271, { applyId, channelId });
  }

  /**
   * One command serves both answers, and `accepted` decides between them. No channel is sent, so
   * `applyId` alone has to identify the application.
   */
  acceptOrRejectGroupApplication(applyId: string, accepted: boolean, reason?: string) {
    return this.send(273, { applyId, accepted, reason });
  }

  deleteGroupApplication(applyId: string, channelId: string) {
    return this.send(275, { channelId, applyId });
  }

  /** `aid` is the invited user. */
  sendGroupInvitation(channelId: string, aid: string, options: object = {}) {
    return this.send(277, { ...options, channelId, aid });
  }

  readGroupInvitation(inviteId: string) {
    return this.send(279, { inviteId });
  }

  acceptOrRejectGroupInvitation(inviteId: string, accepted: boolean, reason?: string) {
    return this.send(281, { inviteId, accepted, reason });
  }

  deleteGroupInvitation(inviteId: string) {
    return this.send(283, { inviteId });
  }

  /**
   * Here `options` come last and can override `channelId`, unlike in `sendGroupInvitation`, where
   * the named arguments win.
   */
  fetchGroupApplication(channelId: string, options: object = {}) {
    return this.send(285, { channelId, ...options });
  }

  fetchGroupInvitation(cursor?: number, limit?: number) {
    return this.send(287, { cursor, limit });
  }

  transferGroupLeader(channelId: string, toAid: string) {
    return this.send(289, { channelId, toAid });
  }

  getGroupNotificationList(query: object) {
    return this.send(293, query);
  }

  readGroupNotification(notificationIds: string[]) {
    return this.send(295, { notificationIds });
  }

  deleteGroupNotification(notificationIds: string[]) {
    return this.send(297, { notificationIds });
  }

  /**
   * Settings left undefined aren't sent, whereas an explicit false is.
   */
  updateGroupConfig(
    channelId: string,
    needApply?: boolean,
    userConsentRequired?: boolean,
    blockState?: unknown,
  ) {
    return this.send(301, { channelId, needApply, userConsentRequired, blockState });
  }

  /**
   * Command 321 goes out with or without `isDelete`; the flag alone tells the two uses apart.
   */
  updateChannelManager(channelId: string, targets: string[], isDelete?: boolean) {
    return this.send(321, { channelId, targets, isDelete });
  }
}
