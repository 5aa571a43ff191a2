import type { MailRecord } from '../../src/social/sdk/modules/chat/mailRecords';
import { newId } from './newId';
import type { Mail, World } from './types';

export function addMail(
  world: World,
  to: string,
  mail: { title: string; content: string; extra?: Record<string, unknown>; send_at?: number },
): Mail {
  const mailId = newId(world, 'mail');
  const entry: Mail = {
    mailId,
    uniqueId: `${mailId}-u`,
    title: mail.title,
    content: mail.content,
    send_at: mail.send_at ?? Date.now(),
    states: [],
    extra: JSON.stringify(mail.extra ?? {}),
    to,
    readBy: new Set(),
  };
  world.mails.unshift(entry);
  world.events.emit('mail', to, entry);
  return entry;
}

export function mailRecord(mail: Mail, aid: string): MailRecord {
  const { to: _to, readBy, ...record } = mail;
  return { ...record, states: readBy.has(aid) ? ['read'] : [] };
}

/** Newest first. Guests have no mailbox. */
export function mailsOf(world: World, aid: string, unreadOnly = false): Mail[] {
  if (!world.players.has(aid)) return [];
  return world.mails
    .filter((mail) => (!mail.to || mail.to === aid) && !(unreadOnly && mail.readBy.has(aid)))
    .sort((a, b) => b.send_at - a.send_at);
}

export function markMailRead(world: World, aid: string, mailId: string): void {
  world.mails.find((mail) => mail.mailId === mailId)?.readBy.add(aid);
}
