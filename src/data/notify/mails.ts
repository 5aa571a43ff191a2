import type { InfiniteData } from '@tanstack/react-query';

import { queryClient, useCursorPages } from '@/core/queries';
import { askForMails } from '@/data/notify/askForMails';
import { markReadMailV4 } from '@/data/notify/unread';
import { DEFAULT_PAGESIZE } from '@/data/social/socialApi';
import { MailState, type MailPage, type MailRecord } from '@/social/sdk/modules/chat/mailRecords';

export const PLAY_NOTIFY_TYPE = 'playNotify';
export const MIJI_SAVE_TYPE = 'mijiSave';

export interface MailExtra {
  type?: string;
  /** The secret-skill set that a "mijiSave" mail is about. */
  messageId?: string;
}

const MAIL_LIST_KEY = ['getMailListV4'];
const LIMIT_WITHOUT_COUNT = 100;

export const isMailRead = (mail: MailRecord) => !!mail.states?.includes(MailState.READ);

export const useMailList = () =>
  useCursorPages({
    cacheKey: MAIL_LIST_KEY,
    fetcher: (before_time) =>
      askForMails((mails) => mails.getMailListV4({ before_time, limit: DEFAULT_PAGESIZE })),
    rowsOf: (page) => page?.data,
    cursorOf: (page) => page?.nextCursor,
    idOf: (mail) => String(mail.mailId),
  });

/** Also patches the cached list: a mail that still looked unread would lower the count again. */
export async function markMailsRead(mails: MailRecord[]): Promise<void> {
  await markReadMailV4(mails.map(({ mailId = '', uniqueId }) => ({ mailId, uniqueId })));
  const marked = new Set(mails.map(({ mailId }) => mailId));
  const patch = (mail: MailRecord) =>
    marked.has(mail?.mailId) ? { ...mail, states: [...(mail.states ?? []), MailState.READ] } : mail;
  queryClient.setQueryData<InfiniteData<MailPage>>(
    MAIL_LIST_KEY,
    (list) =>
      list && {
        ...list,
        pages: list.pages.map((page) => ({ ...page, data: page?.data?.map(patch) })),
      },
  );
}

/** Resolves to the number of mails that were unread. */
export async function markAllMailsRead(): Promise<number> {
  const count = (await askForMails((mails) => mails.getMailUnreadNumV4()))?.unread_num;
  if (count === 0) return 0;
  const page = await askForMails((mails) =>
    mails.getMailListV4({
      limit: count ?? LIMIT_WITHOUT_COUNT,
      excludeStates: [MailState.READ],
    }),
  );
  const unread = page?.data ?? [];
  if (unread.length) await markMailsRead(unread);
  return unread.length;
}
