import { ErrorBoundary } from '@/components/ErrorBoundary';

import { BindAvatar } from './bind/BindAvatar';

export function BindAvatarScreen() {
  return (
    <ErrorBoundary>
      <BindAvatar />
    </ErrorBoundary>
  );
}
