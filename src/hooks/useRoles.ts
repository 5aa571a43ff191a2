import type { GameRole } from '@/core/records/account';
import { useAppSelector } from '@/store/hooks';
import { getUserAvatars } from '@/store/slices/user';

/** The player's roles, also by server. */
export function useRoles() {
  const roles = useAppSelector(getUserAvatars);
  const rolesByServer = new Map<string, GameRole[]>();
  for (const role of roles) {
    const group = rolesByServer.get(role.hostName);
    if (group) group.push(role);
    else rolesByServer.set(role.hostName, [role]);
  }
  return { roles, rolesByServer };
}
