/*
 * Reads mails, marks them and deletes them in batches, in two generations of commands. V4 names a
 * mail by `mailId` and `uniqueId` together, the older set by `mailId` alone. Deleting means
 * setting the state `DELETED`. Both batch methods take the same path: choose the states, query the
 * range, filter the answer here, then send one update, using the helpers at the end.
 */
import { ChatModule } from './ChatModule';
import {
  MailState,
  type MailId,
  type MailPage,
  type MailQuery,
  type MailRange,
  type MailRecord,
} from './mailRecords';

/** The mail box: the V4 commands that the app uses, then the older ones. */
export abstract class MailCommands extends ChatModule {
  getMailUnreadNumV4() {
    return this.send<{ unread_num?: number }>(331);
  }

  async getMailListV4(query: MailQuery): Promise<MailPage> {
    const reply = await this.ask<MailPage>(323, query);
    return { ...reply, count: reply.count ?? 0 };
  }

  getMailListOnRangeV4(query: MailQuery = {}) {
    return this.send<MailRange>(325, query);
  }

  async markReadMailV4({ mail_ids }: { mail_ids?: MailId[] | null }): Promise<void> {
    // Without any mail named, no request is sent.
    if (!mail_ids?.length) return;
    await this.updatePrivateMail({
      mails: mail_ids.map((mail) => ({ ...mail, states: [MailState.READ] })),
    });
  }

  getMailCountV4(query: MailQuery) {
    return this.send(327, query);
  }

  /**
   * Each mail carries its own states, unlike `setMailState`, which applies one list to all ids.
   */
  updatePrivateMail(update: { mails: (MailId & { states: MailState[] })[] }) {
    return this.send(329, update);
  }

  getMailListById(query: object) {
    return this.send(333, query);
  }

  /** Deletes read mails that also have one of the states, of the named ones or of the time range. */
  async batchMailDeleteV4({
    mail_ids = [],
    beg_ts,
    end_ts,
    custom_states,
  }: {
    mail_ids?: MailId[];
    beg_ts?: number;
    end_ts?: number;
    custom_states?: MailState[];
  } = {}): Promise<void> {
    const states = deletableStates(custom_states);
    // Named mails take precedence: the caller's time bounds are then ignored and zeros are sent
    // instead.
    const bounds = mail_ids.length > 0 ? { beg_ts: 0, end_ts: 0 } : { beg_ts, end_ts };
    const range = await this.getMailListOnRangeV4(deletableQuery(bounds, states));
    // Both ids must match, so a mail that shares only its `mailId` is left alone.
    const isNamed = (mail: MailRecord) =>
      mail_ids.some((id) => id.mailId === mail.mailId && id.uniqueId === mail.uniqueId);
    const mails = deletableMails(range, states)
      .filter((mail) => mail_ids.length === 0 || isNamed(mail))
      .map(({ mailId, uniqueId }) => ({ mailId, uniqueId, states: [MailState.DELETED] }));
    if (mails.length > 0) await this.updatePrivateMail({ mails });
  }

  markReadMail(mailIds: string[]) {
    return this.send(223, { mailIds });
  }

  getMailCount(query: MailQuery) {
    return this.send(263, query);
  }

  getMailUnreadNum() {
    return this.send(305);
  }

  getMailListByMailId(mailIds: string[], fields?: string[]) {
    return this.send(231, { mailIds, fields });
  }

  getMailListOnRange(query: MailQuery = {}) {
    return this.send<MailRange>(261, query);
  }

  async getMailList(query: MailQuery): Promise<MailPage> {
    const reply = await this.ask<MailPage>(259, query);
    return { ...reply, count: reply.count ?? 0 };
  }

  setMailState(update: { mailIds?: string[]; states?: MailState[] } = {}) {
    return this.send(265, update);
  }

  deleteMailState(update: object = {}) {
    return this.send(267, update);
  }

  /** As `batchMailDeleteV4`, for mails named by `mailId` alone. */
  async batchMailDelete({
    mailIds = [],
    beg_ts,
    end_ts,
    extra_states,
  }: {
    mailIds?: string[];
    beg_ts?: number;
    end_ts?: number;
    extra_states?: MailState[];
  } = {}): Promise<void> {
    const states = deletableStates(extra_states);
    const bounds = mailIds.length > 0 ? { beg_ts: 0, end_ts: 0 } : { beg_ts, end_ts };
    // The same steps as in the V4 method, through the older query command.
    const range = await this.getMailListOnRange(deletableQuery(bounds, states));
    const deleted = deletableMails(range, states)
      .map((mail) => mail.mailId)
      .filter((mailId) => mailIds.length === 0 || mailIds.includes(mailId));
    if (deleted.length > 0) {
      await this.setMailState({ mailIds: deleted, states: [MailState.DELETED] });
    }
  }
}

/**
 * An empty list counts like a missing one, so both fall back to `GET` and `EXPIRED`.
 */
function deletableStates(states: MailState[] | undefined): MailState[] {
  return states?.length ? states : [MailState.GET, MailState.EXPIRED];
}

function deletableQuery(bounds: MailQuery, states: MailState[]): MailQuery {
  return {
    ...bounds,
    includeStates: [...new Set([MailState.READ, ...states])],
    excludeStates: [MailState.KEEP],
    // Every mail of the range.
    limit: 0,
  };
}

function deletableMails(range: MailRange | null, states: MailState[]): MailRecord[] {
  // Otherwise a missing payload would look like a range with nothing to delete, and the batch
  // would seem to succeed.
  if (!range) throw new Error('The range of mails was answered without a payload');
  // Being read isn't enough. With the default states, a mail with [READ, GET] stays in, while
  // [READ] or [EXPIRED] alone drops out. Kept mails are excluded by the query only, not again
  // here.
  return (range.data ?? []).filter(
    (mail) =>
      mail.states.includes(MailState.READ) && states.some((state) => mail.states.includes(state)),
  );
}
