import type { GameRole } from '@/core/records/account';
import { useAppSelector } from '@/store/hooks';
import { getUserAvatars } from '@/store/slices/user';

interface IndexedRole extends GameRole {
  /** Index in the user's role list. */
  index: number;
}

/** The role at a context's own index, the whole list, and the list by server. */
export function useCurrentRole(index: number) {
  const avatars = useAppSelector(getUserAvatars);
  const groupByAvatars = new Map<string, IndexedRole[]>();
  avatars?.forEach((role, place) => {
    const group = groupByAvatars.get(role.hostName) ?? [];
    groupByAvatars.set(role.hostName, group);
    group.push({ ...role, index: place });
  });
  return { currentRole: avatars?.[index] as GameRole | undefined, avatars, groupByAvatars };
}
