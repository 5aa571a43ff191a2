import type { ReactNode } from 'react';

import { getRoute } from '@/core/routes';
import { AccountPrompt } from '@/navigation/screens';
import { useAppSelector } from '@/store/hooks';
import { getAppUid, getUserAvatars } from '@/store/slices/user';

interface AccountGuardProps {
  route: { name: string; params?: object };
  children: ReactNode;
}

function isOtherPlayers({ type, userType }: { type?: unknown; userType?: unknown } = {}) {
  return type === 'other' || userType === 'other';
}

/**
 * Replaces a screen while the login or role that it is about is missing: a login can end with the screen open, and the
 * stack is then rebuilt at the same route for a guest or another account.
 */
export function AccountGuard({ route, children }: AccountGuardProps) {
  const about = getRoute(route.name)?.about;
  const needsRole = about === 'role' && !isOtherPlayers(route.params);
  const isMissing = useAppSelector(
    (state) => !!about && (!getAppUid(state) || (needsRole && !getUserAvatars(state)?.length)),
  );
  return isMissing ? <AccountPrompt /> : children;
}
