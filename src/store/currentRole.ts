import type { GameRole } from '@/core/records/account';
import type { RoleContext } from '@/store/slices/chosenRoles';
import { getDefaultRole } from '@/store/slices/user';
import type { RootState } from '@/store/store';

/** The role that the player chose for the given context, or the default one when that was unbound since. */
export function getCurrentRole(state: RootState, context: RoleContext): GameRole | undefined {
  const { avatars } = state.user;
  const chosen = state.chosenRoles[context];
  return avatars.find(({ uid }) => uid === chosen) ?? getDefaultRole(state) ?? avatars[0];
}
