import { ErrorBoundary } from '@/components/ErrorBoundary';

import { NewsSearch } from './search/NewsSearch';

export function NewsSearchScreen() {
  return (
    <ErrorBoundary>
      <NewsSearch />
    </ErrorBoundary>
  );
}
