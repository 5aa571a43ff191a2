import type { GameRole } from '../../../src/core/records/account';
import { domainData } from '../domainData';
import type { Player, World } from '../types';

/** Every role of the game, bound to an account or not; filled by the seed. */
export const allRoles = (world: World) => domainData<GameRole[]>(world, 'game-roles', () => []);

export const findRole = (world: World, uid: unknown) =>
  allRoles(world).find((role) => role.uid === Number(uid));

export const ownerOf = (world: World, uid: number): Player | undefined =>
  [...world.players.values()].find(({ roles }) => roles.some((role) => role.uid === uid));

/** The role that an account played last. */
export const latestRole = (player: Player): GameRole | undefined =>
  [...player.roles].sort((a, b) => (b.lastLoginTime ?? 0) - (a.lastLoginTime ?? 0))[0];

/** Below this level a role has gaps in its equipment, no guild and no records. */
export const isVeteran = (role: GameRole) => role.lv >= 50;

export const veterans = (world: World) => allRoles(world).filter(isVeteran);

/** How far a role has come, from 0 to about 1. */
export const progressOf = (role: GameRole) =>
  Math.min(1, (role.lv / 60) * 0.15 + Math.sqrt(role.godLv / 1400) * 0.85);
