import type { ServerReply } from '../../src/core/records/serverReply';
import { domainData } from './domainData';
import type { World } from './types';

/** The made-up person that every login account is registered to. */
export const IDENTITY = { name: '岑守灯', shenfenzheng: '110101199001010000' };

/** How far each account has come with its deletion. The players stay, so that their posts keep an author. */
export const deletions = (world: World) =>
  domainData(world, 'deletions', () => ({
    verified: new Set<string>(),
    coolingOff: new Set<string>(),
    deleted: new Set<string>(),
  }));

/** The reply that an account gets to everything once its deletion was asked for. */
export function banOf(world: World, aid: string): ServerReply<unknown> | undefined {
  const { coolingOff, deleted } = deletions(world);
  if (coolingOff.has(aid)) return { code: 603, message: '账号注销犹豫期中', data: { banType: 1 } };
  if (deleted.has(aid)) return { code: 603, message: '账号已注销', data: { banType: 3 } };
  return undefined;
}
