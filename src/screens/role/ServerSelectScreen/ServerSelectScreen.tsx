import { ErrorBoundary } from '@/components/status/ErrorBoundary';

import { ServerList } from './ServerList';

export function ServerSelectScreen() {
  return (
    <ErrorBoundary>
      <ServerList />
    </ErrorBoundary>
  );
}
