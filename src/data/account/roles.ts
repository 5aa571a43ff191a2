import type { GameRole } from '@/core/records/account';
import { fetchUserAvatars } from '@/data/account/commands';
import { getSession, setSession } from '@/data/account/sessionState';
import { updateAvatars } from '@/store/slices/user';
import { store } from '@/store/store';

let loads = 0;

/** Loads the user's roles into the store. Never fails. */
export async function loadUserAvatars(): Promise<void> {
  const load = ++loads;
  let avatars: GameRole[] | undefined;
  let error = 'error';
  setSession({ isLoadingRoles: true });
  try {
    const reply = await fetchUserAvatars();
    avatars = reply.data?.avatars;
    error = reply.message || 'error';
  } catch {
    // The player is told where roles are needed.
  }
  // A newer load, or a logout, has taken over.
  if (load !== loads) return;
  if (Array.isArray(avatars) && avatars.every(Boolean)) {
    store.dispatch(updateAvatars({ avatars }));
  } else {
    store.dispatch(updateAvatars({ avatars: [], error }));
  }
  setSession({ isLoadingRoles: false });
}

/** A role can be bound in the game at any time. */
export function loadMissingRoles(): void {
  const { userInfo, avatars } = store.getState().user;
  if (userInfo && !avatars.length && !getSession().isLoadingRoles) void loadUserAvatars();
}

/** Makes loads in flight end without effect. */
export function dropRoleLoads(): void {
  loads++;
  setSession({ isLoadingRoles: false });
}
