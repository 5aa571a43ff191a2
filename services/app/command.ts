import type { ServerReply } from '../../src/core/records/serverReply';
import type { Player, World } from '../world/types';

export interface Call {
  world: World;
  /** The request's JSON, empty when it came without a body. */
  body: Record<string, unknown>;
  /** Who is logged in; absent for a guest. */
  player?: Player;
}

export type Command = (call: Call) => ServerReply<unknown> | Promise<ServerReply<unknown>>;
export type Commands = Record<string, Command>;

export const ok = (data: unknown = {}): ServerReply<unknown> => ({ code: 200, data });
export const refuse = (code: number, message: string): ServerReply<unknown> => ({ code, message });

/**
 * For commands that only make sense with an account. A guest gets a code of its own: 401 and related codes would open
 * the login on every such call.
 */
export function withPlayer(
  run: (call: Call & { player: Player }) => ServerReply<unknown> | Promise<ServerReply<unknown>>,
): Command {
  return (call) =>
    call.player ? run({ ...call, player: call.player }) : refuse(402, '登录后才能使用此功能');
}
