import { ErrorBoundary } from '@/components/status/ErrorBoundary';

import { AddNews } from './AddNews';

export function AddNewsScreen() {
  return (
    <ErrorBoundary>
      <AddNews />
    </ErrorBoundary>
  );
}
