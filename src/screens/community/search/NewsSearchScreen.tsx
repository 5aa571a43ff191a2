import { ErrorBoundary } from '@/components/status/ErrorBoundary';

import { NewsSearch } from './NewsSearch';

export function NewsSearchScreen() {
  return (
    <ErrorBoundary>
      <NewsSearch />
    </ErrorBoundary>
  );
}
