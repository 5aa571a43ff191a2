import type { CommandTable, Handler } from './call';
import { commentCommands } from './commands/comments';
import { feedCommands } from './commands/feeds';
import { mailCommands } from './commands/mails';
import { noticeCommands } from './commands/notices';
import { chatCommands, friendCommands, relayedReply } from './commands/others';
import { peopleCommands } from './commands/people';
import { postCommands } from './commands/posts';
import { rankCommands } from './commands/ranks';
import { topicCommands } from './commands/topics';
import { userCommands } from './commands/users';

const HTTP_RELAY = 2;

/** By main command, then by number. */
const TABLES: Record<number, CommandTable> = {
  0: { ...chatCommands, ...mailCommands },
  2: friendCommands,
  3: {
    ...feedCommands,
    ...postCommands,
    ...commentCommands,
    ...peopleCommands,
    ...topicCommands,
    ...rankCommands,
    ...noticeCommands,
  },
  4: userCommands,
};

const nothing: Handler = () => ({});

export function handlerOf(main: number, cmd: number, flag: number): Handler {
  if (main === 1) return flag === HTTP_RELAY ? relayedReply : nothing;
  return TABLES[main]?.[cmd] ?? nothing;
}
