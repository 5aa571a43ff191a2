import type { GameRole } from '../../../src/core/records/account';
import type { World } from '../types';
import { findRole } from './roles';

/** A match's detail is asked for by id alone, yet shown from one role's side; the id names both. */
export const recordId = (battleId: string, role: GameRole) => `${battleId}-${role.uid}`;

export function fromRecordId(world: World, id: unknown) {
  const [battleId, uid] = String(id).split('-');
  return { battleId, role: findRole(world, uid) };
}
