import { askForMails } from '@/data/notify/askForMails';
import { NOTIFY_GROUPS, type DNotifyType } from '@/data/notify/types';
import { getNotifyState } from '@/data/social/commands';
import { MailState, type MailId } from '@/social/sdk/modules/chat/mailRecords';
import {
  getUnReadNotifyCountInfo,
  setSystemNotifiers,
  setUnReadNotifyCountInfo,
} from '@/store/slices/notify';
import { store } from '@/store/store';

const MAX_GROUP_COUNT = 99;

/** Adds up the unread notifications of each group. */
function countUnread(newsMap?: Record<string, number>): Record<DNotifyType, number> {
  const sum = (types: readonly number[]) =>
    Math.min(
      MAX_GROUP_COUNT,
      types.reduce((total, type) => total + (newsMap?.[type] || 0), 0),
    );
  return {
    comment: sum(NOTIFY_GROUPS.comment),
    like: sum(NOTIFY_GROUPS.like),
    bd: sum(NOTIFY_GROUPS.bd),
    follow: sum(NOTIFY_GROUPS.follow),
  };
}

/** Refreshes the counts of the notification groups; a failed call, whose reply has no data, keeps them. */
export async function getUnreadNotifyCount(): Promise<void> {
  const data = (await getNotifyState())?.data;
  if (!data) return;
  store.dispatch(setUnReadNotifyCountInfo(countUnread(data.news_map)));
}

async function refreshFirstUnreadMail(): Promise<void> {
  const range = { excludeStates: [MailState.READ], beg_ts: 0, limit: 1 };
  try {
    const reply = await askForMails((mails) => mails.getMailListOnRangeV4(range));
    if (reply?.data?.length) store.dispatch(setSystemNotifiers(reply.data));
  } catch {
    // Keeps the last mail found.
  }
}

function setUnreadMail(system: number): void {
  store.dispatch(setUnReadNotifyCountInfo({ system }));
  void refreshFirstUnreadMail();
}

/** Refreshes the number of unread official mails, and the first of them. */
export async function getMailUnreadNumV4(): Promise<void> {
  const reply = await askForMails((mails) => mails.getMailUnreadNumV4());
  setUnreadMail(reply?.unread_num ?? 0);
}

/** Marks official mails read and lowers their count at once. */
export async function markReadMailV4(mail_ids: MailId[]): Promise<void> {
  await askForMails((mails) => mails.markReadMailV4({ mail_ids }));
  const { system } = getUnReadNotifyCountInfo(store.getState());
  setUnreadMail(Math.max(0, system - mail_ids.length));
}
