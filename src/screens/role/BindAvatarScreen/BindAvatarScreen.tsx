import { ErrorBoundary } from '@/components/status/ErrorBoundary';

import { BindAvatar } from './BindAvatar';

export function BindAvatarScreen() {
  return (
    <ErrorBoundary>
      <BindAvatar />
    </ErrorBoundary>
  );
}
