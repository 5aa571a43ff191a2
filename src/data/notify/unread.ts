import { NOTIFY_GROUPS, type DNotifyType } from '@/data/notify/types';
import { getNotifyState } from '@/data/social/commands';
import { ensureSocial } from '@/data/social/connection';
import { MailState, type MailId } from '@/social/sdk/modules/chat/mailRecords';
import { ingamechatV4 } from '@/social/zelkorSDK';
import {
  getUnReadNotifyCountInfo,
  setLastReadTs,
  setSystemNotifiers,
  setUnReadNotifyCountInfo,
} from '@/store/slices/notify';
import { getAppUid } from '@/store/slices/user';
import { store } from '@/store/store';

const MAX_GROUP_COUNT = 99;

/** Returns a check that the account hasn't changed since, so that late replies can be dropped. */
function watchAccount(): () => boolean {
  const appuid = getAppUid(store.getState());
  return () => getAppUid(store.getState()) === appuid;
}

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

/** Refreshes the counts of the notification groups; a failed call leaves them at 0. */
export async function getUnreadNotifyCount(): Promise<void> {
  const isSameAccount = watchAccount();
  const reply = await getNotifyState();
  if (!isSameAccount()) return;
  store.dispatch(setUnReadNotifyCountInfo(countUnread(reply?.data?.news_map)));
  store.dispatch(setLastReadTs(reply?.data?.last_read_ts ?? 0));
}

async function refreshFirstUnreadMail(): Promise<void> {
  const isSameAccount = watchAccount();
  try {
    const reply = await ingamechatV4.getMailListOnRangeV4({
      excludeStates: [MailState.READ],
      beg_ts: 0,
      limit: 1,
    });
    if (reply?.data?.length && isSameAccount()) store.dispatch(setSystemNotifiers(reply.data));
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
  const isSameAccount = watchAccount();
  await ensureSocial();
  const reply = await ingamechatV4.getMailUnreadNumV4();
  if (isSameAccount()) setUnreadMail(reply?.unread_num ?? 0);
}

/** Marks official mails read and lowers their count at once. */
export async function markReadMailV4(mail_ids: MailId[]): Promise<void> {
  const isSameAccount = watchAccount();
  await ensureSocial();
  await ingamechatV4.markReadMailV4({ mail_ids });
  const { system } = getUnReadNotifyCountInfo(store.getState());
  if (isSameAccount()) setUnreadMail(Math.max(0, system - mail_ids.length));
}
