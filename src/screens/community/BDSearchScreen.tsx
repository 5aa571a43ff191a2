import { ErrorBoundary } from '@/components/ErrorBoundary';

import { BDSearch } from './search/BDSearch';

export function BDSearchScreen() {
  return (
    <ErrorBoundary>
      <BDSearch />
    </ErrorBoundary>
  );
}
