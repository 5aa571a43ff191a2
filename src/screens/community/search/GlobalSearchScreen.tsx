import { ErrorBoundary } from '@/components/status/ErrorBoundary';

import { GlobalSearch } from './GlobalSearch';

export function GlobalSearchScreen() {
  return (
    <ErrorBoundary>
      <GlobalSearch />
    </ErrorBoundary>
  );
}
