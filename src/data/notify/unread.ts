import { getNotifyState } from '@/data/social/commands';
import { NOTIFY_GROUPS, type DNotifyType } from '@/data/notify/types';
import { zelkorSDK } from '@/social/zelkorSDK';
import { setLastReadTs, setSystemNotifiers, setUnReadNotifyCountInfo } from '@/store/slices/notify';
import { store } from '@/store/store';

const MAX_GROUP_COUNT = 99;

/** Adds up the unread notifications of each group. */
function countUnread(newsMap: Record<string, number> = {}): Record<DNotifyType, number> {
  const sum = (types: readonly number[]) =>
    Math.min(
      MAX_GROUP_COUNT,
      types.reduce((total, type) => total + (newsMap[type] || 0), 0),
    );
  return {
    comment: sum(NOTIFY_GROUPS.comment),
    like: sum(NOTIFY_GROUPS.like),
    bd: sum(NOTIFY_GROUPS.bd),
    follow: sum(NOTIFY_GROUPS.follow),
  };
}

/** Refreshes the counts of the notification groups; a failed call leaves them at 0. */
export async function refreshUnreadCounts(): Promise<void> {
  const reply = await getNotifyState();
  store.dispatch(setUnReadNotifyCountInfo(countUnread(reply?.data?.news_map)));
  store.dispatch(setLastReadTs(reply?.data?.last_read_ts ?? 0));
}

async function refreshFirstUnreadMail(): Promise<void> {
  try {
    const reply = await zelkorSDK.inGameChat.getMailListOnRangeV4({
      excludeStates: ['read'],
      beg_ts: 0,
      limit: 1,
    });
    if (reply?.data?.length) store.dispatch(setSystemNotifiers(reply.data));
  } catch {
    // The mail found last stays.
  }
}

/** Refreshes the number of unread official mails, and the first of them. */
export async function refreshSystemMail(): Promise<void> {
  const reply = await zelkorSDK.inGameChat.getMailUnreadNumV4();
  store.dispatch(setUnReadNotifyCountInfo({ system: reply?.unread_num ?? 0 }));
  void refreshFirstUnreadMail();
}

/** Marks official mails read and lowers their count at once. */
export async function markMailRead(mails: { mailId: string }[]): Promise<void> {
  await zelkorSDK.inGameChat.markReadMailV4({ mail_ids: mails });
  const { system } = store.getState().notify.unReadNotifyCountInfo;
  store.dispatch(setUnReadNotifyCountInfo({ system: Math.max(0, system - mails.length) }));
  void refreshFirstUnreadMail();
}
