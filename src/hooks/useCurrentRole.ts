import { getCurrentRole } from '@/store/currentRole';
import { useAppSelector } from '@/store/hooks';
import type { RoleContext } from '@/store/slices/chosenRoles';

/** The player's role that the given context is about; none for a guest, or while the roles are missing. */
export const useCurrentRole = (context: RoleContext) =>
  useAppSelector((state) => getCurrentRole(state, context));
