import { useCurrentRole } from '@/hooks/useCurrentRole';
import { useAppSelector } from '@/store/hooks';
import { getCurrentRoleIndex } from '@/store/slices/score';

/** The player's role that the records and the welfare tab are about. */
export function useScoreRole() {
  const currentRoleIndex = useAppSelector(getCurrentRoleIndex);
  return { ...useCurrentRole(currentRoleIndex), currentRoleIndex };
}
