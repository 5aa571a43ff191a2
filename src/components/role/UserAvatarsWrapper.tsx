import type { ReactNode } from 'react';

import { RoleErrorBoundary } from '@/components/role/RoleErrorBoundary';
import { useSelfAvatarRole } from '@/hooks/useSelfAvatarRole';
import { useAppSelector } from '@/store/hooks';
import { getAvatarError } from '@/store/slices/user';

interface UserAvatarsWrapperProps {
  children?: ReactNode;
  HeaderBar?: ReactNode;
}

/** Shows its children unless the user's roles failed to load; then it offers to load them again. */
export function UserAvatarsWrapper({ children, HeaderBar }: UserAvatarsWrapperProps) {
  const { doGetUserAvatars, loading } = useSelfAvatarRole();
  const isError = !!useAppSelector(getAvatarError);
  return (
    <RoleErrorBoundary
      HeaderBar={HeaderBar}
      refresh={doGetUserAvatars}
      refreshing={loading}
      isError={isError}
    >
      {children}
    </RoleErrorBoundary>
  );
}
