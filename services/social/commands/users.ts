import { socialUser } from '../../world/players';
import { searchPlayers } from '../../world/socialSearch';
import type { Call, CommandTable } from '../call';

const users = (call: Call, aids: string[]) => ({
  users: aids.map((aid) => socialUser(call.world, aid, call.aid)),
});

/** Main command 4: what the user service knows of a player. */
export const userCommands: CommandTable = {
  7: (call) => ({ client_info: socialUser(call.world, call.text('aid') || call.aid, call.aid) }),
  13: (call) => users(call, call.list('aids')),
  15: (call) => users(call, searchPlayers(call.world, call.text('name'))),
};
