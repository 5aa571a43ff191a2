import { mailRecord, mailsOf, markMailRead } from '../../world/mails';
import type { Call, CommandTable } from '../call';

const isUnreadOnly = (call: Call) => call.list<string>('excludeStates').includes('read');

function mailbox(call: Call) {
  const all = mailsOf(call.world, call.aid, isUnreadOnly(call));
  const before = call.number('before_time');
  const rest = before ? all.filter((mail) => mail.send_at < before) : all;
  const page = rest.slice(0, call.number('limit') || undefined);
  const more = page.length < rest.length;
  return {
    data: page.map((mail) => mailRecord(mail, call.aid)),
    nextCursor: more ? page[page.length - 1]!.send_at : -1,
    has_more: more,
    count: all.length,
  };
}

function range(call: Call) {
  const from = call.number('beg_ts');
  const to = call.number('end_ts') || Infinity;
  const wanted = call.list<string>('includeStates');
  const data = mailsOf(call.world, call.aid, isUnreadOnly(call))
    .filter((mail) => mail.send_at >= from && mail.send_at <= to)
    .map((mail) => mailRecord(mail, call.aid))
    .filter((mail) => !wanted.length || mail.states.some((state) => wanted.includes(state)));
  return { data: data.slice(0, call.number('limit') || undefined) };
}

function mark(call: Call, ids: string[], states: string[] = ['read']) {
  if (states.includes('read')) for (const id of ids) markMailRead(call.world, call.aid, id);
  return {};
}

const unread = (call: Call) => ({ unread_num: mailsOf(call.world, call.aid, true).length });
const count = (call: Call) => ({
  count: mailsOf(call.world, call.aid, isUnreadOnly(call)).length,
});

function byId(call: Call) {
  const ids = call.list<string | { mailId: string }>('mailIds');
  const wanted = ids.map((id) => (typeof id === 'string' ? id : id.mailId));
  const found = mailsOf(call.world, call.aid).filter(({ mailId }) => wanted.includes(mailId));
  return { data: found.map((mail) => mailRecord(mail, call.aid)) };
}

/** Both versions of the mailbox API, both on main command 0. */
export const mailCommands: CommandTable = {
  223: (call) => mark(call, call.list('mailIds')),
  231: byId,
  259: mailbox,
  261: range,
  263: count,
  265: (call) => mark(call, call.list('mailIds'), call.list('states')),
  305: unread,
  323: mailbox,
  325: range,
  327: count,
  329: (call) => {
    for (const mail of call.list<{ mailId: string; states?: string[] }>('mails'))
      mark(call, [mail.mailId], mail.states);
    return {};
  },
  331: unread,
  333: byId,
};
