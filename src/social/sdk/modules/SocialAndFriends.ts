/*
 * Sends the commands for friends, invitations, tags, groups and the black list, and turns six
 * pushes into events that carry a single record. Simple commands return the reply as it comes,
 * possibly null. The list methods that are read further replace missing fields with empty values.
 * Collecting the pending invitations is the one flow of several requests: it walks the pages one
 * after another and filters each of them here.
 */
import { MainCmd } from '../codes';
import { makeSdkLogger } from '../logger';
import { PushModule } from './SocialModule';

export const FriendEvent = {
  FRIEND_STATUS_CHANGED: 'friend_status_changed',
  INVITATION_RECEIVED: 'invitation_received',
  INVITATION_ACCEPTED: 'invitation_accepted',
  INVITATION_REJECTED: 'invitation_rejected',
  FRIEND_ADDED: 'friend_add',
  FRIEND_DELETED: 'friend_deleted',
  EXTEND_MESSAGE: 'extend_message',
} as const;
export type FriendEvent = (typeof FriendEvent)[keyof typeof FriendEvent];

export const InvitationStatus = { PENDING: 0, ACCEPTED: 1, REJECTED: 2 } as const;
/**
 * The codes have gaps, so an entry's position can't stand in for its number.
 */
export const RelationType = {
  FRIEND: 0,
  BLACKLIST: 1,
  NONE: 3,
  BLOCKED_BY: 6,
  PENDING: 7,
} as const;
export const NotifyEvent = {
  AddRelationShip: 0,
  RemoveRelationShip: 1,
  AddBlackList: 2,
  RemoveBlackList: 3,
} as const;
export const OrgRelationType = { League: 0, Enemy: 1, None: 3, Pending: 7 } as const;
export const OrgRelationTargetType = { Org: 0, User: 1 } as const;
export const OperationStatus = { OPERATION_NORMAL: 0, OPERATION_FORBID_TALK: 1 } as const;

interface FriendList {
  total?: number;
  friends?: object[];
}

interface Invitation {
  status: number;
}

interface Recommendations {
  users?: object[];
  /** More fields of each user, at the same index. */
  custom_extra?: object[];
}

/**
 * Serves both as the page size asked for and as the test for a last page, so the two can't drift
 * apart.
 */
const INVITATIONS_A_PAGE = 100;

const logger = makeSdkLogger('social-and-friends');

/** Friends, invitations and the black list. */
export class SocialAndFriends extends PushModule<FriendEvent> {
  constructor() {
    // Each entry names one field, so for push 26 a listener gets `payload.user` and not the
    // payload around it.
    super(
      MainCmd.SOCIAL_AND_FRIENDS,
      {
        26: ['friend_status_changed', 'user'],
        36: ['invitation_received', 'invitation'],
        38: ['invitation_accepted', 'invitation'],
        40: ['invitation_rejected', 'invitation'],
        46: ['friend_add', 'user'],
        54: ['friend_deleted', 'user'],
      },
      logger,
      FriendEvent.EXTEND_MESSAGE,
    );
    logger.log('new social-and-friends');
  }

  updateOnlineStatus(status: unknown) {
    return this.send(41, { status });
  }

  getThirdPartyFriend(platform: unknown, platformId: unknown) {
    return this.send(83, { platform, platformId });
  }

  /**
   * A null reply reads as an empty list with a total of 0, while a failed request still rejects.
   */
  async listFriend(cursor = 0, limit = 20) {
    const reply = await this.send<FriendList>(43, { cursor, limit });
    return { total: reply?.total ?? 0, friends: reply?.friends ?? [] };
  }

  async listFriendAll() {
    const reply = await this.send<FriendList>(105);
    return { friends: reply?.friends ?? [], total: reply?.total ?? 0 };
  }

  listFriendByTag(tag: string) {
    return this.send(73, { tag });
  }

  listFriendByGroupId(groupId: string) {
    return this.send(81, { groupId });
  }

  deleteFriend(target: string, extra?: unknown) {
    return this.send(47, { target, extra });
  }

  /**
   * `relationship` travels under the name `intimate_relationship`.
   */
  sendInvitation(target: string, options: { relationship?: unknown; extra?: unknown } = {}) {
    const { relationship, extra } = options;
    return this.send(27, { target, intimate_relationship: relationship, extra });
  }

  listInvitation(cursor: number, limit: number, received: boolean) {
    return this.send<{ invitations?: Invitation[] }>(29, { cursor, limit, received });
  }

  /**
   * `total` counts the pending invitations gathered over all pages, not a number that the server
   * reports.
   */
  async listAllPendingInvitation() {
    const list = await this.allPendingInvitation(0);
    return { list, total: list.length };
  }

  /** The pending invitations from this page on; the cursor counts pages. */
  async allPendingInvitation(cursor: number): Promise<Invitation[]> {
    // `true` asks for the received invitations, so those that the user sent aren't collected.
    const reply = await this.listInvitation(cursor, INVITATIONS_A_PAGE, true);
    // A reply without a payload counts as an empty page and so ends the walk.
    const page = reply?.invitations ?? [];
    const pending = page.filter(({ status }) => status === InvitationStatus.PENDING);
    // The unfiltered length decides. A page of 100 with 3 pending ones must lead on to the next,
    // and testing the 3 would stop too early. With exactly 200 invitations, pages 0 and 1 are full
    // and the empty page 2 ends the walk.
    if (page.length < INVITATIONS_A_PAGE) return pending;
    // Earlier pages come first, and a failure on a later page rejects the whole call, so no
    // partial list is returned.
    return [...pending, ...(await this.allPendingInvitation(cursor + 1))];
  }

  acceptInvitation(invitation: unknown) {
    return this.send(31, { invitation });
  }

  rejectInvitation(invitation: unknown, reason?: string) {
    return this.send(33, { invitation, reason });
  }

  readInvitation(ids: string[]) {
    return this.send(109, { ids });
  }

  addBlackList(target: string, extra?: unknown) {
    return this.send(49, { target, extra });
  }

  removeBlackList(target: string, extra?: unknown) {
    return this.send(51, { target, extra });
  }

  listBlackList(cursor = 0, limit = 20) {
    return this.send(71, { cursor, limit });
  }

  listTag() {
    return this.send(65);
  }

  /**
   * `delete` is a reserved word and can't name a parameter, hence `isDelete`.
   */
  setTag(target: string, tag: string, isDelete?: boolean) {
    return this.send(67, { target, tag, delete: isDelete });
  }

  createGroup(name: string) {
    return this.send(57, { name });
  }

  renameGroup(groupId: string, name: string) {
    return this.send(91, { groupId, name });
  }

  listGroup() {
    return this.send(59);
  }

  setGroup(target: string, groupId: string) {
    return this.send(61, { target, groupId });
  }

  deleteGroup(groupId: string) {
    return this.send(85, { groupId });
  }

  setNote(target: string, note: string) {
    return this.send(55, { target, note });
  }

  async getRecommendFriends(
    cursor?: number,
    limit?: number,
    loginTime?: number,
    grade?: unknown,
    gender?: unknown,
  ) {
    const query = { cursor, limit, loginTime, grade, gender };
    const reply = await this.send<Recommendations>(101, query);
    const { users, custom_extra } = reply ?? {};
    // With nothing to merge, the reply goes back untouched, so callers must expect null here.
    if (!users || !custom_extra) return reply;
    // For the user at index 2, the fields of `custom_extra[2]` are laid over the user's own and
    // win where names clash. When `custom_extra` is shorter, spreading undefined adds nothing and
    // the user stays as it was.
    return { ...reply, users: users.map((user, index) => ({ ...user, ...custom_extra[index] })) };
  }
}
