import { ErrorBoundary } from '@/components/ErrorBoundary';

import { ServerList } from './servers/ServerList';

export function ServerSelectScreen() {
  return (
    <ErrorBoundary>
      <ServerList />
    </ErrorBoundary>
  );
}
