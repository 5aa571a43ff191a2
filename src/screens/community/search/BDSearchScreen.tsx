import { ErrorBoundary } from '@/components/status/ErrorBoundary';

import { BDSearch } from './BDSearch';

export function BDSearchScreen() {
  return (
    <ErrorBoundary>
      <BDSearch />
    </ErrorBoundary>
  );
}
