import { ErrorBoundary } from '@/components/ErrorBoundary';

import { GlobalSearch } from './search/GlobalSearch';

export function GlobalSearchScreen() {
  return (
    <ErrorBoundary>
      <GlobalSearch />
    </ErrorBoundary>
  );
}
