/*
 * Finds the handler for a command of the social service by its main command and number. Several
 * tables are merged under one main command, so a number that occurs twice goes to the table spread
 * last. A command without an entry still gets a handler, one that replies with an empty object.
 */
import { FrameFlag, MainCmd } from '../../src/social/sdk/codes';
import type { CommandTable, Handler } from './call';
import { commentCommands } from './commands/comments';
import { feedCommands } from './commands/feeds';
import { chatCommands, friendCommands, relayedReply } from './commands/idleServices';
import { mailCommands } from './commands/mails';
import { noticeCommands } from './commands/notices';
import { peopleCommands } from './commands/people';
import { postCommands } from './commands/posts';
import { rankCommands } from './commands/ranks';
import { topicCommands } from './commands/topics';
import { userCommands } from './commands/users';

/** By main command, then by number. */
const TABLES: Record<number, CommandTable> = {
  [MainCmd.IN_GAME_CHAT]: { ...chatCommands, ...mailCommands },
  [MainCmd.SOCIAL_AND_FRIENDS]: friendCommands,
  [MainCmd.RQ_SOCIAL]: {
    ...feedCommands,
    ...postCommands,
    ...commentCommands,
    ...peopleCommands,
    ...topicCommands,
    ...rankCommands,
    ...noticeCommands,
  },
  [MainCmd.SERVICE_USER]: userCommands,
};

const nothing: Handler = () => ({});

/**
 * Looks only in TABLES, where SOCIAL_MESH has no entry; handlerOf deals with that one before its
 * lookup.
 */
export const isKnownCommand = (main: number, cmd: number) => !!TABLES[main]?.[cmd];

export function handlerOf(main: number, cmd: number, flag: number): Handler {
  if (main === MainCmd.SOCIAL_MESH) return flag === FrameFlag.HTTP_PROXY ? relayedReply : nothing;
  return TABLES[main]?.[cmd] ?? nothing;
}
